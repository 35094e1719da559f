import { memberRecordOf, SELF } from '@/core/profiles/lifeRecords';
import { takesLogin } from '@/core/requests/callServer';
import { unknownText, useResource } from '@/core/requests/useResource';
import { zh } from '@/i18n/zh';

import type { Treasure } from './treasures';

export const TREASURE_FILLS: Readonly<Record<Treasure, string>> = {
  jing: '#00DF98',
  qi: '#FF543A',
  shen: '#8F44FF',
};

type TreasureState = { value?: number; label?: string; color?: string; level?: string };

/** The user's life state as the server describes it. */
export type LifeOverview = {
  lifeIndex: { value?: number; level?: string };
  jingQiShen: Partial<Record<Treasure, TreasureState>>;
  stateText?: string;
};

export const OWN_OVERVIEW = memberRecordOf(SELF);

const UNMEASURED = zh('完成一次 AI 探询（约 5 分钟），开启今日生命状态分析');

/**
 * The user's own overview. A person without any measurement has a record without life index and treasures. `missing`
 * says in place of their state what they keep, that nothing was measured, or that nobody knows yet.
 */
export function useLifeOverview(): { overview?: LifeOverview; missing: string } {
  const { data, error } = useResource(OWN_OVERVIEW);
  if (data?.lifeIndex && data.jingQiShen) return { overview: data as LifeOverview, missing: UNMEASURED };
  if (data || takesLogin(error)) return { missing: data?.stateText || UNMEASURED };
  return { missing: unknownText({ error }) };
}
