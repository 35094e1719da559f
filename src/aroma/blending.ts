import { zh } from '@/i18n/zh';

import type { AromaOil } from './aromaRecords';

export const MOST_OILS = 6;
export const FEWEST_OILS = 2;
/** In 10 ml of a carrier. */
export const MOST_DROPS = 15;
const ENOUGH_DROPS = 2;
const DROPS_EACH = { least: 1, most: 6, first: 2 };
/** Drops in 10 ml. */
const DROPS_IN_BOTTLE = 200;

/** Of 10 ml that hold so many percent of an oil. */
export const dropsIn = (percent: number) => Math.floor((percent * DROPS_IN_BOTTLE) / 100);
/** Of any oil, and of all together. */
export const MOST_SHARE_ON_SKIN = 3;
export const MOST_ON_SKIN = dropsIn(MOST_SHARE_ON_SKIN);

/** How many drops of each chosen oil, by its id. */
export type OilPicks = Readonly<Record<string, number>>;

/** The first oils of a recommendation that the catalogue knows, in a strength for the skin. */
export function recommendedPicks(recommend: readonly string[], oils: readonly AromaOil[]): OilPicks {
  const known = recommend.slice(0, MOST_OILS).filter((id) => oils.some((oil) => oil.id === id));
  const drops = Math.min(DROPS_EACH.first, Math.floor(MOST_ON_SKIN / known.length));
  return Object.fromEntries(known.map((id) => [id, drops]));
}

/** With the oil, or without it where it was chosen; undefined where there is no room for another. */
export function toggledPick(picks: OilPicks, id: string): OilPicks | undefined {
  if (id in picks) return Object.fromEntries(Object.entries(picks).filter(([other]) => other !== id));
  if (Object.keys(picks).length >= MOST_OILS) return undefined;
  return { ...picks, [id]: DROPS_EACH.first };
}

export const steppedPick = (picks: OilPicks, id: string, step: 1 | -1): OilPicks => ({
  ...picks,
  [id]: Math.min(DROPS_EACH.most, Math.max(DROPS_EACH.least, picks[id] + step)),
});

export const chosenOils = (picks: OilPicks, oils: readonly AromaOil[]) =>
  oils.filter(({ id }) => id in picks);

export const totalOf = (picks: OilPicks) => Object.values(picks).reduce((sum, drops) => sum + drops, 0);

/** In percent, with one decimal. */
export const dilutionOf = (total: number) => ((total / DROPS_IN_BOTTLE) * 100).toFixed(1);

/** Whether one of them is too strong for the skin, though all together are not. */
export const holdsTooMuch = (picks: OilPicks, oils: readonly AromaOil[]) =>
  oils.some(({ id, mostDrops = MOST_ON_SKIN }) => picks[id] > mostDrops);

export const dilutionWords = (total: number) =>
  total > MOST_DROPS
    ? zh('超出安全上限')
    : total > MOST_ON_SKIN
      ? zh('高于 3%，只宜扩香')
      : total >= ENOUGH_DROPS
        ? zh('浓度适宜')
        : zh('浓度偏淡');
