import { Lunar, LunarYear, Solar } from 'lunar-typescript';

import { localDateTime, type CalendarDay } from './calendarDays';

export const LUNAR_MIN_YEAR = 1901;
export const LUNAR_MAX_YEAR = 2099;

export const CALENDAR_LABEL = { solar: '公历', lunar: '农历' };
export type Calendar = keyof typeof CALENDAR_LABEL;

export interface LunarDate extends CalendarDay {
  /** In the leap month that follows the month of this number. */
  leap: boolean;
}

export interface LunarMonthInfo {
  month: number;
  leap: boolean;
  /** Such as "闰二月". */
  label: string;
  /** 29 or 30. */
  days: number;
}

const MONTH_NAMES = [...'正二三四五六七八九十冬腊'];

const ONES = [...'一二三四五六七八九十'];
export const LUNAR_DAY_NAMES = [
  ...ONES.map((one) => `初${one}`),
  ...ONES.slice(0, 9).map((one) => `十${one}`),
  '二十',
  ...ONES.slice(0, 9).map((one) => `廿${one}`),
  '三十',
];

export function solarToLunar(date: Date): LunarDate | null {
  if (Number.isNaN(date.getTime())) return null;
  try {
    const lunar = Solar.fromYmd(date.getFullYear(), date.getMonth() + 1, date.getDate()).getLunar();
    const month = lunar.getMonth();
    return { year: lunar.getYear(), month: Math.abs(month), day: lunar.getDay(), leap: month < 0 };
  } catch {
    // One of the ten days that October 1582 did not have.
    return null;
  }
}

/** The local midnight that begins a lunar day, or null when there is no such day. */
export const lunarToSolar = (lunar: LunarDate): Date | null => lunarToSolarAt(lunar, 0, 0);

export function lunarToSolarAt(lunar: LunarDate, hour: number, minute: number): Date | null {
  const { year, month, day, leap } = lunar;
  const days = lunarMonthsOf(year).find((info) => info.month === month && info.leap === leap)?.days ?? 0;
  if (!Number.isInteger(day) || day < 1 || day > days) return null;
  const solar = Lunar.fromYmd(year, leap ? -month : month, day).getSolar();
  return localDateTime(
    { year: solar.getYear(), month: solar.getMonth(), day: solar.getDay() },
    clamp(hour, 23),
    clamp(minute, 59),
  );
}

const clamp = (value: number, max: number) => Math.min(max, Math.max(0, value));

/** The months of a lunar year in their order, the leap month after its namesake. */
export function lunarMonthsOf(year: number): LunarMonthInfo[] {
  if (!Number.isInteger(year) || year < LUNAR_MIN_YEAR || year > LUNAR_MAX_YEAR) return [];
  return LunarYear.fromYear(year)
    .getMonthsInYear()
    .map((info) => {
      const [month, leap] = [Math.abs(info.getMonth()), info.isLeap()];
      return {
        month,
        leap,
        label: `${leap ? '闰' : ''}${MONTH_NAMES[month - 1]}月`,
        days: info.getDayCount(),
      };
    });
}

/** The number of the year's leap month; 0 when it has none. */
export const leapMonthOf = (year: number): number => lunarMonthsOf(year).find(({ leap }) => leap)?.month ?? 0;

export const lunarDayLabel = (day: number): string => LUNAR_DAY_NAMES[day - 1] ?? String(day);

/** Such as "一九九〇年 五月 廿三". */
export function lunarDateLabel({ year, month, day, leap }: LunarDate): string {
  const digits = [...String(year)].map((digit) => '〇一二三四五六七八九'[Number(digit)]).join('');
  const known = lunarMonthsOf(year).find((info) => info.month === month && info.leap === leap);
  return `${digits}年 ${known?.label ?? `${month}月`} ${lunarDayLabel(day)}`;
}

/** The birth that a form holds in one calendar, as a moment and in the other. */
export function convertBirth(
  from: Calendar,
  to: Calendar,
  parts: CalendarDay & { leap?: boolean },
  hour: number,
  minute: number,
): { date: Date; lunar: LunarDate | null } | null {
  const date =
    from === 'solar'
      ? localDateTime(parts, hour, minute)
      : lunarToSolarAt({ leap: false, ...parts }, hour, minute);
  const lunar = date && solarToLunar(date);
  return date && (lunar || to === 'solar') ? { date, lunar } : null;
}
