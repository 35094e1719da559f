import type { DeviceRecord } from '@/core/devices/deviceRecords';
import { isRingDevice } from '@/core/devices/ringDevices';
import { dailyMeasure } from '../core/dailyMeasure';
import { tellIfWanted } from '../core/notices';
import { SERVICE, type OwnRecords, type RecordStore } from '../core/records';

type Owner = { owner: string; since: number };

/** Everybody near a ring can read its address, and others are easily guessed: nobody takes the rings of many. */
const takeFromOthers = dailyMeasure(5, '请求过于频繁，请稍后再试');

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
  if (last) takeFromOthers(1);
  owners.put({ owner: userId, since: at }, { id: device.address });
  if (last) leaveRing(records.of(last.owner), device.address);
  return { ...device, wornSince: at };
}

/** A ring is on one finger: the phone of its last wearer, which may be near, shall read nothing more from it. */
function leaveRing(own: OwnRecords, address: string) {
  const devices = own.many<Omit<DeviceRecord, 'id'>>('devices');
  for (const ring of devices.list().filter((one) => one.address === address && isRingDevice(one))) {
    devices.remove(ring.id);
    tellIfWanted(own, 'archive/device', {
      title: '戒指已绑定到另一个账号',
      summary: '它不再为您记录，此前的数据都还在您的档案里。',
      content:
        '它不再为您记录，此前的数据都还在您的档案里。\n如果戒指仍由您佩戴，请在「设备管理」里重新添加。',
      sender: '设备管理',
    });
  }
}
