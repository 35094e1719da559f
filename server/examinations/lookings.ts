import type { WangHistoryRecord } from '@/inquiry/dimension/wwqCard';
import { INSPECTED, type InspectedPart } from '../assistant/inspection';
import type { Kept, OwnRecords } from '../core/records';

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

/** The newest first. */
export const lookingsAt = (own: OwnRecords, part: string): Kept<Looking>[] =>
  lookingsOf(own)
    .list()
    .filter((looking) => looking.part === part);

export const toldLooking = ({
  created_at,
  updated_at: _,
  part,
  ...looking
}: Kept<Looking>): WangHistoryRecord => ({
  ...looking,
  partLabel: INSPECTED[part].label,
  createdAt: created_at,
});
