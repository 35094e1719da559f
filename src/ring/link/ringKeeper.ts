import { AppState } from 'react-native';

import { changeDevice, DEVICES, type DeviceRecord } from '@/core/devices/deviceRecords';
import { pickRingDevice } from '@/core/devices/ringDevices';
import { pause } from '@/core/requests/pause';
import { queryClient } from '@/core/requests/queryClient';
import { markStale, queryOf } from '@/core/requests/resource';
import { personalKv } from '@/core/storage/personalKv';
import { zh } from '@/i18n/zh';

import { syncRingMonitoringData } from '../sync/ringSync';

import { ensureAutoCollect } from './autoCollect';
import { forgetRing, reconnectRing } from './reconnectRing';
import { RingApi } from './ringApi';
import { isRingPairingActive } from './ringPairing';

const STARTS_AFTER_MS = 3000;
const SCAN_MS = 12_000;
const PAIRING_LOOKS = 50;
const PAUSE_MS = { first: 3000, spread: 2000, longest: 60_000 };
/** A link that is back by then was not lost. */
const LOSS_AFTER_MS = 3000;
const CONNECTED_APART_MS = 30_000;
/** An app that nobody looks at lets the ring go, so that its battery lasts. */
const RELEASE_AFTER_MS = 90_000;
const CHECKS_APART_MS = 5000;
const POLL_MS = 20_000;

/** Syncs under one key start no closer together than this. */
const LAUNCH = { key: 'ring.launch-sync-at', ms: 300_000 };
const STEADY = { key: 'ring.steady-sync-at', ms: 2_700_000 };

/** What the first look for the ring comes to. */
export const RING_NOTICES = zh({
  bluetoothOff: '手机蓝牙未开启，请在系统设置中开启后重试',
  notAllowed: '未获得蓝牙与定位权限，无法搜索戒指，请在系统设置中授权后重试',
  connected: '智能戒指已连接，可直接进行测量',
  notConnected: '智能戒指未连接，请佩戴戒指后重试或到设备管理重新连接',
});

interface Keeping {
  /** The account whose ring it is. */
  owner: string;
  tell: (notice: keyof typeof RING_NOTICES) => void;
}

