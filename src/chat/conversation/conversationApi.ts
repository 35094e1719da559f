import { callServer } from '@/core/requests/callServer';
import { withoutGaps } from '@/core/requests/withoutGaps';

import { attachedOf } from './attachedOf';
import type { ChatMessage, ChatMessageType, RichBlock } from './chatMessage';
import type { Conversation } from './conversation';
import { noteKept } from './noteKept';
import { openInTurn } from './openInTurn';
import type { Attached } from './question';
import type { StoredChatMessage } from './storedMessage';

const pathOf = (id: string) => `/conversations/${encodeURIComponent(id)}`;

export type Reading = { id: string; token?: string; signal?: AbortSignal };

/** Most conversations are whole with that, and whoever returns to a long one misses no more. */
const LAST = 100;
/** So many are still read quickly: whoever else asks the server something is answered in between. */
const EARLIER = 500;

/** Reads a conversation from its end back to a message that is known already, or to its beginning. */
export async function fetchMessages(
  { id, token, signal }: Reading,
  isKnown: (messageId: string) => boolean,
): Promise<{ messages: readonly StoredChatMessage[]; isWhole: boolean }> {
  const messages: StoredChatMessage[] = [];
  for (;;) {
    const before = messages[0]?.created_at;
    const limit = before ? EARLIER : LAST;
    const reply = await callServer<{ messages?: unknown } | null>(`${pathOf(id)}/messages`, {
      query: { limit, before },
      session: token,
      signal,
    });
    if (!Array.isArray(reply?.messages)) throw new Error('The reply has no messages.');
    // A service without pages answers with everything again.
    const page = withoutGaps<StoredChatMessage>(reply.messages).filter(
      ({ created_at = '' }) => !before || created_at < before,
    );
    messages.unshift(...page);
    const [first] = page;
    if (reply.messages.length !== limit || !first?.created_at) return { messages, isWhole: true };
    if (isKnown(first.id)) return { messages, isWhole: false };
  }
}

export const deleteStoredMessage = (serverId: string): Promise<unknown> =>
  callServer(`/conversations/messages/${encodeURIComponent(serverId)}`, { method: 'DELETE' });

export type PersistQuickRequest = {
  conversationId?: string;
  title: string;
  messages: readonly ({
    role: 'user' | 'assistant';
    content: string;
    blocks?: readonly RichBlock[];
  } & (Attached | { msgType?: ChatMessageType }))[];
};

/**
 * Has the server keep what was said without the assistant. Resolves to whether it does: the conversation goes on when
 * that fails.
 */
export const storeExchange = (
  conversation: Conversation,
  exchange: Omit<PersistQuickRequest, 'conversationId'>,
): Promise<boolean> =>
  openInTurn(conversation, async () => {
    const { id: conversationId } = conversation.getState();
    const body: PersistQuickRequest = { conversationId, ...exchange };
    try {
      const reply = await callServer<{ conversationId?: string } | null>('/chat/persist-quick', { body });
      const id = conversation.getState().id ?? reply?.conversationId;
      if (id) noteKept(conversation, id);
      return true;
    } catch (error) {
      console.error('persist quick feature error:', error);
      return false;
    }
  });

/** Has the server keep what the user said, with all that came along. */
export const storeMessages = (
  conversation: Conversation,
  messages: readonly ChatMessage[],
): Promise<boolean> =>
  storeExchange(conversation, {
    // Words say more than the photos before them.
    title: messages.at(-1)!.content,
    messages: messages.map(asKept),
  });

/** A message in the form in which the server is asked to keep it. */
export const asKept = (message: ChatMessage) => ({
  role: message.role,
  content: message.content,
  ...attachedOf(message),
});
