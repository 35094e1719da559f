import { recognise } from '@/core/images/recognise';
import { callServer } from '@/core/requests/callServer';
import { trackSignal } from '@/core/telemetry/signals';

import type { InquiryVisionPhoto, InquiryVisionSlot } from './visionSlots';

export type TakenImage = { uri: string; fileName?: string | null; mimeType?: string };

const MOST_SIGNS = 3;
/** The next step has to wait for it. */
const PATIENCE_MS = 60_000;

/** Has a photo kept and looked at. Whatever goes wrong, it counts as one in which nothing was found. */
export async function examinePhoto(
  { key, label, part }: InquiryVisionSlot,
  { uri, fileName, mimeType }: TakenImage,
  token?: string,
): Promise<Omit<InquiryVisionPhoto, 'uri'>> {
  const file = { uri, name: fileName || `${key}.jpg`, type: mimeType || 'image/jpeg' };
  try {
    const result = await recognise({ ...file, mode: part, timeoutMs: PATIENCE_MS });
    if (result) {
      const { tcm, name, description, isUnseen, imageKey } = result;
      const signs = (tcm?.findings ?? []).slice(0, MOST_SIGNS).map((f) => ({ f }));
      if (isUnseen) return { signs, isUnseen, imageKey };
      const found = tcm
        ? `${tcm.syndrome ?? ''}（${signs.map(({ f }) => f).join('；')}）`
        : name || description;
      trackSignal('scan_done', { mode: part, syndrome: tcm?.syndrome || name || '' }, token);
      return { summary: found && `${label}：${found}`, signs, imageKey };
    }
  } catch (error) {
    console.warn('[inquiry] a photo could not be looked at', error);
  }
  return { signs: [] };
}

/** A photo that does not show what it should leaves the history too. */
export async function takeBackPhoto({ imageKey }: Pick<InquiryVisionPhoto, 'imageKey'> = {}) {
  if (!imageKey) return;
  try {
    await callServer(`/scan/wang-history/${imageKey}`, { method: 'DELETE' });
  } catch (error) {
    console.warn('[inquiry] a refused photo stays in the history', error);
  }
}
