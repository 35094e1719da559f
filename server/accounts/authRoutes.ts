import { Hono, type Context } from 'hono';
import { HTTPException } from 'hono/http-exception';
import { fieldsOf } from '@/core/requests/replyFields';
import type { Sessions } from '../core/identity';
import { isAppLink, isOwnPage } from './ownPages';
import { constitutionLabel } from '../archive/constitution';
import { presentNetwork } from '../core/caller';
import type { RecordStore } from '../core/records';
import { inTurns } from '../core/inTurns';
import { withdrawCancellation } from '../safety/cancellation';
import { noticeStranger } from '../safety/loginDevices';
import { tellOfNewPassword } from '../safety/tellOfSafety';
import { noteNewPassword, noteStrength, safetyOf } from '../safety/safetyRecords';
import { draftAccount, type Account, type Accounts } from '../core/accounts';
import { askerFor } from './askers';
import { countAttempts } from './attempts';
import { authError, fail } from './authErrors';
import { readEmail, readNewPassword, readPhone, readText } from './credentials';
import { hashPassword } from '../core/passwords';
import type { LinkUse, ProofKind, Proofs } from './proofs';
import { userRecord, type UserCard } from './userRecord';
import { messageWords } from './messageWords';

type Services = {
  accounts: Accounts;
  sessions: Sessions;
  proofs: Proofs;
  records: RecordStore;
  publicUrl: string;
};

const TOO_OFTEN = ['over_request_rate_limit', 'Request rate limit reached'] as const;

type Body = Record<string, unknown>;
const bodyOf = async (c: Context): Promise<Body> => fieldsOf(await c.req.json());

/** With it a browser closes what it keeps of a person while they are signed out. */
type SealKey = { seal_key: string };

function readSealKey(data: unknown): SealKey {
  const { seal_key } = data as Partial<SealKey>;
  if (typeof seal_key !== 'string' || seal_key.length > 64)
    fail(400, 'validation_failed', 'Unknown metadata');
  return { seal_key };
}

/** The app may be installed where a mail is read, but never on a computer. */
const isPhone = (c: Context) => /Android|iPhone|iPad|Mobile/.test(c.req.header('user-agent') ?? '');

