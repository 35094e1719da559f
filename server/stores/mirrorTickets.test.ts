/*
 * Follows tickets from the mirror that opens them, through the phone that confirms them, to what
 * the mirror may then do. A binding ticket is exchanged once for a store session, while a grant
 * ticket is read repeatedly until it ends by time, by revocation or by deletion of the customer's
 * data. The tests share one server and mostly one mirror, which stays bound to the sample user's
 * store from the second test on. Logging it in again is harmless, because bindDevice accepts a
 * device that the same store already has.
 */
import { SAMPLE_USER } from '../sampleUser';
import { startTestServer } from '../testing/startTestServer';

let server: Awaited<ReturnType<typeof startTestServer>>;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.remove());

const MIRROR = 'mir_mxzk53as8f2k1q9z';

async function ask(path: string, body?: object, headers: Record<string, string> = {}) {
  const init = body && { method: 'POST', body: JSON.stringify(body) };
  const response = await fetch(`${server.url}/api/v1${path}`, { ...init, headers });
  const { data, msg } = await response.json();
  return { status: response.status, data, msg };
}

const signIn = async (phone: string) => ({ 'x-session': await server.signIn(phone) });

const openTicket = async (body: object, headers?: Record<string, string>) =>
  (await ask('/viroza-auth/init', body, headers)).data.ticket as string;
/**
 * The device defaults to the mirror that opened the ticket, so a test names another one only to be
 * refused.
 */
const exchange = (ticket: string, deviceId = MIRROR, headers?: Record<string, string>) =>
  ask('/viroza-auth/exchange', { ticket, device_id: deviceId }, headers);

/** The store's own login on a mirror. */
async function logIn(deviceId: string) {
  const { phone } = SAMPLE_USER;
  await ask('/store-auth/send-code', { phone });
  // The code is read from the last message to this number, so the request for it has to be
  // finished first.
  const { code } = server.lastMessage(phone)!;
  const { session, account } = (await ask('/store-auth/login', { phone, code, device_id: deviceId })).data;
  return { storeId: account.id as string, headers: { 'x-store-session': session as string } };
}

test('a ticket logs in its own mirror, once, after a member of the store has confirmed it', async () => {
  const [owner, stranger] = [await signIn(SAMPLE_USER.phone), await signIn('13900000009')];
  // A different mirror logs in, just to learn the store's id. MIRROR has to get its own login
  // through the ticket.
  const { storeId } = await logIn('mir_ofthecounter0000');

  const ticket = await openTicket({ purpose: 'bind_device', device_id: MIRROR });
  // Still pending, which confirmedTicket answers with 409 so that the mirror can ask again; 410
  // would mean that the ticket is lost.
  expect((await exchange(ticket)).status).toBe(409);
  // Whoever sees the QR code can ask for the status. The device id must stay out of it, since the
  // exchange compares that id to recognise the mirror.
  expect(JSON.stringify(await ask(`/viroza-auth/status?ticket=${ticket}`))).not.toContain(MIRROR);

  const confirm = (headers: Record<string, string>) =>
    ask('/viroza-auth/confirm', { ticket, duration: 'once', store_id: storeId }, headers);
  // The stranger goes first: a refusal must leave the ticket pending for the owner to confirm.
  expect([(await confirm(stranger)).status, (await confirm(owner)).status]).toEqual([409, 200]);

  // The wrong device is refused before takeTicket marks the ticket as used, so the right mirror
  // can still exchange it next.
  expect((await exchange(ticket, 'mir_somebodyelse0000')).status).toBe(410);
  const { data } = await exchange(ticket);
  expect(data).toMatchObject({ store: { id: storeId }, operator: { role: 'owner' } });
  // Now isUsed is set, and stateOf reports "used" whatever time is left.
  expect((await exchange(ticket)).status).toBe(410);
});

/** What the bound mirror shows for the next few minutes. */
async function credentialOf(headers: Record<string, string>) {
  const { credential } = (await ask('/store-devices/credential', { device_id: MIRROR }, headers)).data;
  return { 'x-store-device-cred': credential as string };
}

