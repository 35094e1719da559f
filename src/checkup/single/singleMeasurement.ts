import { createStore } from 'zustand';

import type { DeviceRecord } from '@/core/devices/deviceRecords';
import { showToast } from '@/core/dialogs/toast';
import { isRefused, reasonOf, ServerError } from '@/core/requests/callServer';
import { pause } from '@/core/requests/pause';
import { ringFailureText } from '@/devices/ringFailure';
import type { BloodUnit } from '@/core/vitals/bloodUnits';
import { tg } from '@/i18n/translate';
import { zh } from '@/i18n/zh';
import type { RingMeasurementEvent } from '@/native/ring/chipletRing';
import { RingApi } from '@/ring/link/ringApi';
import { syncRingMonitoringData } from '@/ring/sync/ringSync';

import { markManualEntry } from '../metricTrust';
import { linkRing } from '../ring/boundRing';
import {
  isAnythingRead,
  measuredOf,
  readingsIn,
  temperatureText,
  type RingReadings,
} from '../ring/ringReadings';
import { collectMetric } from './collectMetric';
import { configOf, needsHrv } from './measureMetrics';
import {
  asOnMeter,
  limitsOnMeter,
  NoRealSource,
  readManual,
  sendReading,
  type MeterReading,
  type Observed,
  type SingleVitalResult,
  type Typed,
} from './singleReading';

const SETTLE_MS = 10_000;

type MeasurementState = {
  phase: 'intro' | 'measuring' | 'result';
  /** When the countdown is over. */
  endsAt: number;
  live: string;
  progress: number | null;
  result: SingleVitalResult | null;
  /** In words for the user: a source text, or the service's own. */
  failure: string;
  /** The service had nothing to go by, because no ring is bound, or because it read nothing. */
  need: 'unbound' | 'not-captured' | null;
  isStarting: boolean;
  isSubmitting: boolean;
  /** What the ring has read and no network took. */
  unsent: Observed | null;
};

const NOTHING: Pick<MeasurementState, 'live' | 'progress' | 'failure' | 'need' | 'unsent'> = {
  live: '',
  progress: null,
  failure: '',
  need: null,
  unsent: null,
};

const RING_FAILURES: ReadonlyMap<string, string> = new Map(
  Object.entries(
    zh({
      NOT_WORN: '戒指未正确佩戴，请将戒指推至指根、传感器贴合掌侧皮肤后重测',
      CHARGING: '戒指正在充电，充电状态下无法测量，请取下充电器后重测',
      TIMEOUT: '信号不稳定未能出值，请将戒指戴紧、保持手部静止后重测',
      BUSY: '戒指上一次采集尚未结束，请稍等几秒后重测',
    }),
  ),
);

const TEXTS = zh({
  settling: '正在结算测量数据…',
  maybeNotWorn: '未检测到佩戴，测量数据可能不准确',
  unlinked: '戒指未连接，无法开始测量',
  unlinkedWhy: '请确认戒指已佩戴且不在充电，或到设备管理重新连接',
  silent: '戒指未返回测量数据，请确认佩戴后重测',
  noHrv: '未采集到有效 HRV，请重新测量',
  notStarted: '测量启动失败，请重试',
  failed: '测量失败，请重试',
  refused: '测量失败',
  unsent: '测到的读数还没有保存，联网后点「重新提交」即可',
});

