import { QR_TICKET_PREFIX } from '@/authorization/ticket/qrTickets';
import { SAMPLE_USER } from '../sampleUser';
import { PEOPLE } from '../household/people';
import { startTestServer } from '../testing/startTestServer';

let server: Awaited<ReturnType<typeof startTestServer>>;
let owner: string;
let sister: string;
let stranger: string;
beforeAll(async () => {
  // The logins outlast the longest wait below.
  server = await startTestServer({ accessSeconds: 86_400 });
  owner = await server.signIn(SAMPLE_USER.phone);
  sister = await server.signIn(PEOPLE.zhiqiu.phone);
  stranger = await server.signIn('13900000009');
});
afterAll(() => server.remove());

async function ask(token: string, path: string, body?: object) {
  const init = body && { method: 'POST', body: JSON.stringify(body) };
  const { status, reply } = await server.call(`/authorization${path}`, { token, ...init });
  return { status, data: reply.data, msg: reply.msg };
}

const OFFER = {
  target: 'family',
  scopes: ['tizheng', 'location'],
  duration: '7d',
  relation: '妹妹',
  display_name: '',
};
const issue = async (offer: object = {}) =>
  (await ask(owner, '/qr/issue', { ...OFFER, ...offer })).data.ticket as string;
const redeem = async (token: string, ticket: string) => (await ask(token, '/qr/redeem', { ticket })).status;
const received = async (token: string) => (await ask(token, '/received')).data as Received[];
type Received = { id: string; from: string; summaries: { key: string; text?: string; images?: string[] }[] };

const later = (ms: number) => {
  const now = Date.now() + ms;
  return jest.spyOn(Date, 'now').mockImplementation(() => now);
};

test('a code lets one person read what was ticked, until it is revoked', async () => {
  const ticket = await issue();
  expect((await ask(sister, '/qr/inspect', { ticket })).data).toMatchObject({
    display_name: '知夏',
    scopes: OFFER.scopes,
    used: false,
    self_issued: false,
  });
  expect(await redeem(owner, ticket)).toBe(409);
  expect(await redeem(sister, ticket)).toBe(200);
  expect(await redeem(stranger, ticket)).toBe(409);

  const [grant] = await received(sister);
  expect(grant).toMatchObject({
    from: '知夏',
    summaries: [{ key: 'tizheng', text: expect.any(String) }, {}],
  });
  expect(grant.summaries.map(({ key }) => key)).toEqual(OFFER.scopes);
  expect(await received(stranger)).toEqual([]);

  expect((await ask(sister, `/grants/${grant.id}/revoke`, {})).status).toBe(404);
  expect((await ask(owner, `/grants/${grant.id}/revoke`, {})).status).toBe(200);
  expect(await received(sister)).toEqual([]);
  expect((await ask(owner, '/audit')).data.slice(0, 2)).toMatchObject([
    { action: 'revoke', detail: { grantee_name: '知秋' } },
    { action: 'grant' },
  ]);
});

test('a photo that was granted opens by the grant alone, and closes with it', async () => {
  const body = new FormData();
  body.append('file', new File([Buffer.from('89504e470d0a1a0a', 'hex')], 'tongue.png'));
  body.append('mode', 'tongue');
  const { reply } = await server.call('/scan/recognize', { token: owner, method: 'POST', body });
  await redeem(sister, await issue({ scopes: ['yuanwen'] }));
  const [{ id, summaries }] = await received(sister);
  const [photo] = summaries[0].images!;
  expect(photo).not.toMatch(reply.result.imageKey);
  expect((await fetch(photo)).status).toBe(200);
  await ask(owner, `/grants/${id}/revoke`, {});
  expect((await fetch(photo)).status).toBe(404);
});

test('a grant by hand reaches the relative who was chosen, not whoever bears the name, and ends when they leave', async () => {
  const family = (token: string, path = '', init: object = {}) =>
    server.call(`/life-archive/family${path}`, { token, ...init });
  const { code } = (await family(owner, '/invitation', { method: 'POST' })).reply.data;
  const body = JSON.stringify({ inviterUserId: code, relation: '老公' });
  expect((await family(stranger, '/accept-invite', { method: 'POST', body })).status).toBe(200);
  const { members } = (await family(owner)).reply.data;
  const joined = members.find(({ relation, hasAccount }: Member) => relation === '老公' && hasAccount);
  const grant = { grantee_type: 'family', grantee_name: joined.name, scopes: ['tizheng'], duration: '7d' };

  await ask(owner, '/grants', grant);
  const hasReader = async () => (await ask(owner, '/grants')).data[0].has_reader;
  expect([await received(stranger), await hasReader()]).toEqual([[], false]);
  await ask(owner, '/grants', { ...grant, member_id: joined.id });
  expect([(await received(stranger)).length, await hasReader()]).toEqual([1, true]);
  await family(owner, `/${joined.id}`, { method: 'DELETE' });
  expect(await received(stranger)).toEqual([]);
});
type Member = { relation: string; hasAccount: boolean };

test('a module of the guardian centre stands among the grants as one by which nobody reads', async () => {
  const guardian = (path: string, body: object) =>
    server.call(`/guardian/consent/${path}`, { token: owner, method: 'POST', body: JSON.stringify(body) });
  const { id: code } = (await guardian('init', { module: '慢病随访' })).reply.data;
  expect((await guardian('confirm', { code })).status).toBe(200);
  expect((await ask(owner, '/grants')).data[0]).toMatchObject({
    grantee_name: '慢病随访',
    has_reader: false,
  });
});

