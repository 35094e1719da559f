import { clockOf } from '@/almanac/calendarDays';
import { fullHour } from '@/almanac/clock';

import { getRuntimeLanguage } from './runtimeLanguage';

/** What those who count the hours to twelve write for the halves of a day, and whether it stands in front. */
const HALVES: Partial<Record<string, { names: readonly [string, string]; isInFront?: true }>> = {
  'en-US': { names: [' AM', ' PM'] },
  'hi-IN': { names: [' am', ' pm'] },
  'ms-MY': { names: [' PG', ' PTG'] },
  'ar-SA': { names: [' ص', ' م'] },
  'ko-KR': { names: ['오전 ', '오후 '], isInFront: true },
  'zh-TW': { names: ['上午', '下午'], isInFront: true },
};

/** English has one table here, and in Europe its readers count to 24. */
const countsTo24 = (language: string): boolean =>
  language === 'en-US' && /^Europe\//.test(Intl.DateTimeFormat().resolvedOptions().timeZone);

const CLOCKS = /(?<![\d:.,])([01]?\d|2[0-4]):([0-5]\d)(?:(\s?[-–]\s?)([01]?\d|2[0-4]):([0-5]\d))?(?![\d:])/g;

/**
 * The times of day in a text that the app or the service has written, such as "22:30" or "05:00-09:00", as the reader
 * writes them. Lengths look the same, and people's own words are theirs: neither belongs here.
 */
export function inReadersClock(text: string): string {
  const language = getRuntimeLanguage();
  const halves = HALVES[language];
  if (!halves || !text.includes(':') || countsTo24(language)) return text;
  const { names, isInFront } = halves;
  const halfOf = (hour: string) => names[Math.floor((Number(hour) % 24) / 12)];
  const figures = (hour: string, minute: string) => `${Number(hour) % 12 || 12}:${minute}`;
  return text.replace(CLOCKS, (_, hour: string, minute: string, dash?: string, end = '', last = '') => {
    const [half, from] = [halfOf(hour), figures(hour, minute)];
    if (!dash) return isInFront ? half + from : from + half;
    const [endHalf, to] = [halfOf(end), figures(end, last)];
    const isWithinOne = half === endHalf;
    return isInFront
      ? `${half}${from}${dash}${isWithinOne ? '' : endHalf}${to}`
      : `${from}${isWithinOne ? '' : half}${dash}${to}${endHalf}`;
  });
}

/** A moment's time of day as the reader writes it: "19:05", "7:05 PM". */
export const timeOfDay = (moment: Date): string => inReadersClock(clockOf(moment));

export const hourOfDay = (hour: number): string => inReadersClock(fullHour(hour));

/** An hour by itself, such as "07", where a wheel has it beside its minutes. */
export const hourInWheel = (hour: string): string => {
  const shown = inReadersClock(`${hour}:00`);
  return shown === `${hour}:00` ? hour : shown.replace(':00', '');
};
