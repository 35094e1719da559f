import type { DeviceRecord } from '@/core/devices/deviceRecords';
import { textOf } from '@/core/requests/replyFields';
import type { Area, Call } from '../core/area';
import { refuse } from '../core/refuse';
import { takeOver } from '../devices/deviceOwners';

const devicesOf = ({ mine }: Pick<Call, 'mine'>) => mine.many<Omit<DeviceRecord, 'id'>>('devices');

const LONGEST = 80;
const FIELDS = ['name', 'category', 'brand', 'model', 'address', 'status'] as const;

/** What a request tells of a device. */
function readDevice(body: Call['body'], fields: readonly (typeof FIELDS)[number][] = FIELDS) {
  const told = fields.map((field) => [field, textOf(body[field]).trim().slice(0, LONGEST)] as const);
  const device: Partial<DeviceRecord> = Object.fromEntries(told.filter(([, text]) => text));
  return device.address ? { ...device, address: device.address.toUpperCase() } : device;
}

export default {
  'GET /': (call) => devicesOf(call).list(),

  'POST /'(call) {
    const told = readDevice(call.body);
    const { name = refuse(400, '设备信息不完整'), model, address } = told;
    const device = takeOver(call, told);
    const devices = devicesOf(call);
    // A registration whose answer got lost comes again.
    const known = devices
      .list()
      .find((other) => (address ? other.address === address : other.name === name && other.model === model));
    const { id } = known ? devices.patch(known.id, device) : devices.put({ ...device, name });
    return { id };
  },

  'PATCH /:id'(call) {
    const devices = devicesOf(call);
    const { id } = devices.get(call.params.id);
    return devices.patch(id, takeOver(call, readDevice(call.body, ['status', 'address'])));
  },

  'DELETE /:id': (call) => devicesOf(call).remove(call.params.id),
} satisfies Area;
