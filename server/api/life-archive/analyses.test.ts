import { addDays, todayStr } from '@/almanac/calendarDays';
import { balanceOfTreasures } from '@/home/life/treasures';
import { MODULE_TEXTS } from '../../life/analyses/moduleTexts';
import { SAMPLE_USER } from '../../sampleUser';
import { startTestServer } from '../../testing/startTestServer';

let server: Awaited<ReturnType<typeof startTestServer>>;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.remove());

const read = async (path: string, token: string, language = 'zh-CN') =>
  (await server.call(`/life-archive/${path}`, { token, headers: { 'x-lang': language } })).reply.data;

test('every module has a whole page, with the score of its card', async () => {
  const token = await server.signIn(SAMPLE_USER.phone);
  const [heaven, earth] = [await read('astronomy', token), await read('geography', token)];
  const cards = { ...heaven.moduleScores, ...earth.moduleScores };
  for (const key of Object.keys(MODULE_TEXTS)) {
    const detail = await read(`module/${key}`, token);
    const { score, rating } = cards[key] ?? { score: null, rating: '待评定' };
    expect([key, detail.score, detail.rating]).toEqual([key, score, rating]);
    expect(detail.trend.week.values.findLast((value: number | null) => value !== null) ?? null).toBe(score);
    expect(detail.tcmAnalysis.lines).toHaveLength(2);
    const { trend: _, score: __, ...texts } = detail;
    expect(JSON.stringify(texts)).not.toMatch(/null|undefined|NaN|\{\w+\}/);
  }
  expect((await server.call('/life-archive/module/constructor', { token })).status).toBe(404);
  expect(await read(`module/jieqi?date=${addDays(todayStr(), 1)}`, token)).toMatchObject({ dimension: '天' });
});

test('who shares a module gives its whole page to whoever has the link, until they delete their data', async () => {
  const token = await server.signIn('13900000021');
  const { reply } = await server.call('/life-archive/module/jieqi/share', { method: 'POST', token });
  const open = async () => {
    const page = await fetch(reply.data.url);
    return { status: page.status, text: await page.text() };
  };
  expect(await open()).toMatchObject({ status: 200, text: expect.stringContaining('典籍依据') });
  await server.call('/safety/delete-data', { method: 'POST', token });
  expect((await open()).status).toBe(410);
});

test('emotions, meridians and the life model tell what the archive and the home tell', async () => {
  const token = await server.signIn(SAMPLE_USER.phone);
  const { emotions, meridianSummary } = await read('realtime', token);
  const emotion = await read('emotion', token);
  expect(emotion.overview).toMatchObject({ index: emotions.index, state: emotions.state });
  expect(emotion.items.map(({ value }: { value: number }) => value)).toEqual(
    emotions.items.map(({ value }: { value: number }) => value),
  );
  const { meridians } = await read('meridian', token);
  const high = meridians.filter(({ status }: { status: string }) => status === 'high');
  expect([meridians.length, high.length]).toEqual([12, meridianSummary.high]);

  const { current, tian, jing_qi_shen: parts } = await read('life-model', token);
  const { balance_analysis: balance } = parts;
  const index = await read('life-index', token);
  expect(current.value).toBe(index.lifeIndex);
  expect(tian.details.yinyang25.display_name).toBe(index.innate.fullName);
  expect(balance.balance_score).toBe(balanceOfTreasures(index).score);
  expect(Math.round(tian.score)).toBe((await read('three-talent', token)).tian.score);
  const { lifeIndexTrend, graceTrend } = await read('digital-human', token);
  expect(lifeIndexTrend.week.values.at(-1)).toBe(current.value);
  expect(lifeIndexTrend.year.values).toEqual(index.trends.year.map(({ score }: { score: number }) => score));
  expect(graceTrend.length).toBeGreaterThan(1);
  const { plan } = await read('grace', token);
  expect(plan.done).toBeGreaterThan(0);
  const overview = (await server.call('/life-archive/member-overview', { token })).reply;
  expect(overview.plan).toEqual({ percent: plan.percent });
});

test('where nothing was measured nothing is told', async () => {
  const token = await server.signIn('13900000041');
  for (const page of ['emotion', 'meridian', 'life-model', 'grace']) {
    expect([page, await read(page, token)]).toEqual([page, null]);
  }
  expect((await read('digital-human', token)).graceTrend).toEqual([]);
  const home = async () => {
    const { stateText } = (await server.call('/life-archive/member-overview', { token })).reply;
    return [stateText, ...(await read('quick-questions', token)).slice(0, 1)];
  };
  expect(await home()).toEqual(['', expect.not.stringContaining('血压')]);
  // Who keeps something all the same is spoken to of that.
  const observed = { systolic: 138, diastolic: 86 };
  const body = JSON.stringify({ metric: 'bloodPressure', observed });
  await server.call('/vital-checkups/single', { method: 'POST', token, body });
  expect(await home()).toEqual(['近 7 天血压平均 138/86。', '我的血压最近怎么样？']);
});

test('what a form keeps moves its module; half a form is refused', async () => {
  const token = await server.signIn('13900000042');
  const send = (kind: string, body: object) =>
    server.call(`/life-archive/${kind}`, { method: 'POST', token, body: JSON.stringify(body) });
  expect((await send('diet', { staples: '米饭为主', taste: [] })).status).toBe(400);
  expect((await send('diet', { staples: ' 面食为主 ', taste: ['嗜辣', '清淡'] })).status).toBe(200);
  expect(await read('diet', token)).toMatchObject({ source: 'user', staples: '面食为主', avoid: '' });
  expect((await read('module/diet', token)).dataSource).toBe('user');
  const dwelling = { houseType: '平房', orientation: '坐北朝南', floorLight: '一层', environment: '河边' };
  expect((await send('dwelling', { ...dwelling, description: '老房子' })).status).toBe(400);
});
