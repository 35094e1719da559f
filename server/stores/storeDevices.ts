/*
 * Keeps which store each device belongs to, in one collection shared by all stores. The record id
 * is made from the device's type and id, so a device has at most one record and a second store
 * meets the first one's claim. Logins check this binding whenever they are looked up.
 */
import { SERVICE, type RecordStore } from '../core/records';
import { refuse } from '../core/refuse';

/** A device belongs to one store at a time. */
type StoreDevice = { store_id: string; device_id: string; device_type: string };

const devicesIn = (records: RecordStore) => records.of(SERVICE).many<StoreDevice>('store-devices');
/**
 * For example "viroza:mir_a"; the store is left out, which is what makes two stores collide on one
 * device.
 */
const bindingId = ({ device_type, device_id }: Omit<StoreDevice, 'store_id'>) =>
  `${device_type}:${device_id}`;

export const devicesOf = (records: RecordStore, storeId: string) =>
  devicesIn(records)
    .list({ with: { store_id: storeId } })
    .map(({ created_at, updated_at, ...device }) => ({ ...device, status: 'active', bound_at: created_at }));

export function bindDevice(records: RecordStore, device: StoreDevice) {
  const id = bindingId(device);
  const known = devicesIn(records).find(id);
  if (known && known.store_id !== device.store_id) {
    refuse(409, '这台设备已绑定到其他门店，请先在原门店解绑。');
  }
  // A repeated binding by the same store writes nothing, so bound_at keeps the time of the first.
  if (!known) devicesIn(records).put(device, { id });
  return devicesOf(records, device.store_id).find((binding) => binding.id === id)!;
}

export const forgetDevice = (records: RecordStore, id: string) => devicesIn(records).remove(id);

export const isBound = (records: RecordStore, id: string) => !!devicesIn(records).find(id);

/**
 * Looks up the type "viroza" only; a device bound under another type gives false.
 */
export const isBoundTo = (
  records: RecordStore,
  { storeId, deviceId }: { storeId: string; deviceId: string },
): boolean =>
  devicesIn(records).find(bindingId({ device_type: 'viroza', device_id: deviceId }))?.store_id === storeId;
