import { callServer, isRefused, reasonOf } from '@/core/requests/callServer';
import { tg } from '@/i18n/translate';

import { failed } from './answering';
import type { ChatMessage } from './chatMessage';
import type { Conversation, ConversationState, ParallelTask } from './conversation';
import { asKept } from './conversationApi';
import { nextMsgId } from './messageIds';
import { noteKept } from './noteKept';
import { openInTurn } from './openInTurn';
import type { Question } from './question';
import { messageOfStored, type StoredChatMessage } from './storedMessage';
import { keepWaiting } from './waitingQuestions';

const MOST_TASKS = 6;
const MOST_SHOWN = 3;

/** Those that the panel shows. */
export const tasksShown = ({ tasks }: Pick<ConversationState, 'tasks'>): readonly ParallelTask[] =>
  tasks.slice(-MOST_SHOWN);

type Findings = Pick<ParallelTask, 'summary' | 'agents' | 'elapsedMs'>;

/** The question and its whole answer, as the server keeps them. */
type Kept = { conversationId?: string; userMessageId?: string; message?: StoredChatMessage };

/**
 * Has a question answered beside the running answer. What comes of it belongs to the talk: it stands behind its question
 * for whatever is asked next, and is seen there once the panel beside the talk is put away.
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
      behind(messages, own, { role: 'assistant', content: '', ...answer, id, isBeside: true }),
    );
  };

  try {
    const reply = await openInTurn(conversation, () => {
      const { id: conversationId, asker, messages } = conversation.getState();
      const said = messages.filter((message) => own.includes(message.id)).map(asKept);
      const body = { question: content, imageUrls, messages: said, conversationId, profile: asker.profile };
      return callServer<(Findings & Kept) | null>('/chat/parallel', { body });
    });
    const { conversationId, userMessageId, message, ...found } = reply ?? {};
    if (conversationId) noteKept(conversation, conversationId);
    conversation.nameMessage(own.at(-1), userMessageId);
    const answer = message
      ? { ...messageOfStored(message), serverId: message.id }
      : found.summary && { content: found.summary };
    end({ ...found, status: 'done' }, answer || failed(question));
  } catch (error) {
    if (!isRefused(error)) void keepWaiting(conversation, question);
    end({ status: 'error', summary: reasonOf(error, tg('并行分析失败')) }, failed(question));
  }
}

/** Right after the words that it answers; nowhere, when they have been deleted. */
function behind(messages: readonly ChatMessage[], own: Question['own'], answer: ChatMessage) {
  const place = messages.findLastIndex(({ id }) => own.includes(id)) + 1;
  return place ? [...messages.slice(0, place), answer, ...messages.slice(place)] : messages;
}
