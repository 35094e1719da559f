import { callServer } from '@/core/requests/callServer';
import { readPersonal, writePersonal } from '@/core/storage/personalKv';

import { measureDayKey, type MeasureHistoryRecord } from '../metricCard';

/** What is measured reading by reading, and can be measured from its own page. */
export const HISTORY_METRICS: readonly string[] = [
  ...['heartRate', 'pulse', 'breath', 'bloodPressure', 'bloodOxygen', 'stress', 'anxiety', 'depression'],
  ...['bloodSugar', 'temperature', 'fatigue', 'emotion', 'hemoglobin', 'bloodLipid'],
];

const MOST_KEPT = 200;
const MOST_ASKED = 50;

export const measureCacheKey = (userId: string, key: string): string =>
  `@cl/measure-history/${userId || 'anon'}/${key}`;

const recordsIn = (list: unknown): MeasureHistoryRecord[] =>
  Array.isArray(list) ? list.filter((record) => record?.id !== undefined && record.measuredAt) : [];

export const loadCachedMeasureHistory = async (
  userId: string,
  key: string,
): Promise<MeasureHistoryRecord[]> => (await readPersonal(measureCacheKey(userId, key), recordsIn)) ?? [];

/** Without it the next failure shows less. */
export const saveCachedMeasureHistory = (
  userId: string,
  key: string,
  records: readonly MeasureHistoryRecord[],
): Promise<boolean> => writePersonal(measureCacheKey(userId, key), records.slice(0, MOST_KEPT));

/** The newest first. What the server says of a measurement replaces what was kept of it. */
export function mergeMeasureHistory(
  fromServer: readonly MeasureHistoryRecord[],
  cached: readonly MeasureHistoryRecord[],
): MeasureHistoryRecord[] {
  const records = new Map([...cached, ...fromServer].map((record) => [String(record.id), record]));
  return [...records.values()]
    .sort((a, b) => Date.parse(b.measuredAt) - Date.parse(a.measuredAt))
    .slice(0, MOST_KEPT);
}

/** What was typed, and is missing where the service would have told it, somebody has taken back. */
export function withoutTakenBack(
  cached: readonly MeasureHistoryRecord[],
  told: readonly MeasureHistoryRecord[],
  isAsked: (record: MeasureHistoryRecord) => boolean,
): MeasureHistoryRecord[] {
  const ids = new Set(told.map(({ id }) => String(id)));
  const times = told.map(({ measuredAt }) => Date.parse(measuredAt));
  const since = told.length < MOST_ASKED ? 0 : Math.min(...times);
  return cached.filter(
    (record) =>
      !record.isTyped ||
      !isAsked(record) ||
      ids.has(String(record.id)) ||
      Date.parse(record.measuredAt) < since,
  );
}

export type HistoryAsked = {
  userId: string;
  key: string;
  /** One day; without it all of them. */
  day?: string;
};

/** The measurements of a metric. Out of reach of the service, those that this phone has seen. */
export async function loadMeasureHistory({
  userId,
  key,
  day,
}: HistoryAsked): Promise<MeasureHistoryRecord[]> {
  const isAsked = ({ measuredAt }: MeasureHistoryRecord) => !day || measureDayKey(measuredAt) === day;
  const shown = (records: readonly MeasureHistoryRecord[]) => records.filter(isAsked);
  const cached = await loadCachedMeasureHistory(userId, key);
  try {
    const { records } = await callServer<{ records?: MeasureHistoryRecord[] }>(
      'vital-checkups/metric-history',
      { query: { metric: key, limit: MOST_ASKED, date: day } },
    );
    const told = recordsIn(records);
    const merged = mergeMeasureHistory(told, withoutTakenBack(cached, told, isAsked));
    void saveCachedMeasureHistory(userId, key, merged);
    return shown(merged);
  } catch (error) {
    const known = shown(cached);
    // Nothing known is not nothing measured.
    if (!known.length) throw error;
    return known;
  }
}
