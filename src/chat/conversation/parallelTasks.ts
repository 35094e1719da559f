import { callServer, isRefused, reasonOf } from '@/core/requests/callServer';
import { tg } from '@/i18n/translate';

import { failed } from './answering';
import type { ChatMessage } from './chatMessage';
import type { Conversation, ParallelTask } from './conversation';
import { storeMessages } from './conversationApi';
import { nextMsgId } from './messageIds';
import type { Question } from './question';
import { messageOfStored, type StoredChatMessage } from './storedMessage';
import { keepWaiting } from './waitingQuestions';

const MOST_TASKS = 6;

type Findings = Pick<ParallelTask, 'summary' | 'agents' | 'elapsedMs'> & {
  /** The whole answer, as the server keeps it. */
  message?: StoredChatMessage;
};

/**
 * Has a question answered beside the running answer. What comes of it belongs to the talk: it stands behind its question
 * for whatever is asked next, and is seen there once the running answer is over.
 */
export async function startParallelTask(
  conversation: Conversation,
  question: Question,
  imageUrls: readonly string[],
): Promise<void> {
  const id = nextMsgId('parallel');
  const { content, own } = question;
  conversation.setState(({ tasks }) => ({
    tasks: [...tasks, { id, question: content, status: 'running' as const }].slice(-MOST_TASKS),
  }));
  const end = (outcome: Findings & Pick<ParallelTask, 'status'>, answer: Partial<ChatMessage>) => {
    conversation.setState(({ tasks }) => ({
      tasks: tasks.map((task) => (task.id === id ? { ...task, ...outcome } : task)),
    }));
    conversation.rewrite((messages) =>
      behind(messages, own, { role: 'assistant', content: '', ...answer, id }),
    );
    if (!conversation.getState().answering) conversation.rest();
  };

  const said = conversation.getState().messages.filter((message) => own.includes(message.id));
  const isKept = await storeMessages(conversation, said);
  const asked: Question = isKept ? { ...question, skipUserPersist: true } : question;
  try {
    const { id: conversationId, asker } = conversation.getState();
    const body = { question: content, imageUrls, profile: asker.profile, ...(isKept && { conversationId }) };
    const { message, ...found } = (await callServer<Findings | null>('/chat/parallel', { body })) ?? {};
    const answer = message
      ? { ...messageOfStored(message), serverId: message.id }
      : found.summary && { content: found.summary };
    end({ ...found, status: 'done' }, answer || failed(asked));
  } catch (error) {
    if (!isKept && !isRefused(error)) void keepWaiting(conversation, asked);
    end({ status: 'error', summary: reasonOf(error, tg('并行分析失败')) }, failed(asked));
  }
}

export const isFoundBeside = ({ id }: Pick<ChatMessage, 'id'>): boolean => id.startsWith('parallel-');

/** Right after the words that it answers; nowhere, when they have been deleted. */
function behind(messages: readonly ChatMessage[], own: Question['own'], answer: ChatMessage) {
  const place = messages.findLastIndex(({ id }) => own.includes(id)) + 1;
  return place ? [...messages.slice(0, place), answer, ...messages.slice(place)] : messages;
}
