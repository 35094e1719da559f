import { currentSession, ensureFreshSession, setSession } from './storeLogin';
import { VirozaApiError } from './storeRequest';
import { loadSession, type StoreSession } from './storeSession';

jest.mock('@/core/storage/secretKv', () => jest.requireActual('@/core/storage/secretKv.web'));

const fetch = jest.fn();
beforeEach(() => {
  globalThis.fetch = fetch.mockReset();
});

const HOUR_MS = 3_600_000;
const login = (fields: Partial<StoreSession> = {}): StoreSession => ({
  session: 'old',
  account: { id: 's1', storeName: '澄岚堂' },
  deviceId: 'mir_1',
  at: 0,
  expiresAt: Date.now() + HOUR_MS,
  refreshToken: 'r1',
  ...fields,
});
const renewed = () =>
  new Response(
    JSON.stringify({ code: 0, data: { session: 'new', ttl_ms: 24 * HOUR_MS, refresh_token: 'r2' } }),
  );

test('all who need a fresh login share one renewal, which spends the refresh token once', async () => {
  const old = login();
  await setSession(old);
  fetch.mockImplementation(async () => renewed());
  const [first, second] = await Promise.all([ensureFreshSession(old), ensureFreshSession(old)]);
  expect(fetch).toHaveBeenCalledTimes(1);
  expect(fetch.mock.calls[0][1].headers).toMatchObject({ 'x-store-refresh-token': 'r1' });
  expect(second).toBe(first);
  expect(await loadSession()).toMatchObject({ session: 'new', refreshToken: 'r2', account: old.account });
});

test('a log-out stands although a renewal was on its way', async () => {
  const old = login();
  await setSession(old);
  let answer = (_: Response) => {};
  fetch.mockReturnValue(new Promise<Response>((resolve) => (answer = resolve)));
  const renewal = ensureFreshSession(old);
  await setSession(null);
  answer(renewed());
  await renewal;
  expect([await currentSession(), await loadSession()]).toEqual([null, null]);
});

test('a login is renewed when it soon ends, and kept while nobody can renew it', async () => {
  const lasting = login({ expiresAt: Date.now() + 3 * HOUR_MS });
  const ageless = login({ expiresAt: undefined });
  expect(await ensureFreshSession(lasting)).toBe(lasting);
  expect(await ensureFreshSession(ageless)).toBe(ageless);
  expect(fetch).not.toHaveBeenCalled();

  const over = login({ expiresAt: Date.now() - 1 });
  fetch.mockRejectedValueOnce(new TypeError('offline'));
  expect(await ensureFreshSession(over)).toBe(over);
  fetch.mockResolvedValueOnce(new Response('{"code":"STORE_REFRESH_INVALID"}', { status: 401 }));
  await expect(ensureFreshSession(over)).rejects.toMatchObject({ code: 'UNAUTHORIZED' });
  await expect(ensureFreshSession({ ...over, refreshToken: undefined })).rejects.toThrow(VirozaApiError);
});
