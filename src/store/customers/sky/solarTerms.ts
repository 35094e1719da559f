const DAY_MS = 86_400_000;

/** Each term with the month and day on which it begins, in every year alike. */
const TERMS = [
  ['小寒', 1, 6],
  ['大寒', 1, 20],
  ['立春', 2, 4],
  ['雨水', 2, 19],
  ['惊蛰', 3, 6],
  ['春分', 3, 21],
  ['清明', 4, 5],
  ['谷雨', 4, 20],
  ['立夏', 5, 6],
  ['小满', 5, 21],
  ['芒种', 6, 6],
  ['夏至', 6, 21],
  ['小暑', 7, 7],
  ['大暑', 7, 23],
  ['立秋', 8, 8],
  ['处暑', 8, 23],
  ['白露', 9, 8],
  ['秋分', 9, 23],
  ['寒露', 10, 8],
  ['霜降', 10, 23],
  ['立冬', 11, 7],
  ['小雪', 11, 22],
  ['大雪', 12, 7],
  ['冬至', 12, 22],
] as const;

export type SolarTermName = (typeof TERMS)[number][0];

export interface SolarTermNow {
  name: SolarTermName;
  kind: '节' | '气';
  nextName: SolarTermName;
  /** Whole days until the next term begins, rounded up. */
  daysToNext: number;
}

/** The term of a local date by its place in the calendar year, 小寒 first; −1 while last year's 冬至 lasts. */
export function termIndexOf(date: Date): number {
  const [month, day] = [date.getMonth() + 1, date.getDate()];
  return TERMS.findLastIndex(([, m, d]) => month > m || (month === m && day >= d));
}

export function currentTerm(date: Date = new Date()): SolarTermNow {
  const index = termIndexOf(date);
  const [nextName, month, day] = TERMS[(index + 1) % TERMS.length];
  const nextYear = date.getFullYear() + (index === TERMS.length - 1 ? 1 : 0);
  return {
    name: TERMS.at(index)![0],
    kind: index % 2 === 0 ? '节' : '气',
    nextName,
    daysToNext: dayNumber(nextYear, month, day) - dayNumberOf(date),
  };
}

/** Counts calendar days, so that neither zone nor summer time plays a part. */
const dayNumber = (year: number, month: number, day: number) => Date.UTC(year, month - 1, day) / DAY_MS;

/** The local calendar day of a moment, counted from 1970. */
export const dayNumberOf = (date: Date) => dayNumber(date.getFullYear(), date.getMonth() + 1, date.getDate());
