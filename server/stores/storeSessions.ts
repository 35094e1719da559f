import { createHash, randomBytes, randomUUID } from 'node:crypto';
import type { Call } from '../core/area';
import { SERVICE, type RecordStore } from '../core/records';
import { refuse } from '../core/refuse';
import { bindDevice, isBoundTo } from './storeDevices';
import { isMember } from './stores';

const SESSION_HOURS = 24;

/** A mirror that signed in to its store. Of its tokens we keep what proves them, not what they are. */
type Login = {
  storeId: string;
  deviceId: string;
  /** Who let the mirror in; null where the store's own phone number did. Of older logins nobody knows. */
  memberId?: string | null;
  session: string;
  expiresAt: number;
  refresh: string;
  /** With which the mirror comes again when the reply got lost; gone as soon as it uses what that reply brought. */
  formerRefresh?: string;
};

type MirrorCall = Pick<Call, 'records' | 'header'>;
type Access = Pick<Login, 'storeId' | 'deviceId' | 'memberId'>;

const loginsIn = (records: RecordStore) => records.of(SERVICE).many<Login>('store-logins');

/** Signs a mirror in, which is the store's from then on; the caller has checked that the store account may. */
export function startStoreSession(records: RecordStore, { storeId, deviceId, memberId = null }: Access) {
  bindDevice(records, { store_id: storeId, device_id: deviceId, device_type: 'viroza' });
  return issueTokens(records, randomUUID(), { storeId, deviceId, memberId });
}

/** Ends the logins of a mirror: all, or those that one of the store's members may have allowed. */
export function endLogins(records: RecordStore, deviceId: string, memberId?: string) {
  for (const login of loginsIn(records).list({ with: { deviceId } })) {
    const isMeant = !memberId || login.memberId === undefined || login.memberId === memberId;
    if (isMeant) loginsIn(records).remove(login.id);
  }
}

/** New tokens for the mirror that holds this refresh token, and for no other. */
export function renewStoreSession(records: RecordStore, refreshToken: string, deviceId: string) {
  const login = toRenew(records, refreshToken);
  if (login?.deviceId !== deviceId) return refuse(401, '登录状态已失效，请重新扫码或用手机号登录。');
  return issueTokens(records, login.id, { ...login, formerRefresh: hash(refreshToken) });
}

/** The store whose mirror calls. A call without a valid "x-store-session" ends here. */
export function storeOf({ records, header }: MirrorCall) {
  const login = inForce(records, header('x-store-session'));
  if (!login) return refuse(401, '登录状态已失效，请重新登录门店账号。');
  if (login.formerRefresh) loginsIn(records).patch(login.id, { formerRefresh: undefined });
  const { storeId, deviceId } = login;
  return { id: storeId, deviceId, loginId: login.id, records: records.of(`store:${storeId}`) };
}

/** Also of a mirror whose login has run out, which then shows with what it could renew it; undefined for all others. */
export const storeOfMirror = ({ records, header }: MirrorCall): string | undefined =>
  (inForce(records, header('x-store-session')) ?? toRenew(records, header('x-store-refresh-token')))?.storeId;

function issueTokens(
  records: RecordStore,
  id: string,
  { storeId, deviceId, memberId, formerRefresh }: Access & Pick<Login, 'formerRefresh'>,
) {
  const [session, refreshToken] = [newToken(id), newToken(id)];
  const expiresAt = Date.now() + SESSION_HOURS * 3_600_000;
  const tokens = { session: hash(session), expiresAt, refresh: hash(refreshToken), formerRefresh };
  loginsIn(records).put({ storeId, deviceId, memberId, ...tokens }, { id });
  return { session, session_expires_at: expiresAt, refresh_token: refreshToken };
}

/** A login that still stands: its mirror is the store's, and so is whoever let it in. */
export function findLogin(records: RecordStore, id: string) {
  const login = loginsIn(records).find(id);
  if (!login || !isBoundTo(records, login)) return undefined;
  const { memberId, storeId } = login;
  return !memberId || isMember(records, { userId: memberId, storeId }) ? login : undefined;
}

/** Who is signed in at a mirror, the latest first. */
export const loginsAt = (records: RecordStore, deviceId: string) =>
  loginsIn(records)
    .list({ with: { deviceId } })
    .flatMap(({ id }) => findLogin(records, id) ?? []);

function inForce(records: RecordStore, token = '') {
  const login = loginOf(records, token);
  return login?.session === hash(token) && login.expiresAt >= Date.now() ? login : undefined;
}

function toRenew(records: RecordStore, token = '') {
  const login = loginOf(records, token);
  return login && [login.refresh, login.formerRefresh].includes(hash(token)) ? login : undefined;
}

const newToken = (loginId: string) => `${loginId}.${randomBytes(24).toString('base64url')}`;
const loginOf = (records: RecordStore, token: string) => findLogin(records, token.split('.')[0]);
const hash = (text: string) => createHash('sha256').update(text).digest('hex');
