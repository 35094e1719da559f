import { zh } from '@/i18n/zh';

import type { StoredInquiry } from '../report/inquiryReport';

/** In this order; `progress` is the share of the way that lies behind. */
export const INQUIRY_STEPS = zh([
  { key: 'profile', title: '第一步 · 确认档案', progress: 0.16 },
  { key: 'spacetime', title: '第二步 · 感知时空', progress: 0.3 },
  { key: 'hardware', title: '第三步 · 接入硬件', progress: 0.44 },
  { key: 'vision', title: '第四步 · AI望诊', progress: 0.58 },
  { key: 'auscultation', title: '第五步 · AI闻诊（声音）', progress: 0.72 },
  { key: 'smell', title: '第六步 · AI闻诊（气味）', progress: 0.86 },
  { key: 'interview', title: '第七步 · AI问诊', progress: 0.96 },
] as const);

export type InquiryStep = (typeof INQUIRY_STEPS)[number]['key'];

/** What one examination has found, in lines that are ready to be read. */
export type CollectedFindings = {
  findings: readonly string[];
  /** The same lines in one text. */
  summary: string;
};

/**
 * What the wizard gives to its listening and to its smelling step, beside the call that has the diagnosis made
 * (`analyzeVoice`, `analyzeSmell`).
 */
export type ExaminationStepProps = {
  /** After every successful diagnosis, also a repeated one. */
  onCollected: (collected: CollectedFindings) => void;
  /** Both lead on, once the user has confirmed it. */
  onContinue: () => void;
  onSkip: () => void;
};

/** What the screen gives to the view of a stored report, which draws the whole page with its header. */
export type InquiryReportViewProps = StoredInquiry & {
  reportId: string;
  /** Begins a new inquiry in place of the report. */
  onRestart: () => void;
};
