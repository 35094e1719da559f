import type { ChatRouteParams } from '@/core/navigation/chatRoute';
import { tg } from '@/i18n/translate';
import { zh } from '@/i18n/zh';

/** What the inquiry has found before its interview. */
export type InterviewStart = {
  findings: readonly string[];
  voiceFindings: readonly string[];
  smellFindings: readonly string[];
  realtimeVitals: object | null;
  visionNote: string;
  skippedVision: boolean;
  contextSummary: string;
  /** Where its first questions are, if they were prepared. */
  questionsKey: string;
};

/** What cannot be read was not found. */
export const interviewStartOf = (params: Partial<ChatRouteParams>): InterviewStart => ({
  findings: textsIn(params.inquiryFindings),
  voiceFindings: textsIn(params.inquiryVoiceFindings),
  smellFindings: textsIn(params.inquirySmellFindings),
  realtimeVitals: recordIn(params.inquiryRealtimeVitals),
  visionNote: params.inquiryVisionNote ?? '',
  skippedVision: params.inquirySkippedVision === '1',
  contextSummary: params.inquiryContextSummary ?? '',
  questionsKey: params.inquiryPrefetchKey ?? '',
});

function parse(json: string | undefined): unknown {
  try {
    return JSON.parse(json ?? 'null');
  } catch {
    return null;
  }
}

function textsIn(json: string | undefined): string[] {
  const list = parse(json);
  return Array.isArray(list) ? list.map(String) : [];
}

function recordIn(json: string | undefined): object | null {
  const value = parse(json);
  return typeof value === 'object' && !Array.isArray(value) ? value : null;
}

/** The interview's first words: what is known, and what comes now. */
export function introductionOf({ findings, voiceFindings, smellFindings }: InterviewStart): string {
  const found = [
    { title: zh('望诊发现：'), items: findings },
    { title: zh('闻诊（声音）发现：'), items: voiceFindings },
    { title: zh('闻诊（气味）发现：'), items: smellFindings },
  ].filter(({ items }) => items.length);
  return [
    tg('全息感知采集完成'),
    ...found.map(({ title, items }) => [tg(title), ...items.map((item) => `· ${item}`)].join('\n')),
    tg('接下来我将结合天地人三才数据主动向您探询，可点选选项或直接输入回答。'),
  ].join('\n\n');
}
