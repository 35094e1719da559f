import type { ServerNotice } from '@/core/notices/barNotices';
import { api } from '@/core/requests/api';
import { ownResource } from '@/core/requests/resource';
import { useResource } from '@/core/requests/useResource';
import { withoutGaps } from '@/core/requests/withoutGaps';
import type { IconName } from '@/core/screen/Icon';
import { identityHeaders } from '@/core/session/identityHeaders';

import { clockOf } from '@/almanac/calendarDays';

export type SidebarNotice = { id: string; title: string; time: string; icon: IconName; color: string };

type Inbox = { list: ServerNotice[]; unread: number };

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
    time: Number.isNaN(at.getTime()) ? '' : clockOf(at),
    ...(LOOKS.get(category) ?? SYSTEM),
  };
}

const NEWEST = 2;

export const INBOX = ownResource(['notifications'], async (): Promise<Inbox> => {
  // The count stands beside the envelope's data.
  const reply = await api.get<{ code: number; data?: ServerNotice[]; unread?: number }>('/notifications', {
    sessionToken: (await identityHeaders())['x-session'],
  });
  if (reply?.code !== 0 || !Array.isArray(reply.data)) throw new Error('The reply is no inbox.');
  void tellDevice(reply.data);
  return { list: reply.data, unread: reply.unread ?? 0 };
});

/** What is new also shows among the device's own notices; their code comes after the first picture. */
async function tellDevice(list: ServerNotice[]) {
  const notices = await import('@/core/notices/barNotices').catch(() => undefined);
  await notices?.syncBarNotifications(list);
}

/** The newest notices, and how many have not been read. */
export function useNewestNotices(): { notices: SidebarNotice[]; unread: number } {
  const { list, unread } = useResource(INBOX).data ?? { list: [], unread: 0 };
  return { notices: withoutGaps(list).slice(0, NEWEST).map(toSidebarNotif), unread };
}
