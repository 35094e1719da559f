import { callServer } from '@/core/requests/callServer';
import { ownResource } from '@/core/requests/resource';
import { useResource } from '@/core/requests/useResource';

import {
  localQuestionsOf,
  mergeServerQuestions,
  type QuickQuestion,
  type ServerQuestion,
} from './questionList';

export const QUICK_QUESTIONS = ownResource(['quick-questions'], loadQuestions, { isForGuests: true });

/** The day's questions: the server's, and behind them our own. */
export function useQuickQuestions(ownTexts: readonly string[]): QuickQuestion[] {
  const { data = [] } = useResource(QUICK_QUESTIONS);
  return mergeServerQuestions(localQuestionsOf(ownTexts), data);
}

async function loadQuestions(): Promise<ServerQuestion[]> {
  const questions = await callServer<ServerQuestion[]>('/life-archive/quick-questions');
  if (!Array.isArray(questions)) throw new Error('The reply is no list of questions.');
  return questions;
}
