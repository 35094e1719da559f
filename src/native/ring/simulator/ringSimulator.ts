import { EventEmitter } from 'expo';

import type {
  ChipletRing,
  RingEvents,
  RingHistorySample,
  RingMeasurementEvent,
  RingMetric,
} from '../chipletRing';
import { eventsOfSecond, heartReading, type Vitals } from './measurementCourse';
import { createPulseWave, SAMPLE_MS } from './pulseWave';
import { RADIO_ERRORS, ringError, START_ERRORS, type RingFault } from './ringFaults';
import { ringMemory } from './ringMemory';
import { ringDays, ringHistory } from './ringMonth';
import { createTicker } from './ticker';

const ADDRESS = '02:59:48:52:00:01';
const SAMPLES_A_PACKET = 5;

/** For whoever tries the app out. */
interface RingControls {
  fault: RingFault | null;
  /** Overrides the wearer's own. */
  heartRate: number | null;
  /** How many times faster than life everything goes. */
  speed: number;
}

export type RingSimulator = ChipletRing & RingControls;

/** A ring on the finger of somebody at rest. It behaves, and fails, like a real one. */
export function createRingSimulator(): RingSimulator {
  const events = new EventEmitter<RingEvents>();
  const measured = (event: RingMeasurementEvent) => events.emit('onMeasurement', event);
  const after = (ms: number, work: () => void) => setTimeout(work, ms / simulator.speed);
  const wait = (ms: number) => new Promise<void>((resolve) => after(ms, resolve));
  const [scan, idling, measurement, waveform] = [after, after, after, after].map(createTicker);

  let isLinked = false;
  let fault: RingFault | null = null;
  let steps = ringHistory(new Date(), 1).at(-1)?.stepCount ?? 0;
  const isWorn = () => fault !== 'not-worn' && fault !== 'charging';
  const isReachable = () => fault !== 'out-of-range' && fault !== 'bluetooth-off';

  function vitals(): Vitals {
    // A racing heart beats more evenly.
    const { heartRate } = simulator;
    return {
      heartRate: heartRate ?? 70 + Math.round(2 * Math.sin(Date.now() / 4000)),
      hrv: heartRate ? 26 : 43,
      stress: heartRate ? 66 : 34,
      bloodOxygen: 98,
      temperature: 36.5,
    };
  }
  const nextSample = createPulseWave(() => vitals().heartRate);

  /** Lets the ring report by itself. */
  function rest() {
    measurement.stop();
    idling.start(5000, (round) => {
      if (!isWorn()) return;
      if (round % 3 === 0) measured(heartReading(vitals()));
      if (round % 2 === 0) measured({ type: 'step', value: (steps += 15) });
    });
  }

  function setLinked(linked: boolean) {
    if (linked === isLinked) return;
    isLinked = linked;
    if (linked) rest();
    else [idling, measurement, waveform].forEach(({ stop }) => stop());
    events.emit('onConnectionChange', { state: linked ? 'connected' : 'disconnected' });
  }

  function checkRadio() {
    const error = fault && RADIO_ERRORS[fault];
    if (error) throw ringError(error);
  }

  const whenLinked =
    <Args extends unknown[], Answer>(call: (...args: Args) => Answer) =>
    async (...args: Args): Promise<Awaited<Answer>> => {
      if (!isLinked) throw ringError('ERR_RING_NOT_CONNECTED');
      return await call(...args);
    };

  const measure = (metric: RingMetric) =>
    whenLinked(() => {
      if (fault === 'busy') measured({ type: `error:${metric}`, reason: 'BUSY' });
      const error = fault && START_ERRORS[fault];
      if (error) throw ringError(error);
      idling.stop();
      measurement.start(1000, (second) => {
        const sent = eventsOfSecond(second, { metric, vitals: vitals(), fault });
        if (/^(done|error):/.test(sent.at(-1)!.type)) rest();
        sent.forEach(measured);
      });
    });

  const simulator: RingSimulator = {
    heartRate: null,
    speed: 1,
    get fault() {
      return fault;
    },
    set fault(next) {
      const wasWorn = isWorn();
      fault = next;
      if (!isReachable()) setLinked(false);
      if (isLinked && isWorn() !== wasWorn) measured({ type: 'wearing', value: isWorn() ? 1 : 0 });
    },

    hasPermissions: async () => fault !== 'no-permission',
    requestPermissions: async () => fault !== 'no-permission',
    isBluetoothEnabled: async () => fault !== 'bluetooth-off',
    isConnected: async () => isLinked,

    async startScan() {
      checkRadio();
      const announce = async () => {
        const { name } = await ringMemory.read();
        const rssi = -52 - Math.floor(Math.random() * 9);
        if (!isLinked && isReachable()) events.emit('onScanResult', { address: ADDRESS, name, rssi });
      };
      scan.start(1000, announce, 800);
    },
    stopScan: async () => scan.stop(),
    async connect(mac) {
      checkRadio();
      const isFound = mac.toUpperCase() === ADDRESS && isReachable();
      await wait(isFound ? 800 : 5000);
      // It may have gone meanwhile.
      if (isFound && isReachable()) return setLinked(true);
      events.emit('onConnectionChange', { state: 'failed' });
      throw new Error('没有连上戒指，请确认它在身边');
    },
    disconnect: async () => setLinked(false),

    getBattery: whenLinked(() => 78),
    getCapabilities: whenLinked(() => ({
      charging: fault === 'charging',
      heartRate: true,
      bloodOxygen: true,
      temperature: true,
    })),
    getVersion: whenLinked(() => '1.0.0'),
    getBluetoothName: whenLinked(async () => (await ringMemory.read()).name),
    setBluetoothName: whenLinked((name) => ringMemory.change({ name })),
    getCollectionPeriod: whenLinked(async () => (await ringMemory.read()).collectionPeriod),
    setCollectionPeriod: whenLinked(async (collectionPeriod) => {
      const { recordsFrom } = await ringMemory.read();
      const from = recordsFrom ?? (collectionPeriod ? Math.floor(Date.now() / 1000) : null);
      await ringMemory.change({ collectionPeriod, recordsFrom: from });
      return true;
    }),
    factoryReset: whenLinked(() => ringMemory.change({ collectionPeriod: 0, recordsFrom: null })),
    restartDevice: whenLinked(() => {}),
    flashLed: whenLinked(() => {}),
    checkWearing: whenLinked(() => ({
      connected: true,
      wearing: isWorn(),
      reason: isWorn() ? '' : 'NOT_WORN',
    })),

    measureHeartRate: measure('heartRate'),
    measureBloodOxygen: measure('bloodOxygen'),
    measureTemperature: measure('temperature'),
    async stopMeasure() {
      if (isLinked) rest();
    },
    readHistory: whenLinked(async (since) => {
      const { recordsFrom } = await ringMemory.read();
      const records: RingHistorySample[] = [];
      for (const day of recordsFrom === null ? [] : ringDays()) {
        records.push(...day.filter(({ time }) => time >= Math.max(since, recordsFrom!)));
        // A real ring sends its records while the app goes on drawing.
        await wait(0);
      }
      const newest = records.at(-1);
      if (newest) newest.heartRate = simulator.heartRate ?? newest.heartRate;
      return records;
    }),
    setWaveformStreaming: whenLinked((on) => {
      if (fault === 'no-stream') return false;
      if (!on) waveform.stop();
      else
        waveform.start(SAMPLES_A_PACKET * SAMPLE_MS, () =>
          events.emit('onWaveform', { samples: Array.from({ length: SAMPLES_A_PACKET }, nextSample) }),
        );
      return true;
    }),

    addListener: (name, listener) => events.addListener(name, listener),
  };
  return simulator;
}
