import { useEffect } from 'react';
import { AppState } from 'react-native';
import { createStore, useStore } from 'zustand';

import { RingApi } from './ringApi';
import { ringQueue } from './ringQueue';

/** Unknown as long as nobody could tell. */
export type RingLinkState = 'unknown' | 'connected' | 'disconnected';

/** A link that comes back within this time was never lost to the user. */
const DISCONNECT_GRACE_MS = 6000;

const link = createStore<RingLinkState>(() => 'unknown');
let loss: ReturnType<typeof setTimeout> | undefined;

export const getRingLinkState = link.getState;
export const isRingLinked = () => link.getState() === 'connected';
export const onRingLinkChange = link.subscribe;

function setLink(state: RingLinkState) {
  clearTimeout(loss);
  link.setState(state);
}

function reportLoss() {
  if (link.getState() === 'disconnected') return;
  clearTimeout(loss);
  loss = setTimeout(() => setLink('disconnected'), DISCONNECT_GRACE_MS);
}

let refresh: Promise<RingLinkState> | undefined;

/** Asks the phone. A loss shows only after the time of grace. */
export const refreshRingLink = (): Promise<RingLinkState> =>
  (refresh ??= askForLink().finally(() => {
    refresh = undefined;
  }));

async function askForLink(): Promise<RingLinkState> {
  if (!RingApi.isRingSupported()) return 'unknown';
  try {
    if (await RingApi.isConnected()) setLink('connected');
    else reportLoss();
  } catch (error) {
    console.warn('[ringConnection] isConnected 查询失败', error);
    if (isRingLinked()) setLink('unknown');
  }
  return link.getState();
}

let isWatching = false;

/** Follows the link from the first call on, for as long as the app runs. */
export function startRingLinkWatch() {
  if (isWatching || !RingApi.isRingSupported()) return;
  isWatching = true;
  ringQueue.setTaskErrorObserver((task, error) => {
    if (!String(error).includes('ERR_RING_NOT_CONNECTED')) return;
    if (isRingLinked()) console.warn(`[ringConnection] ${task} 报未连接，进入断连宽限期`);
    reportLoss();
  });
  RingApi.onConnectionChange(({ state }) => (state === 'connected' ? setLink('connected') : reportLoss()));
  AppState.addEventListener('change', (state) => {
    if (state === 'active') void refreshRingLink();
  });
}

/** Lets the ring go. A link that was ended on purpose shows so at once. */
export async function disconnectRing(): Promise<void> {
  try {
    await RingApi.disconnect();
    setLink('disconnected');
  } catch {
    // The ring may be gone already, or still there.
    await refreshRingLink();
  }
}

/** Whether the ring is linked now. Who is not interested at the moment costs the ring nothing. */
export function useRingConnection(isInterested = true): RingLinkState {
  useEffect(() => {
    if (!isInterested) return;
    startRingLinkWatch();
    void refreshRingLink();
  }, [isInterested]);
  return useStore(link);
}
