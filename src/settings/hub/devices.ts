import { callServer } from '@/core/requests/callServer';
import { useResource } from '@/core/requests/useResource';
import { useSessionToken } from '@/core/session/useSessionToken';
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

async function loadDevices(session?: string): Promise<readonly DeviceRecord[]> {
  const reply = await callServer<DeviceRecord[] | { devices?: DeviceRecord[] } | null>('/devices', {
    session,
  });
  return Array.isArray(reply) ? reply : (reply?.devices ?? []);
}

export function useDevices(): readonly DeviceRecord[] | undefined {
  const session = useSessionToken();
  return useResource(['devices'], () => loadDevices(session), { enabled: !!session }).data;
}

/** Those in use now. Whether the ring is, only this phone can tell. */
export function connectedDevices(devices: readonly DeviceRecord[], isRingLinked: boolean) {
  const ring = devices.find(isRingDevice);
  return devices.filter((device) => (device === ring ? isRingLinked : device.status === 'connected'));
}
