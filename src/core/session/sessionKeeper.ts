import type { SupabaseClient } from '@supabase/supabase-js';
import { AppState } from 'react-native';

import { pause } from '@/core/requests/pause';
import { firstWords } from '@/core/screen/frame/firstWords';
import { newSealKey, sealOf } from '@/core/storage/asideSeal';
import { handPersonalKvTo, putPersonalKvAside } from '@/core/storage/personalKv';

import {
  type AuthSession,
  endSession,
  initSupabase,
  needsRenewal,
  readPersistedSession,
  upcomingSupabase,
} from './authClient';
import { clearSessionProbe, expectSession } from './identityHeaders';
import { clearLastActiveAt, isWithinActiveWindow, touchLastActiveAt } from './lastActivity';
import { noteCurrentPerson } from './person';

export interface SessionState {
  session: AuthSession | null;
  /** Whether it is known if somebody is signed in. */
  isInitialized: boolean;
  /** The authentication service could not be reached in this run: a stored session is shown, but never renewed. */
  bootstrapError: 'network' | null;
  /** When the user last signed out here, 0 for never: a session that ends at another time was lost. */
  lastSignOutAt: number;
}

const CLIENT_RETRY_MS = 1500;

/** Follows the user's session: first as storage has it, then as the service sees it. */
export function createSessionKeeper(show: (change: Partial<SessionState>) => void) {
  /** Undefined until storage has been read. */
  let shown: AuthSession | null | undefined;
  expectSession();

  function publish(session: AuthSession | null) {
    noteCurrentPerson(session?.user.id ?? null);
    clearSessionProbe(session?.access_token, { isOld: !!session && needsRenewal(session) });
    const isFirst = shown === undefined;
    if (!isFirst && JSON.stringify(session) === JSON.stringify(shown)) return;
    // What this device keeps of a person goes with them, also when their session ended while the app was closed.
    if (isFirst ? !session : shown?.user.id !== session?.user.id) void putPersonalKvAside(sealFor(shown));
    if (session && shown?.user.id !== session.user.id) {
      void handPersonalKvTo(session.user.id, sealFor(session));
    }
    shown = session;
    show({ session });
  }

  /** Returns what stops it. */
  function start(): () => void {
    let isStopped = false;
    let client: SupabaseClient | undefined;
    let stopListening = () => {};

    async function followSession() {
      const stored = await storedSession();
      publish(stored);
      show({ isInitialized: true });
      if (!stored || !needsRenewal(stored)) await firstWords();

      client = await makeClient();
      if (isStopped) return;
      if (!client) return show({ bootstrapError: 'network' });
      const { data } = client.auth.onAuthStateChange((event, session) => {
        // The initial one is asked for below: here it comes empty when there is no network.
        if (event === 'INITIAL_SESSION') return;
        if (session) void touchLastActiveAt();
        publish(session);
        // The client answers nothing as long as it tells the news.
        if (event === 'SIGNED_IN') setTimeout(keepSealKey);
      });
      stopListening = () => data.subscription.unsubscribe();
      followForeground(AppState.currentState);
      const session = await renewedSession(client);
      if (session !== undefined) publish(session);
      void keepSealKey();
    }

    /** Tokens are renewed only while somebody looks at the app. */
    function followForeground(state: typeof AppState.currentState) {
      if (!client) return;
      if (state !== 'active') return void client.auth.stopAutoRefresh();
      void client.auth.startAutoRefresh();
      void touchLastActiveAt();
    }

    const foreground = AppState.addEventListener('change', followForeground);
    void followSession();
    return () => {
      isStopped = true;
      stopListening();
      foreground.remove();
    };
  }

  async function signOut(): Promise<void> {
    const ended = shown;
    show({ lastSignOutAt: Date.now() });
    publish(null);
    await endSession(ended);
    await clearLastActiveAt();
  }

  return { start, signOut };
}

const sealFor = (session: AuthSession | null | undefined) => sealOf(session?.user.user_metadata?.seal_key);

/** The key with which a browser closes what it stores of a person lies with their account, and nowhere else. */
async function keepSealKey() {
  const client = await upcomingSupabase();
  const { data } = (await client?.auth.getSession()) ?? {};
  if (!data?.session || data.session.user.user_metadata?.seal_key) return;
  const key = newSealKey();
  // Without a network the next start asks again.
  if (key) await client!.auth.updateUser({ data: { seal_key: key } });
}

/** The session of the last run, unless its user has stayed away for too long. */
async function storedSession(): Promise<AuthSession | null> {
  const session = await readPersistedSession();
  if (!session || (await isWithinActiveWindow())) return session;
  await putPersonalKvAside(sealFor(session));
  await endSession(session);
  await clearLastActiveAt();
  return null;
}

async function makeClient(): Promise<SupabaseClient | undefined> {
  try {
    return await initSupabase();
  } catch {
    await pause(CLIENT_RETRY_MS);
    // After a second failure the app goes on without a client.
    return initSupabase().catch(() => undefined);
  }
}

/** What the service makes of the stored session; undefined while that is unknown. */
async function renewedSession(client: SupabaseClient): Promise<AuthSession | null | undefined> {
  try {
    const { data, error } = await client.auth.getSession();
    // Without a network an old token cannot be renewed, but its session is still good.
    return error ? undefined : data.session;
  } catch {
    return undefined;
  }
}
