import { memberRecordOf, SELF } from '@/core/profiles/lifeRecords';
import { useResource } from '@/core/requests/useResource';

/** 精, 气 and 神 in the order in which they are always named. */
export const TREASURES = ['jing', 'qi', 'shen'] as const;
export type Treasure = (typeof TREASURES)[number];

type TreasureState = { value?: number; label?: string; color?: string; level?: string };

/** The user's life state as the server describes it. */
export type LifeOverview = {
  lifeIndex: { value?: number; level?: string };
  jingQiShen: Partial<Record<Treasure, TreasureState>>;
  stateText?: string;
};

export const OWN_OVERVIEW = memberRecordOf(SELF);

/** The user's own overview. A person without any measurement has a record without life index and treasures. */
export function useLifeOverview(): LifeOverview | undefined {
  const record = useResource(OWN_OVERVIEW).data;
  return record?.lifeIndex && record.jingQiShen ? (record as LifeOverview) : undefined;
}
