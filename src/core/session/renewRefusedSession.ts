import type { AuthError } from '@supabase/supabase-js';

import { upcomingSupabase } from './authClient';
import { personOf } from './person';

/** A service that refuses even a new token has another reason than its age. */
const TRUSTED_MS = 30_000;

/** What came of it: a new token, the certainty that there is none, or nothing, as without a network. */
type Renewal = { token: string } | 'refused' | 'unanswered';

let renewal: Promise<Renewal> | undefined;
let renewed: { token: string; at: number } | undefined;

/**
 * Asks for a new token in place of one that the service refused: once for all who were refused together. Only whoever
 * the refused one was given to gets another; a login that has ended elsewhere ends on this device with it.
 */
export async function renewRefusedSession(refused: string): Promise<Renewal> {
  const asker = personOf(refused);
  if (!asker) return 'refused';
  if (renewed && Date.now() - renewed.at < TRUSTED_MS && personOf(renewed.token) === asker) {
    return renewed.token === refused ? 'refused' : renewed;
  }
  renewal ??= renew(refused).finally(() => (renewal = undefined));
  const answer = await renewal;
  asker.left.throwIfAborted();
  return answer;
}

async function renew(refused: string): Promise<Renewal> {
  try {
    const client = await upcomingSupabase();
    if (!client) return 'unanswered';
    // The client may be renewing it by itself: to ask after that once more would take as long again.
    const held = await client.auth.getSession();
    const isAnswer = !!held.error || (held.data.session?.access_token ?? refused) !== refused;
    const { data, error } = isAnswer ? held : await client.auth.refreshSession();
    const token = data.session?.access_token;
    if (token) {
      renewed = { token, at: Date.now() };
      return renewed;
    }
    if (!isRejection(error)) return 'unanswered';
    // The client itself would keep such a session until the old token's time is up.
    await client.auth.signOut({ scope: 'local' });
    return 'refused';
  } catch {
    // Without a network nothing is known: the next one asks again.
    return 'unanswered';
  }
}

/** The service knows the login no more; too many requests or a fault of its own say nothing about it. */
const isRejection = (error: AuthError | null) =>
  error instanceof Error && [400, 401, 403, 404].includes(error.status ?? 0);
