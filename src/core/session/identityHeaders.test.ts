import { kv } from '@/core/storage/kv';

import { getAnonId } from './anonId';
import { upcomingSupabase } from './authClient';
import { clearSessionProbe, identityHeaders, SessionExpiredError } from './identityHeaders';

jest.mock('./authClient', () => ({ upcomingSupabase: jest.fn() }));

const getSession = jest.fn();

function clientAnswers(token: string | undefined, afterMs = 0) {
  getSession.mockImplementation(async () => {
    await new Promise((resolve) => setTimeout(resolve, afterMs));
    return { data: { session: token ? { access_token: token } : null }, error: null };
  });
}

async function sessionSent(callersToken?: string) {
  const headers = identityHeaders(callersToken);
  await jest.advanceTimersByTimeAsync(3000);
  return (await headers)['x-session'];
}

beforeAll(() => kv.set('chenglan_anon_id', 'abc'));

beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(upcomingSupabase).mockResolvedValue({ auth: { getSession } } as never);
  getSession.mockReset();
  clearSessionProbe();
});

test('a burst of requests asks the client once', async () => {
  clientAnswers('fresh', 100);
  expect(await Promise.all([sessionSent('old'), sessionSent()])).toEqual(['fresh', 'fresh']);
  expect(getSession).toHaveBeenCalledTimes(1);
});

test('a token whose session has ended is refused; a request without one goes out anonymously', async () => {
  clientAnswers(undefined);
  const refused = expect(identityHeaders('old')).rejects.toBeInstanceOf(SessionExpiredError);
  await jest.advanceTimersByTimeAsync(0);
  await refused;
  expect(await sessionSent()).toBeUndefined();
});

test('a slow client holds nobody up, and its late answer serves the next request', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => {});
  clientAnswers('fresh', 5000);
  expect(await sessionSent('old')).toBe('old');
  await jest.advanceTimersByTimeAsync(2000);
  expect(await sessionSent('old')).toBe('fresh');
  expect(warn).toHaveBeenCalledTimes(1);
});

test('while the client is still being loaded, requests carry the token of the stored session', async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  jest.mocked(upcomingSupabase).mockReturnValue(new Promise(() => {}));
  clearSessionProbe('stored');
  expect((await identityHeaders())['x-session']).toBe('stored');
  await jest.advanceTimersByTimeAsync(2000);
  expect(await sessionSent()).toBe('stored');
});

test('an answer from before the sign-out does not bring the old token back', async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  clientAnswers('old', 5000);
  await sessionSent();
  clearSessionProbe();
  await jest.advanceTimersByTimeAsync(2000);
  clientAnswers(undefined);
  expect(await sessionSent()).toBeUndefined();
});

test('a damaged installation id is replaced for good', async () => {
  const id = await getAnonId();
  expect(id).toMatch(/^[0-9a-f]{8}-[0-9a-f]{4}-4[0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/);
  expect(await kv.get('chenglan_anon_id')).toBe(id);
});
