import type { SessionState } from './sessionKeeper';

// The device's store and the service outlive a run of the app; everything else is loaded anew for each.
const mockStore = new Map<string, string>();
let mockIsFull = false;
jest.mock('@react-native-async-storage/async-storage', () => ({
  __esModule: true,
  default: {
    getItem: async (key: string) => mockStore.get(key) ?? null,
    setItem: async (key: string, value: string) => {
      if (mockIsFull) throw new Error('no room');
      mockStore.set(key, value);
    },
    removeItem: async (key: string) => void mockStore.delete(key),
    getAllKeys: async () => [...mockStore.keys()],
  },
}));
jest.mock('@/core/storage/secretKv', () => jest.requireActual('@/core/storage/secretKv.web'));

const SESSION_KEY = 'sb-127-auth-token';
const ACTIVE_KEY = 'chenglan:last_active_at';
const LIFE_KEY = 'resource:life-archive/overview';
const HOUR = 3_600_000;
const DAY = 24 * HOUR;

const sessionOf = (userId: string, endsInMs: number, token = `${userId}-token`) => ({
  access_token: token,
  refresh_token: `${token}-refresh`,
  token_type: 'bearer',
  expires_in: 3600,
  expires_at: Math.round((Date.now() + endsInMs) / 1000),
  user: { id: userId },
});

type Answer = { status: number; body: object; afterMs?: number } | 'offline';

/** What the service answers to a renewal or a sign-in; "offline" cuts off every request. */
let tokenAnswer: Answer;
let requests: string[];
const stops: (() => void)[] = [];

async function service(url: string, init?: RequestInit) {
  if (tokenAnswer === 'offline') throw new TypeError('Failed to fetch');
  requests.push(new URL(url).pathname + new URL(url).search);
  if (url.includes('/records')) {
    const of = new Headers(init?.headers).get('x-session');
    return new Response(JSON.stringify({ of }), { status: of === 'fresh' ? 200 : 401 });
  }
  const { status, body, afterMs = 0 } = url.includes('/token') ? tokenAnswer : { status: 200, body: {} };
  if (afterMs) await new Promise((resolve) => setTimeout(resolve, afterMs));
  return new Response(JSON.stringify(body), { status });
}

/** The app from its start on, until the test ends. */
function run() {
  jest.resetModules();
  const { createSessionKeeper } = jest.requireActual<typeof import('./sessionKeeper')>('./sessionKeeper');
  const { identityHeaders } = jest.requireActual<typeof import('./identityHeaders')>('./identityHeaders');
  const { getSupabase } = jest.requireActual<typeof import('./authClient')>('./authClient');
  const operations = jest.requireActual<typeof import('./authOperations')>('./authOperations');
  const { callServer } =
    jest.requireActual<typeof import('../requests/callServer')>('../requests/callServer');
  // The runtime, loaded anew, has put its own in this place.
  globalThis.fetch = service as typeof fetch;
  const state: Partial<SessionState> = {};
  const keeper = createSessionKeeper((change) => Object.assign(state, change));
  stops.push(keeper.start());
  return { state, signOut: keeper.signOut, identityHeaders, callServer, getSupabase, ...operations };
}

const settle = (ms = 0) => jest.advanceTimersByTimeAsync(ms);

beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2026-06-01T08:00:00Z') });
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  mockStore.clear();
  mockIsFull = false;
  mockStore.set(LIFE_KEY, '{"value":{}}');
  mockStore.set('chenglan.personal.v1', JSON.stringify({ owner: 'ann', keys: [LIFE_KEY] }));
  requests = [];
  tokenAnswer = { status: 200, body: {} };
});

afterEach(() => {
  stops.splice(0).forEach((stop) => stop());
  jest.useRealTimers();
});

test('a start without a network keeps the stored session, its token long past its end', async () => {
  mockStore.set(SESSION_KEY, JSON.stringify(sessionOf('ann', -HOUR)));
  tokenAnswer = 'offline';
  const { state, identityHeaders } = run();
  await settle();
  expect(state).toMatchObject({ isInitialized: true, session: { user: { id: 'ann' } } });

  await settle(60_000);
  expect(state.session?.user.id).toBe('ann');
  const headers = identityHeaders('ann-token');
  await settle(3000);
  expect(await headers).toMatchObject({ 'x-session': 'ann-token' });
  expect(mockStore.has(LIFE_KEY)).toBe(true);
});

test.each([
  {
    name: 'is renewed',
    answer: { status: 200, body: sessionOf('ann', HOUR, 'fresh') },
    token: 'fresh',
    kept: true,
  },
  {
    name: 'was revoked',
    answer: { status: 400, body: { error_code: 'refresh_token_not_found' } },
    kept: false,
  },
])('a stored session that $name', async ({ answer, token, kept }) => {
  mockStore.set(SESSION_KEY, JSON.stringify(sessionOf('ann', -HOUR)));
  tokenAnswer = answer;
  const { state } = run();
  await settle(1000);
  expect(state.session?.access_token).toBe(token);
  expect(mockStore.has(LIFE_KEY)).toBe(kept);
});

test('a damaged session is none, for the client too', async () => {
  const error = jest.spyOn(console, 'error').mockImplementation(() => {});
  mockStore.set(SESSION_KEY, JSON.stringify({ ...sessionOf('ann', HOUR), refresh_token: null, user: null }));
  const { state } = run();
  await settle(1000);
  expect(state).toMatchObject({ isInitialized: true, session: null });
  expect(error).not.toHaveBeenCalled();
});

