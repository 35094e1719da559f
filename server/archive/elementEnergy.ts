import { CONTROLS, ELEMENTS, type FiveElement } from '@/almanac/fiveElements';
import { currentTerm } from '@/almanac/solarTerms';
import type { OwnRecords } from '../core/records';
import { currentType } from './constitution';
import type { LifeState } from './lifeState';
import { lifeStateNow } from './scores/lifeScores';
import { meridianScores } from './scores/meridianScores';

/** Which part of life an element draws on. */
const DRAWS_ON: Record<FiveElement, (state: LifeState) => number> = {
  木: ({ qi, shen }) => (qi + shen) / 2,
  火: ({ shen }) => shen,
  土: ({ qi }) => qi,
  金: ({ qi, jing }) => (qi * 2 + jing) / 3,
  水: ({ jing }) => jing,
};

/** The element that rules each season, for whoever was never examined. */
const SEASONS: readonly (readonly [FiveElement, RegExp])[] = [
  ['木', /立春|雨水|惊蛰|春分|清明|谷雨/],
  ['火', /立夏|小满|芒种|夏至|小暑|大暑/],
  ['金', /立秋|处暑|白露|秋分|寒露|霜降/],
  ['水', /./],
];

/** What sets people's elements apart is small beside what they share: this makes it seen. */
const SPREAD = 2.4;

/** How strong each of the five is in a person today, from 0 to 100, with the weakest and the strongest. */
export function elementEnergy(own: OwnRecords, now: Date) {
  const state = lifeStateNow(own);
  const meridians = meridianScores(own, now);
  const ruler = SEASONS.find(([, terms]) => terms.test(currentTerm(now).name))![0];
  const energyOf = (element: FiveElement): number => {
    const season = element === ruler ? 6 : CONTROLS[ruler] === element ? -6 : 0;
    if (!state || !meridians) return 68 + season;
    const flows = meridians.filter((meridian) => meridian.element === element);
    const flow = flows.reduce((sum, { energy }) => sum + energy, 0) / flows.length;
    const type = currentType(own)?.element === element ? 4 : 0;
    return (flow + 2 * DRAWS_ON[element](state)) / 3 + season + type;
  };
  const found = ELEMENTS.map(energyOf);
  const middle = found.reduce((sum, value) => sum + value, 0) / found.length;
  const apart = (value: number) => Math.min(98, Math.max(5, Math.round(middle + (value - middle) * SPREAD)));
  const energy = Object.fromEntries(
    ELEMENTS.map((element, index) => [element, apart(found[index])]),
  ) as Record<FiveElement, number>;
  const sorted = [...ELEMENTS].sort((a, b) => energy[a] - energy[b]);
  return { energy, weakest: sorted[0], strongest: sorted[sorted.length - 1], state };
}
