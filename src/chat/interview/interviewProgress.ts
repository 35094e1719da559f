import { personalKv, readPersonal, writePersonal } from '@/core/storage/personalKv';
import { randomUuid } from '@/core/storage/randomUuid';
import type { InquiryQuestion } from '@/inquiry/preparedQuestions';

import type { InquiryAnswer } from './interviewApi';

/** How far an interview is. */
export type InterviewProgress = {
  /** The latest round that was asked. */
  round: number;
  answers: readonly InquiryAnswer[];
  /** What has been asked about. */
  covered: readonly string[];
  /** The questions of this round that wait for an answer. */
  open: readonly InquiryQuestion[];
  /** By which the service knows the report again that it has written already. */
  reportKey: string;
};

type Kept = { questionsKey: string; at: number; progress: InterviewProgress };

const KEY = 'chenglan.inquiry.interview.v1';
const LIFETIME_MS = 12 * 3_600_000;

export const newInterview = (): InterviewProgress => ({
  round: 0,
  answers: [],
  covered: [],
  open: [],
  reportKey: randomUuid(),
});

/** What a reload has interrupted of the same inquiry. */
export async function interruptedInterview(questionsKey: string): Promise<InterviewProgress | undefined> {
  const kept = await readPersonal<Kept>(KEY, (value) => value as Kept);
  const isSame = !!questionsKey && kept?.questionsKey === questionsKey && Date.now() - kept.at < LIFETIME_MS;
  return isSame ? kept.progress : undefined;
}

export const keepInterview = (questionsKey: string, progress: InterviewProgress) =>
  writePersonal(KEY, { questionsKey, at: Date.now(), progress } satisfies Kept);

export const forgetInterview = () => personalKv.remove(KEY).catch(() => {});
