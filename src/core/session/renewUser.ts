import { upcomingSupabase } from './authClient';

/**
 * Calls, comments and messages show whom the login names. It would name them as they were until its next renewal, an
 * hour later.
 */
export async function renewUser(): Promise<void> {
  const client = await upcomingSupabase()?.catch(() => undefined);
  // Without a network the usual renewal brings it.
  await client?.auth.refreshSession().catch(() => {});
}
