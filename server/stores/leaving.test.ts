/*
 * Drives a test server over HTTP through the life of one mirror in one store. An owner and a clerk
 * each let the counter mirror in, the owner dismisses the clerk, and later releases the mirror
 * itself. Everything gained along the way (sessions, refresh tokens, a device credential, an
 * unused invite) is collected first and tried again afterwards. The steps build on each other's
 * server state, so their order matters.
 */
import { SAMPLE_USER } from '../sampleUser';
import { startTestServer } from '../testing/startTestServer';

let server: Awaited<ReturnType<typeof startTestServer>>;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.remove());

type Headers = Record<string, string>;

async function ask(path: string, body?: object, headers: Headers = {}) {
  // Without a body this is undefined, and spreading undefined adds nothing, so fetch falls back to
  // GET.
  const init = body && { method: 'POST', body: JSON.stringify(body) };
  const response = await fetch(`${server.url}/api/v1${path}`, { ...init, headers });
  return { status: response.status, data: (await response.json()).data };
}
const signIn = async (phone: string): Promise<Headers> => ({ 'x-session': await server.signIn(phone) });

/** A mirror without a login shows its code, which a phone confirms. */
async function letIn(deviceId: string, phone: Headers, storeId: string) {
  const { ticket } = (await ask('/viroza-auth/init', { purpose: 'bind_device', device_id: deviceId })).data;
  const { status } = await ask('/viroza-auth/confirm', { ticket, store_id: storeId }, phone);
  // A refused confirmation leaves the ticket pending, so there is nothing to exchange and callers
  // get the status alone.
  if (status !== 200) return { status };
  const { data } = await ask('/viroza-auth/exchange', { ticket, device_id: deviceId });
  return { status, session: { 'x-store-session': data.session }, refresh: data.refresh_token };
}

const renew = (deviceId: string, refresh = '') =>
  ask('/store-session/refresh', { device_id: deviceId }, { 'x-store-refresh-token': refresh });

test('whoever leaves a store loses it at once, and its other mirrors work on', async () => {
  const owner = await signIn(SAMPLE_USER.phone);
  const clerk = await signIn('13900000031');
  const [{ store_id: storeId }] = (await ask('/store-members/mine', undefined, owner)).data.stores;
  const invite = async () => (await ask('/store-members/invite', { store_id: storeId }, owner)).data.code;
  await ask('/store-members/join', { code: await invite() }, clerk);

  const [counter, home] = ['mir_ofthecounter0000', 'mir_ofthehome0000000'];
  // Staff cannot bring a new mirror into the store. The clerk succeeds at the counter below only
  // because the owner has bound that one first.
  expect((await letIn(home, clerk, storeId)).status).toBe(403);
  const atCounter = await letIn(counter, owner, storeId);
  // After a log-out, staff let the store's own mirror in again.
  const byClerk = await letIn(counter, clerk, storeId);
  const credential = (await ask('/store-devices/credential', { device_id: counter }, byClerk.session)).data;

  const access = (await ask(`/store-members/stores/${storeId}/access`, undefined, owner)).data;
  // The order matters too: the clerk is taken from index 1 just below.
  expect(access.members.map(({ role }: { role: string }) => role)).toEqual(['owner', 'staff']);
  const { user_id } = access.members[1];
  // Issued before the dismissal and never used, so that its refusal below shows endInvites at work
  // and not a spent code.
  const unused = await invite();
  const dismiss = (by: Headers) => ask('/store-members/dismiss', { store_id: storeId, user_id }, by);
  // The entries run in turn, so the clerk's refused attempt comes while the membership still
  // stands.
  expect([(await dismiss(clerk)).status, (await dismiss(owner)).status]).toEqual([403, 200]);

  const customers = (session?: Headers) => ask('/store-customers', undefined, session);
  expect((await customers(byClerk.session)).status).toBe(401);
  expect((await renew(counter, byClerk.refresh)).status).toBe(401);
  const asMirror = { 'x-store-device-cred': credential.credential };
  // The signature and time of this credential still hold; it fails because the login named in it
  // is gone.
  expect((await ask('/viroza-auth/init', { purpose: 'grant' }, asMirror)).status).toBe(401);
  expect((await letIn(counter, clerk, storeId)).status).toBe(409);
  expect((await ask('/store-members/join', { code: unused }, clerk)).status).toBe(410);
  // endLogins was given the clerk's id here, so the login that the owner allowed on the same
  // mirror survives.
  expect((await customers(atCounter.session)).status).toBe(200);

  const [mirror] = access.devices;
  expect(mirror.device_id).toBe(counter);
  const release = { store_id: storeId, binding_id: mirror.id };
  expect((await ask('/store-members/release', release, clerk)).status).toBe(409);
  await ask('/store-members/release', release, owner);
  // A release ends logins without naming a member, which takes the owner's as well.
  expect((await customers(atCounter.session)).status).toBe(401);
  expect((await renew(counter, atCounter.refresh)).status).toBe(401);
  // Bound anew, it does not get its former logins back.
  expect((await letIn(counter, owner, storeId)).status).toBe(200);
  // With the binding back, isBoundTo holds again for this mirror. Only the removal of the login
  // records keeps the old refresh token from working.
  expect((await renew(counter, atCounter.refresh)).status).toBe(401);
});
