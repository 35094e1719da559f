import { useEffect } from 'react';

import { isServiceThere } from '@/core/requests/isServiceThere';
import { tg } from '@/i18n/translate';

import { askAbout, askAgain } from './answering';
import { createConversation, type Conversation } from './conversation';
import { mergeHistory } from './history';
import { isShown, keepUnseen, openConversation, openConversationOf } from './openConversations';
import { until } from './openInTurn';
import { say } from './say';
import { nameOf, useWaitingQuestions, type WaitingQuestion } from './waitingQuestions';

const FIRST_LOOK_MS = 4000;
const LAST_LOOK_MS = 60_000;

/** At work as long as it is there. */
export function AskWaiting() {
  useEffect(() => {
    const watch = new AbortController();
    void askWaiting(watch.signal);
    return () => watch.abort();
  }, []);
  return null;
}

/** Asks what could not be asked before, as soon as the service can be reached. */
export async function askWaiting(signal: AbortSignal): Promise<void> {
  for (let pauseMs = FIRST_LOOK_MS; ; pauseMs = Math.min(2 * pauseMs, LAST_LOOK_MS)) {
    await new Promise((resolve) => setTimeout(resolve, pauseMs));
    if (signal.aborted) return;
    if (!(await isServiceThere())) continue;
    for (const waiting of useWaitingQuestions.getState().questions) {
      if (signal.aborted) return;
      // One that fails again waits for the next look.
      await askLater(waiting).catch((error) => console.error('ask waiting question error:', error));
    }
  }
}

async function askLater(waiting: WaitingQuestion) {
  const name = nameOf(waiting.question);
  const open = openConversation(({ messages }) => messages.some(({ id }) => id === name));
  if (!open) return askAnew(waiting);
  const failure = open
    .getState()
    .messages.find(({ unanswered }) => unanswered && nameOf(unanswered) === name);
  // Without one it is being asked right now.
  if (failure) await tellWhenAnswered(open, askAgain(open, failure));
}

/** Brings a question of an earlier run back into its conversation. */
async function askAnew({ question, said, conversationId, profile }: WaitingQuestion) {
  const conversation =
    openConversationOf(conversationId) ?? createConversation({ id: conversationId, profile });
  if (conversationId) await mergeHistory(conversation, { id: conversationId });
  await until(conversation, ({ answering }) => !answering);
  conversation.add(...said);
  await tellWhenAnswered(conversation, askAbout(conversation, question));
}

async function tellWhenAnswered(conversation: Conversation, answering: Promise<void>) {
  keepUnseen(conversation);
  await answering;
  const isAnswered = !conversation.getState().messages.at(-1)?.unanswered;
  if (isAnswered && !isShown(conversation)) say(tg('离线时的提问已有回答，可在历史对话中查看'));
}
