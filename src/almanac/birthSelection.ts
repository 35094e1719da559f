import { Lunar, LunarYear, Solar } from 'lunar-typescript';

import { twoDigits } from './clock';
import { CALENDAR_LABEL, LUNAR_DAY_NAMES, type Calendar } from './lunarDates';

/** How a birth is written: "公历 1990年05月12日 08时30分 [东8] 中国". The picker alone writes it. */
export type BirthTimeText = string;

/** Places on the picker's wheels. */
export type BirthTimeSelection = {
  cal: Calendar;
  /** Counted from 1900. */
  yearI: number;
  monthI: number;
  dayI: number;
  hourI: number;
  /** 60 where nobody knows, as for the second. */
  minuteI: number;
  secondI: number;
  tzI: number;
};

export const FIRST_YEAR = 1900;
const THIS_YEAR = new Date().getFullYear();
const LAST_YEAR_I = THIS_YEAR - FIRST_YEAR;
export const UNKNOWN = 60;

const numbersFrom = (first: number, count: number) =>
  Array.from({ length: count }, (_, index) => first + index);

export const YEARS = numbersFrom(FIRST_YEAR, LAST_YEAR_I + 1).map(String);
export const HOURS = numbersFrom(0, 24).map(twoDigits);
/** Of minutes and of seconds. */
export const SIXTY = [...numbersFrom(0, 60).map(twoDigits), '--'];

export type BirthTimeZone = { key: string; label: string; short: string };

const ZONES: readonly (readonly [key: string, places: string])[] = [
  ['东12', '新西兰，斐济'],
  ['东11', '所罗门群岛，瓦努阿图'],
  ['东10', '澳大利亚'],
  ['东9', '韩国，日本'],
  ['东8', '中国'],
  ['东7', '泰国，越南，蒙古'],
  ['东6', '孟加拉国，不丹'],
  ['东5', '巴基斯坦，马尔代夫'],
  ['东4', '阿联酋，阿曼'],
  ['东3', '莫斯科，沙特阿拉伯'],
  ['东2', '埃及，南非'],
  ['东1', '德国，法国'],
  ['零', '英国，冰岛'],
  ['西1', '亚速尔群岛'],
  ['西2', '格陵兰中部'],
  ['西3', '巴西，阿根廷'],
  ['西4', '智利，加拿大东部'],
  ['西5', '美国东部，古巴'],
  ['西6', '墨西哥，美国中部'],
  ['西7', '美国山地，加拿大西部'],
  ['西8', '美国西部，洛杉矶'],
  ['西9', '阿拉斯加'],
  ['西10', '夏威夷'],
  ['西11', '萨摩亚群岛'],
  ['西12', '贝克岛，豪兰岛'],
];
const NUMERALS = ['一', '二', '三', '四', '五', '六', '七', '八', '九', '十', '十一', '十二'];

export const BIRTH_TIME_ZONES: readonly BirthTimeZone[] = ZONES.map(([key, places]) => ({
  key,
  label: `[${key}] ${places}`,
  short: key === '零' ? '中时区' : `${key[0]}${NUMERALS[Number(key.slice(1)) - 1]}区`,
}));
const CHINA = BIRTH_TIME_ZONES.findIndex(({ key }) => key === '东8');

/** `value` is the month's number, below 0 for the leap month that follows the month of that number. */
export type LunarMonthOption = { value: number; label: string; dayCount: number };

export const LUNAR_MONTH_LABELS = [...'正二三四五六七八九十冬腊'].map((name) => `${name}月`);
export const LUNAR_DAY_LABELS = LUNAR_DAY_NAMES;

/** The months of a lunar year in their order, also of 1900. */
export const getLunarMonths = (year: number): LunarMonthOption[] =>
  LunarYear.fromYear(year)
    .getMonthsInYear()
    .map((month) => {
      const value = month.getMonth();
      const label = `${value < 0 ? '闰' : ''}${LUNAR_MONTH_LABELS[Math.abs(value) - 1]}`;
      return { value, label, dayCount: month.getDayCount() };
    });

export const defaultSel: BirthTimeSelection = {
  cal: 'solar',
  yearI: 2000 - FIRST_YEAR,
  monthI: 0,
  dayI: 0,
  hourI: 12,
  minuteI: UNKNOWN,
  secondI: UNKNOWN,
  tzI: CHINA,
};

const pin = (value: number, last: number) => Math.min(Math.max(value, 0), last);

/** Whatever is stored, the picker opens on something: on what it can read, else on its usual place. */
export function parseBirthValue(text: string | null | undefined): BirthTimeSelection {
  try {
    return readBirth(text ?? '');
  } catch {
    // A year that the lunar calendar does not know.
    return defaultSel;
  }
}

function readBirth(text: string): BirthTimeSelection {
  const [word, date = '', clock = '', ...zone] = text.split(' ');
  if (!/^(公历|农历)/.test(text)) {
    const days = plainDate(text);
    return days ? { ...defaultSel, ...days, ...plainClock(text) } : defaultSel;
  }
  const solar = word === CALENDAR_LABEL.solar;
  const days = solar ? (solarDate(date) ?? plainDate(date)) : lunarDate(date);
  return {
    ...defaultSel,
    cal: solar ? 'solar' : 'lunar',
    ...days,
    ...(/\d:\d/.test(clock) ? plainClock(clock) : wordedClock(clock)),
    tzI: zoneNamed(zone.join(' ')),
  };
}

type Days = Pick<BirthTimeSelection, 'yearI' | 'monthI' | 'dayI'>;

const solarDays = ([, year, month, day]: string[]): Days => ({
  yearI: pin(Number(year) - FIRST_YEAR, LAST_YEAR_I),
  monthI: pin(Number(month) - 1, 11),
  dayI: pin(Number(day) - 1, 30),
});