/** The authentication service, as its official client speaks to it. */
export function authRoutes({ accounts, sessions, proofs, records, publicUrl }: Services) {
  const routes = new Hono();
  const wrongFor = (most: number) => countAttempts({ most, forgetAfterMs: 10 * 60_000 });
  const [wrongHere, wrongFromThere] = [wrongFor(10), wrongFor(100)];
  /** Whoever signs up learns that a number has no account yet. Whoever asks for a hundred learns nothing more. */
  const withoutAccount = wrongFor(100);
  /** Fifty who sign in at once from one clinic wait for each other, so that it is known how many were wrong. */
  const passwordsInTurn = inTurns({ placesEach: 2 });

  function describe(account: Account) {
    const own = records.of(account.id);
    const constitution = constitutionLabel(own);
    const sealKey = own.one<SealKey>('seal-key').read();
    return userRecord(account, { ...own.one<UserCard>('profile').read(), constitution, ...sealKey });
  }

  const answerWith = ({ userId, ...tokens }: ReturnType<Sessions['start']>) => ({
    ...tokens,
    user: describe(accounts.byId(userId)!),
  });

  function signIn(c: Context, userId: string) {
    accounts.noteSignIn(userId);
    withdrawCancellation(records, userId);
    const started = sessions.start(userId);
    const { sessionId } = sessions.readAccessToken(started.access_token)!;
    noticeStranger({ records, userId, sessionId, header: (name) => c.req.header(name) });
    return answerWith(started);
  }

  function currentSession(c: Context) {
    const token = c.req.header('authorization')?.replace(/^Bearer /i, '');
    if (!sessions.readAccessToken(token)) fail(403, 'bad_jwt', 'invalid JWT: malformed or expired');
    return sessions.identifyAny(token) ?? fail(403, 'session_not_found', 'Session does not exist');
  }

  function limitMessages(kind: ProofKind, to: string) {
    const seconds = proofs.secondsToWait(kind, to);
    const text = `For security purposes, you can only request this after ${seconds} seconds.`;
    if (seconds) fail(429, `over_${kind === 'code' ? 'sms' : 'email'}_send_rate_limit`, text);
  }

  const wordsFor = (c: Context) => messageWords((name) => c.req.header(name));

  async function sendLink(c: Context, email: string, use: LinkUse) {
    const address = new URL('/auth/v1/verify', publicUrl);
    address.searchParams.set('type', use.purpose);
    address.searchParams.set('redirect_to', c.req.query('redirect_to') ?? '');
    proofs.sendLink(email, { use, address, say: await wordsFor(c) });
  }

  /** Only wrong tries count: for the account, and where nobody knows the device for all that are made from there. */
  const accountBy = (email: string, password: string): Promise<Account | undefined> =>
    passwordsInTurn(async () => {
      const asker = askerFor(records, accounts.byEmail(email));
      const here = `${asker.id} ${email}`;
      const mayTry = wrongHere.isLeft(here) && (asker.isKnown || wrongFromThere.isLeft(asker.id));
      if (!mayTry) fail(429, ...TOO_OFTEN);
      const account = await accounts.byPassword(email, password);
      if (account) {
        noteStrength(safetyOf(records, account.id), password);
        return account;
      }
      wrongHere.take(here);
      if (!asker.isKnown) wrongFromThere.take(asker.id);
      return undefined;
    });

  async function signInByPassword(c: Context, body: Body) {
    const email = readEmail(body.email);
    const account = await accountBy(email, readText(body.password));
    if (account) return signIn(c, account.id);
    const isUnconfirmed = accounts.byEmail(email)?.confirmed_at === null;
    if (isUnconfirmed) fail(400, 'email_not_confirmed', 'Email not confirmed');
    return fail(400, 'invalid_credentials', 'Invalid login credentials');
  }

  function renew(body: Body) {
    const renewed = sessions.renew(readText(body.refresh_token));
    if (renewed === 'unknown') fail(400, 'refresh_token_not_found', 'Invalid Refresh Token: Not Found');
    if (renewed === 'reused') fail(400, 'refresh_token_already_used', 'Invalid Refresh Token: Already Used');
    return answerWith(renewed);
  }

  routes.post('/token', async (c) => {
    const type = c.req.query('grant_type');
    if (type === 'password') return c.json(await signInByPassword(c, await bodyOf(c)));
    if (type === 'refresh_token') return c.json(renew(await bodyOf(c)));
    return fail(400, 'validation_failed', 'unsupported_grant_type');
  });

  routes.post('/signup', async (c) => {
    const body = await bodyOf(c);
    const email = readEmail(body.email);
    const chosen = readNewPassword(body.password);
    limitMessages('signup', email);
    const password = await hashPassword(chosen);
    const known = accounts.byEmail(email);
    // An address that has an account gets a user who leads nowhere, and no mail.
    if (known?.confirmed_at) return c.json({ ...userRecord(draftAccount({ email })), identities: [] });
    const account = known ?? accounts.create({ email });
    await sendLink(c, email, { purpose: 'signup', userId: account.id, password });
    return c.json(describe(account));
  });

  /** The mail of a sign-up once more. Nobody learns whether there was one. */
  routes.post('/resend', async (c) => {
    const body = await bodyOf(c);
    const email = readEmail(body.email);
    limitMessages('signup', email);
    const account = accounts.byEmail(email);
    const asked = account && !account.confirmed_at && proofs.signupOf(account.id);
    if (asked) await sendLink(c, email, asked);
    return c.json({});
  });

  routes.post('/otp', async (c) => {
    const body = await bodyOf(c);
    const phone = readPhone(body.phone);
    const isUnknown = body.create_user === false && !accounts.byPhone(phone);
    if (isUnknown && withoutAccount.take(presentNetwork()))
      fail(422, 'otp_disabled', 'Signups not allowed for otp');
    limitMessages('code', phone);
    if (!isUnknown) proofs.sendCode(phone, await wordsFor(c));
    return c.json({});
  });

  routes.post('/verify', async (c) => {
    const body = await bodyOf(c);
    const phone = readPhone(body.phone);
    if (!proofs.takeCode(phone, readText(body.token))) {
      fail(403, 'otp_expired', 'Token has expired or is invalid');
    }
    const account = accounts.byPhone(phone) ?? accounts.create({ phone, isConfirmed: true });
    return c.json(signIn(c, account.id));
  });

  // Opened from a mail. The tokens travel behind the "#", which browsers keep to themselves.
  routes.get('/verify', (c) => {
    const { token = '', type, redirect_to: wanted = '' } = c.req.query();
    const use = proofs.takeLink(token);
    const usual = new URL(type === 'signup' ? '/login' : '/reset-password', publicUrl);
    const isHere = isOwnPage(wanted, publicUrl) && (!isAppLink(wanted) || isPhone(c));
    const page = isHere ? wanted : usual.href;
    // Who signs up opens the link again to come back: the login tells whether the account is ready.
    if (!use && type === 'signup') return c.redirect(page, 303);
    if (!use) return c.redirect(`${page}#error=access_denied&error_code=otp_expired`, 303);
    if (use.purpose === 'signup') {
      // Of several sign-ups by one address the first that is confirmed counts: a later link changes no password.
      if (!accounts.byId(use.userId)?.confirmed_at) accounts.setPassword(use.userId, use.password);
      accounts.confirm(use.userId);
      return c.redirect(page, 303);
    }
    accounts.confirm(use.userId);
    const { access_token, refresh_token } = sessions.start(use.userId, { isRecovering: true });
    const fragment = new URLSearchParams({ access_token, refresh_token, type: use.purpose });
    return c.redirect(`${page}#${fragment}`, 303);
  });

  routes.post('/recover', async (c) => {
    const body = await bodyOf(c);
    const email = readEmail(body.email);
    limitMessages('recovery', email);
    const account = accounts.byEmail(email);
    if (account) await sendLink(c, email, { purpose: 'recovery', userId: account.id });
    return c.json({});
  });

  routes.get('/user', (c) => c.json(describe(accounts.byId(currentSession(c).userId)!)));

  routes.put('/user', async (c) => {
    const { userId, sessionId, isRecovering } = currentSession(c);
    const body = await bodyOf(c);
    if (body.data) {
      records.of(userId).one<SealKey>('seal-key').write(readSealKey(body.data));
      return c.json(describe(accounts.byId(userId)!));
    }
    const password = readNewPassword(body.password);
    const email = accounts.byId(userId)?.email ?? '';
    if (!isRecovering && !(await accountBy(email, readText(body.current_password)))) {
      fail(403, 'reauthentication_needed', 'Password update requires reauthentication');
    }
    accounts.setPassword(userId, await hashPassword(password));
    // The one from a mail has served its purpose.
    sessions.endAll({ userId, except: isRecovering ? undefined : sessionId });
    noteNewPassword(safetyOf(records, userId), password);
    tellOfNewPassword(records.of(userId));
    return c.json(describe(accounts.byId(userId)!));
  });

  routes.post('/logout', (c) => {
    const { userId, sessionId } = currentSession(c);
    const scope = c.req.query('scope');
    if (scope === 'local') sessions.end({ sessionId });
    else sessions.endAll({ userId, except: scope === 'others' ? sessionId : undefined });
    return c.body(null, 204);
  });

  routes.get('/settings', (c) =>
    c.json({ external: { email: true, phone: true }, disable_signup: false, mailer_autoconfirm: false }),
  );

  routes.onError((error) => {
    if (error instanceof HTTPException) return error.res ?? authError(error.status, ...TOO_OFTEN);
    if (error instanceof SyntaxError)
      return authError(400, 'bad_json', 'Could not parse request body as JSON');
    console.error(error);
    return authError(500, 'unexpected_failure', 'Unexpected failure');
  });
  return routes;
}
