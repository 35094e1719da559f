import { createStore } from 'zustand';

import { showAlert } from '@/core/dialogs/showAlert';
import { isRefused, reasonOf } from '@/core/requests/callServer';
import { tg } from '@/i18n/translate';
import type { RingMeasurementEvent } from '@/native/ring/chipletRing';
import { RingApi } from '@/ring/link/ringApi';
import { isRingLinked } from '@/ring/link/ringLink';

import { buildLocalPulseRecord } from './localPulse';
import { keepHeartRate, measurePulse } from './pulseApi';
import type { PulseDiagnosisRecord } from './pulseRecord';

export const MEASURE_SECONDS = 34;

type PulseState = {
  phase: 'intro' | 'measuring' | 'result';
  /** The ring is being reached. */
  isLinking: boolean;
  /** Whole seconds since the measurement began. */
  elapsed: number;
  /** As the ring reads it in this measurement. */
  heartRate: number | null;
  result: PulseDiagnosisRecord | null;
};

/** Feels the pulse: the ring listens for a while, then the service judges, or this phone where it cannot. */
export function createPulseMeasurement() {
  const state = createStore<PulseState>(() => ({
    phase: 'intro',
    isLinking: false,
    elapsed: 0,
    heartRate: null,
    result: null,
  }));
  /** Each measurement has its number: what comes late from an earlier one is nobody's. */
  let current = 0;
  let isRunning = false;
  let ticking: ReturnType<typeof setInterval> | undefined;
  let hearing: { remove: () => void } | undefined;

  const endRing = () => {
    if (RingApi.isRingSupported()) RingApi.stopMeasure().catch(() => {});
  };

  function stop() {
    clearInterval(ticking);
    hearing?.remove();
    if (isRunning) endRing();
    isRunning = false;
  }

  function hear({ type, value, heartRate, reason, message }: RingMeasurementEvent) {
    if (type === 'error:heartRate') console.warn('[pulse-diagnosis] 心率采集失败', reason, message);
    const read = type === 'heartRate' ? value : type === 'done:heartRate' ? heartRate : undefined;
    if (read && read > 0) state.setState({ heartRate: Math.round(read) });
  }

  function start() {
    stop();
    current += 1;
    isRunning = true;
    state.setState({ phase: 'measuring', elapsed: 0, heartRate: null });
    if (RingApi.isRingSupported()) {
      // What another screen left running would answer in place of this measurement.
      endRing();
      hearing = RingApi.onMeasurement(hear);
      if (isRingLinked()) RingApi.measureHeartRate().catch(() => {});
    }
    const startedAt = Date.now();
    // By the clock: a phone that sleeps meanwhile is not waited for.
    ticking = setInterval(() => {
      const elapsed = Math.min(MEASURE_SECONDS, Math.round((Date.now() - startedAt) / 1000));
      state.setState({ elapsed });
      if (elapsed < MEASURE_SECONDS) return;
      stop();
      void submit(current);
    }, 1000);
  }

  /** Starts once the ring is reached: nothing else can feel a pulse. */
  async function startWith(link: () => Promise<boolean>) {
    if (state.getState().isLinking) return;
    const visit = current;
    state.setState({ isLinking: true });
    const isLinked = await link();
    state.setState({ isLinking: false });
    if (visit !== current) return;
    if (isLinked) return start();
    showAlert(tg('戒指未连接，无法开始测量'), tg('请确认戒指已佩戴且不在充电，或到设备管理重新连接'));
  }

  async function submit(measurement: number) {
    const { heartRate } = state.getState();
    // Without this the diagnosis would name an earlier heart rate than the one just shown.
    if (heartRate) await keepHeartRate(heartRate, MEASURE_SECONDS).catch(() => {});
    let reason = tg('网络暂时不可用，且本次未采集到心率。请检查网络，或连接曜衡戒指后重新测量');
    const result = await measurePulse().catch((error: unknown) => {
      console.warn('[pulse-diagnosis] 服务端测量失败，尝试本地算法引擎兜底', error);
      if (isRefused(error)) reason = reasonOf(error, reason);
      return buildLocalPulseRecord(heartRate);
    });
    if (measurement !== current) return;
    if (result) return state.setState({ phase: 'result', result });
    state.setState({ phase: 'intro' });
    showAlert(tg('测量未完成'), reason);
  }

  return {
    state,
    start,
    startWith,
    /** What has been sent already still gets its answer. */
    cancel() {
      stop();
      state.setState({ phase: 'intro' });
    },
    leave() {
      stop();
      current += 1;
    },
  };
}
