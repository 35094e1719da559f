import { createStore } from 'zustand';

import { changeDevice, DEVICES } from '@/core/devices/deviceRecords';
import { callServer, reasonOf, ServerError } from '@/core/requests/callServer';
import { pause } from '@/core/requests/pause';
import { markStale } from '@/core/requests/resource';
import { zh } from '@/i18n/zh';
import type { RingScanResult } from '@/native/ring/chipletRing';
import { forgetRing } from '@/ring/link/reconnectRing';
import { saveRingAddress } from '@/ring/link/ringAddress';
import { RingApi } from '@/ring/link/ringApi';
import { disconnectRing } from '@/ring/link/ringLink';
import { setRingPairingActive } from '@/ring/link/ringPairing';

import { isReadable, type DeviceCatalogEntry } from '../catalogue/deviceCatalogue';
import { ringFailureText } from '../ringFailure';
import { DEVICE_RADIOS } from './deviceRadios';
import { registrationOf } from './registration';

export type DeviceBindMethod = 'bluetooth' | 'app' | 'scan' | 'manual';

/** `idle` waits for a code or a serial number. */
export type BindPhase = 'confirm' | 'idle' | 'searching' | 'authorize' | 'matching' | 'success';

type BindingState = {
  phase: BindPhase;
  /** What `idle` waits for. */
  entry: 'scan' | 'manual';
  /** Found by Bluetooth, the nearest first. */
  finds: readonly RingScanResult[];
  isListOpen: boolean;
  isSearchOver: boolean;
  /** The ring's, in percent. */
  battery: number | null;
  /** Why the last attempt came to nothing: a source text, or the service's own. */
  failure: string | null;
};

const SEARCH_MS = 12_000;
/** Long enough to read what happens. */
const MATCHING_MS = 1400;
const REGISTERED_MS = 1200;

const FAILURES = zh({
  noSearch: '当前环境无法完成设备搜索，请在正式版 App 中绑定设备',
  notFindable: '这台设备还不能用蓝牙搜索，请输入信息添加',
  noPermission: '未获得蓝牙与定位权限，无法搜索戒指，请在系统设置中授权后重试',
  isConnected: '戒指已连接，无需重新配对。如需换一枚戒指，请先在设备管理中断开连接',
  search: '蓝牙搜索失败，请重试',
  connection: '戒指连接失败，请确认戒指处于配对模式后重试',
  refused: '绑定失败',
  registration: '绑定失败，请重试',
});

const NOTHING_FOUND = { finds: [], isListOpen: false, isSearchOver: false, battery: null, failure: null };

