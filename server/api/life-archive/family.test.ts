import { join } from 'node:path';
import { DatabaseSync } from 'node:sqlite';
import { PEOPLE } from '../../household/people';
import { startTestServer } from '../../testing/startTestServer';

const OPENED = { medical: 'full', family: 'full', genetic: 'full' };

let server: Awaited<ReturnType<typeof startTestServer>>;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.remove());

const as = (token: string) => (method: string, path: string, body?: object) =>
  server.call(`/life-archive/${path}`, { method, token, ...(body && { body: JSON.stringify(body) }) });

test('a health record belongs to its person, and goes with them', async () => {
  const [ann, eve] = [as(await server.signIn('13900000031')), as(await server.signIn('13900000032'))];
  await ann('POST', 'family', { name: '小满', relation: '女儿', gender: '女' });
  const { members } = (await ann('GET', 'family')).reply.data;
  const { id: memberId } = members[1];
  const past = { hasAllergy: true, allergySources: ['牛奶'] };

  expect((await ann('PUT', 'health-records/past', { payload: past, memberId })).status).toBe(200);
  expect((await ann('GET', 'health-records/past')).reply.data).toEqual({});
  expect((await ann('GET', `health-records/past?memberId=${memberId}`)).reply.data.payload).toEqual(past);
  expect((await eve('GET', `health-records/past?memberId=${memberId}`)).status).toBe(404);
  expect((await eve('PUT', 'health-records/past', { payload: past, memberId })).status).toBe(404);
  expect((await ann('PUT', 'health-records/past', { memberId })).status).toBe(400);
  expect((await ann('GET', 'health-records/constructor')).status).toBe(404);

  await ann('PUT', `family/${memberId}`, { name: '满满' });
  expect((await ann('GET', 'family')).reply.data.members[1]).toMatchObject({ name: '满满', gender: '女' });
  expect((await ann('DELETE', `family/${memberId}`)).status).toBe(200);
  expect((await ann('GET', `health-records/past?memberId=${memberId}`)).status).toBe(404);
  expect((await ann('DELETE', 'family/self')).status).toBe(404);
});

test('what an app has changed is laid over the newest record; one that does not say what it changed replaces it', async () => {
  const ann = as(await server.signIn('13900000033'));
  const save = (allergySources: string[], before?: object) =>
    ann('PUT', 'health-records/past', { payload: { allergySources }, before });
  const sources = async () => (await ann('GET', 'health-records/past')).reply.data.payload.allergySources;
  const before = { allergySources: ['花粉'] };
  await save(['花粉']);
  await Promise.all([save(['花粉', '青霉素'], before), save([], before)]);
  expect(await sources()).toEqual(['青霉素']);
  await save(['花粉', '牛奶']);
  expect(await sources()).toEqual(['花粉', '牛奶']);
});

test('calling a sister a wife does not open what she shares with her husband alone', async () => {
  const [zhixia, zhiqiu] = await Promise.all(
    [PEOPLE.zhixia, PEOPLE.zhiqiu].map(({ phone }) => server.signIn(phone)),
  );
  const privacy = { method: 'PUT', token: zhiqiu, body: JSON.stringify({ familyView: 'spouse' }) };
  expect((await server.call('/safety/privacy', privacy)).status).toBe(200);

  const sister = async () =>
    (await as(zhixia)('GET', 'family')).reply.data.members.find(
      ({ name }: { name: string }) => name === PEOPLE.zhiqiu.name,
    );
  const { id, authorized } = await sister();
  expect(authorized).toBe(false);
  expect((await as(zhixia)('PUT', `family/${id}`, { relation: '配偶' })).status).toBe(200);
  expect(await sister()).toMatchObject({ relation: '配偶', authorized: false, lifeIndex: null });
  expect((await as(zhixia)('PUT', `family/${id}`, { birthPlace: '上海市' })).status).toBe(403);
});

test('a report in words fills the form, a scan says that it cannot', async () => {
  const token = await server.signIn('13900000035');
  const recognise = (file: File) => {
    const body = new FormData();
    body.append('file', file);
    return server.call('/life-archive/genetic/recognize', { method: 'POST', token, body });
  };
  const report = '检测报告\n样本编号：CL1\n报告日期: 2026年3月8日\n基因型：水型体质\n备注：无';
  expect((await recognise(new File([report], '报告.txt'))).reply.data).toEqual({
    fields: { sampleId: 'CL1', testDate: '2026-03-08', geneType: '水型体质' },
    fileName: '报告.txt',
  });
  expect((await recognise(new File(['%PDF-1.7'], 'scan.pdf'))).status).toBe(422);
});

