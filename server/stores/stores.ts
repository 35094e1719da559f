import type { Backend } from '../core/area';
import type { Kept, RecordStore } from '../core/records';
import { SERVICE } from '../core/records';
import { refuse } from '../core/refuse';
import { accountOfSafety, safetyOf } from '../safety/safetyRecords';

/** A store has one phone number, with which it signs in on its mirrors. */
type Store = { store_name: string; phone: string };

export type StoreRole = 'owner' | 'manager' | 'staff';

const storesIn = (records: RecordStore) => records.of(SERVICE).many<Store>('stores');
/** They belong to the account: whoever has their own data deleted keeps their store. */
const storesOfUser = (records: RecordStore, userId: string) =>
  safetyOf(records, userId).many<{ role: StoreRole; storeId: string }>('store-memberships');

export const createStore = (records: RecordStore, store: Store) => storesIn(records).put(store);

export const storeByPhone = (records: RecordStore, phone: string) =>
  storesIn(records).list({ with: { phone }, limit: 1 }).at(0);

/** Nobody signs in to it by this number any more; its people go on. */
export const takePhoneOff = (records: RecordStore, storeId: string) =>
  storesIn(records).patch(storeId, { phone: '' });

/** Undefined where there is no such store. */
export const findStore = (records: RecordStore, storeId: string) => storesIn(records).find(storeId);

export const storeAccount = (records: RecordStore, storeId: string) =>
  accountOf(storesIn(records).get(storeId));

/** A store as its mirrors know it. */
export const accountOf = ({ id, store_name, phone }: Kept<Store>) => ({ id, store_name, phone });

type Membership = { userId: string; storeId: string; role: StoreRole };

/** Lets a user of the phone app act for a store. */
export const joinStore = (records: RecordStore, { userId, storeId, role }: Membership) =>
  storesOfUser(records, userId).put({ role, storeId }, { id: storeId });

type Place = Pick<Membership, 'userId' | 'storeId'>;

export const isMember = (records: RecordStore, { userId, storeId }: Place): boolean =>
  !!storesOfUser(records, userId).find(storeId);

export const forgetMembership = (records: RecordStore, { userId, storeId }: Place) =>
  storesOfUser(records, userId).remove(storeId);

/** Everybody who works for a store, the longest there first. */
export const membersOf = (records: RecordStore, storeId: string) =>
  records
    .ownersWith('store-memberships', { storeId })
    .map(accountOfSafety)
    .map((userId) => ({ userId, ...storesOfUser(records, userId).get(storeId) }))
    .sort((a, b) => a.created_at.localeCompare(b.created_at));

type Services = Pick<Backend, 'records' | 'accounts'>;

export function membershipsOf({ records, accounts }: Services, userId: string) {
  const memberships = storesOfUser(records, userId);
  // A store that was registered on a mirror is its owner's as soon as their phone number signs in to the app.
  const phone = accounts.byId(userId)?.phone;
  const own = phone ? storeByPhone(records, phone) : undefined;
  if (own && !memberships.find(own.id)) joinStore(records, { userId, storeId: own.id, role: 'owner' });
  return memberships.list({ oldestFirst: true });
}

export function roleIn(services: Services, storeId: string, userId: string): StoreRole {
  const membership = membershipsOf(services, userId).find(({ id }) => id === storeId);
  return membership?.role ?? refuse(409, '你不是这家门店的成员，请先加入门店。');
}
