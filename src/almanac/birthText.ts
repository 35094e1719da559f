import { localDateTime, type CalendarDay } from './calendarDays';
import { LUNAR_DAY_NAMES, LUNAR_MAX_YEAR, LUNAR_MIN_YEAR, lunarToSolar, type Calendar } from './lunarDates';

export interface ParsedBirth {
  /** The moment of birth as an ISO timestamp. */
  iso: string;
  /** The text held a clock time too. */
  hasTime: boolean;
  /** The calendar in which it was written. */
  calendar: Calendar;
}

const HOURS_IN_WORDS = /(\d{1,2})\s*时(?:\s*(\d{1,2})\s*分)?/;
const HOURS_WITH_COLON = /(?:^|[\sT])(\d{1,2}):(\d{2})(?!\d)/;
const SOLAR_DAY = /(\d{4})\s*[年\-/.]\s*(\d{1,2})\s*[月\-/.]\s*(\d{1,2})/;
const LUNAR_DAY = new RegExp(
  String.raw`(\d{4})\s{0,3}年\s{0,3}(闰?)\s{0,3}([正一二三四五六七八九十冬腊])\s{0,3}月\s{0,3}(${LUNAR_DAY_NAMES.join('|')})`,
);
const MONTHS = '正二三四五六七八九十冬腊';

/**
 * Reads a birth as the phone app's archive writes it, "公历 1990年06月15日 09时30分 [东8] 中国", or as people type it.
 * The platform's own parser is no help: it makes a day in 2001 of any text with a number.
 */
export function parseBirthText(text: string): ParsedBirth | null {
  const calendar = /农\s*历/.test(text) ? 'lunar' : 'solar';
  const day = { solar: solarDayOf, lunar: lunarDayOf }[calendar](text);
  if (!day || day.year < LUNAR_MIN_YEAR || day.year > LUNAR_MAX_YEAR) return null;
  const clock = clockOf(text);
  const moment = localDateTime(day, clock?.hour, clock?.minute);
  return moment && { iso: moment.toISOString(), hasTime: !!clock, calendar };
}

function clockOf(text: string): { hour: number; minute: number } | undefined {
  const [, hours, minutes = '0'] = HOURS_IN_WORDS.exec(text) ?? HOURS_WITH_COLON.exec(text) ?? [];
  const [hour, minute] = [Number(hours), Number(minutes)];
  return hour <= 23 && minute <= 59 ? { hour, minute } : undefined;
}

function solarDayOf(text: string): CalendarDay | undefined {
  const found = SOLAR_DAY.exec(text);
  if (!found) return undefined;
  const [year, month, day] = found.slice(1).map(Number);
  return { year, month, day };
}

function lunarDayOf(text: string): CalendarDay | undefined {
  const found = LUNAR_DAY.exec(text);
  if (!found) return undefined;
  const [, year, leap, month, day] = found;
  const date = lunarToSolar({
    year: Number(year),
    month: MONTHS.indexOf(month.replace('一', '正')) + 1,
    day: LUNAR_DAY_NAMES.indexOf(day) + 1,
    leap: leap !== '',
  });
  return date ? { year: date.getFullYear(), month: date.getMonth() + 1, day: date.getDate() } : undefined;
}
