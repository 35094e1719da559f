import { callServer, isRefused } from '@/core/requests/callServer';
import { pause } from '@/core/requests/pause';
import { identityHeaders } from '@/core/session/identityHeaders';
import { onPersonChange, personalKv } from '@/core/storage/personalKv';
import type { RingHistorySample } from '@/native/ring/chipletRing';

import { reconnectRing } from '../link/reconnectRing';
import { getSavedRingAddress } from '../link/ringAddress';
import { RingApi } from '../link/ringApi';
import { RingTaskSkipped } from '../link/ringQueue';

import { findNights } from './findNights';
import { readRingHistory } from './readRingHistory';
import { observedNight } from './observedNight';
import { censusOf, findingOf, type SleepSyncDiagnostic } from './sleepDiagnostic';
import type { SleepSession } from './sleepSession';
import { buildSleepVitals, dayKeyOf, loadSleepVitals, saveSleepVitals } from './sleepVitals';
import {
  latestVitals,
  SYNCED_KEYS,
  SYNCED_VITALS,
  type SyncedVital,
  type SyncedVitals,
} from './syncedVitals';
import { wornSince } from './wornSince';

export type RingSyncStage =
  | 'throttled'
  | 'unsupported'
  | 'connect'
  /** Somebody is measuring. */
  | 'skipped-measuring'
  | 'read-history'
  /** The account does not have this ring, or not yet: a ring that is being bound is registered last. */
  | 'not-bound'
  | 'upload'
  /** Ok when there was something else to bring. */
  | 'no-sleep-data';

export interface RingSyncResult {
  ok: boolean;
  stage?: RingSyncStage;
  /** Of a refused upload. */
  status?: number;
  message?: string;
}

export type RingSyncFailure = RingSyncResult & { at: number };

interface RingSyncOptions {
  accessToken?: string;
  /** As the account's device record has it. */
  address?: string | null;
  /** Also when the last night has been brought not long ago. */
  force?: boolean;
  throttleMs?: number;
}

const LAST_SYNC = '@ring/last-sleep-sync-at';
const THROTTLE_MS = 6 * 3_600_000;
const SCAN_MS = 8000;
const SETTLE_MS = 800;
const REPEAT_MS = 600_000;

let underWay: Promise<RingSyncResult> | undefined;
let lastFailure: RingSyncFailure | null = null;
const uploaded = new Map<SyncedVital, { value: number; at: number }>();

type Listener = (vitals?: SyncedVitals) => void;
const [readListeners, syncListeners] = [new Set<Listener>(), new Set<Listener>()];

function tellAll(listeners: ReadonlySet<Listener>, vitals?: SyncedVitals) {
  for (const listener of listeners) {
    try {
      listener(vitals);
    } catch (error) {
      console.warn('[ringSync] 监听者异常', error);
    }
  }
}

const listenTo = (listeners: Set<Listener>) => (listener: Listener) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** Ends a sync whose readings are no longer those of the person at the phone. */
let person = new AbortController();
onPersonChange(() => {
  person.abort();
  person = new AbortController();
  uploaded.clear();
  lastFailure = null;
});

/** Brings what the ring has noted to the server. Who asks meanwhile gets the same answer. */
export const syncRingMonitoringData = (options: RingSyncOptions = {}): Promise<RingSyncResult> =>
  (underWay ??= sync(options, person.signal).finally(() => {
    underWay = undefined;
  }));

/** Hears what each sync has brought to the server; nothing when no vital sign was valid. */
export const onVitalsSynced = listenTo(syncListeners);

/** Hears what the ring has read as soon as this phone has it, also while the server cannot be reached. */
export const onVitalsRead = listenTo(readListeners);

export const getLastRingSyncFailure = (): RingSyncFailure | null => lastFailure;

async function sync(options: RingSyncOptions, signal: AbortSignal): Promise<RingSyncResult> {
  const { accessToken, address, force = false, throttleMs = THROTTLE_MS } = options;
  const startedAt = Date.now();
  const fail = (failure: Omit<RingSyncResult, 'ok'>): RingSyncResult => {
    const result = { ok: false, ...failure };
    if (!signal.aborted) lastFailure = { ...result, at: Date.now() };
    return result;
  };
  const succeed = (result: RingSyncResult, vitals?: SyncedVitals) => {
    lastFailure = null;
    tellAll(syncListeners, vitals);
    return result;
  };

  if (!force) {
    const last = Number((await personalKv.get(LAST_SYNC).catch(() => null)) ?? NaN);
    if (startedAt - last < throttleMs) return { ok: false, stage: 'throttled' };
  }
  if (!RingApi.isRingSupported()) return fail({ stage: 'unsupported' });
  try {
    // All of it goes to whoever wore the ring when the sync began.
    const headers = await identityHeaders(accessToken);
    const post: Post = (path, body) => callServer(path, { body, headers, signal });

    if (!(await reconnectRing({ address, scanTimeoutMs: SCAN_MS }))) return fail({ stage: 'connect' });
    await pause(SETTLE_MS);
    let records: RingHistorySample[];
    try {
      records = await readRingHistory();
    } catch (error) {
      if (error instanceof RingTaskSkipped) return { ok: false, stage: 'skipped-measuring' };
      console.warn('[ringSync] 读取戒指历史失败', error);
      return fail({ stage: 'read-history', message: (error as Error).message });
    }

    const since = await wornSince((await getSavedRingAddress()) ?? '');
    if (signal.aborted) return { ok: false, stage: 'upload' };
    if (since === undefined) return { ok: false, stage: 'not-bound' };
    records = records.filter(({ time }) => time * 1000 >= since);

    const census = censusOf(records, startedAt);
    const { last, earlier } = await findNights(records, new Date(startedAt));
    const nights = last ? [last, ...(await notYetSent(earlier))] : [];
    if (last?.inferred) tellInference(last);
    const diagnostic: SleepSyncDiagnostic = { ...census, ...findingOf(nights) };
    const report = () => void post('vital-checkups/sleep-diagnostic', diagnostic).catch(() => {});

    const vitals = latestVitals(records);
    const found = vitals.time ? vitals : undefined;
    tellAll(readListeners, found);
    const count = await uploadVitals(vitals, { post, recordCount: records.length });
    void uploadSteps(vitals, post);

    for (const night of nights) {
      await post('vital-checkups/single', sleepRequest(night));
      const summary = buildSleepVitals(records, night.startAt, night.endAt);
      if (signal.aborted) return { ok: false, stage: 'upload' };
      if (summary) await saveSleepVitals(summary);
    }
    if (signal.aborted) return { ok: false, stage: 'upload' };
    report();
    if (nights.length) {
      // Without the mark the next sync comes sooner.
      await personalKv.set(LAST_SYNC, String(Date.now())).catch(() => {});
      return succeed({ ok: true }, found);
    }
    if (!count) return { ok: false, stage: 'no-sleep-data' };
    console.warn('[ringSync] 本轮体征已上传但未读到睡眠会话，不记录睡眠同步成功时间');
    return succeed({ ok: true, stage: 'no-sleep-data' }, found);
  } catch (error) {
    if (isRefused(error)) {
      console.warn(`[ringSync] 睡眠数据回传失败 ${error.status} vital-checkups/single`);
      return fail({ stage: 'upload', status: error.status });
    }
    console.warn('[ringSync] 同步异常', error);
    return fail({ stage: 'upload', message: (error as Error).message });
  }
}

