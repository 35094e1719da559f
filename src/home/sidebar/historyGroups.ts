import { dayNumberOf } from '@/almanac/calendarDays';
import { withoutGaps } from '@/core/requests/withoutGaps';
import { timeOfDay } from '@/i18n/timeOfDay';
import { zh } from '@/i18n/zh';

/** A stored conversation as the server lists it. */
export type ConversationSummary = { id: string; title?: string | null; updated_at: string };

export const HISTORY_GROUPS = zh(['今天', '昨天', '最近7天', '最近30天'] as const);
export type HistoryGroup = (typeof HISTORY_GROUPS)[number];

export type HistoryEntry = {
  id: string;
  convId: string;
  title: string;
  group: HistoryGroup;
  /** The group's label on its first row. */
  date: HistoryGroup | '';
  /** In the two newest groups, such as 09:05. */
  time: string;
  /** In the older groups: a weekday, or month and day. */
  subDate?: string;
};

const WEEKDAYS = zh(['周日', '周一', '周二', '周三', '周四', '周五', '周六']);

/** One-shot requests that the app itself sends, such as for a mindful line or a translation. */
const OWN_REQUEST =
  /^(我的体质|当前时辰)[:：]|请据此写一条此刻最适合我的正念引导语|只给两行纯文字|^\s*\[\s*"/;

/** The last thirty days' conversations by age; within a group the server's order stays. */
export function buildHistoryGroups(
  conversations: readonly ConversationSummary[],
  now = new Date(),
): HistoryEntry[] {
  const entries = withoutGaps(conversations).flatMap(({ id, title, updated_at }): HistoryEntry[] => {
    const at = new Date(updated_at);
    const group = groupOf(dayNumberOf(now) - dayNumberOf(at));
    if (!group || OWN_REQUEST.test(title ?? '')) return [];
    return [{ id, convId: id, title: title ?? '', group, date: '', ...momentOf(at, group) }];
  });
  return HISTORY_GROUPS.flatMap((group) =>
    entries
      .filter((entry) => entry.group === group)
      .map((entry, index) => (index === 0 ? { ...entry, date: group } : entry)),
  );
}

/** By the days since; a time that cannot be read has no group. */
function groupOf(days: number): HistoryGroup | undefined {
  if (days <= 0) return '今天';
  if (days <= 1) return '昨天';
  if (days <= 7) return '最近7天';
  return days <= 30 ? '最近30天' : undefined;
}

function momentOf(at: Date, group: HistoryGroup): Pick<HistoryEntry, 'time' | 'subDate'> {
  if (group === '今天' || group === '昨天') return { time: timeOfDay(at) };
  return {
    time: '',
    subDate: group === '最近7天' ? WEEKDAYS[at.getDay()] : `${at.getMonth() + 1}月${at.getDate()}日`,
  };
}
