import { isZhLang } from '@/i18n/languageGroups';

import type { CultivationSettings } from '../cultivationSettings';

import { ganzhiOf } from './dayLabels';

export type AltCalendar = CultivationSettings['altCalendar'];

type Day = { year: number; month: number; day: number };

const { floor } = Math;
const written = (name: string, { year, month, day }: Day) => `${name} ${year}年${month}月${day}日`;

/** The year alone: it begins in autumn. */
const toHebrew = ({ year, month }: Day) => `希伯来历 ${year + (month >= 9 ? 3761 : 3760)}年`;

const toIndian = ({ year, month, day }: Day) =>
  written('印度历', { year: year - (month > 3 || (month === 3 && day >= 21) ? 78 : 79), month, day });

const toBuddhist = ({ year, ...day }: Day) => written('佛历', { ...day, year: year + 543 });

/** The calendars that can stand under the Gregorian one, in the order in which they are offered. */
export const ALT_CALENDARS = {
  chinese: { label: '中国历法', nameOf: (_: Day, date: string) => ganzhiOf(date) },
  islamic: { label: '伊斯兰历', nameOf: toIslamic },
  hebrew: { label: '希伯来历', nameOf: toHebrew },
  persian: { label: '波斯历', nameOf: toPersian },
  indian: { label: '印度历', nameOf: toIndian },
  buddhist: { label: '佛历', nameOf: toBuddhist },
} satisfies Record<AltCalendar, { label: string; nameOf: (day: Day, date: string) => string }>;

/** The day's name in one of them. */
export function altCalendarText(date: string, calendar: AltCalendar): string {
  const [year, month, day] = date.split('-').map(Number);
  const { nameOf } = ALT_CALENDARS[calendar] ?? ALT_CALENDARS.chinese;
  return nameOf({ year, month, day }, date);
}

/** The same for the screen: who reads no Chinese gets the day in figures. */
export function altCalendarLine(
  date: string,
  calendar: AltCalendar,
  { language, t }: { language: string; t: (text: string) => string },
): string {
  const text = altCalendarText(date, calendar);
  if (isZhLang(language)) return t(text);
  const [name, day = ''] = text.split(' ');
  return `${t(name)} ${day.match(/\d+/g)?.join('/') ?? day}`;
}

function gregorianToJdn({ year, month, day }: Day): number {
  const early = floor((14 - month) / 12);
  const years = year + 4800 - early;
  const months = month + 12 * early - 3;
  const leapDays = floor(years / 4) - floor(years / 100) + floor(years / 400);
  return day + floor((153 * months + 2) / 5) + 365 * years + leapDays - 32045;
}

const ISLAMIC_EPOCH = 1948440;
/** Thirty years, eleven of them with a day more. */
const ISLAMIC_CYCLE = 10631;

/** The tabular calendar; where the moon is watched, a month may begin a day apart from it. */
function toIslamic(date: Day): string {
  let rest = gregorianToJdn(date) - ISLAMIC_EPOCH + 10632;
  const cycles = floor((rest - 1) / ISLAMIC_CYCLE);
  rest = rest - ISLAMIC_CYCLE * cycles + 354;
  const years =
    floor((10985 - rest) / 5316) * floor((50 * rest) / 17719) +
    floor(rest / 5670) * floor((43 * rest) / 15238);
  rest =
    rest -
    floor((30 - years) / 15) * floor((17719 * years) / 50) -
    floor(years / 16) * floor((15238 * years) / 43) +
    29;
  const month = floor((24 * rest) / 709);
  const day = rest - floor((709 * month) / 24);
  return written('伊斯兰历', { year: 30 * cycles + years - 30, month, day });
}

const DAYS_BEFORE = [0, 31, 59, 90, 120, 151, 181, 212, 243, 273, 304, 334];

function toPersian({ year: gregorian, month, day }: Day): string {
  const leaping = month > 2 ? gregorian + 1 : gregorian;
  const leapDays = floor((leaping + 3) / 4) - floor((leaping + 99) / 100) + floor((leaping + 399) / 400);
  const days = 355666 + 365 * gregorian + leapDays + day + DAYS_BEFORE[month - 1];
  // 33 years with eight leap years, then four with one.
  let rest = days % 12053;
  let year = -1595 + 33 * floor(days / 12053) + 4 * floor(rest / 1461);
  rest %= 1461;
  if (rest > 365) {
    year += floor((rest - 1) / 365);
    rest = (rest - 1) % 365;
  }
  // Six months of 31 days come before those of 30.
  const late = rest - 186;
  return written(
    '波斯历',
    late < 0
      ? { year, month: 1 + floor(rest / 31), day: 1 + (rest % 31) }
      : { year, month: 7 + floor(late / 30), day: 1 + (late % 30) },
  );
}
