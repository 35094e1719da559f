import { currentTerm, termIndexOf } from '@/almanac/solarTerms';
import type { Person } from '../person/person';
import { CONSTITUTION_NOTES, SEASON_NOTES, type Season } from './notes';
import type { Area } from './topic';

const SEASONS: readonly Season[] = ['spring', 'summer', 'autumn', 'winter'];
/** The place of 立春 among the terms; six make a season. */
const SPRING_BEGINS = 2;
const LOW = 70;

const WEAK_NOTES = {
  jing: '「精」偏低，先把觉补回来，再说别的',
  qi: '「气」偏低，做什么都先减三成，以第二天不累为准',
  shen: '「神」偏低，晚上少看一会儿屏幕，早点收心',
};

export const seasonOf = (now: Date): Season =>
  SEASONS[Math.floor(((termIndexOf(now) - SPRING_BEGINS + 24) % 24) / 6)];

/** What an advice means for this person at this time of the year. */
export function personalNote({ name, state, constitution }: Person, area: Area, now: Date): string {
  const weakest = state && weakestOf(state);
  return [
    constitution &&
      constitution !== '平和质' &&
      `你的体质偏${constitution.slice(0, -1)}，${CONSTITUTION_NOTES[constitution][area]}。`,
    weakest && state[weakest] < LOW && `${name ? `${name}最近` : '你最近'}${WEAK_NOTES[weakest]}。`,
    `眼下是${currentTerm(now).name}，${SEASON_NOTES[seasonOf(now)][area]}。`,
  ]
    .filter(Boolean)
    .join('');
}

export const weakestOf = (state: Record<keyof typeof WEAK_NOTES, number>) =>
  (['jing', 'qi', 'shen'] as const).reduce((weakest, key) => (state[key] < state[weakest] ? key : weakest));
