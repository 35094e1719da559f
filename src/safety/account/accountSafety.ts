import { reportLogin } from '@/account/signin/loginReport';
import { PROFILE } from '@/core/profiles/profileApi';
import { callServer } from '@/core/requests/callServer';
import { markStale, ownResource } from '@/core/requests/resource';
import { getSupabase } from '@/core/session/authClient';
import { signInWithEmail } from '@/core/session/authOperations';
import { zh } from '@/i18n/zh';

import type { SafetyTone } from '../safetyColors';
import { actOnSafety, SAFETY } from '../safetyRequests';
import type { PasswordStrength } from './passwordStrength';

export type SafetyAccountInfo = {
  phoneBound: boolean;
  phone?: string;
  emailBound: boolean;
  email?: string;
  emailVerified?: boolean;
  /** None for an account without a password. */
  passwordStrength?: PasswordStrength;
  passwordChangedAt?: string;
  cancelRequest?: { effectiveAt: string } | null;
};

export const SAFETY_ACCOUNT = ownResource([...SAFETY, 'account'], () =>
  callServer<SafetyAccountInfo>('safety/account'),
);

type Level = { label: string; tone: SafetyTone; width: '33%' | '66%' | '100%' };
export const STRENGTH_LEVELS: Record<PasswordStrength, Level> = zh({
  weak: { label: '弱', tone: 'danger', width: '33%' },
  medium: { label: '中', tone: 'warning', width: '66%' },
  strong: { label: '强', tone: 'safe', width: '100%' },
});

/** The address with which the user signs in, as the authentication service has it. */
async function ownEmail(): Promise<string> {
  const { data, error } = await getSupabase().auth.getUser();
  if (!data.user?.email) throw error ?? new Error('The account has no address.');
  return data.user.email;
}

export async function changePassword(currentPassword: string, newPassword: string): Promise<void> {
  await actOnSafety('change-password', { body: { currentPassword, newPassword } });
  void signInAnew(newPassword);
}

async function signInAnew(newPassword: string) {
  try {
    await signInWithEmail(await ownEmail(), newPassword);
    await reportLogin();
  } catch {
    // The login of before still holds.
  }
  await markStale(SAFETY);
}

/** Without a number it goes to the one that the account has. */
export const sendPhoneCode = (phone?: string) => actOnSafety('phone/code', { body: { phone } });

type PhoneChange = {
  phone: string;
  /** Came to the new number. */
  code: string;
  /** By one of these the account's owner is known: the code came to the number of before. */
  password?: string;
  currentCode?: string;
};

/** The number is the account's own as soon as the code that was sent to it is right. */
export async function changePhone(change: PhoneChange): Promise<void> {
  await actOnSafety('phone', { method: 'PUT', body: change });
  await Promise.all([markStale(SAFETY), markStale(PROFILE)]);
}

export async function resendConfirmation(): Promise<void> {
  const { error } = await getSupabase().auth.resend({ type: 'signup', email: await ownEmail() });
  if (error) throw error;
}

/** Why the password is not taken, for the user. Rejects when nobody could tell whether it is the account's. */
async function refusalOf(password: string): Promise<string | undefined> {
  const { error } = await signInWithEmail(await ownEmail(), password);
  if (!error) return undefined;
  if (error.originalMessage === 'Invalid login credentials') return zh('密码错误，无法提交注销申请');
  const { status } = (error.cause ?? {}) as { status?: number };
  if (!status) throw error;
  return error.message;
}

/** Undefined asks for no password: an account without an address has none. Resolves to why one was not taken. */
export async function askToCancel(password: string | undefined): Promise<string | undefined> {
  if (password !== undefined) {
    const refusal = await refusalOf(password);
    if (refusal) return refusal;
    // The check has begun a new login, which shall not stand among the strange ones.
    await reportLogin();
  }
  await actOnSafety('account/cancel');
  await markStale(SAFETY);
  return undefined;
}

export async function withdrawCancellation(): Promise<void> {
  await actOnSafety('account/cancel/withdraw');
  await markStale(SAFETY);
}
