import { createStore } from 'zustand';

import type { DeviceRecord } from '@/core/devices/deviceRecords';
import { setCrashStage } from '@/core/telemetry/crashReporter';
import { RingApi } from '@/ring/link/ringApi';
import { syncRingMonitoringData } from '@/ring/sync/ringSync';

import { closeCheckup, openCheckup } from '../checkupApi';
import {
  appendLocalVitalRecord,
  clearPendingVitalCheckup,
  readPendingVitalCheckup,
  savePendingVitalCheckup,
  type PendingVitalCheckup,
} from '../checkupStore';
import { linkRing } from '../ring/boundRing';
import { isAnythingRead, measuredOf, type RingReadings } from '../ring/ringReadings';
import { tellCheckup } from './checkupNotices';
import { collectVitals } from './collectVitals';

export const TARGET_SECONDS = 120;
/** A checkup that was left longer ago goes on from here. */
const MOST_RESUMED_SECONDS = 600;

type CheckupState = {
  phase: 'intro' | 'measuring';
  /** The moment from which its seconds count. */
  countsFrom: number;
  /** Its length, once the user has ended it. */
  endedAfter: number | null;
  readings: RingReadings;
  /** Of what the ring measures now, in percent. */
  progress: number | null;
  isStarting: boolean;
  isFinishing: boolean;
  dialog: 'no-device' | 'early-end' | 'success' | null;
};

/** The two minutes from the start to the report. Left half-way, they go on when the screen opens again. */
export function createVitalCheckup() {
  const state = createStore<CheckupState>(() => ({
    phase: 'intro',
    countsFrom: 0,
    endedAfter: null,
    readings: {},
    progress: null,
    isStarting: false,
    isFinishing: false,
    dialog: null,
  }));
  let current: PendingVitalCheckup | null = null;

  const show = (dialog: CheckupState['dialog']) => state.setState({ dialog });
  const secondsAt = (now: number) => Math.max(0, Math.floor((now - state.getState().countsFrom) / 1000));

  function measure(checkup: PendingVitalCheckup, seconds: number) {
    current = checkup;
    state.setState({
      phase: 'measuring',
      countsFrom: Date.now() - seconds * 1000,
      endedAfter: null,
      readings: checkup.readings ?? {},
      progress: null,
    });
    setCrashStage('vital-checkup:measuring');
  }

  function leave() {
    current = null;
    state.setState({ phase: 'intro', endedAfter: null, dialog: null });
  }

  /** Takes up what was left, by the screen or by a report that could not be sent. */
  async function resume(): Promise<boolean> {
    const left = await readPendingVitalCheckup();
    if (!left || current) return false;
    const seconds = Math.floor((Date.now() - left.startedAt) / 1000);
    measure(left, Math.min(MOST_RESUMED_SECONDS, Math.max(0, seconds)));
    return true;
  }

  async function start(ring: DeviceRecord | null) {
    if (!ring) return show('no-device');
    if (state.getState().isStarting) return;
    state.setState({ isStarting: true });
    setCrashStage('vital-checkup:start');
    try {
      if (await resume()) return;
      if (RingApi.isRingSupported()) {
        if (!(await mayUseRing())) return tellCheckup('permission');
        RingApi.setCrashStage('vital:connecting');
        if (!(await linkRing(ring))) {
          console.warn('[vital-checkup] 戒指自动回连失败');
          return tellCheckup('unlinked');
        }
      }
      const { id } = await openCheckup({ deviceId: ring.id, deviceName: ring.name });
      const checkup = { id, startedAt: Date.now(), deviceName: ring.name };
      void savePendingVitalCheckup(checkup);
      measure(checkup, 0);
    } catch (error) {
      console.warn('[vital-checkup] 开始测量失败', error);
      tellCheckup('notStarted');
    } finally {
      state.setState({ isStarting: false });
    }
  }

  /** Each reading is kept at once: the next moment may be a reload. */
  function note(read: RingReadings) {
    const { endedAfter, readings: before } = state.getState();
    if (!current || endedAfter !== null || !isAnythingRead(read)) return;
    const readings = { ...before, ...read };
    state.setState({ readings });
    current = { ...current, readings };
    void savePendingVitalCheckup(current);
  }

  async function finish() {
    const { isFinishing, readings, endedAfter } = state.getState();
    if (!current || isFinishing) return;
    const { id, deviceName = '' } = current;
    const durationSec = endedAfter ?? secondsAt(Date.now());
    state.setState({ isFinishing: true, endedAfter: durationSec, dialog: null });
    setCrashStage('vital-checkup:finish');
    const measured = measuredOf(readings);
    const isRead = isAnythingRead(readings);
    try {
      const isRecorded = await closeCheckup(id, { durationSec, ...(isRead && { measured }) });
      if (isRecorded) {
        if (!isRead) tellCheckup('nothingRead');
        await appendLocalVitalRecord({
          id,
          deviceName,
          durationSec,
          totalCount: Object.keys(measured).length,
          abnormalCount: -1,
          measuredAt: new Date().toISOString(),
        });
      }
      await clearPendingVitalCheckup();
      if (!isRecorded) return leave();
      show('success');
      void syncRingMonitoringData();
    } catch (error) {
      // What was measured stays, to be sent again.
      console.warn('[vital-checkup] 结束测量失败', error);
      tellCheckup('notSent');
      leave();
    } finally {
      state.setState({ isFinishing: false });
    }
  }

  return {
    state,
    start,
    resume,
    show,
    /** Under two minutes there will be no report: the user is asked first. */
    end: () => (secondsAt(Date.now()) < TARGET_SECONDS ? show('early-end') : void finish()),
    finish,
    /** After a success; gives back the id of its report. */
    close(): string {
      const id = current?.id ?? '';
      leave();
      return id;
    },
    collect: (ring: DeviceRecord, signal: AbortSignal) =>
      collectVitals({
        link: () => linkRing(ring),
        readings: () => state.getState().readings,
        onRead: note,
        onProgress: (progress) => state.setState({ progress }),
        onNotice: tellCheckup,
        signal,
      }),
  };
}

async function mayUseRing(): Promise<boolean> {
  if (await RingApi.hasPermissions().catch(() => false)) return true;
  RingApi.setCrashStage('vital:ask-permission');
  return RingApi.requestPermissions().catch(() => false);
}
