import { randomUUID } from 'node:crypto';
import { SAMPLE_USER } from '../sampleUser';
import { startTestServer } from '../testing/startTestServer';

let server: Awaited<ReturnType<typeof startTestServer>>;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.remove());

const { email, password, phone } = SAMPLE_USER;
const signedIn = async () => {
  const { auth } = server.client();
  const { data } = await auth.signInWithPassword({ email, password });
  return { auth, session: data.session! };
};

const OWN_DEVICE = randomUUID();
const signInFrom = (device: string, headers = {}) =>
  fetch(`${server.url}/auth/v1/token?grant_type=password`, {
    method: 'POST',
    headers: { 'x-anon-id': device, ...headers },
    body: JSON.stringify({ email, password }),
  });
beforeAll(async () => {
  const { access_token: token } = await (await signInFrom(OWN_DEVICE)).json();
  const headers = { 'x-anon-id': OWN_DEVICE };
  await server.call('/safety/login-report', { token, method: 'POST', headers, body: '{}' });
});

test('an address signs in once its mail was answered, with the password of that sign-up', async () => {
  const { auth } = server.client();
  const account = { email: 'new@chenglan.example', password: 'first-secret' };
  const signUp = await auth.signUp(account);
  expect(signUp.data).toMatchObject({ session: null, user: { identities: [{}] } });
  expect((await auth.signInWithPassword(account)).error?.message).toMatch('Email not confirmed');

  const link = server.lastMessage(account.email)!.link!;
  for (const time of ['first', 'second']) {
    const opened = await fetch(link, { redirect: 'manual' });
    expect([time, opened.headers.get('location')]).toEqual([time, `${server.url}/login`]);
  }
  expect((await auth.signInWithPassword(account)).data.user?.email).toBe(account.email);
});

test('a second sign-up by somebody else changes nothing once the first is confirmed', async () => {
  const { auth } = server.client();
  const email = 'twice@chenglan.example';
  const linkFor = async (password: string) => {
    await auth.signUp({ email, password });
    return server.lastMessage(email)!.link!;
  };
  const theirs = await linkFor('somebody-else');
  const aMinuteLater = Date.now() + 61_000;
  const clock = jest.spyOn(Date, 'now').mockImplementation(() => aMinuteLater);
  const own = await linkFor('my-own-secret');
  for (const link of [own, theirs]) await fetch(link, { redirect: 'manual' });
  clock.mockRestore();
  expect((await auth.signInWithPassword({ email, password: 'somebody-else' })).error).not.toBeNull();
  expect((await auth.signInWithPassword({ email, password: 'my-own-secret' })).error).toBeNull();
});

test('nobody learns from a sign-up that an address has an account, nor changes its password', async () => {
  const { data } = await server.client().auth.signUp({ email, password: 'somebody-else' });
  expect(data).toMatchObject({ session: null, user: { identities: [] } });
  expect(server.lastMessage(email)).toBeUndefined();
  expect((await signedIn()).session.user.user_metadata.nickname).toBe('知夏');
});

test('a phone number signs in by code', async () => {
  const { auth } = server.client();
  const stranger = { phone: '13900000009' };
  const refused = await auth.signInWithOtp({ ...stranger, options: { shouldCreateUser: false } });
  expect(refused.error?.message).toMatch('Signups not allowed');

  expect((await auth.signInWithOtp({ phone })).error).toBeNull();
  expect((await auth.signInWithOtp({ phone })).error?.message).toMatch('only request this after');
  const token = server.lastMessage(phone)!.code!;
  const verify = (code: string) => auth.verifyOtp({ phone, token: code, type: 'sms' });
  expect((await verify(token === '000000' ? '111111' : '000000')).error?.message).toMatch(
    'Token has expired',
  );
  expect((await verify(token)).data.user?.id).toBe(SAMPLE_USER.id);
  expect((await verify(token)).error?.code).toBe('otp_expired');
});

test('a session outlives its access token, but not the theft of a refresh token', async () => {
  const { auth, session } = await signedIn();
  const clock = jest.spyOn(Date, 'now');
  const later = (seconds: number) => clock.mockReturnValue(new Date().getTime() + seconds * 1000);

  later(3601);
  expect((await server.call('/profile', { token: session.access_token })).status).toBe(401);
  const { data: renewed } = await auth.refreshSession();
  expect((await server.call('/profile', { token: renewed.session!.access_token })).status).toBe(200);
  // The answer got lost, and the client asks again with what it has.
  const { data: again } = await auth.refreshSession({ refresh_token: session.refresh_token });
  await auth.refreshSession(again.session!);

  later(3700);
  const stolen = await server.client().auth.refreshSession(session);
  expect(stolen.error?.code).toBe('refresh_token_already_used');
  expect((await auth.refreshSession()).error?.code).toBe('refresh_token_not_found');
  clock.mockRestore();
});

