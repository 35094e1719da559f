import { createStore } from 'zustand';

import type { RingMeasurementEvent } from '@/native/ring/chipletRing';
import { reconnectRing } from '@/ring/link/reconnectRing';
import { RingApi, withMeasureLease } from '@/ring/link/ringApi';
import { refreshRingLink } from '@/ring/link/ringLink';

import type { RingVitals } from '../session/inquiryApi';

const rounded = (value: number, digits: number) => Number(value.toFixed(digits));

/** One after the other, each with what makes a value of its readings: 0 for what cannot be one. */
const STEPS = [
  {
    metric: 'heartRate',
    key: 'hr',
    label: '正在测心率…',
    start: RingApi.measureHeartRate,
    waitMs: 25_000,
    valueOf: Math.round,
  },
  {
    metric: 'bloodOxygen',
    key: 'spo2',
    label: '正在测血氧…',
    start: RingApi.measureBloodOxygen,
    waitMs: 25_000,
    valueOf: (percent: number) => rounded(percent, 1),
  },
  {
    metric: 'temperature',
    key: 'temp',
    label: '正在测体温…',
    start: RingApi.measureTemperature,
    waitMs: 20_000,
    valueOf: (degrees: number) => (degrees >= 34 && degrees <= 42 ? rounded(degrees, 2) : 0),
  },
] as const;

type Step = (typeof STEPS)[number];

interface RingReadings {
  isConnecting: boolean;
  /** What is being measured, in words. */
  measuring: string | null;
  vitals: RingVitals;
  /** When a measurement last gave something, in milliseconds. */
  lastAt: number | null;
  error: string | null;
}

const NOTHING: Pick<RingReadings, 'measuring' | 'vitals' | 'lastAt'> = {
  measuring: null,
  vitals: { hr: null, spo2: null, temp: null, hrv: null },
  lastAt: null,
};

/** Reads the ring that a customer wears. */
export function createRingReader() {
  const state = createStore<RingReadings>(() => ({ ...NOTHING, isConnecting: false, error: null }));
  let underWay: { isGivenUp: boolean } | undefined;
  let awaited: { step: Step; done: () => void } | undefined;

  const note = (read: Partial<RingVitals>) =>
    state.setState(({ vitals }) => ({ vitals: { ...vitals, ...read } }));

  function hear(event: RingMeasurementEvent) {
    const { type, value, extra = 0, message } = event;
    if (underWay?.isGivenUp) return;
    if (type.startsWith('error:')) state.setState({ error: message || '设备采集失败' });
    if (type.endsWith('heartRate') && extra > 0) note({ hrv: Math.round(extra) });
    if (!awaited) return;
    const { step, done } = awaited;
    if (type !== step.metric && type !== `done:${step.metric}`) return;
    const reading = step.valueOf(value || event[step.metric] || 0);
    if (reading <= 0) return;
    note({ [step.key]: reading });
    done();
  }

  async function read(step: Step) {
    state.setState({ measuring: step.label });
    // A ring that is measuring already refuses to start, but tells what it reads.
    await step.start().catch(() => {});
    if (!underWay?.isGivenUp) {
      let limit: ReturnType<typeof setTimeout> | undefined;
      await new Promise<void>((done) => {
        awaited = { step, done };
        limit = setTimeout(done, step.waitMs);
      });
      awaited = undefined;
      clearTimeout(limit);
    }
    // Still measuring, it would refuse the next step. One that cannot be stopped ends by itself.
    await RingApi.stopMeasure().catch(() => {});
  }

  /** Takes a little over a minute at most. What is read shows at once. */
  async function measure(): Promise<RingVitals> {
    if (underWay) return state.getState().vitals;
    const attempt = { isGivenUp: false };
    underWay = attempt;
    state.setState({ ...NOTHING, error: null });
    const events = RingApi.onMeasurement(hear);
    await withMeasureLease('viroza', 120_000, async () => {
      for (const step of STEPS) if (!attempt.isGivenUp) await read(step);
    });
    events.remove();
    underWay = undefined;
    const { vitals } = state.getState();
    if (attempt.isGivenUp) return vitals;
    const isRead = STEPS.some(({ key }) => vitals[key] !== null);
    state.setState({
      measuring: null,
      ...(isRead
        ? { lastAt: Date.now() }
        : { error: '这次没取到有效读数（可能未佩戴或戒指太松），报告里会标为未采集' }),
    });
    return vitals;
  }

  /** Whether there is a ring now. */
  async function connect(): Promise<boolean> {
    state.setState({ isConnecting: true, error: null });
    const error = await findRing().catch(({ message }: Error) => message || '戒指连接失败');
    await refreshRingLink();
    state.setState({ isConnecting: false, error });
    return !error;
  }

  /** Forgets what was read, and reads no further: the ring is gone, or its customer. */
  function clear() {
    if (underWay) {
      underWay.isGivenUp = true;
      awaited?.done();
      state.setState({ error: null });
    }
    state.setState(NOTHING);
  }

  return { state, measure, connect, clear };
}

/** Answers with what went wrong. */
async function findRing(): Promise<string | null> {
  if (!(await RingApi.hasPermissions()) && !(await RingApi.requestPermissions())) {
    return '未获得蓝牙与定位权限，无法搜索戒指，请在系统设置中授权后重试';
  }
  const isFound = await reconnectRing({ acceptsNew: true });
  return isFound ? null : '没有找到戒指，请确认戒指在身边且蓝牙已开';
}
