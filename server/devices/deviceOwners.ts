import type { DeviceRecord } from '@/devices/deviceRecords';
import { SERVICE, type RecordStore } from '../core/records';

type Owner = { owner: string; since: number };

/**
 * Notes that an account has a device. What the device remembers from before is somebody else's, unless this account
 * was the last to have it: that holds also for one of which nobody knows who had it.
 */
export function takeOver<Device extends Partial<DeviceRecord>>(
  { records, userId }: { records: RecordStore; userId: string },
  device: Device,
  at = Date.now(),
): Device {
  if (!device.address) return device;
  const owners = records.of(SERVICE).many<Owner>('device-owners');
  const last = owners.find(device.address);
  if (last?.owner === userId) return { ...device, wornSince: last.since };
  owners.put({ owner: userId, since: at }, { id: device.address });
  return { ...device, wornSince: at };
}
