import { queryClient } from '@/core/requests/queryClient';
import { showChanged } from '@/core/requests/resource';
import { changePersonal, readPersonal } from '@/core/storage/personalKv';

import { DM_CONVERSATIONS, inCommunity } from '../feed/feedResources';
import { markDmRead } from '../messages/conversations';
import { fetchDmMessages, hideKeptDms, keptDms } from '../messages/directMessages';
import type { DmMessage } from '../messages/dmRecords';

export type DmChat = {
  messages: readonly DmMessage[];
  /** Up to this moment the user does not want to see them any more. */
  clearedAt: number;
};

const CLEARED = 'zoderer.dmCleared.v1';
type Cleared = Record<string, number>;
const clearedIn = (kept: unknown) => kept as Cleared;

export const dmChatWith = (peerId: string) =>
  inCommunity(['chat', peerId], async (): Promise<DmChat> => {
    void showKept(peerId);
    const [messages, cleared] = await Promise.all([
      fetchDmMessages(peerId),
      readPersonal(CLEARED, clearedIn),
    ]);
    void markDmRead(peerId);
    // Elsewhere they are no news any more.
    showChanged(DM_CONVERSATIONS, (conversations) =>
      conversations?.map((one) => (one.peer.id === peerId ? { ...one, unread: 0 } : one)),
    );
    return { messages, clearedAt: cleared?.[peerId] ?? 0 };
  });

/** What waits on the device does not wait for the backend to be seen. */
async function showKept(peerId: string) {
  const messages = await keptDms(peerId);
  if (messages.length) showChanged(dmChatWith(peerId), (chat) => chat ?? { messages, clearedAt: 0 });
}

/** Shows a message at once, as it stands now. A load that began before it would leave it out: it begins anew. */
export async function showMessage(peerId: string, message: DmMessage): Promise<void> {
  const source = dmChatWith(peerId);
  const isLoading = queryClient.isFetching({ queryKey: source.key }) > 0;
  await queryClient.cancelQueries({ queryKey: source.key });
  showChanged(source, (chat) => {
    const others = (chat?.messages ?? []).filter(({ id }) => id !== message.id);
    const messages = [...others, message].sort((a, b) => a.createdAt - b.createdAt);
    return { messages, clearedAt: chat?.clearedAt ?? 0 };
  });
  if (isLoading) void queryClient.invalidateQueries({ queryKey: source.key });
}

/** Hides what was said so far, on this device alone. */
export async function clearChat(peerId: string, said: readonly DmMessage[]): Promise<void> {
  await hideKeptDms(peerId);
  // By the clock that gave the others' messages their time: the next of them is to be seen.
  const clearedAt = said.filter(({ delivery }) => !delivery).at(-1)?.createdAt ?? 0;
  showChanged(
    dmChatWith(peerId),
    (chat) => chat && { messages: chat.messages.filter(({ delivery }) => !delivery), clearedAt },
  );
  await changePersonal(CLEARED, clearedIn, (cleared) => ({ ...cleared, [peerId]: clearedAt }));
}
