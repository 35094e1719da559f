import { doubleHourOf } from '@/almanac/doubleHours';
import { ELEMENTS } from '@/almanac/fiveElements';
import { zh } from '@/i18n/zh';
import { keptConstitution, loadMyConstitution } from '@/social/square/myConstitution';

import type { DuzoreUserState } from './duzoreMatch';

/** By month, from January on. Between summer and autumn lies a season of its own. */
const SEASONS = zh(['冬', '冬', '春', '春', '春', '夏', '夏', '长夏', '秋', '秋', '秋', '冬']);

export const currentShichen = (date = new Date()): string => doubleHourOf(date.getHours()).name;

export const currentSeason = (date = new Date()): string => SEASONS[date.getMonth()];

/** What is true of a user at a moment; the label is their temperament as the service names it. */
export const duzoreUserState = (label: string | null, now = new Date()): DuzoreUserState => ({
  element: ELEMENTS.find((element) => label?.includes(element)) ?? null,
  elementLabel: label,
  shichen: currentShichen(now),
  season: currentSeason(now),
});

const PATIENCE_MS = 6000;

/** Without a token, or without an answer in time, the device's own knowledge has to do. */
export async function loadDuzoreUserState(sessionToken: string): Promise<DuzoreUserState> {
  const options = { session: sessionToken, timeoutMs: PATIENCE_MS };
  const current = sessionToken ? await loadMyConstitution(options).catch(() => null) : null;
  return duzoreUserState(current ?? (await keptConstitution()));
}
