import { createHash, randomBytes, randomUUID } from 'node:crypto';
import type { Call } from '../core/area';
import { SERVICE, type RecordStore } from '../core/records';
import { refuse } from '../core/refuse';

const SESSION_HOURS = 24;
/** A mirror whose reply got lost comes again with its old token. */
const RETRY_WINDOW_MS = 60_000;

/** A mirror that signed in to its store. Of its tokens we keep what proves them, not what they are. */
type Login = {
  storeId: string;
  deviceId: string;
  session: string;
  expiresAt: number;
  refresh: string;
  formerRefresh?: string;
  renewedAt: number;
};

const loginsIn = (records: RecordStore) => records.of(SERVICE).many<Login>('store-logins');

/** Signs a mirror in; the caller has checked that the store account may. */
export function startStoreSession(
  records: RecordStore,
  { storeId, deviceId }: Pick<Login, 'storeId' | 'deviceId'>,
) {
  return issueTokens(records, randomUUID(), { storeId, deviceId });
}

/** New tokens for the mirror that holds this refresh token, and for no other. */
export function renewStoreSession(records: RecordStore, refreshToken: string, deviceId: string) {
  const login = loginOf(records, refreshToken);
  const proof = hash(refreshToken);
  const wasLost = login?.formerRefresh === proof && Date.now() - login.renewedAt < RETRY_WINDOW_MS;
  if (!login || login.deviceId !== deviceId || (login.refresh !== proof && !wasLost)) {
    return refuse(401, '登录状态已失效，请重新扫码或用手机号登录。');
  }
  return issueTokens(records, login.id, { ...login, formerRefresh: login.refresh });
}

/** The store whose mirror calls. A call without a valid "x-store-session" ends here. */
export function storeOf({ records, header }: Pick<Call, 'records' | 'header'>) {
  const token = header('x-store-session') ?? '';
  const login = loginOf(records, token);
  if (!login || login.session !== hash(token) || login.expiresAt < Date.now()) {
    return refuse(401, '登录状态已失效，请重新登录门店账号。');
  }
  return { id: login.storeId, deviceId: login.deviceId, records: records.of(`store:${login.storeId}`) };
}

/** Whether this device has ever signed in to a store; its login may have ended since. */
export const isStoreMirror = (records: RecordStore, deviceId: string): boolean =>
  loginsIn(records).count({ with: { deviceId } }) > 0;

function issueTokens(
  records: RecordStore,
  id: string,
  { storeId, deviceId, formerRefresh }: Pick<Login, 'storeId' | 'deviceId' | 'formerRefresh'>,
) {
  const [session, refreshToken] = [newToken(id), newToken(id)];
  const expiresAt = Date.now() + SESSION_HOURS * 3_600_000;
  const tokens = { session: hash(session), expiresAt, refresh: hash(refreshToken), formerRefresh };
  loginsIn(records).put({ storeId, deviceId, ...tokens, renewedAt: Date.now() }, { id });
  return { session, session_expires_at: expiresAt, refresh_token: refreshToken };
}

const newToken = (loginId: string) => `${loginId}.${randomBytes(24).toString('base64url')}`;
const loginOf = (records: RecordStore, token: string) => loginsIn(records).find(token.split('.')[0]);
const hash = (text: string) => createHash('sha256').update(text).digest('hex');
