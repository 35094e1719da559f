import { BodyScale, subscribeScaleData } from '@/native/scale/bodyScale';
import type { ScaleReading } from '@/native/scale/bodyScaleModule';

type Following = {
  /** The bound scale's; empty where it was bound without a search. */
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
    const readings = subscribeScaleData(onReading);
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

/** Sends each weight once, however often the scale shows it. A failed one goes out again with a later reading. */
export function createWeightUploads() {
  let last = { weight: 0, at: 0, isKept: false };
  return {
    /** Whether this weight is kept now. */
    async take(
      { weight, stabilized }: Pick<ScaleReading, 'weight' | 'stabilized'>,
      send: (weight: number) => Promise<unknown>,
    ): Promise<boolean> {
      const now = Date.now();
      if (!stabilized || weight <= LEAST_KG) return false;
      if (isSameWeight(weight, last.weight) && now - last.at <= SAME_MS) return last.isKept;
      const upload = { weight, at: now, isKept: false };
      last = upload;
      try {
        await send(weight);
        upload.isKept = true;
      } catch (error) {
        console.warn('[body-manage] 体重没有同步', error);
        upload.at = now - SAME_MS + RETRY_MS;
      }
      return upload.isKept;
    },
  };
}
