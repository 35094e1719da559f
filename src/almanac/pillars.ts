import { dayNumber, dayNumberOf } from './calendarDays';
import { doubleHourIndex } from './doubleHours';
import type { FiveElement } from './fiveElements';
import { termIndexOf } from './solarTerms';

export const STEMS: readonly string[] = [...'甲乙丙丁戊己庚辛壬癸'];
export const BRANCHES: readonly string[] = [...'子丑寅卯辰巳午未申酉戌亥'];
const STEM_ELEMENTS = [...'木木火火土土金金水水'] as FiveElement[];
const BRANCH_ELEMENTS = [...'水土木木土火火土金金土水'] as FiveElement[];

export interface BaziPillar {
  stem: string;
  branch: string;
  /** Stem and branch, such as "甲子". */
  label: string;
  stemElement: FiveElement;
  branchElement: FiveElement;
}

export type BaziPillars = Record<'year' | 'month' | 'day' | 'hour', BaziPillar>;

const mod = (value: number, size: number) => ((value % size) + size) % size;

/** The pillar at a place of the sixty-pair cycle, which goes on in both directions. */
export function pillarOf(place: number): BaziPillar {
  const [s, b] = [mod(place, 10), mod(place, 12)];
  return {
    stem: STEMS[s],
    branch: BRANCHES[b],
    label: STEMS[s] + BRANCHES[b],
    stemElement: STEM_ELEMENTS[s],
    branchElement: BRANCH_ELEMENTS[b],
  };
}

/** Reads a label of the sixty-pair cycle, such as "甲子". */
export function pillarFromGanZhi(text: string): BaziPillar | null {
  const label = text.trim();
  for (let place = 0; place < 60; place++) {
    const pillar = pillarOf(place);
    if (pillar.label === label) return pillar;
  }
  return null;
}

/** 1 January 2000 was a 戊午 day. */
const FIRST_DAY = dayNumber(2000, 1, 1) - 54;

const dayPlaceOf = (date: Date) => dayNumberOf(date) - FIRST_DAY;

/** The name of a calendar year by its number; the year of a birth begins with 立春, see `yearGanzhiOf`. */
export const yearGanzhi = (year: number): string => pillarOf(year - 4).label;

export const dayGanzhi = (date: Date): string => pillarOf(dayPlaceOf(date)).label;

/** The name of the year in force on a day. */
export const yearGanzhiOf = (date: Date): string => fourPillarsOf(date).year.label;

/** The pillars of a local time. Years change with 立春; the day lasts until midnight, 子 hour or not. */
export function fourPillarsOf(date: Date, hour = date.getHours()): BaziPillars {
  const term = termIndexOf(date);
  const year = date.getFullYear() - (term < 2 ? 1 : 0) - 4;
  // Two terms make a month. The first is 寅, which begins with 立春.
  const month = mod(Math.floor(term / 2) - 1, 12);
  const day = dayPlaceOf(date);
  return {
    year: pillarOf(year),
    // Months and hours run through the cycle without a break, twelve to a year and to a day.
    month: pillarOf(year * 12 + month + 2),
    day: pillarOf(day),
    hour: pillarOf(day * 12 + doubleHourIndex(hour)),
  };
}
