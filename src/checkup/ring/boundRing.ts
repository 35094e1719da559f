import { useIsFocused } from 'expo-router';
import { useEffect } from 'react';

import { changeDevice, useDevices, type DeviceRecord, deviceNameIn } from '@/core/devices/deviceRecords';
import { pickRingDevice } from '@/core/devices/ringDevices';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { tpl } from '@/i18n/tpl';
import { reconnectRing } from '@/ring/link/reconnectRing';
import { refreshRingLink, useRingConnection } from '@/ring/link/ringLink';

const SCAN_MS = 9000;

/** The ring of the account, and whether it can be reached. */
export function useBoundRing() {
  const devices = useDevices();
  const link = useRingConnection();
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) void refreshRingLink();
  }, [isFocused]);
  return { ring: pickRingDevice(devices.data ?? []), isLoaded: !devices.isLoading, link };
}

export type BoundRing = ReturnType<typeof useBoundRing>;

type RingWords = { checking: string; unbound: string; connected: string };

/** Says how things stand with the ring, in the screen's own words where they differ. */
export function useRingStatus({ ring, isLoaded, link }: BoundRing, words: RingWords): string {
  const { t } = useSettings();
  if (!isLoaded) return t(words.checking);
  if (!ring) return t(words.unbound);
  if (link === 'disconnected') return t('戒指连接已断开，请重新佩戴后再测');
  if (link === 'unknown') return tpl(t, '已绑定 {name}，正在确认连接…', { name: deviceNameIn(t, ring.name) });
  return tpl(t, words.connected, { name: deviceNameIn(t, ring.name) });
}

/** Gets the link to this ring back, and notes its address if the account does not know it. */
export const linkRing = ({ id, address }: DeviceRecord): Promise<boolean> =>
  reconnectRing({
    address,
    scanTimeoutMs: SCAN_MS,
    onDiscovered(mac) {
      // The ring is found without that too.
      if (mac !== address) void changeDevice(id, { address: mac }).catch(() => {});
    },
  });