/** Holds the link to a user's ring and brings what it has noted, whichever screen is open. Returns what ends it. */
export function keepRing({ owner, tell }: Keeping): () => void {
  let isStopped = false;
  let isOpen = AppState.currentState !== 'background';
  let ring: DeviceRecord | null = null;
  let pauseMs = PAUSE_MS.first;
  let isReconnecting = false;
  let isReleasing = false;
  let wasBluetoothOn: boolean | undefined;
  let checkedAt = -Infinity;
  let connectedAt = -Infinity;
  let reconnection: ReturnType<typeof setTimeout> | undefined;
  let release: ReturnType<typeof setTimeout> | undefined;
  let loss: ReturnType<typeof setTimeout> | undefined;

  async function findRing() {
    // Binding and unbinding make the list stale; nothing else changes it from one look to the next.
    const query = { ...queryOf(DEVICES, owner), staleTime: Infinity };
    const devices = await queryClient.fetchQuery(query).catch(() => undefined);
    // Without an answer it is still the one that it was.
    if (devices) ring = pickRingDevice(devices);
    return ring;
  }

  function change(changes: Partial<Pick<DeviceRecord, 'status' | 'address'>>) {
    if (!ring) return;
    ring = { ...ring, ...changes };
    void changeDevice(ring.id, changes).catch(() => {});
  }

  function mark(status: 'connected' | 'offline') {
    if (ring && ring.status !== status) change({ status });
  }

  async function readBluetooth() {
    const isOn = await RingApi.isBluetoothEnabled().catch(() => undefined);
    const hasTurnedOn = isOn === true && wasBluetoothOn === false;
    wasBluetoothOn = isOn ?? wasBluetoothOn;
    return { isOff: isOn === false, hasTurnedOn };
  }

  const reconnect = () =>
    reconnectRing({
      address: ring?.address,
      scanTimeoutMs: SCAN_MS,
      onDiscovered: (address) => ring?.address !== address && change({ address }),
    });

  async function lookFirst() {
    if (!(await findRing()) || isStopped || !isOpen || !RingApi.isRingSupported()) return;
    if ((await readBluetooth()).isOff) return tell('bluetoothOff');
    if (!(await RingApi.hasPermissions().catch(() => true))) return tell('notAllowed');
    for (let looks = 0; isRingPairingActive() && looks < PAIRING_LOOKS; looks += 1) await pause(200);
    if (isStopped || isRingPairingActive()) return;
    const wasLost = ring?.status !== 'connected';
    const isLinked = await reconnect();
    if (isStopped) return;
    // That it is still there is no news.
    if (!isLinked) tell('notConnected');
    else if (wasLost) tell('connected');
    if (isLinked) {
      mark('connected');
      void sync({ force: true, window: LAUNCH });
    } else {
      if (ring?.status === 'connected') mark('offline');
      reconnectLater();
    }
  }

  function reconnectLater() {
    if (isStopped || reconnection !== undefined || !isOpen) return;
    const spread = Math.floor(Math.random() * PAUSE_MS.spread);
    reconnection = setTimeout(() => {
      reconnection = undefined;
      void tryToReconnect();
    }, pauseMs + spread);
    pauseMs = Math.min(PAUSE_MS.longest, pauseMs * 2);
  }

  async function tryToReconnect() {
    if (isStopped || isReconnecting || !isOpen || isRingPairingActive()) return;
    isReconnecting = true;
    try {
      // The poll sees when Bluetooth is back.
      if ((await readBluetooth()).isOff || !(await findRing()) || isStopped) return;
      const isLinked = await reconnect();
      if (isStopped) return;
      if (!isLinked) return reconnectLater();
      pauseMs = PAUSE_MS.first;
      mark('connected');
      void sync({ force: true });
    } finally {
      isReconnecting = false;
    }
  }

  /** Reconnects where there is no link, else brings what is new. */
  async function lookAfterLink() {
    const { isOff, hasTurnedOn } = await readBluetooth();
    if (isOff || isStopped) return;
    if (!hasTurnedOn && (await RingApi.isConnected())) await sync({ window: STEADY });
    else await tryToReconnect();
  }

  async function sync({ force = false, window }: { force?: boolean; window?: typeof LAUNCH }) {
    const before = window && (await personalKv.get(window.key).catch(() => null));
    if (window && before && Date.now() - Number(before) < window.ms) return;
    if (!(await findRing()) || isStopped) return;
    // A store that is full must not keep the readings on the ring.
    if (window) await personalKv.set(window.key, String(Date.now())).catch(() => {});
    const address = ring?.address ?? null;
    await ensureAutoCollect(address);
    if (isStopped) return;
    const { ok, stage, status, message } = await syncRingMonitoringData({ address, force, throttleMs: 0 });
    if (ok || stage === 'no-sleep-data' || isStopped) return;
    if (window) await giveBack(window.key, before);
    // It was somebody else's sync, which did not have to bring anything.
    if (stage === 'throttled') return;
    if (stage === 'not-bound') return leaveLostRing();
    console.warn('[useRingAutoConnect] 戒指睡眠同步失败', stage, status, message);
  }

  /** Another account may have bound it since. */
  async function leaveLostRing() {
    await markStale(DEVICES);
    if (!(await findRing()) && !isRingPairingActive()) await forgetRing();
  }

  const events = RingApi.onConnectionChange(({ state }) => {
    if (state === 'failed') return;
    clearTimeout(loss);
    const wasReleased = isReleasing;
    isReleasing = false;
    if (state === 'connected') return void greet().catch(() => {});
    loss = setTimeout(() => {
      if (!wasReleased) mark('offline');
      reconnectLater();
    }, LOSS_AFTER_MS);
  });

  async function greet() {
    if (Date.now() - connectedAt < CONNECTED_APART_MS) return;
    connectedAt = Date.now();
    pauseMs = PAUSE_MS.first;
    if (!(await findRing()) || isStopped) return;
    mark('connected');
    await sync({ force: true });
  }

  async function letGo() {
    if (isStopped || isOpen || isRingPairingActive() || !(await RingApi.isConnected())) return;
    // Until the phone tells that the link has ended, which may be after the call.
    isReleasing = true;
    await RingApi.disconnect().catch(() => {
      isReleasing = false;
    });
  }

  const changes = AppState.addEventListener('change', (state) => {
    isOpen = state === 'active';
    clearTimeout(release);
    if (!isOpen) {
      clearTimeout(reconnection);
      reconnection = undefined;
      release = setTimeout(() => void letGo().catch(() => {}), RELEASE_AFTER_MS);
      return;
    }
    pauseMs = PAUSE_MS.first;
    if (Date.now() - checkedAt < CHECKS_APART_MS) return;
    checkedAt = Date.now();
    void lookAfterLink().catch(() => {});
  });

  const poll = setInterval(() => {
    const isBusy = isReconnecting || reconnection !== undefined || isRingPairingActive();
    if (isOpen && !isBusy) void lookAfterLink().catch(() => {});
  }, POLL_MS);

  const start = setTimeout(
    () => void lookFirst().catch((error) => console.warn('[ring-auto-connect] 启动校验失败', error)),
    STARTS_AFTER_MS,
  );

  return () => {
    isStopped = true;
    events.remove();
    changes.remove();
    clearInterval(poll);
    [start, reconnection, release, loss].forEach(clearTimeout);
  };
}

/** A sync that failed has not used up its time. */
const giveBack = (key: string, before?: string | null) =>
  (before ? personalKv.set(key, before) : personalKv.remove(key)).catch(() => {});
