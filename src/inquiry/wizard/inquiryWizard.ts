import { createStore } from 'zustand';

import type { ChatRouteParams } from '@/core/navigation/chatRoute';
import { callServer } from '@/core/requests/callServer';

import { buildInquiryContextSummary, summaryPartsOf } from '../context/contextSummary';
import type { InquiryContext } from '../context/inquiryContext';
import { NO_PHOTOS, visionFindingsOf, type VisionPhotos } from '../photos/visionPhotos';
import {
  buildFirstRoundPayload,
  ensureInquiryQuestions,
  inquiryQuestionKey,
  resetInquiryPreprocess,
  setActiveInquiryKey,
} from '../preparedQuestions';

import type { CollectedFindings, InquiryStep } from './inquiryState';
import type { RealtimeVitals } from './realtimeVitals';

/** Of the first questions, which are written while the user is still being examined. */
export type QuestionsState = 'writing' | 'ready' | 'slow';

export type WizardState = {
  step: InquiryStep;
  vision: VisionPhotos;
  voice: CollectedFindings;
  smell: CollectedFindings;
  vitals: RealtimeVitals | null;
  questions: QuestionsState;
};

/** All that the conversation gets of an inquiry. What was not found is empty. */
export type InquiryChatHandoff = Required<
  Pick<ChatRouteParams, Extract<keyof ChatRouteParams, `inquiry${string}`>>
>;

const NOTHING: CollectedFindings = { findings: [], summary: '' };

/** As long as the conversation itself waits for a round. */
const QUESTIONS_MS = 45_000;

/** What the service goes by: whose archive, and in which language it asks. */
type Asking = { context: InquiryContext; lang: string };

/** One inquiry, from the archive to the interview. All of it ends with the screen. */
export function createInquiryWizard() {
  const state = createStore<WizardState>(() => ({
    step: 'profile',
    vision: NO_PHOTOS,
    voice: NOTHING,
    smell: NOTHING,
    vitals: null,
    questions: 'writing',
  }));
  let latestKey = '';

  /** The request for the first questions and its key: the same for as long as nothing changes. */
  function firstRound({ context, lang }: Asking) {
    const { vision, voice, smell } = state.getState();
    const findings = visionFindingsOf(vision);
    const [voiceFindings, smellFindings] = [voice.findings, smell.findings];
    const parts = summaryPartsOf(context, { visionFindings: findings, voiceFindings, smellFindings });
    const contextSummary = buildInquiryContextSummary(parts);
    const payload = buildFirstRoundPayload({ findings, contextSummary, voiceFindings, smellFindings, lang });
    const key = inquiryQuestionKey(payload);
    setActiveInquiryKey(key);
    return { payload, key };
  }

  /** Has the first questions written by what is known now. */
  async function prepareQuestions(asking: Asking) {
    const { payload, key } = firstRound(asking);
    latestKey = key;
    state.setState({ questions: 'writing' });
    const written = await ensureInquiryQuestions(key, () =>
      callServer('/inquiry/questions', { body: payload, timeoutMs: QUESTIONS_MS }),
    );
    if (key === latestKey) state.setState({ questions: written ? 'ready' : 'slow' });
  }

  return {
    state,
    goTo: (step: InquiryStep) => state.setState({ step }),
    changeVision(change: (vision: VisionPhotos) => VisionPhotos): VisionPhotos {
      state.setState(({ vision }) => ({ vision: change(vision) }));
      return state.getState().vision;
    },
    prepareQuestions,
    writeAnew(asking: Asking) {
      resetInquiryPreprocess();
      return prepareQuestions(asking);
    },
    /** What the conversation begins its interview with. */
    handOver(asking: Asking): InquiryChatHandoff {
      const { vision, voice, smell, vitals } = state.getState();
      const { payload, key } = firstRound(asking);
      return {
        inquiryInterview: '1',
        inquiryFindings: JSON.stringify(payload.findings),
        inquiryVisionNote: payload.findings.join('\n'),
        inquirySkippedVision: Object.keys(vision.photos).length ? '' : '1',
        inquiryContextSummary: payload.contextSummary,
        inquiryVoiceFindings: JSON.stringify(payload.voiceFindings),
        inquiryVoiceNote: voice.summary,
        inquirySmellFindings: JSON.stringify(payload.smellFindings),
        inquirySmellNote: smell.summary,
        inquiryPrefetchKey: key,
        inquiryRealtimeVitals: vitals ? JSON.stringify(vitals) : '',
      };
    },
  };
}

export const collectedCount = ({ vision, voice, smell }: WizardState): number =>
  visionFindingsOf(vision).length + voice.findings.length + smell.findings.length;

/** Whether leaving would lose something. */
export const isBegun = ({ vision, voice, smell }: WizardState): boolean =>
  Object.keys(vision.photos).length + voice.findings.length + smell.findings.length > 0;
