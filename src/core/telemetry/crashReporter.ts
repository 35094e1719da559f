import { API } from '@/core/config/deployment';
import { exchange } from '@/core/requests/exchange';
import { kv, readStored, writeStored } from '@/core/storage/kv';
import { takeTurns } from '@/core/storage/takeTurns';

import { consumeNativeCrashLogs } from './crashLogs';
import type { CrashRecord, CrashSource, RunMarkers } from './crashRecord';
import { crashRecordOf, describeThrown, uncleanExitOf } from './crashRecord';
import { mayTell } from './mayTell';
import { onUncaughtError, onUnhandledRejection } from './uncaughtErrors';

const PENDING = 'chenglan.crash.pending';
const STAGE = 'chenglan.crash.stage';
const CLEAN = 'chenglan.crash.clean';

const MAX_PENDING = 5;
const MAX_SENT = 10;
const UPLOAD_TIMEOUT_MS = 6000;

const inTurn = takeTurns();

/** For all work with the store. Its failures end here: reporting them would only make more. */
const inOrder = <T>(task: () => Promise<T>): Promise<T | undefined> => inTurn(task).catch(() => undefined);

let isFirstStage = true;
let previousRun: RunMarkers | undefined;

/** Notes what the app is doing, for the case that it does not live to tell. */
export function setCrashStage(stage: string) {
  const marker = { stage, at: Date.now() };
  void inOrder(async () => {
    if (isFirstStage) {
      isFirstStage = false;
      previousRun = { stage: await kv.get(STAGE), clean: await kv.get(CLEAN) };
      // Nothing tells of a cold start's foreground: the old marker would vouch for this run too.
      await kv.remove(CLEAN);
    }
    await writeStored(STAGE, marker);
  });
}

/** The app left the foreground: whatever ends it from now on is no crash. */
export function markSessionClean() {
  void inOrder(() => kv.set(CLEAN, '1'));
}

export function markSessionActive() {
  void inOrder(() => kv.remove(CLEAN));
}

const readPending = async (): Promise<CrashRecord[]> =>
  (await readStored(PENDING, (value) => (Array.isArray(value) ? value : undefined))) ?? [];

function report(source: CrashSource, thrown: unknown, kind: string) {
  const record = crashRecordOf({ ...describeThrown(thrown), source, occurredAt: Date.now() });
  console.error(`[CrashReporter] 拦截 ${kind}: ${record.message}\n${record.stack}`);
  void inOrder(async () => writeStored(PENDING, [...(await readPending()), record].slice(-MAX_PENDING)));
}

let isUploading = false;

/** Sends what this run and the ones before it left behind. */
export async function reportPendingCrashes(): Promise<void> {
  if (isUploading || !mayTell()) return;
  isUploading = true;
  try {
    const pending = (await inOrder(readPending)) ?? [];
    const crashes = [...pending, ...(await collectNativeCrashes()), ...collectUncleanExit()];
    if (!crashes.length) return;
    const { ok } = await exchange(`${API}/crash-reports`, {
      body: { crashes: crashes.slice(0, MAX_SENT) },
      timeoutMs: UPLOAD_TIMEOUT_MS,
    });
    if (ok) await inOrder(() => forget(pending));
  } catch {
    // The pending records stay in the store and go with the next run.
  } finally {
    isUploading = false;
  }
}

/** Errors caught while the upload ran stay for the next one. */
async function forget(sent: CrashRecord[]) {
  const known = new Set(sent.map((record) => JSON.stringify(record)));
  const left = (await readPending()).filter((record) => !known.has(JSON.stringify(record)));
  await writeStored(PENDING, left);
}

async function collectNativeCrashes(): Promise<CrashRecord[]> {
  const logs = await consumeNativeCrashLogs();
  return logs.map((log) =>
    crashRecordOf({
      message: log.message,
      stack: log.stack ?? '',
      source: 'native-crash',
      occurredAt: Number(log.occurredAt) || Date.now(),
    }),
  );
}

function collectUncleanExit(): CrashRecord[] {
  const markers = previousRun;
  previousRun = undefined;
  try {
    const record = markers && uncleanExitOf(markers, Date.now());
    return record ? [record] : [];
  } catch {
    // An unreadable marker says nothing about how the run ended.
    return [];
  }
}

onUncaughtError((error, isFatal) => report('js-exception', error, isFatal ? 'JS FATAL' : 'JS exception'));
onUnhandledRejection((reason) => report('unhandled-rejection', reason, 'unhandledRejection'));
