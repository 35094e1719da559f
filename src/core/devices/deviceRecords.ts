import { callServer } from '@/core/requests/callServer';
import { queryClient } from '@/core/requests/queryClient';
import { markStale, ownResource } from '@/core/requests/resource';
import { useResource } from '@/core/requests/useResource';
import { withoutGaps } from '@/core/requests/withoutGaps';
import { tpl } from '@/i18n/tpl';
import { isRingDevice } from './ringDevices';

/** A device bound to the user's account. */
export type DeviceRecord = {
  id: string;
  name: string;
  /** "chenglan", "wearable", "third_party" or "medical". */
  category?: string;
  brand?: string;
  model?: string;
  /** Its Bluetooth address in capitals; devices that were bound without a search have none. */
  address?: string;
  status?: string;
  /** In percent. */
  battery?: number;
  /** When this account got it, in epoch milliseconds: what it noted before is of somebody else. */
  wornSince?: number;
  /** When it was bound, linked or lost last. */
  updated_at?: string;
};

/** A name such as "智能体脂秤 · Volai FG2508WB" or "Chrome 浏览器": what is no make of its own is translated. */
export function deviceNameIn(t: (text: string) => string, name: string): string {
  const [, make, kind, number] = /^(\S+) (浏览器|电脑)(.*)$/.exec(name) ?? [];
  if (!make) return name.split(' ').map(t).join(' ');
  // "Navigateur Chrome 3": many languages name the kind first.
  return `${tpl(t, kind === '电脑' ? '{name} 电脑' : '{name} 浏览器', { name: make })}${number}`;
}

export const DEVICES = ownResource(['devices'], async (): Promise<readonly DeviceRecord[]> => {
  const reply = await callServer<DeviceRecord[] | { devices?: DeviceRecord[] } | null>('/devices');
  return withoutGaps(Array.isArray(reply) ? reply : reply?.devices);
});

export const useDevices = () => useResource(DEVICES);

/** Sets these fields of a bound device and leaves the others. Who asks before the service has answered finds them set. */
export async function changeDevice(
  id: string,
  changes: Partial<Pick<DeviceRecord, 'status' | 'address'>>,
): Promise<void> {
  queryClient.setQueriesData<readonly DeviceRecord[]>({ queryKey: DEVICES.key }, (devices) =>
    devices?.map((device) => (device.id === id ? { ...device, ...changes } : device)),
  );
  await callServer(`/devices/${encodeURIComponent(id)}`, { method: 'PATCH', body: changes }).finally(
    () => void markStale(DEVICES),
  );
}

export const isConnected = ({ status }: Pick<DeviceRecord, 'status'>): boolean =>
  status === 'connected' || status === 'online';

/** Those in use now. Whether the ring is, only this phone can tell. */
export function connectedDevices(devices: readonly DeviceRecord[], isRingLinked: boolean) {
  const ring = devices.find(isRingDevice);
  return devices.filter((device) => (device === ring ? isRingLinked : isConnected(device)));
}
