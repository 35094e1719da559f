import { absentRing } from '@/native/ring/absentRing';
import type { ChipletRing, RingEvents } from '@/native/ring/chipletRing';
import { ringModule } from '@/native/ring/ringModule';

import { ringQueue, type RingTaskOptions } from './ringQueue';

const ring = ringModule ?? absentRing;

type RingCall = Exclude<keyof ChipletRing, 'setCrashStage' | 'addListener'>;

/** A call that waits for its turn. */
const queued = <Name extends RingCall>(name: Name, options: Omit<RingTaskOptions, 'name'> = {}) => {
  const ask = (...args: unknown[]) =>
    ringQueue.enqueue(() => (ring[name] as (...args: unknown[]) => Promise<unknown>)(...args), {
      name,
      ...options,
    });
  return ask as ChipletRing[Name];
};

const on =
  <Name extends keyof RingEvents>(name: Name) =>
  (listener: RingEvents[Name]) =>
    ring.addListener(name, listener);

/** How the ring samples its waveform. */
export const RING_WAVEFORM_CONFIG_DEFAULT = 1;

/** Ends something: it passes all that waits. */
const ENDING = { priority: 'cancel', timeoutMs: 8000 } as const;

/** The app's one way to the ring. */
export const RingApi = {
  isRingSupported: () => ringModule !== null,

  // These ask the phone, which answers while the ring is busy.
  hasPermissions: () => ring.hasPermissions(),
  requestPermissions: () => ring.requestPermissions(),
  isBluetoothEnabled: () => ring.isBluetoothEnabled(),
  isConnected: () => ring.isConnected(),
  onScanResult: on('onScanResult'),
  onConnectionChange: on('onConnectionChange'),
  onMeasurement: on('onMeasurement'),
  onWaveform: on('onWaveform'),

  startScan: queued('startScan', { timeoutMs: 20_000 }),
  stopScan: queued('stopScan', ENDING),
  /** Who asks for another ring meanwhile waits for that one. */
  connect: (mac: string) =>
    queued('connect', { timeoutMs: 45_000, dedupeKey: `connect ${mac.toUpperCase()}` })(mac),
  disconnect: queued('disconnect', ENDING),

  getBattery: queued('getBattery'),
  getCapabilities: queued('getCapabilities'),
  getVersion: queued('getVersion'),
  getBluetoothName: queued('getBluetoothName'),
  setBluetoothName: queued('setBluetoothName'),
  factoryReset: queued('factoryReset'),
  restartDevice: queued('restartDevice'),
  flashLed: queued('flashLed'),

  measureHeartRate: queued('measureHeartRate', { timeoutMs: 45_000 }),
  measureBloodOxygen: queued('measureBloodOxygen', { timeoutMs: 45_000 }),
  measureTemperature: queued('measureTemperature', { timeoutMs: 30_000 }),
  stopMeasure: queued('stopMeasure', ENDING),
  checkWearing: queued('checkWearing'),
  /** False when there is no stream, whatever the reason. */
  setWaveformStreaming: (isOn: boolean, config = RING_WAVEFORM_CONFIG_DEFAULT) =>
    ringQueue.enqueue(() => ring.setWaveformStreaming(isOn, byteOf(config)).catch(() => false), {
      name: `setWaveformStreaming(${isOn ? 'on' : 'off'})`,
      priority: isOn ? 'user' : 'cancel',
      timeoutMs: 10_000,
    }),

  getCollectionPeriod: queued('getCollectionPeriod', {
    priority: 'background',
    dedupeKey: 'collection-period',
  }),
  setCollectionPeriod: queued('setCollectionPeriod', {
    priority: 'background',
    dedupeKey: 'set-collection-period',
  }),
  /** All that the ring has noted. */
  readHistory: () =>
    queued('readHistory', { priority: 'background', timeoutMs: 90_000, dedupeKey: 'read-history' })(0),

  setCrashStage(stage: string) {
    try {
      ring.setCrashStage?.(stage);
    } catch {
      // Without the note a crash is still reported.
    }
  },
};

const byteOf = (value: number) =>
  Number.isFinite(value) ? Math.min(255, Math.max(0, Math.trunc(value))) : 0;

/** Runs `work` while no background task can disturb the ring. */
export async function withMeasureLease<Result>(
  owner: string,
  ms: number,
  work: () => Promise<Result>,
): Promise<Result> {
  const lease = ringQueue.acquireLease(owner, ms);
  try {
    return await work();
  } finally {
    ringQueue.releaseLease(lease);
  }
}
