import { SAMPLE_USER } from '../../sampleUser';
import { startTestServer } from '../../testing/startTestServer';

let server: Awaited<ReturnType<typeof startTestServer>>;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.remove());

test('advice is written once it is asked for, and whole at once for a plan', async () => {
  const token = await server.signIn(SAMPLE_USER.phone);
  const ask = async (query: string) =>
    (await server.call(`/life-archive/wellness-advice?${query}`, { token })).reply.data;
  expect(await ask('type=emotion&key=怒&lang=zh-CN')).toEqual({ generating: true });

  const { tcmAnalysis, categories } = await ask('type=emotion&key=怒&lang=zh-CN&full=1');
  expect(tcmAnalysis.overview).toContain('肝');
  expect(categories).toHaveLength(6);
  const names = categories.flatMap(({ items }: { items: { name: string }[] }) =>
    items.map(({ name }) => name),
  );
  expect(new Set(names).size).toBe(names.length);

  const english = JSON.stringify(await ask('type=metric&key=heart_rate&lang=en-US&full=1'));
  expect(english).not.toMatch(/\p{Script=Han}/u);
});

test('nobody is advised to eat what they cannot', async () => {
  const token = await server.signIn('13900000023');
  const allergicTo = async (...allergySources: string[]) => {
    const payload = { hasAllergy: true, allergySources };
    await server.call('/life-archive/health-records/past', {
      method: 'PUT',
      token,
      body: JSON.stringify({ payload }),
    });
    const path = '/life-archive/wellness-advice?type=emotion&key=怒&lang=zh-CN&full=1';
    return JSON.stringify((await server.call(path, { token })).reply.data.categories[0]);
  };
  expect(await allergicTo('青霉素', '花粉')).toMatch(/^(?!.*青霉素).*鱼禽肉蛋合计/);
  expect(await allergicTo('鱼')).toMatch(/禽肉蛋合计.*要避开：鱼。/);

  const payload = { hasAllergy: true, allergySources: ['坚果'], hasDisease: true, diseaseList: ['糖尿病'] };
  const change = { method: 'PUT', token, body: JSON.stringify({ payload }) };
  await server.call('/life-archive/health-records/past', change);
  const path = '/life-archive/wellness-advice?type=metric&key=uricacid&lang=en-US&full=1';
  const english = JSON.stringify((await server.call(path, { token })).reply.data.categories);
  expect(english).not.toMatch(/Walnut|Congee|"Warm Foot Bath"/);
});

test('the plan of an inquiry is for whose report it is', async () => {
  const token = await server.signIn(SAMPLE_USER.phone);
  const { records } = (await server.call('/life-archive/inquiry-history', { token })).reply.data;
  const path = `/life-archive/wellness-advice?type=inquiry&key=${records[0].reportId}&lang=zh-CN&full=1`;
  const { data } = (await server.call(path, { token })).reply;
  expect(data.tcmAnalysis.overview).toContain(records[0].syndromeMain);
  const names = data.categories.flatMap(({ items }: { items: { name: string }[] }) =>
    items.map(({ name }) => name),
  );
  expect(new Set(names).size).toBe(names.length);
  const other = await server.signIn('13900000022');
  expect((await server.call(path, { token: other })).status).toBe(404);
});
