import { dayNumberOf } from '@/almanac/calendarDays';
import { COMMON_FIGURES } from '@/i18n/languages';

/**
 * Tells moments as people say when it was, in their language: "07:05" today, "昨天", then the date. To make a format takes
 * longer than to use it a hundred times.
 */
export function spokenTimes(now: Date, lang = 'zh-CN'): (moment: Date) => string {
  const dates = (year?: 'numeric') =>
    new Intl.DateTimeFormat(lang, { ...COMMON_FIGURES, year, month: 'short', day: 'numeric' });
  const [ofThisYear, ofOthers] = [dates(), dates('numeric')];
  return (moment) => {
    const daysAgo = dayNumberOf(now) - dayNumberOf(moment);
    if (daysAgo <= 0) return moment.toTimeString().slice(0, 5);
    if (daysAgo === 1) return new Intl.RelativeTimeFormat(lang, { numeric: 'auto' }).format(-1, 'day');
    return (moment.getFullYear() === now.getFullYear() ? ofThisYear : ofOthers).format(moment);
  };
}
