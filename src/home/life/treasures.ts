/** 精, 气 and 神 in the order in which they are always named. */
export const TREASURES = ['jing', 'qi', 'shen'] as const;
export type Treasure = (typeof TREASURES)[number];

/** So many points apart they still walk in step. */
const EVEN_UP_TO = 6;

/** How evenly the three stand, wherever that is told. */
export function balanceOfTreasures(state: Record<Treasure, number>) {
  const values = TREASURES.map((key) => state[key]);
  const least = Math.min(...values);
  const range = Math.max(...values) - least;
  return {
    range,
    weakest: TREASURES[values.indexOf(least)],
    score: Math.min(99, Math.max(40, Math.round(100 - 1.5 * range))),
    isEven: range <= EVEN_UP_TO,
  };
}