/** Takes one device from its card to the account. Each phase ends what the one before it was doing. */
export function createDeviceBinding(device: DeviceCatalogEntry, method: DeviceBindMethod) {
  const isRing = device.key === 'yaoheng-ring';
  const state = createStore<BindingState>(() => ({
    ...NOTHING_FOUND,
    phase: method === 'bluetooth' || method === 'app' ? 'confirm' : 'idle',
    entry: method === 'manual' ? 'manual' : 'scan',
  }));
  let picked: RingScanResult | undefined;
  let phase = new AbortController();

  function enter(next: BindPhase, more: Partial<BindingState> = {}): AbortSignal {
    phase.abort();
    phase = new AbortController();
    state.setState({ phase: next, ...more });
    return phase.signal;
  }

  /** Back to where this device's binding is begun, unless the user has gone elsewhere. */
  function giveUp(signal: AbortSignal, failure: string) {
    if (signal.aborted) return;
    if (method === 'bluetooth') enter('confirm', { failure, isListOpen: false });
    else if (method === 'app') enter('authorize', { failure });
    else enter('idle', { failure, entry: method });
  }

  /** `isBound`: the account has such a device already, as far as is known. */
  async function startSearch({ isBound }: { isBound: boolean }) {
    picked = undefined;
    const signal = enter('searching', NOTHING_FOUND);
    const radio = DEVICE_RADIOS.get(device.key);
    if (!radio) return giveUp(signal, FAILURES.notFindable);
    if (!radio.isSupported()) return giveUp(signal, FAILURES.noSearch);

    const finds = new Map<string, RingScanResult>();
    const stopListening = radio.onFound((found) => {
      const isFirst = finds.size === 0;
      finds.set(found.address, found);
      const nearestFirst = [...finds.values()].sort((a, b) => (b.rssi ?? -100) - (a.rssi ?? -100));
      // Closed by hand, the list stays closed.
      state.setState({ finds: nearestFirst, ...(isFirst && { isListOpen: true }) });
    });
    const end = () => {
      stopListening();
      radio.stopScan();
    };
    signal.addEventListener('abort', end);
    try {
      if (!(await radio.requestPermissions())) return giveUp(signal, FAILURES.noPermission);
      if (isRing && (await RingApi.isConnected().catch(() => false))) {
        if (isBound) return giveUp(signal, FAILURES.isConnected);
        // Left over from a binding that was broken off: connected, it would not be found.
        await disconnectRing();
      }
      if (signal.aborted) return;
      await radio.startScan();
      if (signal.aborted) return radio.stopScan();
      await pause(SEARCH_MS);
    } catch (error) {
      return giveUp(signal, ringFailureText(error, FAILURES.search));
    }
    if (signal.aborted) return;
    end();
    if (finds.size) state.setState({ isSearchOver: true });
    else giveUp(signal, radio.nothingFound);
  }

  /** Binds what was picked, or what has proved itself by a code, a number or an account. */
  async function match() {
    const signal = enter('matching', { isListOpen: false, failure: null });
    if (isRing && picked && !(await pair(picked, signal))) return;
    if (signal.aborted) return;
    await pause(MATCHING_MS);
    if (!signal.aborted) await registerDevice(signal);
  }

  async function pair(ring: RingScanResult, signal: AbortSignal): Promise<boolean> {
    const release = () => setRingPairingActive(false);
    setRingPairingActive(true);
    signal.addEventListener('abort', release);
    try {
      await RingApi.connect(ring.address);
    } catch (error) {
      if (!signal.aborted) picked = undefined;
      giveUp(signal, ringFailureText(error, FAILURES.connection));
      return false;
    } finally {
      if (!signal.aborted) release();
    }
    void saveRingAddress(ring.address, ring.name);
    void RingApi.flashLed().catch(() => {});
    return true;
  }

  async function registerDevice(signal: AbortSignal) {
    try {
      const body = registrationOf(device, picked);
      const bound = await callServer<{ id?: string } | null>('devices', { body });
      if (!bound?.id) throw new ServerError(200);
      // What only waits for its maker is in nobody's list of connected devices.
      if (isReadable(device)) {
        await changeDevice(bound.id, { status: 'connected' }).catch((error) =>
          // It is bound all the same.
          console.warn('[device-bind] 状态置 connected 失败', error),
        );
      }
      void markStale(DEVICES);
    } catch (error) {
      // A ring that stays connected would not be found again.
      if (isRing && picked) void forgetRing();
      const isRefused = error instanceof ServerError;
      return giveUp(signal, isRefused ? reasonOf(error, FAILURES.refused) : FAILURES.registration);
    }
    await pause(REGISTERED_MS);
    if (signal.aborted) return;
    const success = enter('success');
    if (!isRing || !picked) return;
    const battery = await RingApi.getBattery().catch(() => null);
    if (battery === null || success.aborted) return;
    state.setState({ battery: Math.min(100, Math.max(0, Math.round(battery))) });
  }

  return {
    state,
    startSearch,
    match,
    pick(found: RingScanResult) {
      picked = found;
      void match();
    },
    showFinds: (isListOpen: boolean) => state.setState({ isListOpen }),
    authorize: () => void enter('authorize', { failure: null }),
    /** By a code or a number, the device has no address: one found before is another. */
    enterBy(entry: BindingState['entry']) {
      picked = undefined;
      enter('idle', { entry, failure: null });
    },
    leave: () => phase.abort(),
  };
}
