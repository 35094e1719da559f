/*
 * Tests stores partly through the HTTP API and partly by calling the store functions directly.
 * Both work on the same data, because the test opens a second connection to the database in the
 * server's data directory. That lets a test sign a mirror in without a phone or a code and then
 * use the session over HTTP. Lookups of places are checked here as well.
 */
import { openDatabase } from '../core/database';
import { openRecords } from '../core/records';
import { startTestServer } from '../testing/startTestServer';
import { createStore } from './stores';
import { renewStoreSession, startStoreSession } from './storeSessions';

let server: Awaited<ReturnType<typeof startTestServer>>;
let db: ReturnType<typeof openDatabase>;
let records: ReturnType<typeof openRecords>;
beforeAll(async () => {
  server = await startTestServer();
  db = openDatabase(server.dataDir);
  records = openRecords(db);
});
afterAll(async () => {
  db.close();
  await server.remove();
});

/**
 * Store "a" gets the mirror "mir_a". No such store has to exist: memberId defaults to null, so
 * findLogin checks the binding but no membership.
 */
const signIn = (storeId: string) => startStoreSession(records, { storeId, deviceId: `mir_${storeId}` });

async function ask(path: string, { session = '', ...init }: RequestInit & { session?: string } = {}) {
  const headers = { 'x-store-session': session };
  const response = await fetch(`${server.url}/api/v1${path}`, { ...init, headers });
  return { status: response.status, reply: await response.json() };
}

test('a store finds its customers on every mirror, and no other store does', async () => {
  const [{ session }, stranger] = [signIn('a'), signIn('b').session];
  const push = (name: string) =>
    ask('/store-customers', { session, method: 'POST', body: JSON.stringify({ local_id: 'c1', name }) });
  // Both pushes carry the local id "c1", so the second renames the customer and the list below
  // holds one entry.
  await push('沈知微');
  const { customer } = (await push('沈知微女士')).reply.data;

  const seen = async (token: string) => (await ask('/store-customers', { session: token })).reply.data;
  // This is a further login on the same mirror; the earlier session stays valid beside it.
  expect(await seen(signIn('a').session)).toEqual({
    customers: [customer],
    removed: [],
    joined: [],
    now: expect.any(String),
  });
  expect(await seen(stranger)).toMatchObject({ customers: [], removed: [] });
  expect((await ask('/store-customers')).status).toBe(401);

  const { reply } = await ask('/store-customers', {
    session,
    method: 'POST',
    body: JSON.stringify({ local_id: 'c2', name: '沈女士' }),
  });
  const double = reply.data.customer.id;
  // With "into" the deletion is a merge: the double appears under "joined" with the customer that
  // replaced it, and not under "removed".
  await ask(`/store-customers/${double}?into=c1`, { session, method: 'DELETE' });
  expect(await seen(session)).toMatchObject({ removed: [], joined: [{ id: double, into: 'c1' }] });

  const remove = (token: string) =>
    ask(`/store-customers/${customer.id}`, { session: token, method: 'DELETE' });
  // The status is not looked at; what counts is that the customer is still in the list of its own
  // store.
  await remove(stranger);
  expect((await seen(session)).customers).toHaveLength(1);
  await remove(session);
  expect(await seen(session)).toMatchObject({ customers: [], removed: [customer.id] });
});

test('a customer learns the name of a store from the service, and of no store that does not exist', async () => {
  const { id } = createStore(records, { store_name: '听雨轩', phone: '13700000003' });
  const named = await ask(`/store-members/stores/${id}`);
  // An exact match, so the phone number given above must not show up in the reply.
  expect(named.reply.data).toEqual({ store_id: id, store_name: '听雨轩' });
  expect((await ask('/store-members/stores/unknown-store')).status).toBe(404);
});

test('a login is renewed by its own mirror, also long after the reply got lost, until the mirror has got one', async () => {
  const { refresh_token } = signIn('a');
  const renew = (token: string, deviceId = 'mir_a') => renewStoreSession(records, token, deviceId);
  // A refused attempt from another mirror changes nothing, and the token still works for its own
  // mirror next.
  expect(() => renew(refresh_token, 'mir_b')).toThrow('登录状态已失效');
  // The result is dropped, as if the reply got lost. The login now holds a new refresh token and
  // keeps the hash of this one as formerRefresh.
  renew(refresh_token);
  const monthsLater = Date.now() + 90 * 86_400_000;
  const clock = jest.spyOn(Date, 'now').mockImplementation(() => monthsLater);
  // The old token matches formerRefresh, and toRenew looks at no expiry, so 90 days make no
  // difference.
  const { session } = renew(refresh_token);
  // Using the new session shows that the reply arrived, whereupon storeOf clears formerRefresh.
  // The old token then matches neither hash and is refused below.
  expect((await ask('/store-customers', { session })).status).toBe(200);
  expect(() => renew(refresh_token)).toThrow('登录状态已失效');
  clock.mockRestore();
});

test('places are found by region, city and county', async () => {
  const provinces = (await ask('/regions/china/provinces')).reply.data;
  expect([provinces.length, provinces[0]]).toEqual([34, { name: '北京市', initial: 'B' }]);
  const cities = await ask(`/regions/china/provinces/${encodeURIComponent('浙江省')}/cities`);
  expect(cities.reply.data).toContainEqual({ name: '杭州市', initial: 'H' });

  const search = async (name: string) =>
    (await ask(`/weather/v1/search?name=${encodeURIComponent(name)}`)).reply.results?.[0];
  // A province and a place separated by a space are accepted as one name.
  expect(await search('青海省 玉树藏族自治州')).toMatchObject({ admin1: '青海省', elevation: 3690 });
  // The short name without its suffix is enough to find the district.
  expect((await search('余杭')).name).toBe('余杭区');
  // An unknown place gives undefined here, whether the reply has an empty list or none.
  expect(await search('亚特兰蒂斯')).toBeUndefined();
});
