import { changePersonal, personalKv, readPersonal, writePersonal } from '@/core/storage/personalKv';

import type { RingReadings } from './ring/ringReadings';

/** A checkup in the list, as the service has it. */
export type VitalCheckupRecord = {
  id: string;
  deviceName: string;
  durationSec: number;
  totalCount: number;
  /** −1 while the service has not looked at it. */
  abnormalCount: number;
  /** ISO 8601. */
  measuredAt: string;
};

/** A checkup that goes on, also while nobody looks. */
export type PendingVitalCheckup = {
  id: string;
  startedAt: number;
  deviceName?: string;
  /** What the ring has read so far. */
  readings?: RingReadings;
};

export const VITAL_RECORDS_KEY = '@chenglan/vital-checkup/records-v1';
export const VITAL_PENDING_KEY = '@chenglan/vital-checkup/pending-v1';
export const VITAL_PENDING_TTL_MS = 1_800_000;
export const VITAL_LOCAL_RECORD_LIMIT = 50;
/** A clock that was set back a little loses no checkup. */
const CLOCK_SLACK_MS = 60_000;

export function isValidPendingVitalCheckup(value: unknown, now = Date.now()): value is PendingVitalCheckup {
  const { id, startedAt } = (value ?? {}) as Partial<PendingVitalCheckup>;
  return (
    typeof id === 'string' &&
    id !== '' &&
    typeof startedAt === 'number' &&
    Number.isFinite(startedAt) &&
    startedAt <= now + CLOCK_SLACK_MS &&
    now - startedAt <= VITAL_PENDING_TTL_MS
  );
}

/** Both lists as one, the newest first. Of a checkup in both, the first list's entry stays. */
export function mergeVitalRecords(
  first: readonly VitalCheckupRecord[],
  second: readonly VitalCheckupRecord[],
): VitalCheckupRecord[] {
  const merged = new Map<string, VitalCheckupRecord>();
  for (const record of first) if (typeof record.id === 'string') merged.set(record.id, record);
  for (const record of second) {
    if (typeof record.id === 'string' && !merged.has(record.id)) merged.set(record.id, record);
  }
  return [...merged.values()].sort((a, b) => b.measuredAt.localeCompare(a.measuredAt));
}

export async function readPendingVitalCheckup(): Promise<PendingVitalCheckup | null> {
  const stored = await readPersonal(VITAL_PENDING_KEY, (value) => ({ value }));
  if (!stored) return null;
  if (isValidPendingVitalCheckup(stored.value)) return stored.value;
  await clearPendingVitalCheckup();
  return null;
}

export const savePendingVitalCheckup = async (pending: PendingVitalCheckup): Promise<void> =>
  void (await writePersonal(VITAL_PENDING_KEY, pending));

export const clearPendingVitalCheckup = (): Promise<void> =>
  // It runs out by itself.
  personalKv.remove(VITAL_PENDING_KEY).catch(() => {});

const isRecord = (value: unknown): value is VitalCheckupRecord => {
  const { id, measuredAt } = (value ?? {}) as Partial<VitalCheckupRecord>;
  return typeof id === 'string' && typeof measuredAt === 'string';
};

const recordsIn = (value: unknown) => (Array.isArray(value) ? value.filter(isRecord) : undefined);

export const readLocalVitalRecords = async (): Promise<VitalCheckupRecord[]> =>
  (await readPersonal(VITAL_RECORDS_KEY, recordsIn)) ?? [];

const changeLocalRecords = (change: (records: VitalCheckupRecord[]) => VitalCheckupRecord[]) =>
  changePersonal(VITAL_RECORDS_KEY, recordsIn, (records = []) =>
    change(records).slice(0, VITAL_LOCAL_RECORD_LIMIT),
  );

/** Keeps what the service lists, with what it has not come to yet. */
export async function cacheVitalRecords(items: readonly VitalCheckupRecord[]): Promise<void> {
  const listed = new Set(items.map(({ id }) => id));
  const isWaiting = ({ id, abnormalCount }: VitalCheckupRecord) => abnormalCount < 0 && !listed.has(id);
  await changeLocalRecords((records) => mergeVitalRecords(items, records.filter(isWaiting)));
}

export async function appendLocalVitalRecord(record: VitalCheckupRecord): Promise<void> {
  await changeLocalRecords((records) => [record, ...records.filter(({ id }) => id !== record.id)]);
}