/** Takes one metric: by the ring in a countdown, or as another instrument shows it. */
export function createSingleMeasurement(metric: string) {
  const config = configOf(metric);
  const { ringAction, durationSec, manualFields = [] } = config;
  const fromHrv = needsHrv(metric);
  const state = createStore<MeasurementState>(() => ({
    ...NOTHING,
    phase: 'intro',
    endsAt: 0,
    result: null,
    isStarting: false,
    isSubmitting: false,
  }));
  let readings: RingReadings = {};
  let ringError: { reason: string; message: string } | null = null;
  let isDone = false;
  let isWornTold = false;
  const visit = new AbortController();

  const giveUp = (failure: string) => state.setState({ phase: 'intro', failure });

  async function start(ring: DeviceRecord | null) {
    state.setState(NOTHING);
    if (!ringAction) return state.setState({ phase: 'intro' });
    if (state.getState().isStarting) return;
    state.setState({ isStarting: true });
    readings = {};
    ringError = null;
    isDone = isWornTold = false;
    try {
      if (ring && RingApi.isRingSupported() && !(await linkRing(ring))) {
        console.warn('[vital-measure] 戒指自动回连失败');
        showToast({
          kind: 'error',
          title: tg(TEXTS.unlinked),
          text: tg(TEXTS.unlinkedWhy),
          durationMs: 5000,
        });
        return state.setState({ phase: 'intro' });
      }
      if (visit.signal.aborted) return;
      state.setState({ phase: 'measuring', endsAt: Date.now() + durationSec * 1000 });
      void countDown(!!ring);
    } catch (error) {
      console.warn('[vital-measure] 测量启动异常', error);
      const failure = ringFailureText(error, TEXTS.notStarted);
      showToast({ kind: 'error', title: tg(failure), durationMs: 4000 });
      giveUp(failure);
    } finally {
      state.setState({ isStarting: false });
    }
  }

  /** By the clock on the wall: a phone that sleeps meanwhile is not waited for. */
  async function countDown(hasRing: boolean) {
    const { signal } = visit;
    while (Date.now() < state.getState().endsAt && !signal.aborted) await pause(250, signal);
    if (signal.aborted) return;
    const settlesBy = Date.now() + SETTLE_MS;
    // The ring takes a little longer to tell how evenly the heart beat.
    const isMissing = () => (fromHrv ? !readings.hrv && !readings.stress : !isAnythingRead(readings));
    while (isMissing() && !isDone && !ringError && Date.now() < settlesBy && !signal.aborted) {
      state.setState({ live: TEXTS.settling });
      await pause(250, signal);
    }
    if (ringError && !isAnythingRead(readings)) {
      const { reason, message } = ringError;
      return giveUp(RING_FAILURES.get(reason) ?? (message || TEXTS.silent));
    }
    if (fromHrv && isMissing()) return giveUp(TEXTS.noHrv);
    const measured = measuredOf(readings);
    const observedAt = new Date().toISOString();
    await submit(isAnythingRead(readings) ? { ...measured, source: 'ring', observedAt } : {}, hasRing);
  }

  async function submit(observed: Observed, hasRing: boolean, meter?: MeterReading) {
    state.setState({ isSubmitting: true, failure: '', unsent: null });
    try {
      const result = await sendReading(metric, { durationSec, observed });
      if (observed.source === 'manual') markManualEntry(metric);
      state.setState({ phase: 'result', result: meter ? asOnMeter(result, meter) : result });
      void syncRingMonitoringData();
    } catch (error) {
      if (error instanceof NoRealSource) {
        state.setState({ phase: 'intro', need: hasRing ? 'not-captured' : 'unbound' });
      } else if (observed.source === 'ring' && !isRefused(error)) {
        giveUp(TEXTS.unsent);
        state.setState({ unsent: observed });
      } else {
        const reason = error instanceof ServerError ? reasonOf(error, TEXTS.refused) : TEXTS.failed;
        giveUp(meter ? limitsOnMeter(reason, meter) : reason);
      }
    } finally {
      state.setState({ isSubmitting: false });
    }
  }

  function hear(event: RingMeasurementEvent) {
    const { type, value, progress = 0, reason = 'UNKNOWN', message = '' } = event;
    if (type.startsWith('progress:')) state.setState({ progress });
    if (type.startsWith('error:')) ringError = { reason, message };
    if (type.startsWith('done:')) {
      isDone = true;
      state.setState({ progress: 100 });
    }
    if (type === 'wearing' && value === 0 && !isWornTold) {
      isWornTold = true;
      showToast({ kind: 'success', title: tg(TEXTS.maybeNotWorn), durationMs: 4000 });
    }
    const read = readingsIn(event);
    if (!isAnythingRead(read)) return;
    readings = { ...readings, ...read };
    const live = type.startsWith('done:') ? '' : liveText(type, value ?? 0);
    if (live) state.setState({ live });
  }

  return {
    state,
    start,
    collect: (signal: AbortSignal) =>
      collectMetric({
        action: ringAction!,
        fromHrv,
        onEvent: hear,
        onCharging: () => (ringError = { reason: 'CHARGING', message: '' }),
        signal,
      }),
    async save(typed: Typed, { hasRing, unit }: { hasRing: boolean; unit: BloodUnit }) {
      const read = readManual(manualFields, typed, unit);
      if ('fault' in read) return state.setState({ failure: read.fault });
      await submit({ ...read.values, source: 'manual' }, hasRing, { fields: manualFields, typed, unit });
    },
    /** What was typed is still in its fields; what the ring has read is here alone. */
    async sendAgain() {
      const { unsent } = state.getState();
      if (unsent) await submit(unsent, true);
    },
    leave: () => visit.abort(),
  };
}

function liveText(type: string, value: number): string {
  switch (type) {
    case 'heartRate':
      return `${Math.round(value)} bpm`;
    case 'bloodOxygen':
      return `${Math.round(value)}%`;
    case 'hrv':
      return `${Math.round(value)} ms`;
    case 'stress':
      return String(Math.round(value));
    case 'temperature':
      return `${temperatureText(value)} ℃`;
    default:
      return '';
  }
}
