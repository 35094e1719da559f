import { dayNumberOf } from '@/almanac/calendarDays';
import { COMMON_FIGURES } from '@/i18n/languages';

/** As people say when it was, in their language: "07:05" today, "昨天", then the date. */
export function spokenTime(moment: Date, now: Date, lang = 'zh-CN'): string {
  const daysAgo = dayNumberOf(now) - dayNumberOf(moment);
  if (daysAgo <= 0) return moment.toTimeString().slice(0, 5);
  if (daysAgo === 1) return new Intl.RelativeTimeFormat(lang, { numeric: 'auto' }).format(-1, 'day');
  return moment.toLocaleDateString(lang, {
    ...COMMON_FIGURES,
    ...(moment.getFullYear() !== now.getFullYear() && { year: 'numeric' }),
    month: 'short',
    day: 'numeric',
  });
}
