import type { AuthError } from '@supabase/supabase-js';

import { upcomingSupabase } from './authClient';

/** A service that refuses even a new token has another reason than its age. */
const TRUSTED_MS = 30_000;

let renewal: Promise<string | undefined> | undefined;
let renewed: { token: string; at: number } | undefined;

/**
 * Asks for a new token in place of one that the service refused: once for all who were refused together. Gives nothing
 * when there is none; a login that has ended elsewhere ends on this device with it.
 */
export async function renewRefusedSession(refused: string): Promise<string | undefined> {
  if (renewed && Date.now() - renewed.at < TRUSTED_MS) {
    return renewed.token === refused ? undefined : renewed.token;
  }
  renewal ??= renew().finally(() => (renewal = undefined));
  return renewal;
}

async function renew(): Promise<string | undefined> {
  try {
    const client = await upcomingSupabase();
    if (!client) return undefined;
    const { data, error } = await client.auth.refreshSession();
    const token = data.session?.access_token;
    if (token) renewed = { token, at: Date.now() };
    // The client itself would keep such a session until the old token's time is up.
    else if (isRejection(error)) await client.auth.signOut({ scope: 'local' });
    return token;
  } catch {
    // Without a network nothing is known: the refusal stands, and the next one asks again.
    return undefined;
  }
}

/** The service knows the login no more; too many requests or a fault of its own say nothing about it. */
const isRejection = (error: AuthError | null) =>
  error instanceof Error && [400, 401, 403, 404].includes(error.status ?? 0);
