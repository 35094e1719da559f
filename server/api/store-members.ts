import { textOf } from '@/core/requests/replyFields';
import type { Area, Call } from '../core/area';
import { refuse } from '../core/refuse';
import { dismissMember, releaseDevice } from '../stores/leaving';
import { devicesOf } from '../stores/storeDevices';
import { loginsAt } from '../stores/storeSessions';
import { issueInvite, takeInvite } from '../stores/storeInvites';
import {
  createStore,
  joinStore,
  membersOf,
  membershipsOf,
  roleIn,
  storeAccount,
  storeByPhone,
} from '../stores/stores';

/** Who of the phone app's users works for which store. */
export default {
  'GET /mine'(call) {
    const { records } = call;
    const stores = membershipsOf(call, call.userId).map(({ id, role }) => {
      const count = (type: string) =>
        devicesOf(records, id).filter(({ device_type }) => device_type === type).length;
      return {
        store_id: id,
        store_name: storeAccount(records, id).store_name,
        role,
        viroza_count: count('viroza'),
        pulse_count: count('pulse'),
      };
    });
    return { stores };
  },

  /** Whose code a customer has scanned. Nobody has to sign in for what stands over the store's door. */
  'GET /stores/:storeId'({ records, params }) {
    const { id, store_name } = storeAccount(records, params.storeId);
    return { store_id: id, store_name };
  },

  /** Who and what has access to a store, for its owner. */
  'GET /stores/:storeId/access'(call) {
    const { records, people, userId } = call;
    const storeId = ownStore(call, call.params.storeId);
    return {
      members: membersOf(records, storeId).map(({ userId: id, role, created_at }) => ({
        user_id: id,
        name: people.nameOf(id),
        // Colleagues can have the same name, or none.
        phone_end: call.accounts.byId(id)?.phone?.slice(-4) ?? '',
        role,
        joined_at: created_at,
        is_self: id === userId,
      })),
      devices: devicesOf(records, storeId).map((device) => ({
        ...device,
        logins: loginsAt(records, device.device_id).map(({ memberId, created_at }) => ({
          name: memberId ? people.nameOf(memberId) : '',
          at: created_at,
        })),
      })),
    };
  },

  'POST /dismiss'(call) {
    const storeId = ownStore(call, call.body.store_id);
    const userId = textOf(call.body.user_id);
    if (userId === call.userId) refuse(409, '店主不能把自己移出门店');
    dismissMember(call, { storeId, userId });
  },

  /** From afar, when a mirror is lost or sold. */
  'POST /release'(call) {
    const devices = devicesOf(call.records, ownStore(call, call.body.store_id));
    const device = devices.find(({ id }) => id === call.body.binding_id);
    if (device) releaseDevice(call.records, device);
  },

  'POST /create'({ records, accounts, userId, body }) {
    const storeName = textOf(body.store_name).trim().slice(0, 40) || refuse(400, '请填写门店名称');
    const phone = accounts.byId(userId)?.phone ?? '';
    const known = phone ? storeByPhone(records, phone) : undefined;
    const store = known ?? createStore(records, { store_name: storeName, phone });
    joinStore(records, { userId, storeId: store.id, role: 'owner' });
    return { store: { id: store.id, store_name: store.store_name }, reused: !!known };
  },

  'POST /invite'(call) {
    const storeId = textOf(call.body.store_id);
    if (roleIn(call, storeId, call.userId) === 'staff') refuse(403, '只有店主和店长可以邀请店员');
    return issueInvite(call.records, storeId);
  },

  'POST /join'(call) {
    const { records, userId, body } = call;
    const storeId = takeInvite(records, textOf(body.code));
    const isMember = membershipsOf(call, userId).some(({ id }) => id === storeId);
    if (!isMember) joinStore(records, { userId, storeId, role: 'staff' });
    return { store_id: storeId };
  },
} satisfies Area;

function ownStore(call: Call, value: unknown): string {
  const storeId = textOf(value);
  if (roleIn(call, storeId, call.userId) !== 'owner') refuse(403, '只有店主可以管理成员和镜子');
  return storeId;
}
