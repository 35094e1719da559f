import { endOf, fieldsOf, momentOf, textOf, textsOf } from '@/core/requests/replyFields';

import { getDeviceCredential } from './storeDevices';
import { loginOf } from './storeLogin';
import { askStore, malformed, VirozaApiError } from './storeRequest';
import { getDeviceId, type StoreSession } from './storeSession';

/** A store member binds the mirror or logs it in; a customer grants the store a look into their archive. */
export type TicketPurpose = 'bind_device' | 'login_viroza' | 'grant';

const TTL_MS = 300_000;
const POLL_TIMEOUT_MS = 6000;

/** A one-time ticket that the mirror shows and a phone confirms. */
export interface VirozaAuthTicket {
  ticket: string;
  /** The text of the QR code. */
  qr: string;
  scope: string[];
  /** Milliseconds. */
  expiresAt: number;
  /** The phone asks which store the mirror shall belong to. */
  bindRequired: boolean;
}

type TicketWish = { purpose: TicketPurpose; scopes: string[]; session: StoreSession | null };

/** Only a mirror without a store may ask without a login. */
export async function initVirozaAuth({ purpose, scopes, session }: TicketWish): Promise<VirozaAuthTicket> {
  const isBinding = purpose === 'bind_device';
  if (!isBinding && !session) {
    throw new VirozaApiError('UNAUTHORIZED', '扫码登录需要先登录一次门店账号（设备凭证由门店会话换发）。');
  }
  const reply = await askStore('/viroza-auth/init', {
    credential: isBinding ? undefined : await getDeviceCredential(session!),
    body: { purpose, scope: scopes, ...(isBinding && { device_id: await getDeviceId() }) },
  });
  const [ticket, qr] = [textOf(reply.ticket), textOf(reply.qr)];
  if (!ticket || !qr) throw malformed('二维码票据生成失败，请联系管理员。');
  return {
    ticket,
    qr,
    scope: Array.isArray(reply.scope) ? textsOf(reply.scope) : scopes,
    expiresAt: endOf(reply.expires_at, reply.ttl_ms) ?? Date.now() + TTL_MS,
    bindRequired: reply.bind_required === true,
  };
}

export interface VirozaAuthStatus {
  status: 'pending' | 'confirmed' | 'expired' | 'used';
  scope: string[];
  /** Of a confirmed grant: when it ends, in milliseconds; 0 when the service does not tell. */
  expiresAt: number;
}

/** A mirror that asks about a customer's grant says which one it is. Without a store it must be able to wait for one. */
export async function statusVirozaAuth(
  ticket: string,
  session: StoreSession | null = null,
): Promise<VirozaAuthStatus> {
  const reply = await askStore('/viroza-auth/status', {
    credential: session ? await getDeviceCredential(session) : undefined,
    query: { ticket },
    timeoutMs: POLL_TIMEOUT_MS,
  });
  const status = (['confirmed', 'expired', 'used'] as const).find((known) => known === reply.status);
  return {
    status: status ?? 'pending',
    scope: textsOf(reply.scope),
    expiresAt: momentOf(reply.expires_at),
  };
}

type Exchange = Omit<TicketWish, 'scopes'> & { ticket: string };

/** Turns a confirmed ticket into a store login. */
export async function exchangeVirozaSession({ ticket, purpose, session }: Exchange): Promise<StoreSession> {
  const needsCredential = purpose !== 'bind_device' && session;
  const deviceId = await getDeviceId();
  const reply = await askStore('/viroza-auth/exchange', {
    credential: needsCredential ? await getDeviceCredential(session) : undefined,
    body: { ticket, device_id: deviceId },
  });
  const login = loginOf(reply);
  if (!login.session) throw malformed('换取登录状态失败，请重新扫码。');
  const store = fieldsOf(reply.store);
  return {
    ...login,
    account: { id: textOf(store.id), storeName: textOf(store.store_name) },
    deviceId,
    at: Date.now(),
  };
}

/** Ends a ticket whose grant has been taken over; false when the service did not confirm that. */
export async function consumeVirozaAuth(ticket: string, session: StoreSession): Promise<boolean> {
  try {
    const credential = await getDeviceCredential(session);
    const query = { ticket, consume: '1' };
    const { status } = await askStore('/viroza-auth/status', { credential, query, timeoutMs: 12_000 });
    return status === 'used';
  } catch {
    // The caller has the grant already, and the ticket runs out by itself.
    return false;
  }
}

type Grant = { ticket: string; scopes: string[]; expiresAt: number };

/** What a confirmed grant says about the customer. */
export const ticketToCustomerPatch = ({ ticket, scopes, expiresAt }: Grant) => ({
  bound: true,
  scopes,
  authAt: Date.now(),
  authExpireAt: expiresAt,
  authTicket: ticket,
  note: `客户已在澄岚 APP 确认授权 · 票号 ${ticket}`,
});
