import { isRingDevice } from '@/core/devices/ringDevices';
import { useRingConnection } from '@/ring/link/ringLink';

import type { BoundHardware } from '../safetyRequests';

/** Of a ring this phone knows more than the service does. */
export function useIsConnected(device: BoundHardware | undefined): boolean {
  const link = useRingConnection();
  if (!device) return false;
  return isRingDevice(device) && link !== 'unknown' ? link === 'connected' : device.status === 'connected';
}
