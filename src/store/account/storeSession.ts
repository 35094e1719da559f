import { getRandomBytes } from 'expo-crypto';

import { kv } from '@/core/storage/kv';
import { secretKv } from '@/core/storage/secretKv';

const SESSION_KEY = 'cl_viroza_store_session_v1';
const DEVICE_KEY = 'cl_viroza_device_id_v1';

export interface StoreAccount {
  id: string;
  /** Empty when it is not known. */
  storeName: string;
  phone?: string;
  email?: string;
  status?: string;
}

/** The console's login to its store. */
export interface StoreSession {
  /** Sent as "x-store-session". */
  session: string;
  account: StoreAccount;
  deviceId?: string;
  /** When it was made and when it ends, in milliseconds. */
  at: number;
  expiresAt?: number;
  refreshToken?: string;
}

/** Null without a login, or with one that cannot be read; whether it has ended is the server's to say. */
export async function loadSession(): Promise<StoreSession | null> {
  try {
    const login: Partial<StoreSession> | null = JSON.parse((await secretKv.get(SESSION_KEY)) ?? 'null');
    const isLogin = typeof login?.session === 'string' && typeof login.account?.id === 'string';
    return isLogin ? (login as StoreSession) : null;
  } catch {
    return null;
  }
}

export async function saveSession(login: StoreSession): Promise<void> {
  try {
    await secretKv.set(SESSION_KEY, JSON.stringify(login));
  } catch (error) {
    console.warn('[mirror] 保存门店会话失败', error);
  }
}

/** Rejects when the device keeps it all the same. */
export const forgetSession = () => secretKv.remove(SESSION_KEY);

let deviceId: Promise<string> | undefined;

/** Names this mirror to the store, for as long as the app is installed. */
export const getDeviceId = (): Promise<string> => (deviceId ??= readOrMakeDeviceId());

async function readOrMakeDeviceId(): Promise<string> {
  // Whoever sees a ticket of this mirror must not be able to guess the id that it is tied to.
  const random = Array.from(getRandomBytes(8), (byte) => (byte % 36).toString(36)).join('');
  const fresh = `mir_${Date.now().toString(36)}${random}`;
  try {
    const stored = await kv.get(DEVICE_KEY);
    if (stored) return stored;
    await kv.set(DEVICE_KEY, fresh);
  } catch {
    // Without a store the id serves until the app ends.
  }
  return fresh;
}
