import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto';
import type { Call } from '../core/area';
import { SERVICE, type RecordStore } from '../core/records';
import { refuse } from '../core/refuse';

/** A device belongs to one store at a time. */
type StoreDevice = { store_id: string; device_id: string; device_type: string };

const devicesIn = (records: RecordStore) => records.of(SERVICE).many<StoreDevice>('store-devices');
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
  if (!known) devicesIn(records).put(device, { id });
  return devicesOf(records, device.store_id).find((binding) => binding.id === id)!;
}

export const releaseDevice = (records: RecordStore, id: string) => devicesIn(records).remove(id);

export const isBound = (records: RecordStore, id: string) => !!devicesIn(records).find(id);

const CREDENTIAL_MS = 300_000;

/** What a mirror shows to act for the store that it is bound to. */
export function issueCredential(records: RecordStore, deviceId: string) {
  const claim = `${deviceId}.${Date.now() + CREDENTIAL_MS}`;
  return { credential: `${claim}.${sign(records, claim)}`, ttl_ms: CREDENTIAL_MS };
}

/** The mirror that calls, with its store. A call without a valid "x-store-device-cred" ends here. */
export function boundMirrorOf({ records, header }: Pick<Call, 'records' | 'header'>): StoreDevice {
  const [deviceId = '', end = '', signature = ''] = (header('x-store-device-cred') ?? '').split('.');
  const isGenuine = isSame(signature, sign(records, `${deviceId}.${end}`)) && Number(end) > Date.now();
  if (!isGenuine) refuse(401, '设备凭证已失效，请重新登录门店账号。');
  const device = devicesIn(records).find(bindingId({ device_type: 'viroza', device_id: deviceId }));
  return device ?? refuse(403, '本机尚未绑定到门店，请先用 APP 扫码绑定。');
}

function sign(records: RecordStore, claim: string): string {
  const secret = records.of(SERVICE).one<{ key: string }>('device-credential-key');
  const { key } = secret.read() ?? secret.merge({ key: randomBytes(32).toString('hex') });
  return createHmac('sha256', key).update(claim).digest('hex');
}

const isSame = (given: string, expected: string) =>
  given.length === expected.length && timingSafeEqual(Buffer.from(given), Buffer.from(expected));
