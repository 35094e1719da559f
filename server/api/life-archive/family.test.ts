import { PEOPLE } from '../../household/people';
import { startTestServer } from '../../testing/startTestServer';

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
  expect(await seen()).toEqual({ payload: { hasAllergy: true } });

  const { permissions } = (await as(zhiqiu)('GET', 'permissions/self')).reply.data;
  expect(permissions.medical).toBe('full');
  await as(zhiqiu)('PUT', 'permissions/self', { permissions: { ...permissions, medical: 'none' } });
  expect(await seen()).toEqual({});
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
