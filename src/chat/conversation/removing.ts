import { showAlert } from '@/core/dialogs/showAlert';
import { useReadAloud } from '@/core/voice/readAloud/readAloud';
import { tg } from '@/i18n/translate';

import { stopAnswer } from './answering';
import type { ChatMessage } from './chatMessage';
import type { Conversation } from './conversation';
import { deleteStoredMessage } from './conversationApi';
import { mergeHistory } from './history';
import { serverIdOf } from './messageIds';
import { say } from './say';
import { stopWaiting } from './waitingQuestions';

const cancel = () => ({ text: tg('取消'), style: 'cancel' }) as const;

export function deleteMessage(conversation: Conversation, message: ChatMessage): void {
  showAlert(tg('删除消息'), tg('确定要删除这条消息吗？'), [
    cancel(),
    { text: tg('删除'), style: 'destructive', onPress: () => void remove(conversation, message) },
  ]);
}

async function remove(conversation: Conversation, chosen: ChatMessage) {
  if (useReadAloud.getState().playingId === chosen.id) useReadAloud.getState().stopSpeaking();
  let putBack = () => {};
  try {
    const message = await withServerId(conversation, chosen);
    putBack = takeOut(conversation, message.id);
    const serverId = serverIdOf(message);
    if (serverId) await deleteStoredMessage(serverId);
    say(tg('已删除'));
  } catch (error) {
    console.error('Delete server message error:', error);
    putBack();
    say(tg('删除失败，请重试'));
  }
}

/** What was stored without the assistant learns its name only when the conversation is read. */
async function withServerId(conversation: Conversation, message: ChatMessage): Promise<ChatMessage> {
  const { id, asker } = conversation.getState();
  // That an answer failed is told here only: without a network it can still be taken away.
  if (!id || message.unanswered || serverIdOf(message)) return message;
  await mergeHistory(conversation, { id, token: asker.token });
  return conversation.getState().messages.find((other) => other.id === message.id) ?? message;
}

/** Returns what puts it back in its place. */
function takeOut(conversation: Conversation, id: string) {
  const { messages: before } = conversation.getState();
  const place = before.findIndex((message) => message.id === id);
  conversation.remove(id);
  void stopWaiting({ own: [id, ...(before[place]?.unanswered?.own ?? [])] });
  return () =>
    conversation.rewrite((now) => [
      ...now.slice(0, place),
      ...before.slice(place, place + 1),
      ...now.slice(place),
    ]);
}

/** Empties the screen. The stored conversation keeps everything, goes on, and is whole when it is opened again. */
export function clearConversation(conversation: Conversation): void {
  showAlert(tg('清空对话'), tg('确定要清空所有聊天记录吗？'), [
    cancel(),
    {
      text: tg('清空'),
      style: 'destructive',
      onPress: () => clear(conversation),
    },
  ]);
}

function clear(conversation: Conversation) {
  useReadAloud.getState().stopSpeaking();
  stopAnswer(conversation);
  const { cleared, messages } = conversation.getState();
  void stopWaiting({ own: messages.map((message) => message.id) });
  conversation.setState({ cleared: [...cleared, ...messages], messages: [], tasks: [] });
}
