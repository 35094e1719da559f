import { dayInWords } from '@/i18n/dayInWords';
import { tpl } from '@/i18n/tpl';

const MINUTE_MS = 60_000;
const HOUR_MS = 60 * MINUTE_MS;
const DAY_MS = 24 * HOUR_MS;

/** How long ago something was, or on which day. */
export function fmtTime(t: (text: string) => string, moment: number): string {
  const passed = Date.now() - moment;
  if (passed < MINUTE_MS) return t('刚刚');
  if (passed < HOUR_MS) return tpl(t, '{n} 分钟前', { n: Math.floor(passed / MINUTE_MS) });
  if (passed < DAY_MS) return tpl(t, '{n} 小时前', { n: Math.floor(passed / HOUR_MS) });
  return dayInWords(t, new Date(moment));
}
