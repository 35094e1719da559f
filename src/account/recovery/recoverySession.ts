import * as Linking from 'expo-linking';

import { initSupabase } from '@/core/session/authClient';

/** The tokens that the recovery e-mail's link carries in its fragment. */
export function extractRecoveryTokens(link: string | null) {
  const fragment = link?.split('#').slice(1).join('#');
  const values = new URLSearchParams(fragment);
  const access_token = values.get('access_token');
  const refresh_token = values.get('refresh_token');
  if (!access_token || !refresh_token || values.get('type') !== 'recovery') return undefined;
  return { access_token, refresh_token };
}

/** Signs in with the link that opened the app, and tells whether a new password may now be set. */
export async function openRecoverySession(): Promise<boolean> {
  try {
    const { auth } = await initSupabase();
    const link = Linking.getLinkingURL();
    // A link serves once: a later visit to the page is about the session of then.
    Linking.clearInitialURL();
    const tokens = extractRecoveryTokens(link);
    if (tokens) return !(await auth.setSession(tokens)).error;
    // The fragment of a link that is used up says why it failed.
    if (link?.includes('#')) return false;
    const { data } = await auth.getClaims();
    return hasRecovered(data?.claims.amr);
  } catch {
    return false;
  }
}

/** Whoever else is signed in needs the old password for a new one. */
const hasRecovered = (methods: readonly (string | { method: string })[] = []) =>
  methods.some((entry) => (typeof entry === 'string' ? entry : entry.method) === 'recovery');
