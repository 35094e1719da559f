import type { PulseProbe } from '@/store/account/storeDevices';
import type { PulseReading, RingReading } from '@/store/customers/archive/visit';

import type { RingVitals } from '../session/inquiryApi';

const FRESH_MS = 1_800_000;

export function pulseReading(probe: PulseProbe | null): PulseReading | null {
  const vitals = probe?.vitals;
  if (!vitals?.rate || vitals.rate < 0) return null;
  const { rate, shape, depth, rhythm, left, right } = vitals;
  return {
    rate,
    shape: shape || '—',
    depth: depth || '—',
    rhythm: rhythm || '—',
    left: left[0] || '—',
    right: right[0] || '—',
    ...(left.length >= 3 && { leftPos: left.slice(0, 3) }),
    ...(right.length >= 3 && { rightPos: right.slice(0, 3) }),
  };
}

type RingState = {
  linked: boolean;
  vitals: RingVitals;
  /** When it last read something, in milliseconds. */
  lastAt: number | null;
};

export const wasRead = (vitals: RingVitals) => Object.values(vitals).some((value) => value !== null);

/** Older readings may be of the customer before. */
export function ringReading({ linked, vitals, lastAt }: RingState, now: number): RingReading | null {
  const isFresh = linked && lastAt !== null && now - lastAt <= FRESH_MS;
  return isFresh && wasRead(vitals) ? { ...vitals, sleep: '未采集' } : null;
}