function solarDate(text: string): Days | undefined {
  const found = /(\d{4})年(\d{1,2})月(\d{1,2})日/.exec(text);
  return found ? solarDays(found) : undefined;
}

function plainDate(text: string): Days | undefined {
  const found = /(\d{4})-(\d{1,2})-(\d{1,2})/.exec(text);
  return found ? solarDays(found) : undefined;
}

function lunarDate(text: string): Partial<Days> {
  const [, year, rest] = /(\d{4})年(.+)/.exec(text) ?? [];
  if (!year) return {};
  const yearI = pin(Number(year) - FIRST_YEAR, LAST_YEAR_I);
  const months = getLunarMonths(FIRST_YEAR + yearI);
  const monthI = months.findIndex(({ label }) => rest.startsWith(label));
  const dayI = monthI < 0 ? -1 : LUNAR_DAY_LABELS.indexOf(rest.slice(months[monthI].label.length));
  return dayI < 0 ? { yearI } : { yearI, monthI, dayI };
}

function plainClock(text: string): Partial<BirthTimeSelection> {
  const [, hour, minute] = /(\d{1,2}):(\d{2})/.exec(text) ?? [];
  return hour ? { hourI: pin(Number(hour), 23), minuteI: pin(Number(minute), 59) } : {};
}

function wordedClock(text: string): Partial<BirthTimeSelection> {
  const [, hour, minute, second] = /(\d{1,2})时(?:(\d{1,2})分(?:(\d{1,2})秒)?)?/.exec(text) ?? [];
  const known = (part?: string) => (part ? pin(Number(part), 59) : UNKNOWN);
  return hour ? { hourI: pin(Number(hour), 23), minuteI: known(minute), secondI: known(second) } : {};
}

function zoneNamed(text: string): number {
  const [key] = text.replace(/[[\]]/g, '').split(' ');
  const at = BIRTH_TIME_ZONES.findIndex((zone) => zone.label === text || zone.key === key);
  return at < 0 ? CHINA : at;
}

/** How many days the chosen month has. */
export function dayCountOf({ cal, yearI, monthI }: BirthTimeSelection, months: readonly LunarMonthOption[]) {
  if (cal === 'lunar') return months[monthI]?.dayCount ?? 30;
  return new Date(FIRST_YEAR + yearI, monthI + 1, 0).getDate();
}

const monthsShown = ({ cal, yearI }: BirthTimeSelection) =>
  cal === 'lunar' ? getLunarMonths(FIRST_YEAR + yearI) : [];

/** After a wheel was turned: the month keeps its place, and the day gives way where the month is shorter. */
export function turned(before: BirthTimeSelection, change: Partial<BirthTimeSelection>): BirthTimeSelection {
  const now = { ...before, ...change };
  if (change.minuteI === UNKNOWN) now.secondI = UNKNOWN;
  if (change.yearI === undefined && change.monthI === undefined) return now;
  const months = monthsShown(now);
  if (now.cal === 'lunar') now.monthI = pin(now.monthI, months.length - 1);
  return { ...now, dayI: pin(now.dayI, dayCountOf(now, months) - 1) };
}

/** The same day in the other calendar. */
export function switchCal(shown: BirthTimeSelection, cal: Calendar): BirthTimeSelection {
  if (cal === shown.cal) return shown;
  try {
    return { ...shown, cal, ...(cal === 'lunar' ? inLunar(shown) : inSolar(shown)) };
  } catch {
    // A day that the other calendar does not have: only the calendar changes.
    return { ...shown, cal };
  }
}

function inLunar({ yearI, monthI, dayI }: BirthTimeSelection): Days {
  const lunar = Solar.fromYmd(FIRST_YEAR + yearI, monthI + 1, dayI + 1).getLunar();
  const months = getLunarMonths(lunar.getYear());
  const at = months.findIndex(({ value }) => value === lunar.getMonth());
  return {
    yearI: pin(lunar.getYear() - FIRST_YEAR, LAST_YEAR_I),
    monthI: Math.max(at, 0),
    dayI: pin(lunar.getDay() - 1, (months[at]?.dayCount ?? 30) - 1),
  };
}

function inSolar(shown: BirthTimeSelection): Days {
  const { yearI, monthI, dayI } = shown;
  const month = monthsShown(shown)[monthI]?.value ?? monthI + 1;
  const solar = Lunar.fromYmd(FIRST_YEAR + yearI, month, dayI + 1).getSolar();
  return {
    yearI: pin(solar.getYear() - FIRST_YEAR, LAST_YEAR_I),
    monthI: solar.getMonth() - 1,
    dayI: solar.getDay() - 1,
  };
}

/** What the wheels say, as it is kept. */
export function birthTimeText(shown: BirthTimeSelection): BirthTimeText {
  const { cal, yearI, monthI, dayI, hourI, minuteI, secondI, tzI } = shown;
  const date =
    cal === 'solar'
      ? `${twoDigits(monthI + 1)}月${twoDigits(dayI + 1)}日`
      : `${monthsShown(shown)[monthI]?.label ?? ''}${LUNAR_DAY_LABELS[dayI] ?? ''}`;
  const minute = minuteI === UNKNOWN ? '' : `${twoDigits(minuteI)}分`;
  const second = minuteI === UNKNOWN || secondI === UNKNOWN ? '' : `${twoDigits(secondI)}秒`;
  const clock = `${twoDigits(hourI)}时${minute}${second}`;
  return [CALENDAR_LABEL[cal], `${FIRST_YEAR + yearI}年${date}`, clock, BIRTH_TIME_ZONES[tzI].label].join(
    ' ',
  );
}
