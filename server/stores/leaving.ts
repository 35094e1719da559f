import type { Backend } from '../core/area';
import type { RecordStore } from '../core/records';
import { refuse } from '../core/refuse';
import { devicesOf, forgetDevice } from './storeDevices';
import { endInvites } from './storeInvites';
import { endLogins } from './storeSessions';
import { forgetMembership, isMember, storeAccount } from './stores';

/** A device that is no longer the store's sees nothing of it from this moment on. */
export function releaseDevice(records: RecordStore, { id, device_id }: ReturnType<typeof devicesOf>[number]) {
  forgetDevice(records, id);
  endLogins(records, device_id);
}

type Services = Pick<Backend, 'records' | 'accounts'>;

/** Whoever no longer works for a store has lost its customers, also on the mirrors that they had let in. */
export function dismissMember(
  { records, accounts }: Services,
  { storeId, userId }: { storeId: string; userId: string },
) {
  if (!isMember(records, { storeId, userId })) refuse(404, 'TA 已经不是这家门店的成员');
  // With it they could sign in again at any mirror.
  const { phone } = storeAccount(records, storeId);
  if (phone && accounts.byId(userId)?.phone === phone) refuse(409, '门店的登录手机号是 TA 的，不能移出');
  forgetMembership(records, { storeId, userId });
  for (const { device_id } of devicesOf(records, storeId)) endLogins(records, device_id, userId);
  // Whoever has worked there may know one that nobody has used yet.
  endInvites(records, storeId);
}
