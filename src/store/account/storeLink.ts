import { markStale } from '@/core/requests/resource';

import { fetchMe } from './storeAccount';
import { listDevices, type StoreDeviceBinding } from './storeDevices';
import { currentSession, ensureFreshSession, replaceSession } from './storeLogin';
import { VirozaApiError } from './storeRequest';
import { getDeviceId, type StoreAccount, type StoreSession } from './storeSession';

/** How this mirror stands to its store. */
export interface StoreLink {
  /** The store that is logged in. */
  storeId?: string;
  deviceId: string;
  /** What the store has registered; nothing without a login. */
  devices: StoreDeviceBinding[];
  /** Why the mirror has just been logged out. */
  notice?: string;
}

export const STORE_LINK = ['store-link'];
export const reloadStoreLink = () => markStale(STORE_LINK);

type CheckedLogin = { session: StoreSession; account: StoreAccount } | { notice?: string };

/**
 * Renews the login when that is due and asks whether it still stands: the store can have unbound this mirror, or whoever
 * let it in can have left. One that the service no longer accepts is given up, and with it all that it shows.
 */
export async function checkLogin(): Promise<CheckedLogin> {
  const stored = await currentSession();
  if (!stored) return {};
  const giveUp = async (session: StoreSession, notice: string) => {
    await replaceSession(session, null);
    return { notice };
  };
  let session;
  try {
    session = await ensureFreshSession(stored);
  } catch (error) {
    if (!isRefused(error, ['UNAUTHORIZED', 'DEVICE_NOT_BOUND'])) throw error;
    return giveUp(stored, error.hint);
  }
  try {
    const account = await fetchMe(session.session);
    const isNews = JSON.stringify(account) !== JSON.stringify(session.account);
    if (isNews) await replaceSession(session, { ...session, account });
    return { session, account };
  } catch (error) {
    if (!isRefused(error, ['UNAUTHORIZED'])) throw error;
    return giveUp(session, '登录状态已过期，请重新扫码或用手机号登录');
  }
}

/** Checks the login and reads what belongs to it. */
export async function refreshStoreLink(): Promise<StoreLink> {
  const deviceId = await getDeviceId();
  const login = await checkLogin();
  if (!('session' in login)) return { deviceId, devices: [], ...login };
  const { session, account } = login;
  return { storeId: account.id, deviceId, devices: await listDevices(session.session) };
}

const isRefused = (error: unknown, codes: VirozaApiError['code'][]): error is VirozaApiError =>
  error instanceof VirozaApiError && codes.includes(error.code);