test('a customer grants the bound mirror what they tick, and nobody else reads it', async () => {
  const mirror = await credentialOf((await logIn(MIRROR)).headers);
  const wish = { purpose: 'grant', scope: ['basic_profile', 'life_archive', 'inquiry_report'] };
  // A grant needs to know which mirror asks, and without the credential header there is none.
  expect((await ask('/viroza-auth/init', wish)).status).toBe(401);

  const ticket = await openTicket(wish, mirror);
  // Differs from the wish in both directions: life_archive was asked for but is not ticked, and
  // vital_realtime is ticked but was never asked for. Only the two scopes found in both lists may
  // remain.
  const choice = { ticket, scopes: ['basic_profile', 'inquiry_report', 'vital_realtime'], duration: '7d' };
  await ask('/viroza-auth/confirm', choice, await signIn(SAMPLE_USER.phone));
  const status = (await ask(`/viroza-auth/status?ticket=${ticket}`)).data;
  expect(status).toMatchObject({ status: 'confirmed', scope: ['basic_profile', 'inquiry_report'] });
  // Once confirmed, the status reports the end of the grant, about seven days ahead, and not the
  // five minutes that the ticket had for being confirmed. Comparing with six days leaves room for
  // the time the test takes.
  expect(status.expires_at).toBeGreaterThan(Date.now() + 6 * 86_400_000);

  const read = (credentials?: Record<string, string>) =>
    ask(`/viroza-auth/profile?ticket=${ticket}`, undefined, credentials);
  // Knowing the ticket is not enough, as it was on public display; the reader must also prove to
  // be the mirror.
  expect((await read()).status).toBe(401);
  const { data } = await read(mirror);
  expect(data.basic_profile).toMatchObject({ nickname: '知夏', height: 165 });
  expect(data.inquiry_report).toMatchObject({ available: true, syndromeMain: expect.any(String) });
  expect(data).not.toHaveProperty('life_archive');
  // A grant ticket never turns into a store login, even for its own mirror.
  expect((await exchange(ticket, MIRROR, mirror)).status).toBe(400);

  await ask(`/authorization/grants/${ticket}/revoke`, {}, await signIn(SAMPLE_USER.phone));
  // The credential is unchanged and was good a moment ago, so the 410 comes from the revoked
  // grant.
  expect((await read(mirror)).status).toBe(410);
  const { expires_at } = (await ask(`/viroza-auth/status?ticket=${ticket}`)).data;
  expect(expires_at).toBeLessThanOrEqual(Date.now());
});

test('a mirror reads of a child as soon as one of its relatives agrees, and not before', async () => {
  const mirror = await credentialOf((await logIn(MIRROR)).headers);
  const [child, mother] = [await signIn('13900000043'), await signIn('13900000044')];
  // A separate helper, because ask sends only GET and POST.
  const put = (path: string, body: object, headers: Record<string, string>) =>
    fetch(`${server.url}/api/v1${path}`, { method: 'PUT', body: JSON.stringify(body), headers });
  // Born nine years before the current year, whenever the test runs, so the user stays a child.
  await put('/profile', { nickname: '一禾', birth_time: String(new Date().getFullYear() - 9) }, child);
  const { code } = (await ask('/life-archive/family/invitation', {}, mother)).data;
  await ask('/life-archive/family/accept-invite', { inviterUserId: code, relation: '儿子' }, child);

  const ticket = await openTicket({ purpose: 'grant', scope: ['basic_profile'] }, mirror);
  const choice = { ticket, scopes: ['basic_profile'], duration: '30d' };
  // The child's confirmation is answered with 409, yet it is not repeated later: the same ticket
  // opens once the mother has said yes.
  expect((await ask('/viroza-auth/confirm', choice, child)).status).toBe(409);
  const read = async () => (await ask(`/viroza-auth/profile?ticket=${ticket}`, undefined, mirror)).status;
  expect(await read()).toBe(409);
  const [{ id, childId }] = (await ask('/authorization/children', undefined, mother)).data;
  await put(`/authorization/children/${id}`, { childId, answer: 'yes' }, mother);
  expect(await read()).toBe(200);
});

test('a grant ends on the mirror when its customer deletes all their data', async () => {
  const mirror = await credentialOf((await logIn(MIRROR)).headers);
  const customer = await signIn('13900000008');
  const scopes = ['basic_profile'];
  const ticket = await openTicket({ purpose: 'grant', scope: scopes }, mirror);
  // Seven days, so that the grant cannot run out by itself during the test.
  await ask('/viroza-auth/confirm', { ticket, scopes, duration: '7d' }, customer);
  const isOver = async () =>
    (await ask(`/viroza-auth/status?ticket=${ticket}`)).data.expires_at <= Date.now();
  // Checked before the deletion as well, or a grant that never began would pass for one that
  // ended.
  expect(await isOver()).toBe(false);
  await ask('/safety/delete-data', {}, customer);
  expect(await isOver()).toBe(true);
});

test('a grant that is over opens nothing, and the next one names the same customer', async () => {
  const { headers } = await logIn(MIRROR);
  const customer = await signIn(SAMPLE_USER.phone);
  // Each read fetches a new credential. One lasts 300,000 ms, so after the jump in time below an
  // older one would fail with 401 before the grant was even looked at.
  const read = async (ticket: string) =>
    ask(`/viroza-auth/profile?ticket=${ticket}`, undefined, await credentialOf(headers));
  const grant = async () => {
    const ticket = await openTicket(
      { purpose: 'grant', scope: ['basic_profile'] },
      await credentialOf(headers),
    );
    await ask('/viroza-auth/confirm', { ticket, scopes: ['basic_profile'], duration: 'once' }, customer);
    return ticket;
  };
  // Two separate tickets for one customer at one store; personIdFor keeps the id per store and
  // user, so both reads must name the same person.
  const [first, second] = [await grant(), await grant()];
  const { person_id } = (await read(first)).data;
  expect(person_id).toEqual(expect.any(String));
  expect((await read(second)).data.person_id).toBe(person_id);

  // Thirteen hours is past the end of a "once" grant but within the 24 hours of the store session,
  // which is still needed to get a credential.
  const later = Date.now() + 13 * 3_600_000;
  const clock = jest.spyOn(Date, 'now').mockImplementation(() => later);
  expect((await read(first)).status).toBe(410);
  clock.mockRestore();
});
