import type { StoredChatMessage } from '@/chat/conversation/storedMessage';
import { withoutMarks } from '@/core/navigation/writtenByApp';
import { recordsOf, type Fields } from '@/core/requests/replyFields';
import type { Kept, OwnRecords } from './records';
import { refuse } from './refuse';

type Conversation = { title: string };

/** A message in the form in which the app reads it. */
export type Message = Omit<StoredChatMessage, 'id'>;

const TITLE_LENGTH = 24;

export const conversationsOf = (own: OwnRecords) => own.many<Conversation>('conversations');

export const messagesOf = (own: OwnRecords, conversationId: string) =>
  own.many<Message>(`messages/${conversationId}`);

/** The speaker's own conversation of this id, or a new one. */
export function openConversation(own: OwnRecords, id: unknown, title: string): Kept<Conversation> {
  const conversations = conversationsOf(own);
  if (id) return conversations.patch(String(id), {});
  return conversations.put({
    title: withoutMarks(title).trim().split('\n')[0].slice(0, TITLE_LENGTH) || '新对话',
  });
}

/** A whole interview has some fifty messages, and everybody waits while they are written down. */
const MOST_AT_ONCE = 100;

/** The messages that somebody wants kept. */
export function saidIn(sent: unknown): Fields[] {
  const said = recordsOf(sent);
  if (said.length > MOST_AT_ONCE) refuse(413, '内容太大，无法上传');
  return said;
}

/** An answer of which nothing was heard is left out. */
const isSaid = ({ content, blocks }: Message) => !!(content || blocks?.length);

export const lastMessage = (own: OwnRecords, conversationId: string): Kept<Message> | undefined =>
  messagesOf(own, conversationId).each().find(isSaid);

/** All that was said, in its order, or the last so many messages before a moment. */
export const readMessages = (
  own: OwnRecords,
  conversationId: string,
  { before, limit = Infinity }: { before?: number; limit?: number } = {},
): Kept<Message>[] =>
  messagesOf(own, conversationId).each({ before }).filter(isSaid).take(limit).toArray().reverse();

/** Gives back what was said, for the sake of the photos and recordings in it. */
export function removeConversation(own: OwnRecords, id: string): Message[] {
  const said = messagesOf(own, id).list();
  conversationsOf(own).remove(id);
  messagesOf(own, id).clear();
  return said;
}

export function removeMessage(own: OwnRecords, id: string): Message {
  const holder = conversationsOf(own)
    .each({ sortedBy: 'updated_at' })
    .find((conversation) => messagesOf(own, conversation.id).find(id));
  if (!holder) return refuse(404, '没有找到这条消息');
  const messages = messagesOf(own, holder.id);
  const message = messages.get(id);
  messages.remove(id);
  return message;
}
