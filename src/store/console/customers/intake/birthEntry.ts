import { fmtBirth, type VirozaCustomer } from '@/store/customers/archive/customer';
import type { CalendarDay } from '@/almanac/calendarDays';
import { type Calendar, convertBirth, type LunarDate } from '@/almanac/lunarDates';

/** A birth as staff enter it, by one calendar or the other. */
export interface BirthEntry {
  calendar: Calendar;
  /** Such as "1988-09-12". */
  date: string;
  /** Such as "07:20"; it serves both calendars. */
  time: string;
  lunar: Omit<LunarDate, 'year'> & { year: string };
}

/** Month and day begin at none: what nobody has chosen is no birth. */
export const NO_BIRTH: BirthEntry = {
  calendar: 'solar',
  date: '',
  time: '',
  lunar: { year: '', month: 0, leap: false, day: 0 },
};

/** A known birth as it was entered. */
export function birthEntryOf({ birth, birthTimeKnown, calendar, lunarBirth }: VirozaCustomer): BirthEntry {
  if (!birth) return { ...NO_BIRTH, calendar };
  const [date, time] = fmtBirth(birth).split(' ');
  const lunar = lunarBirth ? { ...lunarBirth, year: String(lunarBirth.year) } : NO_BIRTH.lunar;
  return { calendar, date, time: birthTimeKnown === false ? '' : time, lunar };
}

/** Nobody has begun to enter a birth. */
export const isBirthOpen = ({ calendar, date, time, lunar }: BirthEntry): boolean =>
  !time.trim() && !(calendar === 'solar' ? date : lunar.year).trim();

/** Many know the day of their birth and not the hour. */
export const isDayAlone = ({ time }: BirthEntry): boolean => !time.trim();
const NOON = { hour: 12, minute: 0 };

/** The moment entered, noon of a day alone, and its lunar date; null while there is no such day or time. */
export function readBirth(entry: BirthEntry): { date: Date; lunar: LunarDate | null } | null {
  const [day, clock] = [dayOf(entry), isDayAlone(entry) ? NOON : parseTime(entry.time)];
  return day && clock && convertBirth(entry.calendar, entry.calendar, day, clock.hour, clock.minute);
}

/** The entry by the other calendar, with the day carried over where there is one. */
export function switchCalendar(entry: BirthEntry, calendar: Calendar): BirthEntry {
  const day = calendar !== entry.calendar && dayOf(entry);
  const birth = day && convertBirth(entry.calendar, calendar, day, 12, 0);
  if (!birth) return { ...entry, calendar };
  if (calendar === 'solar') return { ...entry, calendar, date: fmtDateInput(birth.date) };
  return { ...entry, calendar, lunar: { ...birth.lunar!, year: String(birth.lunar!.year) } };
}

const dayOf = ({ calendar, date, lunar }: BirthEntry): (CalendarDay & { leap?: boolean }) | null =>
  calendar === 'solar' ? parseDate(date) : { ...lunar, year: Number(lunar.year) };

function parseDate(text: string): CalendarDay | null {
  const found = /^\s*(\d{4})[-/.](\d{1,2})[-/.](\d{1,2})\s*$/.exec(text);
  if (!found) return null;
  const [year, month, day] = found.slice(1).map(Number);
  return { year, month, day };
}

function parseTime(text: string): { hour: number; minute: number } | null {
  const [, hours, minutes] = /^\s*(\d{1,2})[:：](\d{1,2})\s*$/.exec(text) ?? [];
  const [hour, minute] = [Number(hours), Number(minutes)];
  return hour <= 23 && minute <= 59 ? { hour, minute } : null;
}

export const fmtDateInput = (date: Date): string => fmtBirth(date.toISOString()).split(' ')[0];

/** A number pad has no separators: they come by themselves after the last digit. */
export const spellDate = (typed: string) => typed.replace(/^(\d{4})(\d{2})(\d{2})$/, '$1-$2-$3');
export const spellTime = (typed: string) => typed.replace(/^(\d{2})(\d{2})$/, '$1:$2');
