import { metricsOf } from '../../model/metrics';
import { outlineOf } from '../../model/outline';
import type { ReportDoc } from '../../model/reportDoc';
import { isFirstImpression } from '../../wording/untold';

/** Vital and emotion scores rest on what was found. Out of a date of birth they would alarm, or calm, without a cause. */
export const isJudged = ({ vital, analysis }: ReportDoc): boolean =>
  vital !== null || analysis.source === '实测';

/** One answer names a complaint, and no feeling that somebody would have to be warned of. */
export const areFeelingsJudged = (doc: ReportDoc): boolean => isJudged(doc) && !isFirstImpression(doc);

export const isShenLow = (doc: ReportDoc): boolean => metricsOf(doc).shen < 60;

/** "第六章", or an earlier one where the report leaves a chapter out. */
export function planChapter(doc: ReportDoc): string {
  const chapters = outlineOf(doc).filter(({ level }) => level === 1);
  return `第${'一二三四五六七'[chapters.findIndex(({ title }) => title === '养生方案')]}章`;
}
