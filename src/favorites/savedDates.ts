import { momentOf } from '@/core/requests/replyFields';
import { dayInWords } from '@/i18n/dayInWords';
import { timeOfDay } from '@/i18n/timeOfDay';
import { tpl, type Translate } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

const WEEKDAYS = zh(['星期日', '星期一', '星期二', '星期三', '星期四', '星期五', '星期六']);

/** Weeks begin on Monday. */
const isThisWeek = (date: Date, now: Date) =>
  date >= new Date(now.getFullYear(), now.getMonth(), now.getDate() - ((now.getDay() + 6) % 7));

const partsOf = (date: Date) => ({ y: date.getFullYear(), m: date.getMonth() + 1, d: date.getDate() });

const dateOf = (time: unknown): Date | undefined => {
  const moment = momentOf(time);
  return moment ? new Date(moment) : undefined;
};

/** When something in the list was saved: the nearer, the shorter. Empty where the time cannot be read. */
export function fmtFavDate(time: unknown, t: Translate, now = new Date()): string {
  const date = dateOf(time);
  if (!date) return '';
  if (isThisWeek(date, now)) return t(WEEKDAYS[date.getDay()]);
  return dayInWords(t, date, now);
}

/** When a saved conversation began. */
export function fmtMsgTime(time: unknown, t: Translate, now = new Date()): string {
  const date = dateOf(time);
  if (!date) return '';
  const clock = timeOfDay(date);
  if (isThisWeek(date, now)) return tpl(t, '{wd} {time}', { wd: t(WEEKDAYS[date.getDay()]), time: clock });
  return tpl(t, '{y}年{m}月{d}日 {time}', { ...partsOf(date), time: clock });
}

export function savedOn(time: unknown, t: Translate): string {
  const date = dateOf(time);
  return date ? tpl(t, '收藏于 {y}年{m}月{d}日', partsOf(date)) : t('收藏于 ');
}
