import type { RingScanResult } from '@/native/ring/chipletRing';

import { RingApi } from './ringApi';

interface Search {
  /** It ends the scan as soon as it is seen. */
  known: string | null;
  /** Whether another ring will do: without a known one the first, else the nearest that is seen late in the scan. */
  acceptsNew: boolean;
  scanMs: number;
}

/** The address of a ring in range. */
export function discoverByScan({ known, acceptsNew, scanMs }: Search): Promise<string | null> {
  return new Promise((resolve) => {
    const othersCountFrom = Date.now() + Math.round(scanMs * 0.6);
    let nearest: RingScanResult | undefined;

    const started = start();
    const finish = (address?: string) => {
      clearTimeout(end);
      results.remove();
      // A scan can be stopped only once it runs, however late that is.
      started.then(RingApi.stopScan).catch(() => {});
      resolve(address?.toUpperCase() ?? null);
    };
    const end = setTimeout(() => finish(nearest?.address), scanMs);
    const results = RingApi.onScanResult((found) => {
      const isKnown = found.address.toUpperCase() === known;
      if (isKnown || (acceptsNew && !known)) return finish(found.address);
      const counts = acceptsNew && Date.now() >= othersCountFrom;
      if (counts && strengthOf(found) > strengthOf(nearest)) nearest = found;
    });
    started.catch((error) => {
      console.warn('[ringReconnect] startScan 失败', error);
      finish();
    });
  });
}

async function start() {
  if (await RingApi.requestPermissions()) return RingApi.startScan();
  throw new Error('权限申请被拒绝');
}

const strengthOf = (ring?: RingScanResult) => (ring ? (ring.rssi ?? -999) : -Infinity);
