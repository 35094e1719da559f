import { queryClient } from '@/core/requests/queryClient';
import { showChanged } from '@/core/requests/resource';
import { readPersonal, writePersonal } from '@/core/storage/personalKv';

import { getMyProfileId, myId } from '../feed/feedClient';
import { inCommunity } from '../feed/feedResources';
import { markDmRead } from '../messages/conversations';
import { fetchDmMessages } from '../messages/directMessages';
import type { DmMessage } from '../messages/dmRecords';

export type DmChat = {
  /** By which the user's own messages are told apart. */
  myId: string;
  messages: DmMessage[];
  /** Up to this moment the user does not want to see them any more. */
  clearedAt: number;
};

const CLEARED = 'zoderer.dmCleared.v1';
type Cleared = Record<string, number>;
const readCleared = async () => (await readPersonal<Cleared>(CLEARED, (kept) => kept as Cleared)) ?? {};

export const dmChatWith = (peerId: string) =>
  inCommunity(['chat', peerId], async (): Promise<DmChat> => {
    const [profileId, messages, cleared] = await Promise.all([
      getMyProfileId(),
      fetchDmMessages(peerId),
      readCleared(),
    ]);
    void markDmRead(peerId);
    // What waits on the device of who is not known yet bears the account's id.
    return { myId: profileId ?? (await myId()) ?? 'me', messages, clearedAt: cleared[peerId] ?? 0 };
  });

/** Shows a message at once. A load that began before it would leave it out: it begins anew. */
export async function showMessage(peerId: string, message: DmMessage, isMine = false): Promise<void> {
  const { key: queryKey } = dmChatWith(peerId);
  const isLoading = queryClient.isFetching({ queryKey }) > 0;
  await queryClient.cancelQueries({ queryKey });
  showChanged(dmChatWith(peerId), (chat) => {
    const { myId = '', messages = [], clearedAt = 0 } = chat ?? {};
    if (messages.some(({ id }) => id === message.id)) return chat;
    return { myId: isMine ? message.senderId : myId, messages: [...messages, message], clearedAt };
  });
  if (isLoading) void queryClient.invalidateQueries({ queryKey });
}

/** Hides what was said so far, on this device alone. */
export async function clearChat(peerId: string, said: readonly DmMessage[]): Promise<void> {
  // Not by this device's clock: the other's may be late, and their next message is to be seen.
  const clearedAt = said.at(-1)?.createdAt ?? 0;
  showChanged(dmChatWith(peerId), (chat) => chat && { ...chat, clearedAt });
  await writePersonal(CLEARED, { ...(await readCleared()), [peerId]: clearedAt });
}
