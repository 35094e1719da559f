import { api } from '@/core/requests/api';
import { callServer } from '@/core/requests/callServer';
import { markStale, ownResource } from '@/core/requests/resource';
import type { PagesSource } from '@/core/requests/usePages';
import { identityHeaders } from '@/core/session/identityHeaders';

import type { ServerNotice } from './barNotices';

type Inbox = { list: ServerNotice[]; unread: number };

/** As many as the device tells apart from new ones. */
const LATEST = 50;

/** The latest notices, and how many of all are unread. */
export const INBOX = ownResource(['notifications'], async (): Promise<Inbox> => {
  // The count stands beside the envelope's data.
  const reply = await api.get<{ data?: ServerNotice[]; unread?: number }>(`/notifications?limit=${LATEST}`, {
    sessionToken: (await identityHeaders())['x-session'],
  });
  if (!Array.isArray(reply?.data)) throw new Error('The reply is no inbox.');
  void tellDevice(reply.data);
  return { list: reply.data, unread: reply.unread ?? 0 };
});

/** What is new also shows among the device's own notices; their code comes after the first picture. */
async function tellDevice(list: ServerNotice[]) {
  const notices = await import('./barNotices').catch(() => undefined);
  await notices?.syncBarNotifications(list);
}

const PAGE = 30;

/** All notices, the latest first. What makes the inbox stale makes them stale too. */
export const NOTICES: PagesSource<ServerNotice> = {
  key: [...INBOX.key, 'pages'],
  idOf: ({ id }) => id,
  isOwn: true,
  async load(page) {
    const query = { offset: page * PAGE, limit: PAGE };
    const items = await callServer<ServerNotice[]>('/notifications', { query });
    return { items, hasMore: items.length === PAGE };
  },
};

/** One notice; whoever has read it there has read it everywhere. */
export const noticeOf = (id: string) =>
  ownResource(['notification', id], async () => {
    const notice = await callServer<ServerNotice>(`/notifications/${encodeURIComponent(id)}`);
    void markStale(INBOX);
    return notice;
  });

export const markNoticeRead = (id: string) => callServer('/notifications/read', { body: { ids: [id] } });

export const deleteNotice = (id: string) =>
  callServer(`/notifications/${encodeURIComponent(id)}`, { method: 'DELETE' });
