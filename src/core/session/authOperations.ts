import type { AuthError, SupabaseClient } from '@supabase/supabase-js';
import { createURL } from 'expo-linking';

import { zh } from '@/i18n/zh';

import { upcomingSupabase } from './authClient';
import { friendlyAuthError, type FriendlyAuthError } from './friendlyAuthError';

/** How an operation ended. Operations never throw: the error's message is for the user. */
export interface AuthResult {
  error?: FriendlyAuthError;
}

export interface SignUpResult extends AuthResult {
  needsEmailConfirmation: boolean;
  hasSession: boolean;
}

const LOGIN_NOT_READY = zh('登录服务未就绪，请检查网络后重启应用重试');
const NOT_READY = zh('服务未就绪，请检查网络后重启应用重试');

type AuthClient = SupabaseClient['auth'];

async function ask<Answer extends { data: unknown; error: AuthError | null }>(
  notReadyText: string,
  request: (auth: AuthClient) => Promise<Answer>,
  // A client that could not be made is no news: the session's keeper has said so.
  asking = upcomingSupabase()?.catch(() => undefined),
): Promise<AuthResult & { data?: Answer['data'] }> {
  const client = await asking;
  if (!client) return { error: new Error(notReadyText) };
  try {
    const { data, error } = await request(client.auth);
    return error ? { error: friendlyAuthError(error) } : { data };
  } catch (error) {
    return { error: friendlyAuthError(error) };
  }
}

export const signInWithEmail = (email: string, password: string): Promise<AuthResult> =>
  ask(LOGIN_NOT_READY, (auth) => auth.signInWithPassword({ email, password }));

export async function signUpWithEmail(email: string, password: string): Promise<SignUpResult> {
  const { error, data } = await ask(NOT_READY, (auth) => auth.signUp({ email, password }));
  const hasSession = Boolean(data?.session);
  return {
    error,
    hasSession,
    needsEmailConfirmation: !hasSession && Boolean(data?.user?.identities?.length),
  };
}

/** Sends the one-time code. */
export const signInWithPhone = (
  phone: string,
  options?: { shouldCreateUser?: boolean },
): Promise<AuthResult> => ask(LOGIN_NOT_READY, (auth) => auth.signInWithOtp({ phone, options }));

export const verifyPhoneOtp = (phone: string, token: string): Promise<AuthResult> =>
  ask(LOGIN_NOT_READY, (auth) => auth.verifyOtp({ phone, token, type: 'sms' }));

/** Sends the mail whose link opens the app where a new password is set. */
export const resetPasswordForEmail = (email: string): Promise<AuthResult> =>
  ask(NOT_READY, (auth) => auth.resetPasswordForEmail(email, { redirectTo: createURL('/reset-password') }));

/** With the client of the login for which it is meant, where that is not the present one. */
export const updatePassword = (password: string, client?: SupabaseClient): Promise<AuthResult> =>
  ask(NOT_READY, (auth) => auth.updateUser({ password }), client && Promise.resolve(client));
