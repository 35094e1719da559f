import { callServer } from '@/core/requests/callServer';
import { ownResource } from '@/core/requests/resource';
import { useResource } from '@/core/requests/useResource';
import { isRingDevice } from '@/ring/link/ringDevices';

/** A device bound to the user's account. */
export type DeviceRecord = {
  id: string;
  name: string;
  status?: string;
  model?: string;
  category?: string;
  battery?: number;
};

const DEVICES = ownResource(['devices'], async (): Promise<readonly DeviceRecord[]> => {
  const reply = await callServer<DeviceRecord[] | { devices?: DeviceRecord[] } | null>('/devices');
  return Array.isArray(reply) ? reply : (reply?.devices ?? []);
});

export const useDevices = () => useResource(DEVICES).data;

/** Those in use now. Whether the ring is, only this phone can tell. */
export function connectedDevices(devices: readonly DeviceRecord[], isRingLinked: boolean) {
  const ring = devices.find(isRingDevice);
  return devices.filter((device) => (device === ring ? isRingLinked : device.status === 'connected'));
}
