import type { AuthContextValue } from '@/core/session/AuthProvider';

/** What a person enters to sign in or to open an account, as typed. */
export interface AccountForm {
  mode: 'phone' | 'email';
  phone: string;
  code: string;
  email: string;
  password: string;
  confirmation: string;
  /** Officially issued, or a friend's blessing; opens one new account. */
  registerInvite: string;
  /** A friend's blessing; earns both sides points. */
  pointsInvite: string;
  isAgreed: boolean;
  isCodeSent: boolean;
  /** The next attempt may create the account, for which it asks the registration invite code. */
  createsAccount: boolean;
  asksPointsInvite: boolean;
}

export const BLANK_FORM: AccountForm = {
  mode: 'phone',
  phone: '',
  code: '',
  email: '',
  password: '',
  confirmation: '',
  registerInvite: '',
  pointsInvite: '',
  isAgreed: false,
  isCodeSent: false,
  createsAccount: false,
  asksPointsInvite: false,
};

/** Whoever was invited by a friend may have that friend's blessing alone: it opens an account, too. */
export const registrationCode = ({ registerInvite, pointsInvite }: AccountForm): string =>
  bare(registerInvite) || pointsInvite.trim();

/** Without the marks in which a message has it. */
const bare = (code: string) => code.replace(/^[\s「『“"']+|(?<![\s」』”"'])[\s」』”"']+$/g, '');

/** How an attempt ended: what the page says, what changes in it, or that the app opens. */
export interface Outcome {
  message?: string;
  /** The message tells of a success. */
  isDone?: true;
  form?: Partial<AccountForm>;
  isSignedIn?: true;
}

export type AuthOperations = Pick<
  AuthContextValue,
  'signInWithEmail' | 'signUpWithEmail' | 'signInWithPhone' | 'verifyPhoneOtp'
>;
export type Attempt = (form: AccountForm, auth: AuthOperations) => Promise<Outcome>;

const INVITE_PARAMS = {
  registerInvite: ['regInvite', 'regInviteCode', 'code'],
  pointsInvite: ['inviteCode', 'zeriCode', 'blessingCode'],
} as const;

/** The invite codes that came with the link to the page. */
export function invitesOfLink(params: Record<string, unknown>): Partial<AccountForm> {
  const found: Partial<AccountForm> = {};
  for (const field of ['registerInvite', 'pointsInvite'] as const) {
    const codes = INVITE_PARAMS[field].map((name) => {
      const value = [params[name]].flat()[0];
      return typeof value === 'string' ? value.trim() : '';
    });
    const code = codes.find(Boolean);
    if (code) found[field] = code;
  }
  // Shown where the page asks for one: whoever was invited by a friend needs no other.
  return found.pointsInvite ? { registerInvite: found.pointsInvite, ...found } : found;
}
