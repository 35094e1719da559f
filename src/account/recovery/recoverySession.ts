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

/** Signs in with the link that opened the app; without one, whoever is signed in may go on. */
export async function openRecoverySession(): Promise<boolean> {
  try {
    const { auth } = await initSupabase();
    const tokens = extractRecoveryTokens(Linking.getLinkingURL());
    // A link serves once: a later visit to the page is about the account that is signed in then.
    Linking.clearInitialURL();
    if (tokens) return !(await auth.setSession(tokens)).error;
    return !!(await auth.getSession()).data.session;
  } catch {
    return false;
  }
}
