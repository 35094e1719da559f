import { callServer } from '@/core/requests/callServer';
import { ownResource } from '@/core/requests/resource';
import { useResource } from '@/core/requests/useResource';
import { withoutGaps } from '@/core/requests/withoutGaps';

export type ChatListEntry = {
  id: string;
  title: string;
  avatar?: string | null;
  unread: number;
  lastTime: string;
  lastMessage: string;
};

/** The user's conversations with the assistant, in the server's order. */
const CHAT_LIST = ownResource(['conversations', 'chat-list'], async () =>
  withoutGaps(await callServer<readonly ChatListEntry[] | null>('/chat/list')),
);

export const useChatList = () => useResource(CHAT_LIST);

export const deleteChat = (id: string): Promise<unknown> =>
  callServer(`/chat/${encodeURIComponent(id)}`, { method: 'DELETE' });
