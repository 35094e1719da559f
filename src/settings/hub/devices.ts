import { callServer } from '@/core/requests/callServer';
import { useResource } from '@/core/requests/useResource';
import { useSessionToken } from '@/home/useSessionToken';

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

const isRing = ({ name, model = '' }: DeviceRecord) =>
  model.toLowerCase().startsWith('yaoheng-r') || /曜衡|戒指/.test(name);

/** Without the rings: they are linked to the phone, of which the service knows nothing. */
export const countConnected = (devices: readonly DeviceRecord[]): number =>
  devices.filter((device) => device.status === 'connected' && !isRing(device)).length;
