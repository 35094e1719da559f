import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto';
import type { Call } from '../core/area';
import { SERVICE, type RecordStore } from '../core/records';
import { refuse } from '../core/refuse';
import { findLogin } from './storeSessions';

const CREDENTIAL_MS = 300_000;

/** What a mirror shows to act for its store; it ends with the login for which it was issued. */
export function issueCredential(records: RecordStore, loginId: string) {
  const claim = `${loginId}.${Date.now() + CREDENTIAL_MS}`;
  return { credential: `${claim}.${sign(records, claim)}`, ttl_ms: CREDENTIAL_MS };
}

/** The mirror that calls, with its store. A call without a valid "x-store-device-cred" ends here. */
export function boundMirrorOf({ records, header }: Pick<Call, 'records' | 'header'>) {
  const [loginId = '', end = '', signature = ''] = (header('x-store-device-cred') ?? '').split('.');
  const isGenuine = isSame(signature, sign(records, `${loginId}.${end}`)) && Number(end) > Date.now();
  const login = isGenuine ? findLogin(records, loginId) : undefined;
  if (!login) return refuse(401, '设备凭证已失效，请重新登录门店账号。');
  return { store_id: login.storeId, device_id: login.deviceId };
}

function sign(records: RecordStore, claim: string): string {
  const secret = records.of(SERVICE).one<{ key: string }>('device-credential-key');
  const { key } = secret.read() ?? secret.merge({ key: randomBytes(32).toString('hex') });
  return createHmac('sha256', key).update(claim).digest('hex');
}

const isSame = (given: string, expected: string) =>
  given.length === expected.length && timingSafeEqual(Buffer.from(given), Buffer.from(expected));
