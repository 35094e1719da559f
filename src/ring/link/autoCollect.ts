import { kv } from '@/core/storage/kv';

import { RingApi } from './ringApi';

/** Seconds between the readings of a ring that has never been set to read by itself. */
const DEFAULT_COLLECT_PERIOD_SEC = 1200;

interface AutoCollect {
  ok: boolean;
  /** The ring's period before, and the one in force now. */
  before: number | null;
  after: number | null;
  changed: boolean;
  /** Why it is not ok. */
  reason?: string;
}

const failure = (reason: string, before: number | null = null): AutoCollect => ({
  ok: false,
  before,
  after: null,
  changed: false,
  reason,
});

const log = (text: string, ...details: unknown[]) => console.debug(`[ringAutoCollect] ${text}`, ...details);

/** Sees to it, once for each ring, that it measures by itself: else there is no history to read. */
export async function ensureAutoCollect(address: string | null): Promise<AutoCollect> {
  if (!RingApi.isRingSupported()) return failure('unsupported');
  const mark = address && `ring:collectEnsured:${address}`;
  if (mark && (await kv.get(mark).catch(() => null))) return failure('already-ensured');
  try {
    const before = await RingApi.getCollectionPeriod();
    const isSet = before > 0;
    if (!isSet && !(await RingApi.setCollectionPeriod(DEFAULT_COLLECT_PERIOD_SEC))) {
      log('SET_COLLECTION 返回失败');
      return failure('set-failed', before);
    }
    // Without the mark the ring is examined once more.
    if (mark) await kv.set(mark, String(Date.now())).catch(() => {});
    if (isSet) {
      log(`采集周期已开启：${before}s，不改动`);
      return { ok: true, before, after: before, changed: false };
    }
    log(
      `已开启自动采集：${DEFAULT_COLLECT_PERIOD_SEC}s（原 ${before}s）。` +
        '戒指将按周期自主采集，约一个周期后 readHistory 才会有数据。',
    );
    return { ok: true, before, after: DEFAULT_COLLECT_PERIOD_SEC, changed: true };
  } catch (error) {
    const { message } = error as Error;
    log('自检失败（不影响手动测量，下次同步重试）:', message);
    return failure(message);
  }
}
