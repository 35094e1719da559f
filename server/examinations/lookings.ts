import type { WangHistoryRecord } from '@/inquiry/dimension/wwqCard';
import { INSPECTED, type InspectedPart } from '../inspection/inspection';
import type { Kept, ListOptions, OwnRecords } from '../core/records';

/** A photo of a part of the body, with what was said of it. */
export type Looking = Pick<WangHistoryRecord, 'imageUrl' | 'syndrome' | 'syndromeDesc'> & {
  part: InspectedPart;
  confidence: number;
  findings: readonly string[];
  advice: readonly string[];
};

const lookingsOf = (own: OwnRecords) => own.many<Looking>('lookings');

export const keepLooking = (own: OwnRecords, looking: Looking, at?: number) =>
  lookingsOf(own).put(looking, { at });

/** Whether there was one of this photo. */
export function dropLooking(own: OwnRecords, imageUrl: string): boolean {
  const looking = lookingsOf(own)
    .each({ holding: [imageUrl] })
    .find((one) => one.imageUrl === imageUrl);
  if (looking) lookingsOf(own).remove(looking.id);
  return !!looking;
}

/** The newest first. */
export const lookingsAt = (own: OwnRecords, part: string, options?: ListOptions): Kept<Looking>[] =>
  lookingsOf(own).list({ ...options, with: { part } });

/** Nobody here can look at a picture. */
const UNSEEN = '照片未经识别，所见按档案里的体质列出，请对着镜子核一核。';

export const toldLooking = ({
  created_at,
  updated_at: _,
  part,
  ...looking
}: Kept<Looking>): WangHistoryRecord => ({
  ...looking,
  syndromeDesc: `${looking.syndromeDesc}。${UNSEEN}`,
  partLabel: INSPECTED[part].label,
  createdAt: created_at,
});