test('signing out ends the session at once, and only what it should', async () => {
  const [phoneApp, tablet] = [await signedIn(), await signedIn()];
  const statusOf = async ({ session }: typeof phoneApp) =>
    (await server.call('/profile', { token: session.access_token })).status;
  await phoneApp.auth.signOut({ scope: 'local' });
  expect([await statusOf(phoneApp), await statusOf(tablet)]).toEqual([401, 200]);
  await tablet.auth.signOut();
  expect(await statusOf(tablet)).toBe(401);
});

test('a login alone changes no password: that takes the old one, or the mail to the address', async () => {
  const { auth } = await signedIn();
  const change = (old?: string) => auth.updateUser({ password: `${password}!`, current_password: old });
  expect((await change()).error?.code).toBe('reauthentication_needed');
  expect((await change('a-guess')).error?.code).toBe('reauthentication_needed');
  expect((await change(password)).error).toBeNull();
  expect((await auth.updateUser({ password, current_password: `${password}!` })).error).toBeNull();
});

test('a code serves where it was asked for, whatever others ask for and guess', async () => {
  const ask = (device: string, path: string, body: object) =>
    fetch(`${server.url}/auth/v1/${path}`, {
      method: 'POST',
      headers: { 'x-anon-id': device },
      body: JSON.stringify({ phone, ...body }),
    });
  const stranger = randomUUID();
  expect((await ask(stranger, 'otp', {})).status).toBe(200);
  expect((await ask(OWN_DEVICE, 'otp', {})).status).toBe(200);
  const token = server.lastMessage(phone)!.code!;
  for (let guess = 0; guess < 6; guess += 1) await ask(stranger, 'verify', { token: String(guess) });
  expect((await ask(stranger, 'verify', { token })).status).toBe(403);
  expect((await ask(OWN_DEVICE, 'verify', { token })).status).toBe(200);
});

test('fifty new phones behind one address get in at once', async () => {
  const statuses = await Promise.all(
    Array.from({ length: 50 }, () => signInFrom(randomUUID()).then((r) => r.status)),
  );
  expect(new Set(statuses)).toEqual(new Set([200]));
});

test('a recovery link hands this app alone a session, which sets the password and ends', async () => {
  const { auth } = server.client();
  await auth.resetPasswordForEmail(email, { redirectTo: 'http://127.0.0.1:1/reset-password' });
  const link = server.lastMessage(email)!.link!;
  const target = (await fetch(link, { redirect: 'manual' })).headers.get('location')!;
  expect(target).toMatch(`${server.url}/reset-password#`);

  const fragment = Object.fromEntries(new URLSearchParams(new URL(target).hash.slice(1)));
  expect(fragment.type).toBe('recovery');
  const { data } = await auth.setSession(fragment as { access_token: string; refresh_token: string });
  expect(data.user?.email).toBe(email);
  expect((await server.call('/profile', { token: fragment.access_token })).status).toBe(401);
  expect((await auth.refreshSession()).error?.code).toBe('refresh_token_not_found');
  await auth.setSession(fragment as { access_token: string; refresh_token: string });
  expect((await auth.updateUser({ password: 'a-new-secret' })).error).toBeNull();
  expect((await auth.updateUser({ password: 'another-one' })).error).not.toBeNull();
  const old = await server.client().auth.signInWithPassword({ email, password });
  expect(old.error?.message).toBe('Invalid login credentials');

  const second = await fetch(link, { redirect: 'manual' });
  expect(second.headers.get('location')).toMatch('#error=');
});

test('whoever tries many passwords keeps out no device that was here before', async () => {
  const tries = Array.from({ length: 32 }, () =>
    server.client().auth.signInWithPassword({ email, password: 'a-guess' }),
  );
  const codes = (await Promise.all(tries)).map(({ error }) => error?.code);
  expect(codes).toContain('over_request_rate_limit');
  expect((await signInFrom(OWN_DEVICE)).status).toBe(400);
  expect((await signInFrom(randomUUID())).status).toBe(429);
  const asSomebodyElse = { authorization: `Bearer ${await server.signIn('13900000010')}` };
  expect((await signInFrom(randomUUID(), asSomebodyElse)).status).toBe(429);
});

test('nobody learns which numbers of a long list have an account', async () => {
  const askFor = (number: string) =>
    fetch(`${server.url}/auth/v1/otp`, {
      method: 'POST',
      body: JSON.stringify({ phone: number, create_user: false }),
    });
  const unknown = (index: number) => askFor(String(13_700_000_000 + index));
  expect((await unknown(0)).status).toBe(422);
  await Promise.all(Array.from({ length: 99 }, (_, index) => unknown(1 + index)));
  expect((await unknown(100)).status).toBe(200);
});
