import { uploadTo } from '@/core/requests/callServer';
import { getRuntimeLanguage } from '@/i18n/runtimeLanguage';

import { modestPicture } from './modestPicture';

/** What the server has seen in a photo. */
export type ScanResult = {
  category?: string;
  name?: string;
  /** Percent. */
  confidence?: number;
  description?: string;
  details?: readonly string[];
  /** Whether the part of the body was held at a good distance. */
  framing?: { distance?: 'ok' | 'near' | 'far'; tip?: string } | null;
  /** The server's copy of the photo. */
  imageKey?: string;
  imageUrl?: string;
  /** There for a part of the body. */
  tcm?: BodyFindings | null;
  /** Nobody has looked at the photo: what is told of it is what the constitution in the archive usually shows. */
  isUnseen?: boolean;
};

export type BodyFindings = {
  partLabel: string;
  findings?: readonly string[];
  syndrome?: string;
  syndromeDesc?: string;
  advice?: readonly string[];
  disclaimer?: string;
};

type Photo = {
  uri: string;
  name?: string;
  type?: string;
  /** What is to be seen; "auto" leaves that to the server. */
  mode: string;
  /** Pixels, where they are known: the server judges by them whether the photo is fine enough. */
  shortEdge?: number;
  /** For somebody who waits before the next photo. */
  timeoutMs?: number;
};

/** Undefined when the server could make nothing of the photo and has not said why. */
export async function recognise({
  uri,
  name = 'scan.jpg',
  type = 'image/jpeg',
  mode,
  shortEdge,
  timeoutMs,
}: Photo): Promise<ScanResult | undefined> {
  const fields = { mode, lang: getRuntimeLanguage() };
  const headers = shortEdge ? { 'x-cl-short-edge': String(shortEdge) } : undefined;
  const reply = await uploadTo<{ result?: ScanResult } | null>(
    '/scan/recognize',
    { uri: await modestPicture(uri, { quality: 0.9 }), name, type },
    { fields, headers, timeoutMs },
  );
  return reply?.result;
}
