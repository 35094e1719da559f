import { callServer, isMissing } from '@/core/requests/callServer';
import { usePages, type PagesSource } from '@/core/requests/usePages';
import { withoutGaps } from '@/core/requests/withoutGaps';

export type ChatListEntry = {
  id: string;
  title: string;
  avatar?: string | null;
  unread: number;
  lastTime: string;
  lastMessage: string;
};

const PAGE = 30;

/** The user's conversations with the assistant, in the server's order. */
export const CHAT_LIST: PagesSource<ChatListEntry> = {
  key: ['conversations', 'chat-list'],
  idOf: ({ id }) => id,
  isOwn: true,
  async load(page) {
    const query = { offset: page * PAGE, limit: PAGE };
    const list = (await callServer<readonly ChatListEntry[] | null>('/chat/list', { query })) ?? [];
    return { items: withoutGaps(list), hasMore: list.length === PAGE };
  },
};

export const useChatList = () => usePages(CHAT_LIST);

/** One that another device has deleted is gone as well. */
export async function deleteChat(id: string): Promise<void> {
  try {
    await callServer(`/chat/${encodeURIComponent(id)}`, { method: 'DELETE' });
  } catch (error) {
    if (!isMissing(error)) throw error;
  }
}
