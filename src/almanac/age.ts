import { parseBirthText } from './birthText';

/** As a mirror keeps a birth; the archive writes its own way. */
const MOMENT = /^\d{4}-\d{2}-\d{2}T[\d:.]+(?:Z|[+-]\d{2}:?\d{2})$/;

/** Of whom only the year was told: they are at least as old as if born on its last day. */
const YEAR = /^\d{4}$/;

function bornAt(birth: string): Date | undefined {
  if (YEAR.test(birth)) return new Date(Number(birth), 11, 31);
  const iso = MOMENT.test(birth) ? birth : parseBirthText(birth)?.iso;
  const born = new Date(iso ?? NaN);
  return Number.isNaN(+born) ? undefined : born;
}

/** Whole months of life, also for a baby; undefined where the birth is not known or still to come. */
export function monthsAt(birth: string | undefined, now: Date): number | undefined {
  const born = bornAt(birth ?? '');
  if (!born || born > now) return undefined;
  const months = (now.getFullYear() - born.getFullYear()) * 12 + now.getMonth() - born.getMonth();
  return months - Number(now.getDate() < born.getDate());
}

/** Whole years of life: 0 is a baby, and never somebody whose birth is not known. */
export function ageAt(birth: string | undefined, now: Date): number | undefined {
  const months = monthsAt(birth, now);
  return months === undefined ? undefined : Math.floor(months / 12);
}

const MONTHS_COUNTED = 24;

/** An age as people say it: "8个月", "36岁". */
export type SpokenAge = { count: number; unit: '个月' | '岁' };

export const inYearsOrMonths = (months: number): SpokenAge =>
  months < MONTHS_COUNTED ? { count: months, unit: '个月' } : { count: Math.floor(months / 12), unit: '岁' };

export function spokenAge(birth: string | undefined, now: Date): SpokenAge | undefined {
  const months = monthsAt(birth, now);
  return months === undefined ? undefined : inYearsOrMonths(months);
}
