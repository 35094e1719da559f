import { refuse } from '../core/refuse';

/** The local day of a key such as "2026-03-09". */
export function dayOfKey(key: unknown): Date {
  const [, year, month, day] = /^(\d{4})-(\d{2})-(\d{2})$/.exec(String(key)) ?? [];
  const date = new Date(Number(year), Number(month) - 1, Number(day));
  return year && date.getMonth() === Number(month) - 1 ? date : refuse(400, '日期不正确');
}

export const keyOfDay = (date: Date): string => date.toLocaleDateString('sv-SE');
