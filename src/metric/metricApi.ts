import { markServerManualBacked } from '@/checkup/metricTrust';
import { callServer } from '@/core/requests/callServer';
import { ownResource } from '@/core/requests/resource';
import { loadSleepVitals } from '@/ring/sync/sleepVitals';

import { loadMeasureHistory, type HistoryAsked } from './history/measureHistory';
import type { MeasureHistoryRecord, MetricCard } from './metricCard';

/** What was measured meanwhile makes all of it stale. */
export const METRIC = ['metric'];

export type CardAsked = {
  key: string;
  /** "2026-03-08" */
  day: string;
  /** A relative whose archive is open; by default the user. */
  memberId?: string;
};

const placeOf = (key: string) => `life-archive/metric/${encodeURIComponent(key)}`;

/** A card belongs to its metric and day: no other's ever stands in for it. */
export const metricCardResource = ({ key, day, memberId }: CardAsked) =>
  ownResource([...METRIC, 'card', key, day, memberId ?? ''], async () => {
    const card = await callServer<MetricCard>(placeOf(key), { query: { date: day, memberId } });
    if (card.manualBacked && !memberId) markServerManualBacked(key);
    return card;
  });

export const measureHistoryResource = (asked: HistoryAsked) =>
  ownResource([...METRIC, 'history', asked.key, asked.day ?? ''], () => loadMeasureHistory(asked));

/** Takes back what somebody has typed. */
export const removeTypedReading = ({ id }: Pick<MeasureHistoryRecord, 'id'>) =>
  callServer(`vital-checkups/metric-history/${encodeURIComponent(id)}`, { method: 'DELETE' });

export const sleepVitalsResource = (day: string) =>
  ownResource([...METRIC, 'sleep-vitals', day], () => loadSleepVitals(day));

export type CalibrationGiven = { value: number; value2?: number; device: string; derivedValue?: number };

export const saveCalibration = (key: string, body: CalibrationGiven) =>
  callServer(`${placeOf(key)}/calibration`, { method: 'PUT', body });

export const clearCalibration = (key: string) =>
  callServer(`${placeOf(key)}/calibration`, { method: 'DELETE' });

export const correctWakeTime = (body: { date: string; wakeAt: string; reason: string }) =>
  callServer('vital-checkups/sleep/wake-corrections', { method: 'PUT', body });
