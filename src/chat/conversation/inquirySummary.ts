import { fieldsOf } from '@/core/requests/replyFields';

import type { InquiryReportSummary, ScoredNote } from './chatMessage';

/** What a conversation shows of an inquiry's report. Both come from the server: nothing in them is certain. */
export function inquirySummaryOf(report: unknown, constitution: unknown): InquiryReportSummary {
  const { lifeIndex, level, riskLevel, syndromeMain, syndromeMinor, jing, qi, shen, suggestions } =
    fieldsOf(report);
  return {
    lifeIndex: numberOf(lifeIndex),
    level: textOf(level),
    riskLevel: textOf(riskLevel),
    syndromeMain: textOf(syndromeMain),
    ...(textOf(syndromeMinor) && { syndromeMinor: textOf(syndromeMinor) }),
    jing: scoredNoteOf(jing),
    qi: scoredNoteOf(qi),
    shen: scoredNoteOf(shen),
    suggestions: Array.isArray(suggestions) ? suggestions.map(textOf) : [],
    constitution: constitution && typeof constitution === 'object' ? constitution : null,
  };
}

const textOf = (value: unknown) => (value === null || value === undefined ? '' : String(value));
const numberOf = (value: unknown) => Number(value) || 0;

function scoredNoteOf(value: unknown): ScoredNote {
  const { score, note } = fieldsOf(value);
  return { score: numberOf(score), note: textOf(note) };
}
