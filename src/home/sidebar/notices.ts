import type { ServerNotice } from '@/core/notices/barNotices';
import { INBOX } from '@/core/notices/inbox';
import { useResource } from '@/core/requests/useResource';
import { withoutGaps } from '@/core/requests/withoutGaps';
import type { IconName } from '@/core/screen/Icon';
import { timeOfDay } from '@/i18n/timeOfDay';

export type SidebarNotice = { id: string; title: string; time: string; icon: IconName; color: string };

type Look = Pick<SidebarNotice, 'icon' | 'color'>;

const SYSTEM: Look = { icon: 'megaphone-outline', color: '#F87171' };
const LOOKS = new Map<string | undefined, Look>([
  ['cultivation', { icon: 'calendar-outline', color: '#34D399' }],
  ['archive', { icon: 'document-text-outline', color: '#6E6BF8' }],
  ['activity', { icon: 'gift-outline', color: '#F59E0B' }],
  ['service', { icon: 'notifications-outline', color: '#40739E' }],
]);

export function toSidebarNotif({ id, title, category, created_at = '' }: ServerNotice): SidebarNotice {
  const at = new Date(created_at);
  return {
    id,
    title,
    time: Number.isNaN(at.getTime()) ? '' : timeOfDay(at),
    ...(LOOKS.get(category) ?? SYSTEM),
  };
}

const NEWEST = 2;

/** The newest notices, and how many have not been read. */
export function useNewestNotices(): { notices: SidebarNotice[]; unread: number } {
  const { list, unread } = useResource(INBOX).data ?? { list: [], unread: 0 };
  return { notices: withoutGaps(list).slice(0, NEWEST).map(toSidebarNotif), unread };
}
