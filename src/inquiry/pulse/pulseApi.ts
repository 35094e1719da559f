import { callServer } from '@/core/requests/callServer';
import { markStale, ownResource } from '@/core/requests/resource';
import type { PagesSource } from '@/core/requests/usePages';

import { PULSE_SPOT, type PulseDiagnosisRecord } from './pulseRecord';

const AREA = '/pulse-diagnosis';
const PULSES = ['pulse-diagnosis'];
const SHOWN_BEFORE = 5;
const PAGE_SIZE = 20;

const fetchHistory = async (limit: number) =>
  (await callServer<readonly PulseDiagnosisRecord[] | null>(`${AREA}/history`, { query: { limit } })) ?? [];

/** The newest ones first. */
export const pulseHistory = (limit: number) =>
  ownResource([...PULSES, 'history', limit], () => fetchHistory(limit));

/** What is known before a measurement: both parts, or neither. */
export const PULSE_OVERVIEW = ownResource([...PULSES, 'overview'], async () => {
  try {
    const [latest, history] = await Promise.all([
      callServer<PulseDiagnosisRecord | null>(`${AREA}/latest`),
      fetchHistory(SHOWN_BEFORE),
    ]);
    return { latest, history };
  } catch (error) {
    console.warn('[pulse-diagnosis] 加载失败', error);
    throw error;
  }
});

type PulsePage = { items: readonly PulseDiagnosisRecord[]; hasMore: boolean; total: number };

export const PULSE_RECORDS: PagesSource<PulseDiagnosisRecord, PulsePage> = {
  key: [...PULSES, 'records'],
  async load(page) {
    const { list, total, hasMore } = await callServer<{
      list: readonly PulseDiagnosisRecord[];
      total: number;
      hasMore: boolean;
    }>(`${AREA}/records`, { query: { offset: page * PAGE_SIZE, limit: PAGE_SIZE } });
    return { items: list, total, hasMore };
  },
  idOf: ({ id }) => id,
  isOwn: true,
};

/** The part of the day in which a pulse was taken, by hand or by the ring. */
export type PulseDailySlot = {
  key: 'morning' | 'noon' | 'evening';
  label: string;
  window: string;
  collected: boolean;
  record?: Pick<PulseDiagnosisRecord, 'primaryPulse' | 'syndrome' | 'healthScore'> | null;
  source?: string;
  count: number;
  note: string;
};

/** Those of one day, such as "2026-03-08". */
export const pulseSlotsOn = (date: string) =>
  ownResource([...PULSES, 'slots', date], async () => {
    const { slots } = await callServer<{ slots: readonly PulseDailySlot[] }>(`${AREA}/daily-slots`, {
      query: { date },
    });
    return slots;
  });

const KEEPING_MS = 8000;

/** Keeps what the ring has read, as every measurement does. The service diagnoses by its newest reading. */
export const keepHeartRate = (heartRate: number, durationSec: number) =>
  callServer('/vital-checkups/single', {
    body: { metric: 'heartRate', durationSec, observed: { heartRate, source: 'ring' } },
    timeoutMs: KEEPING_MS,
  });

/** Has the service diagnose the pulse; it keeps what it answers. */
export async function measurePulse(): Promise<PulseDiagnosisRecord> {
  const record = await callServer<Partial<PulseDiagnosisRecord> | null>(`${AREA}/measure`, {
    body: PULSE_SPOT,
  });
  if (!record?.primaryPulse) throw new Error('服务端返回异常');
  void markStale(PULSES);
  return record as PulseDiagnosisRecord;
}
