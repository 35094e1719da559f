import { createStore, type StoreApi } from 'zustand';

import type { VisionFinding } from '@/store/customers/archive/visit';

import type { InterviewAnswer, InterviewQuestion } from './inquiryApi';
import type { VisionSlot } from './visionSlots';

export const TOTAL_ROUNDS = 3;

export type InquiryPhase = 'profile' | 'env' | 'vision' | 'interview' | 'analyzing' | 'done';

/** The photo that is being taken. */
export interface VisionState {
  slot: VisionSlot;
  /** Seconds until an automatic shot; 0 while none is counted. */
  countdown: number;
  /** It is being taken or read. */
  busy: boolean;
  /** It waits for the staff to press the shutter. */
  manual: boolean;
}

/** The question that is being put: one of its round. */
export interface PendingQuestion {
  questions: InterviewQuestion[];
  index: number;
  round: number;
}

export interface Picture {
  uri: string;
}

/** Why a session stands still. It can go on from here. */
export interface InquiryFailure {
  hint: string;
  needsLogin: boolean;
}

export interface InquiryState {
  phase: InquiryPhase;
  vision: VisionState | null;
  pending: PendingQuestion | null;
  /** In the order of the slots: the next photo is that of the slot after the last finding. */
  findings: VisionFinding[];
  /** Pictures that are taken but could not be read yet, by their slots. */
  unread: Record<string, Picture>;
  answers: InterviewAnswer[];
  /** The next round of questions, and the topics that the rounds before it dealt with. */
  round: number;
  covered: string[];
  /** How sure the service is of its questions' outcome, in percent. */
  confidence: number;
  failure: InquiryFailure | null;
  /** The next photo waits. */
  isPaused: boolean;
  /** Photos are taken after a countdown, not by the staff. */
  isAuto: boolean;
}

export const createInquiryState = (start: Pick<InquiryState, 'isAuto'> & Partial<InquiryState>) =>
  createStore<InquiryState>(() => ({
    phase: 'profile',
    vision: null,
    pending: null,
    findings: [],
    unread: {},
    answers: [],
    round: 1,
    covered: [],
    confidence: 0,
    failure: null,
    isPaused: false,
    ...start,
  }));

/** Those of the findings whose photo was neither skipped nor missed. */
export const takenPhotos = ({ findings }: Pick<InquiryState, 'findings'>) =>
  findings.filter(({ valid, captured }) => valid || captured);

export type InquiryStore = StoreApi<InquiryState>;

/** What the steps of a session share. */
export interface SessionTools {
  state: InquiryStore;
  say: (line: string, from?: 'viroza' | 'user') => void;
  /** Ends what is being spoken: those for whom it was are further already. */
  hush: () => void;
  /** Resolves when the line has been spoken and can have been read. */
  tell: (line: string) => Promise<unknown>;
  /** Everything that a step waits for: when the session has ended, it waits for ever and is forgotten. */
  live: <T>(work: Promise<T>) => Promise<T>;
}
