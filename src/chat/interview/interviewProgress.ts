import { onPersonChange, personalKv, readPersonal, writePersonal } from '@/core/storage/personalKv';
import { tg } from '@/i18n/translate';
import type { InquiryQuestion } from '@/inquiry/preparedQuestions';

import type { Conversation } from '../conversation/conversation';
import { storeExchange, type PersistQuickRequest } from '../conversation/conversationApi';

import type { InquiryAnswer } from './interviewApi';
import type { InterviewStart } from './interviewStart';

/** How far an interview is. */
export type InterviewProgress = {
  /** The latest round that was asked. */
  round: number;
  answers: readonly InquiryAnswer[];
  /** What has been asked about. */
  covered: readonly string[];
  /** The questions of this round that wait for an answer. */
  open: readonly InquiryQuestion[];
};

/** One that is not over. `conversationId` is missing until the service knows of it. */
type Kept = { start: InterviewStart; conversationId?: string; at: number; progress: InterviewProgress };

const KEY = 'chenglan.inquiry.interview.v2';
/** What somebody felt the day before says little of today. */
const LIFETIME_MS = 24 * 3_600_000;

export const newInterview = (): InterviewProgress => ({
  round: 0,
  answers: [],
  covered: [],
  open: [],
});

/** What was left before its end. */
export async function interruptedInterview(): Promise<Kept | undefined> {
  const kept = await readPersonal<Kept>(KEY, (value) => value as Kept);
  if (!kept || Date.now() - kept.at < LIFETIME_MS) return kept;
  forgetInterview();
  return undefined;
}

const forgetInterview = () => void personalKv.remove(KEY).catch(() => {});

export type InterviewKeeper = ReturnType<typeof interviewKeeper>;

/** The one that is kept. What is over or has given way to another does not come back with a late reply. */
let latest: InterviewKeeper | undefined;
onPersonChange(() => (latest = undefined));

/** Keeps an interview until it is over: how far it is on this device, what was said in the stored conversation. */
export function interviewKeeper(conversation: Conversation, start: InterviewStart) {
  let progress = newInterview();
  const unsent: PersistQuickRequest['messages'][] = [];
  let sending = Promise.resolve();

  async function keep() {
    if (latest !== keeper) return;
    const { id: conversationId } = conversation.getState();
    await writePersonal(KEY, { start, conversationId, at: Date.now(), progress } satisfies Kept);
  }
  async function send() {
    while (
      unsent.length &&
      (await storeExchange(conversation, { title: tg('AI探询'), messages: unsent[0] }))
    ) {
      unsent.shift();
    }
    await keep();
  }
  const keeper = {
    get progress() {
      return progress;
    },
    goOn(change: Partial<InterviewProgress>) {
      progress = { ...progress, ...change };
      latest = keeper;
      void keep();
    },
    /** What does not arrive goes before what is said next. */
    store(...messages: PersistQuickRequest['messages']): Promise<void> {
      unsent.push(messages);
      return (sending = sending.then(send));
    },
    end() {
      if (latest !== keeper) return;
      latest = undefined;
      forgetInterview();
    },
  };
  return keeper;
}
