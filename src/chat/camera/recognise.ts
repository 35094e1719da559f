import { uploadTo } from '@/core/requests/callServer';
import { getRuntimeLanguage } from '@/i18n/runtimeLanguage';

import type { CameraMode } from './cameraModes';

/** What the server has seen in a photo. */
export type ScanResult = {
  category?: string;
  name?: string;
  /** Percent. */
  confidence?: number;
  description?: string;
  details?: readonly string[];
  /** The server's copy of the photo. */
  imageKey?: string;
  imageUrl?: string;
  /** There for a part of the body. */
  tcm?: BodyFindings | null;
};

export type BodyFindings = {
  partLabel: string;
  findings?: readonly string[];
  syndrome?: string;
  syndromeDesc?: string;
  advice?: readonly string[];
  disclaimer?: string;
};

/** Undefined when the server could make nothing of the photo and has not said why. */
export async function recognise(uri: string, mode: CameraMode): Promise<ScanResult | undefined> {
  const photo = { uri, name: 'scan.jpg', type: 'image/jpeg' };
  const fields = { mode, lang: getRuntimeLanguage() };
  return (await uploadTo<{ result?: ScanResult } | null>('/scan/recognize', photo, { fields }))?.result;
}
