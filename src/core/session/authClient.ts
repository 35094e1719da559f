import type { Session, SupabaseClient, SupabaseClientOptions } from '@supabase/supabase-js';

import { API, API_HOST, AUTH_PUBLIC_KEY } from '@/core/config/deployment';
import { exchange } from '@/core/requests/exchange';
import { fieldsOf } from '@/core/requests/replyFields';
import { kv } from '@/core/storage/kv';
import { secretKv } from '@/core/storage/secretKv';

import { getAnonId } from './anonId';
import { currentPerson } from './person';

/** The service's session; requests send its `access_token` as "x-session". */
export type AuthSession = Session;

const REQUEST_TIMEOUT_MS = 12_000;
/** The client renews a token that ends within this time before it hands it out. */
const RENEWAL_MARGIN_MS = 90_000;

let client: SupabaseClient | undefined;
let pendingClient: Promise<SupabaseClient> | undefined;

/** Gives the one client of the authentication service, its tables and its channels; the first call makes it. */
export function initSupabase(): Promise<SupabaseClient> {
  pendingClient ??= makeClient().catch((error) => {
    pendingClient = undefined;
    throw error;
  });
  return pendingClient;
}

/** The client, for code that runs when it must be there. */
export function getSupabase(): SupabaseClient {
  if (!client) throw new Error('Supabase not initialized. Call initSupabase() first.');
  return client;
}

/** The client or the one in the making; nothing when nobody has asked for it. */
export const upcomingSupabase = (): Promise<SupabaseClient> | undefined => pendingClient;

/** What the store did not take. */
const unstored = new Map<string, string>();

/** Where the client keeps its session. On a device without room it lasts until the app ends. */
const sessionStore = {
  async getItem(key: string) {
    const text = unstored.get(key) ?? (await secretKv.get(key));
    // The client would stumble over a damaged session at every start.
    return key === sessionKey() && !sessionIn(text) ? null : text;
  },
  async setItem(key: string, value: string) {
    try {
      await secretKv.set(key, value);
      unstored.delete(key);
    } catch {
      unstored.set(key, value);
    }
  },
  async removeItem(key: string) {
    unstored.delete(key);
    await secretKv.remove(key);
  },
};

async function makeClient(): Promise<SupabaseClient> {
  client = await clientWith({
    storage: sessionStore,
    storageKey: sessionKey(),
    autoRefreshToken: true,
    persistSession: true,
  });
  void keepServiceConfig();
  return client;
}

/** A client for a login that serves one purpose: it is kept nowhere, and whoever is signed in stays so. */
export const passingClient = (): Promise<SupabaseClient> =>
  clientWith({ storageKey: 'passing', autoRefreshToken: false, persistSession: false });

async function clientWith(auth: SupabaseClientOptions<'public'>['auth']): Promise<SupabaseClient> {
  // Loaded here, so that the first picture does not wait for it.
  const { createClient } = await import('@supabase/supabase-js');
  return createClient(API_HOST, AUTH_PUBLIC_KEY, {
    auth: { ...auth, detectSessionInUrl: false },
    // A screen that asks again does so itself; hidden repeats would only prolong its wait.
    db: { retry: false },
    global: { fetch: askService },
  });
}

async function askService(input: RequestInfo | URL, init?: RequestInit): Promise<Response> {
  const url = String(input instanceof Request ? input.url : input);
  // While a login cannot be renewed, the client would ask as a guest, who finds nothing of its user's.
  if (currentPerson().id && url.includes('/rest/v1/') && isGuest(init)) {
    throw new Error('The login could not be renewed.');
  }
  const isAuth = url.includes('/auth/v1/');
  const headers = new Headers(init?.headers);
  // A device that the service knows is not kept out by what others try.
  if (isAuth) headers.set('x-anon-id', await getAnonId());
  // eslint-disable-next-line no-restricted-globals -- the client reads the replies itself
  const reply = await fetch(input, { ...init, headers, signal: AbortSignal.timeout(REQUEST_TIMEOUT_MS) });
  return isAuth && reply.ok ? byOwnClock(reply) : reply;
}

/** Without a token the client sends its public key. */
const isGuest = (init?: RequestInit) =>
  new Headers(init?.headers).get('authorization') === `Bearer ${AUTH_PUBLIC_KEY}`;

/**
 * Takes the moment out of a new session at which it ends by the service's clock: a phone's may be hours off. The client
 * then reckons it from how long the session lasts.
 */
async function byOwnClock(reply: Response): Promise<Response> {
  const text = await reply.text();
  const { status, headers } = reply;
  return new Response(text ? withoutEnd(text) : null, { status, headers });
}

function withoutEnd(text: string): string {
  try {
    const { expires_at, ...session } = JSON.parse(text);
    return expires_at && session.expires_in ? JSON.stringify(session) : text;
  } catch {
    return text;
  }
}

/** Keeps the address that the service announces; nothing reads it back. */
async function keepServiceConfig() {
  try {
    const { ok, json } = await exchange(`${API}/auth/config`, { timeoutMs: REQUEST_TIMEOUT_MS });
    const config = fieldsOf(json);
    if (ok && config.url && config.anonKey) {
      await kv.set('supabase.config.cache.v1', JSON.stringify(config));
    }
  } catch {
    // Nothing depends on it.
  }
}

const sessionKey = () => `sb-${new URL(API_HOST).hostname.split('.')[0]}-auth-token`;

/** The session as the client left it in storage, without waiting for the client. */
export async function readPersistedSession(): Promise<AuthSession | null> {
  // A store that cannot be read says nothing; the client asks it again.
  return sessionIn(await secretKv.get(sessionKey()).catch(() => null));
}

function sessionIn(text: string | null): AuthSession | null {
  try {
    const stored = JSON.parse(text ?? 'null');
    const session = stored?.currentSession ?? stored;
    const parts = [session?.access_token, session?.refresh_token, session?.user?.id];
    return parts.every((part) => part && typeof part === 'string') ? session : null;
  } catch {
    return null;
  }
}

/** Whether the service may already refuse the session's token. */
export const needsRenewal = ({ expires_at }: AuthSession): boolean =>
  expires_at !== undefined && expires_at * 1000 - Date.now() < RENEWAL_MARGIN_MS;

/** Ends a session on this device, with a network or without, and has the service revoke it where that is possible. */
export async function endSession(session: AuthSession | null | undefined): Promise<void> {
  if (client && session && !needsRenewal(session)) {
    // Removes the stored session first, so nobody has to wait for the service's answer or mind its failure.
    client.auth.signOut({ scope: 'local' }).catch(() => {});
    return;
  }
  // The client would try to renew such a session first, for half a minute when there is no network.
  await sessionStore.removeItem(sessionKey()).catch(() => {});
}
