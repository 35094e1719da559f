/*
 * Reads and writes the cycle data under the server's "menstrual/" path. The readers are resources
 * whose keys begin with CYCLE, the key that useCycleWrite marks stale after a successful change; a
 * new reader needs the same beginning to be loaded again with them. Adding a period and saving a
 * day's notes first wait for consent, and edits of notes and settings go through saveEdits
 * together with the state they started from.
 */
import { agreed, agreedToEdits } from '@/core/consent/agreed';
import { saveEdits, type Edits } from '@/core/form/edits';
import { callServer, type CallOptions } from '@/core/requests/callServer';
import { ownResource } from '@/core/requests/resource';

import {
  dayRecordOf,
  type DayRecord,
  type MenstrualCycle,
  type MenstrualDayRecord,
  type MenstrualInsight,
  type MenstrualPrediction,
  type MenstrualSettings,
} from './cycleRecords';

const PATIENCE_MS = 30_000;

/**
 * Without a method it is a GET. T is the caller's claim about the answer; nothing here checks it
 * at run time.
 */
const api = <T>(path: string, method: CallOptions['method'] = 'GET', body?: object) =>
  callServer<T>(`menstrual/${path}`, { method, body, timeoutMs: PATIENCE_MS });

/** All that is known of her cycle loads again after each change. */
export const CYCLE = ['menstrual'] as const;

export const MENSTRUAL_PREDICTION = ownResource([...CYCLE, 'prediction'], () =>
  api<MenstrualPrediction | null>('prediction'),
);

const SHOWN_CYCLES = 24;

/** What the page cannot do without. */
export const CYCLE_OVERVIEW = ownResource([...CYCLE, 'overview'], async () => {
  // The three requests run side by side, and if one fails the whole overview fails.
  const [settings, listed, prediction] = await Promise.all([
    api<MenstrualSettings | null>('settings'),
    api<{ cycles?: MenstrualCycle[] }>(`cycles?limit=${SHOWN_CYCLES}`),
    api<MenstrualPrediction | null>('prediction'),
  ]);
  return { settings, cycles: listed.cycles ?? [], prediction };
});

export const CYCLE_INSIGHT = ownResource([...CYCLE, 'insight'], () =>
  api<MenstrualInsight | null>('insight'),
);

/** What was noted from one day to another, both included. */
export const dayRecordsOf = (from: string, to: string) =>
  ownResource([...CYCLE, 'records', from, to], async () => {
    // An answer without records counts as an empty list.
    const { records = [] } = await api<{ records?: MenstrualDayRecord[] }>(`records?from=${from}&to=${to}`);
    return records;
  });

export type PeriodDates = { startDate: string; endDate?: string | null };

export async function addPeriod(dates: PeriodDates): Promise<void> {
  // Awaited before the request: if it rejects, nothing is posted.
  await agreed('healthUse');
  await api('cycles', 'POST', dates);
}
/**
 * The id is encoded so that a slash or question mark in it cannot change the path.
 */
export const changePeriod = (id: string, dates: PeriodDates) =>
  api(`cycles/${encodeURIComponent(id)}`, 'PUT', dates);
export const deletePeriod = (id: string) => api(`cycles/${encodeURIComponent(id)}`, 'DELETE');

export const saveDayRecord = async (edits: Edits<DayRecord> & { after: DayRecord }) => {
  await agreedToEdits(edits);
  const { dayDate } = edits.after;
  // Loads the one day by using it as both ends of the range. An empty answer still becomes a full
  // record with default values, so it has the same shape as the edited one.
  return saveEdits(
    edits,
    async () => dayRecordOf(dayDate, (await dayRecordsOf(dayDate, dayDate).load())[0]),
    ({ before, after }) => api('records', 'POST', { ...after, before }),
  );
};

/**
 * Where the server has no settings yet, the ones the edit started from stand in as its present
 * state.
 */
export const saveCycleSettings = (edits: { before: MenstrualSettings; after: MenstrualSettings }) =>
  saveEdits(
    edits,
    async () => (await api<MenstrualSettings | null>('settings')) ?? edits.before,
    ({ before, after }) => api('settings', 'PUT', { ...after, before }),
  );
