import { useQuery } from '@tanstack/react-query';
import { use } from 'react';

import { callServer, ServerError } from '@/core/requests/callServer';
import { pause } from '@/core/requests/pause';
import { queryClient, ResourceOwner } from '@/core/requests/queryClient';
import { withoutGaps } from '@/core/requests/withoutGaps';

import type { WellnessAdviceData } from './adviceRecords';

/** What the advice is about, and in which language it is written. */
export type AdviceSubject = {
  type: string;
  key: string;
  /** Such as "2026-03-08". */
  date?: string;
  lang: string;
};

const POLL_MS = 3000;
const MOST_POLLS = 40;

type Reply = (Partial<WellnessAdviceData> & { generating?: boolean }) | null;

/** Asks until the advice is written; the first answer to a new subject takes the service a while. */
export async function fetchWellnessAdvice(
  subject: AdviceSubject,
  signal: AbortSignal,
): Promise<WellnessAdviceData> {
  const query = { ...subject, date: subject.date || undefined };
  for (let polls = 1; ; polls++) {
    const reply = await callServer<Reply>('/life-archive/wellness-advice', { query, signal });
    if (!reply) throw new ServerError(200);
    if (!reply.generating) {
      const { tcmAnalysis, categories } = reply;
      return {
        tcmAnalysis: {
          overview: tcmAnalysis?.overview ?? '',
          aspects: withoutGaps(tcmAnalysis?.aspects),
        },
        categories: withoutGaps(categories).map((category) => ({
          ...category,
          items: withoutGaps(category.items),
        })),
      };
    }
    if (polls === MOST_POLLS) throw new ServerError(200);
    await pause(POLL_MS, signal);
    if (signal.aborted) throw signal.reason;
  }
}

/** Ends the asking as soon as nobody waits for this subject any more. */
export function useWellnessAdvice(subject: AdviceSubject) {
  const owner = use(ResourceOwner);
  return useQuery(
    {
      queryKey: ['wellness-advice', subject, { owner }],
      queryFn: ({ signal }) => fetchWellnessAdvice(subject, signal),
      enabled: owner !== undefined,
      retry: false,
    },
    queryClient,
  );
}