test.each([
  { idle: 20 * DAY, stays: true },
  { idle: 20 * DAY + 1, stays: false },
])('after $idle ms away the session stays: $stays', async ({ idle, stays }) => {
  mockStore.set(SESSION_KEY, JSON.stringify(sessionOf('ann', HOUR)));
  mockStore.set(ACTIVE_KEY, String(Date.now() - idle));
  const { state } = run();
  await settle(1000);
  expect(state.session !== null).toBe(stays);
  expect(mockStore.has(SESSION_KEY)).toBe(stays);
  expect(mockStore.has(LIFE_KEY)).toBe(stays);
});

test.each([
  { endsIn: HOUR, network: 'up' },
  { endsIn: HOUR, network: 'down' },
  { endsIn: -HOUR, network: 'down' },
])('signing out lasts: token ends in $endsIn ms, network $network', async ({ endsIn, network }) => {
  mockStore.set(SESSION_KEY, JSON.stringify(sessionOf('ann', endsIn)));
  if (network === 'down') tokenAnswer = 'offline';
  const { state, signOut, identityHeaders } = run();
  await settle(100);
  const earlierRequest = identityHeaders();
  const signedOut = signOut();
  expect(state).toMatchObject({ session: null, lastSignOutAt: Date.now() });
  await settle(100);
  await signedOut;
  expect(requests.includes('/auth/v1/logout?scope=local')).toBe(network === 'up');

  const laterRequest = identityHeaders();
  await settle(3000);
  await earlierRequest;
  expect(await laterRequest).not.toHaveProperty('x-session');
  expect(mockStore.has(LIFE_KEY)).toBe(false);

  const next = run();
  await settle(60_000);
  expect(next.state).toMatchObject({ isInitialized: true, session: null });
});

test('while a login is being renewed its user asks with the old token, and once more with the new one', async () => {
  mockStore.set(SESSION_KEY, JSON.stringify(sessionOf('ann', -HOUR)));
  const renewed = sessionOf('ann', HOUR, 'fresh');
  // By the clock of the service, which this phone does not share.
  tokenAnswer = {
    status: 200,
    body: { ...renewed, expires_at: renewed.expires_at - 5 * 3600 },
    afterMs: 5000,
  };
  const { callServer } = run();
  await settle(100);
  const answer = callServer('records');
  await settle(10_000);
  expect(await answer).toEqual({ of: 'fresh' });
  await settle(60_000);
  expect(await callServer('records')).toEqual({ of: 'fresh' });
  expect(requests.filter((path) => path.includes('/token'))).toHaveLength(1);
});

test('somebody whose login cannot be renewed is no guest to the community either', async () => {
  mockStore.set(SESSION_KEY, JSON.stringify(sessionOf('ann', -HOUR)));
  tokenAnswer = { status: 503, body: {} };
  const { getSupabase } = run();
  await settle(100);
  const messages = Promise.resolve(getSupabase().from('messages').select());
  await settle(60_000);
  expect(await messages).toMatchObject({ status: 0, data: null });
  expect(requests.filter((path) => path.includes('/rest/'))).toEqual([]);
});

test('what one user began is neither sent nor answered in the name of the next', async () => {
  mockStore.set(SESSION_KEY, JSON.stringify(sessionOf('ann', HOUR, 'refused')));
  const { callServer, signOut, signInWithEmail } = run();
  await settle(100);
  tokenAnswer = 'offline';
  const writing = callServer('records', { body: { mood: 'calm' } });
  const told = expect(writing).rejects.toMatchObject({ name: 'AbortError' });
  void signOut();
  tokenAnswer = { status: 200, body: sessionOf('ben', HOUR) };
  requests = [];
  await signInWithEmail('ben@example.com', 'secret');
  await settle(5000);
  await told;
  expect(requests.filter((path) => path.includes('/records'))).toEqual([]);
});

test('the next user finds nothing of the last, and their first request carries their token', async () => {
  mockStore.set(SESSION_KEY, JSON.stringify(sessionOf('ann', HOUR)));
  const { state, signInWithEmail, identityHeaders } = run();
  await settle(100);
  expect(await identityHeaders()).toMatchObject({ 'x-session': 'ann-token' });

  tokenAnswer = { status: 200, body: sessionOf('ben', HOUR) };
  expect((await signInWithEmail('ben@example.com', 'secret')).error).toBeUndefined();
  expect(state.session?.user.id).toBe('ben');
  await settle();
  expect(mockStore.has(LIFE_KEY)).toBe(false);
  expect(await identityHeaders()).toMatchObject({ 'x-session': 'ben-token' });
});

test('on a device without room one can still sign in', async () => {
  mockIsFull = true;
  tokenAnswer = { status: 200, body: sessionOf('ann', HOUR) };
  const { state, signInWithEmail, identityHeaders } = run();
  await settle(100);
  expect((await signInWithEmail('ann@example.com', 'secret')).error).toBeUndefined();
  expect(state.session?.user.id).toBe('ann');
  await settle(3000);
  expect(await identityHeaders()).toMatchObject({ 'x-session': 'ann-token' });
});

test('without a client the stored session stays on screen and the login says what to do', async () => {
  mockStore.set(SESSION_KEY, JSON.stringify(sessionOf('ann', HOUR)));
  const createClient = jest.fn(() => {
    throw new Error('no client');
  });
  jest.doMock('@supabase/supabase-js', () => ({ createClient }));
  const { state, signInWithEmail } = run();
  await settle(1499);
  expect(state.bootstrapError).toBeUndefined();
  await settle(1);
  expect(createClient).toHaveBeenCalledTimes(2);
  expect(state).toMatchObject({ bootstrapError: 'network', session: { user: { id: 'ann' } } });
  const { error } = await signInWithEmail('ann@example.com', 'secret');
  expect(error?.message).toBe('登录服务未就绪，请检查网络后重启应用重试');
  jest.dontMock('@supabase/supabase-js');
});
