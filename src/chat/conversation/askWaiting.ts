import { useEffect } from 'react';

import { isServiceThere } from '@/core/requests/isServiceThere';
import { pause } from '@/core/requests/pause';
import { tg } from '@/i18n/translate';

import { askAbout, askAgain } from './answering';
import { createConversation, type Conversation } from './conversation';
import { readHistory } from './history';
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

/**
 * Asks what could not be asked before, as soon as the service can be reached. What it refuses then is asked again at
 * the app's next opening.
 */
export async function askWaiting(signal: AbortSignal): Promise<void> {
  const asked = new Set<string | undefined>();
  for (let pauseMs = FIRST_LOOK_MS; ; pauseMs = Math.min(2 * pauseMs, LAST_LOOK_MS)) {
    await pause(pauseMs, signal);
    if (signal.aborted) return;
    const { questions } = useWaitingQuestions.getState();
    const next = questions.filter(({ question }) => !asked.has(nameOf(question)));
    if (!next.length || !(await isServiceThere())) continue;
    for (const waiting of next) {
      if (signal.aborted) return;
      // Out of reach again: the next look will tell.
      if (await askLater(waiting).catch(() => false)) asked.add(nameOf(waiting.question));
    }
  }
}

/** Whether it was asked: somebody else may be doing so right now. */
async function askLater(waiting: WaitingQuestion): Promise<boolean> {
  const name = nameOf(waiting.question);
  const open = openConversation(({ messages }) => messages.some(({ id }) => id === name));
  if (!open) {
    await askAnew(waiting);
    return true;
  }
  await until(open, ({ answering }) => !answering);
  const failure = open
    .getState()
    .messages.find(({ unanswered }) => unanswered && nameOf(unanswered) === name);
  if (!failure) return false;
  await tellWhenAnswered(open, askAgain(open, failure));
  return true;
}

/** Brings a question of an earlier run back into its conversation. */
async function askAnew({ question, said, conversationId, profile }: WaitingQuestion) {
  const conversation =
    openConversationOf(conversationId) ?? createConversation({ id: conversationId, profile });
  if (conversationId) await readHistory(conversation, { id: conversationId });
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
