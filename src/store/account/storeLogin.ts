import { create } from 'zustand';

import { endOf, fieldsOf, textOf, type Fields } from '@/core/requests/replyFields';
import { takeTurns } from '@/core/storage/takeTurns';

import { hearOtherWindows, tellOtherWindows } from './otherWindows';
import { askStore, malformed, VirozaApiError } from './storeRequest';
import {
  forgetSession,
  loadSession,
  saveSession,
  type StoreAccount,
  type StoreSession,
} from './storeSession';

/** A session is renewed this long before it ends. */
const SESSION_REFRESH_AHEAD_MS = 7_200_000;

type Login = {
  session: StoreSession | null | undefined;
  /** Staff have logged out, which a login that has run out does by itself. */
  isLoggedOut?: boolean;
};

/** The login in use, also when the device cannot store it; undefined until it has been read. */
const useLogin = create<Login>(() => ({ session: undefined }));

export const useStoreSession = () => useLogin(({ session }) => session);

const current = () => useLogin.getState().session;

/** The store that is logged in, as far as that has been read. */
export const storeIdNow = (): string | undefined => current()?.account.id;

/** Calls when a store's login has ended, and when another takes its place; returns the way to end that. */
export function onStoreLeaving(listener: (leaving: { isLoggedOut: boolean }) => void) {
  let former = storeIdNow();
  return useLogin.subscribe(({ isLoggedOut = false }, before) => {
    const id = storeIdNow();
    if (id === before.session?.account.id) return;
    if (former && id !== former) listener({ isLoggedOut });
    former = id ?? former;
  });
}

export async function currentSession(): Promise<StoreSession | null> {
  if (current() === undefined) {
    const session = await loadSession();
    // A login that came meanwhile counts.
    if (current() === undefined) useLogin.setState({ session });
  }
  return current() ?? null;
}

const LOGIN = 'login';
// A second window must neither go on for the former store nor spend a refresh token that is spent.
hearOtherWindows<StoreSession | null>(LOGIN, (session) => useLogin.setState({ session, isLoggedOut: false }));

const inTurn = takeTurns();

/** Takes a new login into use, or none. */
export function setSession(
  session: StoreSession | null,
  { isLoggedOut = false }: Pick<Login, 'isLoggedOut'> = {},
): Promise<void> {
  useLogin.setState({ session, isLoggedOut });
  // One after the other: a slow write of a login must not come after the log-out.
  return inTurn(async () => {
    await (session ? saveSession(session) : forgetSession());
    tellOtherWindows(LOGIN, session);
  }).catch((error) => console.warn('[mirror] 清除门店会话失败', error));
}

export const logOut = (): Promise<void> => setSession(null, { isLoggedOut: true });

/** Puts a newer record, or none, in the place of this one, unless staff have logged out or in meanwhile. */
export async function replaceSession(old: StoreSession, next: StoreSession | null): Promise<void> {
  if (current()?.session === old.session) await setSession(next);
}

/** Null when nobody can tell: older logins have no end. */
export const sessionRemainMs = ({ expiresAt }: StoreSession, now = Date.now()): number | null =>
  expiresAt === undefined ? null : expiresAt - now;

/** The fields that every new login brings. */
export function loginOf(reply: Fields) {
  const expiresAt = endOf(reply.session_expires_at, reply.ttl_ms);
  const refreshToken = textOf(reply.refresh_token);
  return {
    session: textOf(reply.session),
    ...(expiresAt && { expiresAt }),
    ...(refreshToken && { refreshToken }),
  };
}

export function accountOf(value: unknown): StoreAccount | undefined {
  const { id, store_name, phone, email, status } = fieldsOf(value);
  if (!textOf(id)) return undefined;
  return {
    id: textOf(id),
    storeName: textOf(store_name),
    ...(textOf(phone) && { phone: textOf(phone) }),
    ...(textOf(email) && { email: textOf(email) }),
    ...(textOf(status) && { status: textOf(status) }),
  };
}

let renewal: { of: string; outcome: Promise<StoreSession> } | undefined;

/**
 * The session, renewed when it soon ends. A renewal that the service cannot answer now leaves the old one
 * in use. Everyone who asks meanwhile waits for the same renewal: a refresh token that is sent twice would
 * log the mirror out.
 */
export async function ensureFreshSession(session: StoreSession): Promise<StoreSession> {
  const remaining = sessionRemainMs(session);
  if (remaining === null || remaining > SESSION_REFRESH_AHEAD_MS) return session;
  if (remaining <= 0 && !session.refreshToken) {
    throw new VirozaApiError('UNAUTHORIZED', '登录状态已失效，请重新扫码或用手机号登录。');
  }
  if (renewal?.of !== session.session) {
    const outcome = renew(session).finally(() => {
      if (renewal?.outcome === outcome) renewal = undefined;
    });
    renewal = { of: session.session, outcome };
  }
  return renewal.outcome;
}

async function renew(session: StoreSession): Promise<StoreSession> {
  try {
    const renewed = await refreshStoreSession(session);
    await replaceSession(session, renewed);
    return renewed;
  } catch (error) {
    if (error instanceof VirozaApiError && ['NOT_READY', 'SERVER'].includes(error.code)) return session;
    throw error;
  }
}

async function refreshStoreSession(old: StoreSession): Promise<StoreSession> {
  const { refreshToken, deviceId } = old;
  const reply = await askStore('/store-session/refresh', {
    ...(refreshToken ? { refreshToken } : { session: old.session }),
    body: { device_id: deviceId },
  });
  const login = loginOf(reply);
  if (!login.session) throw malformed('会话续期返回格式异常，请联系管理员。');
  return {
    account: accountOf(reply.account) ?? old.account,
    deviceId,
    at: Date.now(),
    ...(refreshToken && { refreshToken }),
    ...login,
  };
}
