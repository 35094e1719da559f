import { create } from 'zustand';

import { onPersonChange, readPersonal, writePersonal } from '@/core/storage/personalKv';

import type { ChatMessage } from './chatMessage';
import type { Conversation } from './conversation';
import type { Question } from './question';

/** A question that the server does not know yet, with all that belongs to it. */
export type WaitingQuestion = {
  question: Question;
  /** The messages that say it. */
  said: readonly ChatMessage[];
  conversationId?: string;
  profile: string;
};

const KEY = 'chat_unsent_v1';

/** What was asked and has not arrived, the oldest first. It outlives the app. */
export const useWaitingQuestions = create<{ questions: readonly WaitingQuestion[] }>(() => ({
  questions: [],
}));

let reading: Promise<void> | undefined;

/** Brings back what the last run could not send. */
export const readWaitingQuestions = (): Promise<void> =>
  (reading ??= readPersonal(KEY, (value) =>
    Array.isArray(value) ? (value as WaitingQuestion[]) : undefined,
  ).then((questions = []) => useWaitingQuestions.setState({ questions })));

onPersonChange(() => {
  reading = undefined;
  void readWaitingQuestions();
});

/** What names a question also in the next run of the app. */
export const nameOf = ({ own }: Question) => own.at(-1);

export function keepWaiting(conversation: Conversation, question: Question): Promise<void> {
  const { id: conversationId, messages, asker } = conversation.getState();
  const said = messages.filter(({ id }) => question.own.includes(id));
  const waiting = { question, said, conversationId, profile: asker.profile };
  // A screen that was loaded anew asks once more what it was opened for.
  const isSame = (other: WaitingQuestion) =>
    nameOf(other.question) === nameOf(question) ||
    (other.conversationId === conversationId && other.question.content === question.content);
  return change((questions) => [...questions.filter((other) => !isSame(other)), waiting]);
}

/** It has arrived, or shall not be asked any more. */
export const stopWaiting = ({ own }: Pick<Question, 'own'>): Promise<void> =>
  change((questions) => questions.filter(({ question }) => !question.own.some((id) => own.includes(id))));

async function change(next: (questions: readonly WaitingQuestion[]) => readonly WaitingQuestion[]) {
  await readWaitingQuestions();
  const { questions: before } = useWaitingQuestions.getState();
  const questions = next(before);
  if (questions.length === before.length && questions.every((one, index) => one === before[index])) return;
  useWaitingQuestions.setState({ questions });
  await writePersonal(KEY, questions);
}