test('of who shares their health a relative sees no more than was made visible', async () => {
  const [zhixia, zhiqiu] = await Promise.all(
    [PEOPLE.zhixia, PEOPLE.zhiqiu].map(({ phone }) => server.signIn(phone)),
  );
  const open = { method: 'PUT', token: zhiqiu, body: JSON.stringify({ familyView: 'all' }) };
  await server.call('/safety/privacy', open);
  await as(zhiqiu)('PUT', 'health-records/past', { payload: { hasAllergy: true } });
  const { members } = (await as(zhixia)('GET', 'family')).reply.data;
  const { id } = members.find(({ name }: { name: string }) => name === PEOPLE.zhiqiu.name);
  const seen = async () => (await as(zhixia)('GET', `health-records/past?memberId=${id}`)).reply.data;
  // An overview of somebody's health is not their illnesses.
  expect(await seen()).toEqual({});

  const { permissions } = (await as(zhiqiu)('GET', 'permissions/self')).reply.data;
  expect(permissions).toMatchObject({ medical: 'none', family: 'none', genetic: 'none', vitals: 'full' });
  await as(zhiqiu)('PUT', 'permissions/self', { permissions: { ...permissions, medical: 'full' } });
  expect(await seen()).toEqual({ payload: { hasAllergy: true } });
});

test('who has long shared all of their health is asked once, and until then nothing closes', async () => {
  const [mother, daughter] = [await server.signIn('13900000051'), await server.signIn('13900000052')];
  const { code } = (await as(daughter)('POST', 'family/invitation')).reply.data;
  await as(mother)('POST', 'family/accept-invite', { inviterUserId: code, relation: '妈妈' });
  await as(mother)('PUT', 'health-records/past', { payload: { hasAllergy: true } });
  const db = new DatabaseSync(join(server.dataDir, 'data.sqlite'), { timeout: 5000 });
  const [owner] = (await as(mother)('POST', 'family/invitation')).reply.data.code.split('.');
  db.prepare("INSERT INTO records VALUES (?, 'privacy', '', 1, 1, ?)").run(owner, '{"familyView":"all"}');
  db.close();

  const [, { id }] = (await as(daughter)('GET', 'family')).reply.data.members;
  const seen = async () => (await as(daughter)('GET', `health-records/past?memberId=${id}`)).reply.data;
  const isAsked = async () => (await as(mother)('GET', 'permissions/closed')).reply.data.isToBeAsked;
  expect([await isAsked(), await seen()]).toEqual([true, { payload: { hasAllergy: true } }]);
  await as(mother)('PUT', 'permissions/closed', { goesOn: false });
  expect([await isAsked(), await seen()]).toEqual([false, {}]);
});

test('whoever parts from a relative is read by them no more, on either side', async () => {
  const [ann, ben] = [await server.signIn('13900000053'), await server.signIn('13900000054')];
  const invite = async (host: string, guest: string, relation: string) => {
    const { code } = (await as(host)('POST', 'family/invitation')).reply.data;
    await as(guest)('POST', 'family/accept-invite', { inviterUserId: code, relation });
    return code.split('.')[0] as string;
  };
  await as(ann)('POST', 'family', { name: '我先生', relation: '配偶' });
  const annId = await invite(ann, ben, '老公');
  const benId = await invite(ben, ann, '老婆');
  const families = async () =>
    Promise.all([ann, ben].map(async (one) => (await as(one)('GET', 'family')).reply.data));
  const [, { id: wife }] = (await families())[1].members;
  // Who was written down by hand before is the same one.
  expect((await families())[0].members).toMatchObject([{}, { name: '我先生', communityId: benId }]);

  const call = (token: string, method: string, path: string, body: object) =>
    server.call(path, { method, token, body: JSON.stringify(body) });
  await call(ann, 'PUT', '/safety/privacy', { familyView: 'spouse' });
  await call(ben, 'POST', '/vital-alerts/recipients', { userId: annId, nickname: '老婆' });
  const { code } = (await call(ann, 'POST', '/heart/bonds/invite', {})).reply;
  await call(ben, 'POST', '/heart/bonds/accept', { code });
  const seen = () => as(ben)('GET', `astronomy?memberId=${wife}`);
  expect((await seen()).status).toBe(200);

  const [, { id: husband }] = (await families())[0].members;
  await as(ann)('DELETE', `family/${husband}`);
  expect((await seen()).status).toBe(404);
  expect((await families()).map(({ members, joined }) => [members.length, joined])).toEqual([
    [1, []],
    [1, []],
  ]);
  const ofBen = async (path: string) => (await server.call(path, { token: ben })).reply;
  expect((await ofBen('/vital-alerts')).data.contacts).toEqual([]);
  expect((await ofBen('/heart/bonds/summary')).bonds).toEqual([]);
  expect((await ofBen('/notifications')).data[0].content).toMatch('您的健康预警不再发给对方');
});

