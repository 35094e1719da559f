import { Solar } from 'lunar-typescript';

import { fmtDate } from '@/almanac/calendarDays';

const FESTIVALS: Readonly<Record<string, string>> = {
  '1-1': '元旦',
  '1-10': '警察节',
  '3-8': '妇女节',
  '5-1': '劳动节',
  '5-4': '青年节',
  '6-1': '儿童节',
  '7-1': '建党节',
  '8-1': '建军节',
  '10-1': '国庆节',
};

const solarOf = (date: Date) => Solar.fromYmd(date.getFullYear(), date.getMonth() + 1, date.getDate());

/** The solar term that begins on a day; empty on all others. */
export const termBeginningOn = (date: Date): string => solarOf(date).getLunar().getJieQi();

const MOST_KEPT = 300;
const labels = new Map<string, string>();

/** What a day is known for: a solar term, a festival, the cold of winter, or else its place in the moon's month. */
export function daySubLabel(date: Date): string {
  const key = fmtDate(date);
  const known = labels.get(key);
  if (known !== undefined) return known;
  if (labels.size > MOST_KEPT) labels.clear();
  const label = labelOf(date);
  labels.set(key, label);
  return label;
}

function labelOf(date: Date): string {
  const lunar = solarOf(date).getLunar();
  const festivals = [
    FESTIVALS[`${date.getMonth() + 1}-${date.getDate()}`],
    ...lunar.getFestivals(),
    ...lunar.getOtherFestivals(),
  ];
  const cold = lunar.getShuJiu()?.getName();
  return lunar.getJieQi() || festivals.find((name) => name) || (cold ? `冬${cold}` : lunar.getDayInChinese());
}

/** The day with three on each side of it. */
export const buildCenteredWeek = (date: Date): Date[] =>
  [-3, -2, -1, 0, 1, 2, 3].map((days) => {
    const day = new Date(date);
    day.setDate(day.getDate() + days);
    return day;
  });
