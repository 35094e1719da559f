import { BodyScale, subscribeScaleData } from '@/native/scale/bodyScale';
import type { ScaleReading } from '@/native/scale/bodyScaleModule';
import { normalizeMac } from '@/ring/link/ringAddress';

type Following = {
  /** The bound scale's. Empty where it was bound without a search: then all scales near by are heard. */
  address: string;
  onReading: (reading: ScaleReading) => void;
  /** Any scale near by is listened to. */
  onScan: () => void;
  signal: AbortSignal;
};

/** Hears what the scale shows until the signal ends it. Where there is no way to it, nothing happens. */
export async function followScale({ address, onReading, onScan, signal }: Following): Promise<void> {
  try {
    if (!(await BodyScale.isSupported()) || signal.aborted) return;
    const isAllowed = (await BodyScale.hasPermissions()) || (await BodyScale.requestPermissions());
    if (!isAllowed || signal.aborted) return;
    const own = normalizeMac(address);
    const readings = subscribeScaleData((reading) => {
      if (!own || normalizeMac(reading.address) === own) onReading(reading);
    });
    signal.addEventListener('abort', () => {
      readings.remove();
      // What cannot be stopped ends by itself.
      void BodyScale.stopScan().catch(() => {});
      void BodyScale.disconnectScale().catch(() => {});
    });
    if (address && (await BodyScale.connectScale(address))) return;
    if (signal.aborted) return;
    if ((await BodyScale.startScan()) && !signal.aborted) onScan();
  } catch (error) {
    console.warn('[body-manage] 体脂秤没有连上', error);
  }
}

/** Less is no person on the scale. */
const LEAST_KG = 20;
const SAME_MS = 600_000;
/** A scale repeats itself several times a second. */
const RETRY_MS = 10_000;

/** Scales tell hundredths, which no sum of binary fractions hits exactly. */
export const isSameWeight = (a: number, b: number): boolean => Math.abs(a - b) <= 0.05 + 1e-9;

/** Whether it has settled with somebody on the scale. */
export const isWeighing = ({ weight, stabilized }: Pick<ScaleReading, 'weight' | 'stabilized'>): boolean =>
  stabilized && weight > LEAST_KG;

/**
 * Tells whose the weight on the scale is: that of the member who was chosen when it settled, until the scale was empty
 * or shows another. Who looks at somebody else's page while they still stand on it has not weighed them.
 */
export function createWeighingOwner() {
  let last: { weight: number; memberName: string } | undefined;
  return (reading: Pick<ScaleReading, 'weight' | 'stabilized'>, chosen: string): string => {
    if (reading.weight <= LEAST_KG) last = undefined;
    if (!isWeighing(reading)) return last?.memberName ?? chosen;
    if (!last || !isSameWeight(last.weight, reading.weight)) {
      last = { weight: reading.weight, memberName: chosen };
    }
    return last.memberName;
  };
}

type Upload = { weight: number; since: Date; state: 'sending' | 'kept' | 'failed'; triedAt: number };

/**
 * Sends each weight of somebody once, however often the scale shows it. A failed one goes out again with a later
 * reading, or at once when it is asked for, and stays the weighing of its first moment.
 */
export function createWeightUploads() {
  const lastOf = new Map<string, Upload>();
  return {
    async take(
      { weight, memberName }: { weight: number; memberName: string },
      send: (weight: number, since: Date) => Promise<unknown>,
      { isAsked = false } = {},
    ): Promise<Upload['state']> {
      const now = Date.now();
      const last = lastOf.get(memberName);
      const isRepeated = !!last && isSameWeight(weight, last.weight) && now - last.since.getTime() <= SAME_MS;
      const isDue = last?.state === 'failed' && (isAsked || now - last.triedAt > RETRY_MS);
      if (isRepeated && !isDue) return last.state;
      const since = isRepeated ? last.since : new Date(now);
      const upload: Upload = { weight, since, state: 'sending', triedAt: now };
      lastOf.set(memberName, upload);
      try {
        await send(weight, since);
        upload.state = 'kept';
      } catch (error) {
        console.warn('[body-manage] 体重没有同步', error);
        upload.state = 'failed';
      }
      return upload.state;
    },
  };
}
