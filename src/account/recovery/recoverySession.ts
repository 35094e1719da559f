import { passingClient } from '@/core/session/authClient';
import { type AuthResult, updatePassword } from '@/core/session/authOperations';

import { takeLink } from './takeLink';

/** The tokens that the recovery e-mail's link carries in its fragment. */
export function extractRecoveryTokens(link: string | null) {
  const fragment = link?.split('#').slice(1).join('#');
  const values = new URLSearchParams(fragment);
  const access_token = values.get('access_token');
  const refresh_token = values.get('refresh_token');
  if (!access_token || !refresh_token || values.get('type') !== 'recovery') return undefined;
  return { access_token, refresh_token };
}

/** Lets a new password be set for the account to which a link was sent. Nobody is signed in by it. */
export interface Recovery {
  userId: string;
  email: string;
  setPassword: (password: string) => Promise<AuthResult>;
}

export async function openRecovery(): Promise<Recovery | undefined> {
  const tokens = extractRecoveryTokens(takeLink());
  if (!tokens) return undefined;
  try {
    const client = await passingClient();
    const { data } = await client.auth.setSession(tokens);
    // Anybody can write a link with a login of their own in it: only the service knows what that one is for.
    const { data: proven } = await client.auth.getClaims();
    if (!data.user || !hasRecovered(proven?.claims.amr)) return undefined;
    const { id, email = '' } = data.user;
    return { userId: id, email, setPassword: (password) => updatePassword(password, client) };
  } catch {
    return undefined;
  }
}

const hasRecovered = (methods: readonly (string | { method: string })[] = []) =>
  methods.some((entry) => (typeof entry === 'string' ? entry : entry.method) === 'recovery');
