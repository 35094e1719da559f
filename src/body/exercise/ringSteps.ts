import { onPersonChange } from '@/core/storage/personalKv';
import { RingApi } from '@/ring/link/ringApi';
import { onVitalsSynced } from '@/ring/sync/ringSync';

export type RingStepsUpdate = {
  /** All that the ring has counted today. */
  steps: number;
  /** When it was heard, in milliseconds. */
  at: number;
};

type Listener = (update: RingStepsUpdate) => void;

let latest: RingStepsUpdate | null = null;
// Another person has not walked them.
onPersonChange(() => {
  latest = null;
});

const listeners = new Set<Listener>();
let isSyncHeard = false;
let isRingHeard = false;

/** The last count of this run of the app; null before the first. */
export const getLatestRingSteps = (): RingStepsUpdate | null => latest;

/** Tells each change of the ring's count from now on. Gives its undoing. */
export function subscribeRingSteps(listener?: Listener): () => void {
  if (listener) listeners.add(listener);
  ensureSubscribed();
  return () => {
    if (listener) listeners.delete(listener);
  };
}

/** Once begun it goes on, so that whoever comes later finds a count. */
function ensureSubscribed() {
  if (!isSyncHeard) {
    isSyncHeard = true;
    onVitalsSynced((vitals) => publish(vitals?.stepCount));
  }
  if (!isRingHeard && RingApi.isRingSupported()) {
    isRingHeard = true;
    RingApi.onMeasurement(({ type, value }) => {
      if (type === 'step') publish(value);
    });
  }
}

function publish(count: unknown) {
  const steps = count === undefined || count === null ? NaN : Math.round(Number(count));
  if (!Number.isFinite(steps) || Number(count) < 0 || steps === latest?.steps) return;
  latest = { steps, at: Date.now() };
  for (const listener of [...listeners]) {
    try {
      listener(latest);
    } catch (error) {
      // One that fails keeps the count from nobody else.
      console.warn('[ring-steps]', error);
    }
  }
}