type Post = (path: string, body: object) => Promise<unknown>;

/** A night whose summary lies here has reached the server: a sync that broke off goes on behind it. */
async function notYetSent(nights: readonly SleepSession[]): Promise<SleepSession[]> {
  const sent = await Promise.all(nights.map(({ endAt }) => loadSleepVitals(dayKeyOf(endAt))));
  // One of which a part was brought comes again as a whole.
  return nights.filter(
    ({ startAt, endAt }, index) => sent[index]?.startAt !== startAt || sent[index].endAt !== endAt,
  );
}

function tellInference({ algorithm, confidence, hours, motionAvailable }: SleepSession) {
  const motion = motionAvailable ? 'yes' : 'no(仅心率/HRV)';
  console.warn(
    `[ringSync] 逐样本分期为空，改用自研体征算法 ${algorithm} 推断：` +
      `confidence=${confidence} hours=${hours} motion=${motion}`,
  );
}

/** One thing that the ring has read or seen, as the service takes it. */
interface SingleVitalRequest {
  metric: SyncedVital | 'sleep';
  /** Whole minutes of sleep; 0 for what is read in a moment. */
  durationSec: number;
  observed: Record<string, unknown>;
}

function sleepRequest(night: SleepSession): SingleVitalRequest {
  const minutes = Math.round((night.endAt - night.startAt) / 60_000);
  return { metric: 'sleep', durationSec: minutes * 60, observed: observedNight(night) };
}

/** Gives how many were taken. One that fails keeps no other back and comes again with the next sync. */
async function uploadVitals(
  vitals: SyncedVitals,
  { post, recordCount }: { post: Post; recordCount: number },
): Promise<number> {
  const found = SYNCED_KEYS.filter((key) => vitals[key] !== undefined);
  if (!recordCount) return 0;
  if (!found.length) {
    console.warn(
      `[ringSync] 历史共 ${recordCount} 条，但无任一指标有效值 —— 可能戒指未贴合佩戴，或固件未填充这些字段`,
    );
    return 0;
  }
  let [sent, skipped] = [0, 0];
  for (const metric of found) {
    const value = vitals[metric]!;
    const before = uploaded.get(metric);
    if (before?.value === value && Date.now() - before.at < REPEAT_MS) {
      skipped += 1;
      continue;
    }
    const observedAt = new Date(vitals.readAt[metric]! * 1000).toISOString();
    const observed = { [metric]: value, source: 'ring-auto-collect', observedAt };
    const request: SingleVitalRequest = { metric, durationSec: 0, observed };
    try {
      await post('vital-checkups/single', request);
      uploaded.set(metric, { value, at: Date.now() });
      sent += 1;
    } catch (error) {
      if (isRefused(error)) console.warn(`[ringSync] 体征 ${metric} 回传失败 ${error.status}`);
      else console.warn(`[ringSync] 体征 ${metric} 回传异常`, error);
    }
  }
  const values = found.map((metric) => {
    const value = vitals[metric]!;
    return `${SYNCED_VITALS[metric].label}${metric === 'temperature' ? value.toFixed(1) : value}`;
  });
  console.warn(
    `[ringSync] 体征汇总上传 ${sent}/${found.length}${skipped ? `（去重跳过 ${skipped}）` : ''}：` +
      `${values.join(' ')}（自 ${recordCount} 条自采记录）`,
  );
  return sent;
}

async function uploadSteps({ stepCount }: SyncedVitals, post: Post) {
  if (stepCount === undefined) return;
  try {
    await post('ring-steps', { steps: stepCount, source: 'ring-history' });
    console.warn(`[ringSync] 戒指步数已上报：${stepCount}`);
  } catch (error) {
    console.warn('[ringSync] 戒指步数上报异常（不影响体征同步）', error);
  }
}
