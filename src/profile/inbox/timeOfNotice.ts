import { momentInWords } from '@/i18n/dayInWords';
import { timeOfDay } from '@/i18n/timeOfDay';
import { tpl } from '@/i18n/tpl';

const dateOf = (time?: string) => {
  const at = new Date(time ?? '');
  return Number.isNaN(at.getTime()) ? undefined : at;
};

/** When it came, as a list says it. */
export function shortTimeOf(t: (text: string) => string, time?: string): string {
  const at = dateOf(time);
  return at ? momentInWords(t, at) : '';
}

/** The same with its year. */
export function fullTimeOf(t: (text: string) => string, time?: string): string {
  const at = dateOf(time);
  if (!at) return '';
  const [y, m, d] = [at.getFullYear(), at.getMonth() + 1, at.getDate()];
  return tpl(t, '{y}年{m}月{d}日 {time}', { y, m, d, time: timeOfDay(at) });
}
