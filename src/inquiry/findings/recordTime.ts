import { fmtDate } from '@/almanac/calendarDays';
import { tpl } from '@/i18n/tpl';

const MINUTE_MS = 60_000;
const DAYS_TOLD = 30;

/** How long ago something was, after a month its day. */
export function fmtRelative(text: string, t: (text: string) => string, now = Date.now()): string {
  const at = Date.parse(text);
  if (Number.isNaN(at)) return '';
  const minutes = Math.floor((now - at) / MINUTE_MS);
  if (minutes < 1) return t('刚刚');
  if (minutes < 60) return tpl(t, '{n} 分钟前', { n: minutes });
  const hours = Math.floor(minutes / 60);
  if (hours < 24) return tpl(t, '{n} 小时前', { n: hours });
  const days = Math.floor(hours / 24);
  if (days === 1) return t('1 天前');
  return days < DAYS_TOLD ? tpl(t, '{n} 天前', { n: days }) : fmtDate(new Date(at));
}
