import { textOf } from '@/core/requests/replyFields';
import { giveAsOwner, refuseUntilAgreed } from '../authorization/childsGrants';
import { endOfGrant, grantsOf, isDuration, isInForce, storeReader } from '../authorization/grants';
import type { Area, Call } from '../core/area';
import { refuse } from '../core/refuse';
import { grantedArchive, SCOPES } from '../stores/grantedArchive';
import {
  confirmedTicket,
  confirmTicket,
  findTicket,
  issueTicket,
  stateOf,
  takeTicket,
  TICKET_MS,
  type MirrorTicket,
} from '../stores/mirrorTickets';
import { personIdFor } from '../stores/personIds';
import { boundMirrorOf } from '../stores/mirrorCredentials';
import { bindDevice, isBoundTo } from '../stores/storeDevices';
import { startStoreSession } from '../stores/storeSessions';
import { roleIn, storeAccount } from '../stores/stores';

const PURPOSES: readonly MirrorTicket['purpose'][] = ['bind_device', 'login_viroza', 'grant'];

export default {
  'POST /init'(call) {
    const purpose = PURPOSES.find((known) => known === call.body.purpose) ?? refuse(400, '未知的授权用途');
    const isBinding = purpose === 'bind_device';
    const mirror = isBinding ? newMirror(call) : boundMirrorOf(call);
    const scope = scopesIn(call.body.scope);
    const ticket = issueTicket(call.records, { ...mirror, purpose, scope });
    return {
      ticket: ticket.id,
      qr: `clmirror:v1:${ticket.id}`,
      ttl_ms: TICKET_MS,
      expires_at: ticket.expiresAt,
      purpose,
      scope,
      device_type: 'viroza',
      ...storeFields(call, ticket),
      bind_required: isBinding,
    };
  },

  /** The mirror waits with it and the phone reads what it is asked for, so it tells nothing secret. */
  'GET /status'(call) {
    const { ticket: id, consume } = call.query;
    const ticket = findTicket(call.records, id);
    if (consume === '1') takeTicket(call.records, id, boundMirrorOf(call).device_id);
    const status = consume === '1' ? 'used' : stateOf(ticket);
    if (!ticket) return { ticket: id, status };
    const { purpose, scope, device_id, expiresAt, confirmed } = ticket;
    return {
      ticket: id,
      status,
      purpose,
      scope: confirmed?.scopes ?? scope,
      device_type: 'viroza',
      // The rest of the id is what only the mirror itself knows.
      device_id: device_id.slice(0, 12),
      ...storeFields(call, ticket),
      seconds_left: Math.max(0, Math.floor((expiresAt - Date.now()) / 1000)),
      expires_at: confirmed ? endOfConfirmed(call, { ...ticket, confirmed }) : expiresAt,
      ...(confirmed && { confirmed_at: new Date(confirmed.at).toISOString() }),
    };
  },

  /** By the phone's user: a member of the store, or the customer. */
  'POST /confirm'(call) {
    const { records, userId, body } = call;
    const ticket = findTicket(records, body.ticket);
    if (!ticket || stateOf(ticket) !== 'pending') return refuse(410, '二维码已失效，请在镜子上重新生成。');
    const { purpose, device_id, scope } = ticket;
    const storeId = purpose === 'bind_device' ? textOf(body.store_id) : ticket.store_id;
    const scopes = scopesIn(body.scopes).filter((key) => scope.includes(key));
    if (purpose === 'grant' && scopes.length === 0) refuse(400, '请至少勾选一项授权范围');
    const role = purpose === 'grant' ? undefined : roleIn(call, storeId, userId);
    if (purpose === 'bind_device') {
      // Whoever works there lets the store's own mirrors in again after a log-out.
      const isNew = !isBoundTo(records, { storeId, deviceId: device_id });
      if (isNew && role === 'staff') refuse(403, '只有店主和店长可以绑定新的镜子');
      bindDevice(records, { store_id: storeId, device_id, device_type: 'viroza' });
    }
    // At a mirror nobody grants anything for ever.
    const duration = isDuration(body.duration) && body.duration !== 'long' ? body.duration : 'once';
    const until = endOfGrant(duration)!;
    if (purpose === 'grant') {
      const grant = {
        grantee_type: 'store',
        grantee_name: storeAccount(records, storeId).store_name,
        scopes,
        duration,
        expiresAt: until,
        source: 'mirror',
        reader: storeReader(storeId),
      } as const;
      if (!giveAsOwner(call, userId, grant, ticket.id)) refuseUntilAgreed();
    }
    confirmTicket(records, ticket, { userId, storeId, scopes, until });
    return { status: 'confirmed' };
  },

  /** Gives the mirror the login that a store member allowed. */
  'POST /exchange'(call) {
    const { records, body } = call;
    const purpose = findTicket(records, body.ticket)?.purpose;
    if (purpose === 'grant') refuse(400, '这个二维码不能用来登录');
    if (purpose === 'login_viroza' && boundMirrorOf(call).device_id !== body.device_id) {
      refuse(403, '这个二维码属于另一台镜子');
    }
    const {
      store_id: storeId,
      device_id: deviceId,
      confirmed,
    } = takeTicket(records, body.ticket, body.device_id);
    const { id, store_name } = storeAccount(records, storeId);
    const { userId: memberId } = confirmed;
    const role = roleIn(call, storeId, memberId);
    if (!isBoundTo(records, { storeId, deviceId })) refuse(410, '这台镜子已被解绑，请重新扫码绑定。');
    return {
      ...startStoreSession(records, { storeId, deviceId, memberId }),
      store: { id, store_name },
      device_id: deviceId,
      purpose,
      operator: { user_id: memberId, role },
    };
  },

  'GET /profile'(call) {
    const { records, query } = call;
    const ticket = confirmedTicket(records, query.ticket, boundMirrorOf(call).device_id);
    if (ticket.purpose !== 'grant') refuse(403, '这个二维码不含健康档案授权');
    const { userId, scopes, until } = ticket.confirmed;
    const grant = grantsOf(records.of(userId)).find(ticket.id);
    if (!grant || !isInForce(grant)) refuse(410, '客户已撤销授权，请重新生成二维码。');
    return {
      ticket: ticket.id,
      person_id: personIdFor(records, { storeId: ticket.store_id, userId }),
      scope: scopes,
      expires_at: until,
      ...grantedArchive(records.of(userId), scopes),
    };
  },
} satisfies Area;

/** The mirror closes what it has read as soon as the customer takes the grant back, or deletes it with all their data. */
function endOfConfirmed({ records }: Call, { id, purpose, confirmed }: ReturnType<typeof confirmedTicket>) {
  const { userId, at, until } = confirmed;
  if (purpose !== 'grant') return until;
  const grant = grantsOf(records.of(userId)).find(id);
  if (!grant) return at;
  return grant.status === 'revoked' ? Date.parse(grant.updated_at) : until;
}

const scopesIn = (value: unknown) =>
  Array.isArray(value) ? SCOPES.filter((scope) => value.includes(scope)) : [];

function newMirror({ body }: Call) {
  const deviceId = textOf(body.device_id);
  if (!/^mir_[a-z0-9]{12,40}$/.test(deviceId)) refuse(400, '缺少设备编号');
  return { device_id: deviceId, store_id: '' };
}

const storeFields = ({ records }: Call, { store_id }: MirrorTicket) => ({
  store_id,
  store_name: store_id && storeAccount(records, store_id).store_name,
});
