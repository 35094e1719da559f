import { api } from '@/core/requests/api';
import { callServer } from '@/core/requests/callServer';
import { markStale, ownResource } from '@/core/requests/resource';
import { identityHeaders } from '@/core/session/identityHeaders';

import type { ServerNotice } from './barNotices';

type Inbox = { list: ServerNotice[]; unread: number };

export const INBOX = ownResource(['notifications'], async (): Promise<Inbox> => {
  // The count stands beside the envelope's data.
  const reply = await api.get<{ data?: ServerNotice[]; unread?: number }>('/notifications', {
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
