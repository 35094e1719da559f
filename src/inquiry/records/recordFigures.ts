import type { DiagnosisRecord } from './recordsKind';

const DAY_MS = 86_400_000;

export type RecordRange = 'all' | 'week' | 'month';
const DAYS: Record<RecordRange, number> = { all: Infinity, week: 7, month: 30 };

/** The records that lie in a range, counted back from the moment at which they were loaded. */
export const recordsWithin = <R extends DiagnosisRecord>(
  records: readonly R[],
  range: RecordRange,
  loadedAt: number,
): readonly R[] =>
  range === 'all'
    ? records
    : records.filter(({ measuredAt }) => Date.parse(measuredAt) >= loadedAt - DAYS[range] * DAY_MS);

/** Undefined without records. */
export const meanScore = (records: readonly DiagnosisRecord[]): number | undefined =>
  records.length
    ? Math.round(records.reduce((sum, { healthScore }) => sum + (healthScore || 0), 0) / records.length)
    : undefined;
