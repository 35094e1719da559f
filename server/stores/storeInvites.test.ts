/*
 * Checks over HTTP how people come to belong to a store: by invite, by creating one in the app, or
 * by having registered one on a mirror with the same phone number. Each signed-in user is a
 * function that sends requests under their own session. The server lives through all tests, and
 * with it the count of wrong invite codes, so the tests depend on their order.
 */
import { SAMPLE_USER } from '../sampleUser';
import { startTestServer } from '../testing/startTestServer';

let server: Awaited<ReturnType<typeof startTestServer>>;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.remove());

/** A user of the phone app, who asks about stores. */
async function signIn(phone: string) {
  const headers = { 'x-session': await server.signIn(phone) };
  return async (path: string, body?: object) => {
    const init = body && { method: 'POST', body: JSON.stringify(body) };
    const response = await fetch(`${server.url}/api/v1/store-members${path}`, { ...init, headers });
    return { status: response.status, data: (await response.json()).data };
  };
}

test('an invite admits one person as staff, who cannot invite others', async () => {
  const owner = await signIn(SAMPLE_USER.phone);
  const [colleague, stranger] = [await signIn('13900000021'), await signIn('13900000022')];
  const [store] = (await owner('/mine')).data.stores;
  const invite = { store_id: store.store_id };
  // Someone outside the store gets 409, whereas a member without the right to invite gets 403
  // below.
  expect((await stranger('/invite', invite)).status).toBe(409);

  const { code } = (await owner('/invite', invite)).data;
  await colleague('/join', { code });
  // The colleague sees exactly the owner's entry, with only the role changed.
  expect((await colleague('/mine')).data.stores).toEqual([{ ...store, role: 'staff' }]);
  expect((await colleague('/invite', invite)).status).toBe(403);
  // takeInvite removed the code when the colleague joined. This failure also counts as the first
  // wrong attempt for the next test.
  expect((await stranger('/join', { code })).status).toBe(410);
});

test('nobody guesses their way into a store, whatever account they use', async () => {
  const [guesser, other] = [await signIn('13900000024'), await signIn('13900000025')];
  const guess = async (as: typeof guesser) => (await as('/join', { code: 'ABCD1234' })).status;
  // 98 wrong guesses and the stranger's one above make 99 of the 100 allowed. The next guess is
  // the hundredth and still gets 410; after it the other account gets 429, because attempts are
  // counted by network and not by user.
  await Promise.all(Array.from({ length: 98 }, () => guess(guesser)));
  expect([await guess(guesser), await guess(other)]).toEqual([410, 429]);
});

test('a phone number has one store', async () => {
  const owner = await signIn('13900000023');
  const create = async (store_name: string) => (await owner('/create', { store_name })).data;
  const { store } = await create('澄岚堂 · 西湖店');
  // A second name neither renames the store nor adds another one.
  expect(await create('另一家')).toEqual({ store, reused: true });
  expect((await owner('/mine')).data.stores).toMatchObject([{ store_id: store.id, role: 'owner' }]);
});

test('a store that was registered on a mirror waits in the app for its phone number', async () => {
  const phone = '13900000024';
  // Sends no session: the mirror proves the phone number by the code from the message, and no app
  // user is involved yet.
  const register = async (path: string, body: object) =>
    fetch(`${server.url}/api/v1/store-auth${path}`, { method: 'POST', body: JSON.stringify(body) });
  await register('/send-code', { phone, purpose: 'register' });
  await register('/register', {
    phone,
    code: server.lastMessage(phone)!.code,
    store_name: '澄岚堂 · 滨江店',
  });
  // Signs in only after the registration, so the store must be found by the phone number.
  const owner = await signIn(phone);
  expect((await owner('/mine')).data.stores).toMatchObject([
    { store_name: '澄岚堂 · 滨江店', role: 'owner' },
  ]);
});