test('a granted relative reads of a pressure typed by hand, and of the medicines', async () => {
  const put = (path: string, method: string, body: object) =>
    server.call(path, { token: stranger, method, body: JSON.stringify(body) });
  const offer = { ...OFFER, scopes: ['alert', 'medication'] };
  const { ticket } = (await ask(stranger, '/qr/issue', offer)).data;
  await redeem(sister, ticket);
  const told = async () => (await received(sister)).at(-1)!.summaries.map(({ text }) => text);
  expect(await told()).toEqual([undefined, undefined]);

  const measure = (systolic: number, diastolic: number) =>
    put('/vital-checkups/single', 'POST', { metric: 'bloodPressure', observed: { systolic, diastolic } });
  await measure(122, 78);
  expect((await told())[0]).toBe('近 7 天测过血压，没有异常');
  await measure(165, 100);
  await measure(205, 128);
  const medicationList = [{ name: '华法林', dosage: '2.5mg', frequency: '每晚一次', endDate: '' }];
  const payload = { hasMedication: true, medicationList };
  await put('/life-archive/health-records/past', 'PUT', { payload });
  expect(await told()).toEqual([expect.stringMatching(/血压 205\/128 mmHg/), '华法林 2.5mg 每晚一次']);
  await ask(stranger, `/grants/${(await received(sister)).at(-1)!.id}/revoke`, {});
});

test('a grant ends with its time', async () => {
  await redeem(sister, await issue({ duration: 'once' }));
  expect(await received(sister)).toHaveLength(1);
  const clock = later(12 * 3_600_000 + 1000);
  expect(await received(sister)).toEqual([]);
  clock.mockRestore();
});

test('no ticket holds that was changed, guessed, taken back or left lying', async () => {
  const ticket = await issue();
  const [told, tail] = ticket.slice(QR_TICKET_PREFIX.length).split('.');
  const claims = JSON.parse(Buffer.from(told, 'base64url').toString());
  const wider = Buffer.from(JSON.stringify({ ...claims, sc: ['tizheng', 'yuanwen'] })).toString('base64url');
  expect(await redeem(sister, `${QR_TICKET_PREFIX}${wider}.${tail}`)).toBe(410);

  expect((await ask(sister, '/qr/cancel', { ticket })).status).toBe(404);
  expect((await ask(owner, '/qr/cancel', { ticket })).status).toBe(200);
  expect(await redeem(sister, ticket)).toBe(409);

  const left = await issue();
  const clock = later(300_001);
  expect(await redeem(sister, left)).toBe(410);
  clock.mockRestore();
});

test('a code for a store opens the archive to its staff alone', async () => {
  const ticket = await issue({ target: 'viroza', scopes: ['basic_profile'] });
  expect(await redeem(stranger, ticket)).toBe(403);
  await server.call('/store-members/create', {
    token: stranger,
    method: 'POST',
    body: JSON.stringify({ store_name: '清和堂' }),
  });
  expect(await redeem(stranger, ticket)).toBe(200);
  expect((await ask(owner, '/grants')).data[0]).toMatchObject({
    grantee_type: 'store',
    grantee_name: '清和堂',
  });
  expect(await received(stranger)).toMatchObject([{ summaries: [{ key: 'basic_profile' }] }]);
});

test('a child’s health is read by a store once one of its relatives has agreed', async () => {
  const [mother, child] = [await server.signIn('13900000041'), await server.signIn('13900000042')];
  const put = (token: string, path: string, body: object, method = 'PUT') =>
    server.call(path, { method, token, body: JSON.stringify(body) });
  await put(child, '/profile', {
    nickname: '一禾',
    birth_time: `公历 ${new Date().getFullYear() - 9}年01月01日`,
  });
  const { reply } = await put(mother, '/life-archive/family/invitation', {}, 'POST');
  await put(child, '/life-archive/family/accept-invite', { inviterUserId: reply.data.code }, 'POST');
  const offer = { ...OFFER, target: 'viroza', scopes: ['basic_profile'] };
  const { ticket } = (await ask(child, '/qr/issue', offer)).data;
  const before = (await received(stranger)).length;
  const readMore = async () => (await received(stranger)).length - before;
  expect([await redeem(stranger, ticket), await readMore()]).toEqual([409, 0]);
  const [{ id, childId }] = (await ask(mother, '/children')).data;
  const answer = (token: string) => put(token, `/authorization/children/${id}`, { childId, answer: 'yes' });
  expect([(await answer(child)).status, (await answer(stranger)).status]).toEqual([404, 404]);
  expect([(await answer(mother)).status, await readMore()]).toEqual([200, 1]);
});

test('a binding of the phone is taken over once, and stays revoked on whichever side it was', async () => {
  const { data } = await server.call('/store-members/mine', { token: stranger }).then(({ reply }) => reply);
  const binding = {
    storeId: data.stores[0].store_id,
    storeName: 'whatever the phone says',
    scopes: ['wuxing'],
    duration: '30d',
    boundAt: Date.now(),
    status: 'active',
  };
  const migrate = async (change: object = {}) =>
    (await ask(sister, '/migrate', { bindings: [{ ...binding, ...change }] })).data.migrated;
  const state = async () => (await ask(sister, '/grants')).data[0];
  expect([await migrate(), await migrate()]).toEqual([1, 0]);
  expect(await state()).toMatchObject({ grantee_name: '清和堂', status: 'active' });
  await migrate({ status: 'revoked' });
  await migrate();
  expect(await state()).toMatchObject({ status: 'revoked' });
  expect(await migrate({ boundAt: Date.now() - 31 * 86_400_000 })).toBe(0);
});
