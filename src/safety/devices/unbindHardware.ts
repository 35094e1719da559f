import { DEVICES } from '@/core/devices/deviceRecords';
import { isRingDevice } from '@/core/devices/ringDevices';
import { callServer } from '@/core/requests/callServer';
import { markStale } from '@/core/requests/resource';
import { forgetRing } from '@/ring/link/reconnectRing';

import { SAFETY, type BoundHardware } from '../safetyRequests';

/** The user is told that it sends nothing more, so a ring is let go of here too. */
export async function unbindHardware(device: BoundHardware): Promise<void> {
  await callServer(`devices/${encodeURIComponent(device.id)}`, { method: 'DELETE' });
  if (isRingDevice(device)) await forgetRing().catch((error) => console.warn('[safety] 断开戒指失败', error));
  await Promise.all([markStale(SAFETY), markStale(DEVICES)]);
}
