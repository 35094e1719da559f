import { useState } from 'react';

import { api } from '@/core/requests/api';
import { useResource } from '@/core/requests/useResource';
import { takePrefetch } from '@/core/start/prefetch';

import {
  localQuestionsOf,
  mergeServerQuestions,
  type QuickQuestion,
  type ServerQuestion,
} from './questionList';

/** The day's questions: the server's, and behind them our own. */
export function useQuickQuestions(ownTexts: readonly string[]): QuickQuestion[] {
  const [early] = useState(() => takePrefetch<ServerQuestion[]>('quick-questions'));
  const { data } = useResource(['quick-questions'], loadQuestions);
  return mergeServerQuestions(localQuestionsOf(ownTexts), data ?? early ?? []);
}

async function loadQuestions(): Promise<ServerQuestion[]> {
  const reply = await api.get<{ code: number; data?: ServerQuestion[] }>('/life-archive/quick-questions');
  if (reply?.code !== 0 || !Array.isArray(reply.data)) throw new Error('The reply is no list of questions.');
  return reply.data;
}
