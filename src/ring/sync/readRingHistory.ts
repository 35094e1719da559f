import { pause } from '@/core/requests/pause';
import type { RingHistorySample } from '@/native/ring/chipletRing';

import { RingApi } from '../link/ringApi';

const LIMIT_MS = 120_000;
const RETRIES = 2;
const RETRY_AFTER_MS = 3000;

/** All that the ring has noted, the oldest first. Right after connecting it may seem to hold nothing. */
export async function readRingHistory(): Promise<RingHistorySample[]> {
  for (let retry = 1; ; retry += 1) {
    const records = await inTime(RingApi.readHistory());
    if (records.length || retry > RETRIES) return [...records].sort((a, b) => a.time - b.time);
    console.warn(`[ringSync] 读历史返回空，重试 ${retry}/${RETRIES}`);
    await pause(RETRY_AFTER_MS);
  }
}

/** The queue's own limit begins when the ring's turn comes; this one counts the waiting too. */
function inTime<Result>(reading: Promise<Result>): Promise<Result> {
  let limit: ReturnType<typeof setTimeout>;
  const tooLate = new Promise<never>((_, reject) => {
    limit = setTimeout(() => reject(new Error('读取戒指历史超时')), LIMIT_MS);
  });
  return Promise.race([reading, tooLate]).finally(() => clearTimeout(limit));
}