test('whoever joins a family reaches who invited them; making something visible shares it, also with who shared nothing before', async () => {
  const [mother, daughter] = [await server.signIn('13900000037'), await server.signIn('13900000038')];
  const { code } = (await as(daughter)('POST', 'family/invitation')).reply.data;
  await as(mother)('POST', 'family/accept-invite', { inviterUserId: code, relation: '母亲' });
  // She can choose her daughter to be told of alerts, though she has no family of her own here.
  expect((await as(mother)('GET', 'family')).reply.data.hosts).toMatchObject([
    { communityId: code.split('.')[0] },
  ]);
  const seen = async () => (await as(daughter)('GET', 'family')).reply.data.members[1].authorized;
  expect(await seen()).toBe(false);
  await as(mother)('PUT', 'permissions/self', { permissions: { vitals: 'none' } });
  expect(await seen()).toBe(false);
  await as(mother)('PUT', 'permissions/self', { permissions: { vitals: 'full' } });
  expect(await seen()).toBe(true);
  // One item does not undo that somebody keeps their archive to themselves.
  await as(mother)('PUT', '../safety/privacy', { familyView: 'self' });
  await as(mother)('PUT', 'permissions/self', { permissions: { vitals: 'full', sleep: 'full' } });
  expect(await seen()).toBe(false);
});

test('what was shared closes to a relative once it is hidden, no longer shared, or they part', async () => {
  const [owner, reader] = [await server.signIn(PEOPLE.zhixia.phone), await server.signIn('13900000036')];
  const { code } = (await as(reader)('POST', 'family/invitation')).reply.data;
  await as(owner)('POST', 'family/accept-invite', { inviterUserId: code, relation: '老婆' });
  const shareWith = (familyView: string) =>
    server.call('/safety/privacy', { method: 'PUT', token: owner, body: JSON.stringify({ familyView }) });
  await shareWith('all');
  const [, { id }] = (await as(reader)('GET', 'family')).reply.data.members;

  const sections = [
    'astronomy',
    'geography',
    'realtime',
    'three-talent',
    'metric/emotion',
    'metric/lifeIndex',
  ];
  const records = ['past', 'personal', 'family', 'medical_card', 'emergency_card'];
  const ofMember = [...sections, ...records.map((kind) => `health-records/${kind}`)];
  const ask = (path: string) => as(reader)('GET', `${path}?memberId=${id}`);
  const statuses = async () => [
    ...new Set((await Promise.all(ofMember.map(ask))).map(({ status }) => status)),
  ];
  const told = async () =>
    JSON.stringify(await Promise.all([...ofMember, 'family', 'member-overview'].map(ask)));
  const SECRETS = ['1990年', '33010219900621', '杭州', '庚午', '火君', '青霉素', '"lifeIndex":{'];
  const secretsTold = async () => {
    const all = await told();
    return SECRETS.filter((secret) => all.includes(secret));
  };

  await as(owner)('PUT', 'permissions/self', {
    permissions: { ...(await as(owner)('GET', 'permissions/self')).reply.data.permissions, ...OPENED },
  });
  expect(await secretsTold()).toEqual(SECRETS);
  // An upload's own address would open it for ever.
  expect(await told()).not.toMatch('/uploads/');

  const { permissions } = (await as(owner)('GET', 'permissions/self')).reply.data;
  const nothing = Object.fromEntries(Object.keys(permissions).map((item) => [item, 'none']));
  await as(owner)('PUT', 'permissions/self', { permissions: nothing });
  expect(await secretsTold()).toEqual([]);
  await as(owner)('PUT', 'permissions/self', { permissions });

  await shareWith('self');
  expect([await statuses(), await secretsTold()]).toEqual([[403], []]);
  // She joined as his wife, in the app's own word.
  await shareWith('spouse');
  expect(await statuses()).toEqual([200]);
  await as(reader)('DELETE', `family/${id}`);
  expect([await statuses(), await secretsTold()]).toEqual([[404], []]);
});
