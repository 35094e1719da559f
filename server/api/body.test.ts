import sharp from 'sharp';
import { fmtDate } from '@/almanac/calendarDays';
import { recordMoment } from '@/body/weight/bodyRecord';
import { startTestServer } from '../testing/startTestServer';
import { SAMPLE_USER } from '../sampleUser';

let server: Awaited<ReturnType<typeof startTestServer>>;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.remove());

const as = (token: string) => (method: string, path: string, body?: object) =>
  server.call(path, { method, token, ...(body && { body: JSON.stringify(body) }) });

test('a weighing belongs to its person, and fills in what a scale cannot know', async () => {
  const send = as(await server.signIn('13900000021'));
  await send('POST', '/life-archive/family', { name: '小满', relation: '女儿', gender: '女' });
  await send('PUT', '/profile', { birth_time: '公历 1990年06月21日 08时30分 [东8] 中国' });
  const moment = recordMoment(new Date());
  await send('POST', '/body-manage/records', { ...moment, weight: 65.5, source: '智能体脂秤' });
  await send('PUT', '/life-archive/basic', { height: '170', birthTime: '1990-06-22' });
  expect((await send('GET', '/profile')).reply.data.birth_time).toBe(
    '公历 1990年06月22日 08时30分 [东8] 中国',
  );

  // Her answer got lost; then somebody reads the scale again in the same minute.
  const child = { ...moment, memberName: '小满' };
  for (const weight of [21.8, 21.8, 22]) await send('POST', '/body-manage/records', { ...child, weight });
  expect((await send('POST', '/body-manage/records', { ...moment, weight: 655 })).status).toBe(400);
  // A slip of the finger is taken back, and the profile goes by what was weighed before.
  await send('POST', '/body-manage/records', { ...moment, weight: 6.55 });
  const [slip] = (await send('GET', '/body-manage/records')).reply.data;
  expect(slip).toMatchObject({ weight: 6.55 });
  await send('DELETE', `/body-manage/records/${encodeURIComponent(slip.id)}`);
  expect((await send('POST', '/body-manage/records', { weight: 60, memberName: '别人' })).status).toBe(404);

  const listed = async (query: string) => (await send('GET', `/body-manage/records?${query}`)).reply.data;
  expect(await listed('range=year')).toMatchObject([{ weight: 65.5, bmi: 22.7, memberName: '本人' }]);
  expect(await listed(`range=day&memberName=${encodeURIComponent('小满')}`)).toMatchObject([
    { weight: 22, bmi: 0 },
    { weight: 21.8 },
  ]);
  expect(await listed('range=month&date=2020-01-31')).toEqual([]);
  expect((await send('GET', '/life-archive/basic')).reply.data.profile).toMatchObject({
    height: '170',
    weight: '65.5',
    birthTime: '1990-06-22',
  });

  // What the profile is told stands in the records too.
  await send('PUT', '/life-archive/basic', { height: '171' });
  expect((await listed('range=year'))[0]).toMatchObject({ weight: 65.5, height: 171, bmi: 22.4 });
  await send('PUT', '/profile', { weight: '64kg' });
  expect((await listed('range=year'))[0]).toMatchObject({ weight: 64, height: 171 });
});

test('a typed reading can be taken back', async () => {
  const send = as(await server.signIn('13900000024'));
  const fats = { metric: 'bloodLipid', observed: { tc: 14.2, hdl: 1.4, source: 'manual' } };
  await send('POST', '/vital-checkups/single', fats);
  const listed = async () =>
    (await send('GET', '/vital-checkups/metric-history?metric=bloodLipid')).reply.data.records;
  const [slip] = await listed();
  expect(slip).toMatchObject({ value: '14.2', isTyped: true });
  expect((await send('DELETE', `/vital-checkups/metric-history/${slip.id}`)).status).toBe(200);
  expect(await listed()).toEqual([]);
});

test('a day of eating and moving adds up', async () => {
  const send = as(await server.signIn('13900000022'));
  const summary = async () => (await send('GET', '/calorie/summary')).reply.data;
  expect(await summary()).toMatchObject({ profileReady: false, bmr: 0, targetKcal: 0, remaining: 0 });

  const age = 30;
  const birthTime = `${new Date().getFullYear() - age}-01-01`;
  await send('PUT', '/life-archive/basic', { height: '170', weight: '65', gender: '男', birthTime });
  const startedAt = new Date(Date.now() - 1000).toISOString();
  const run = { sportKey: 'outdoor_run', startedAt, endedAt: startedAt, durationSec: 1800, calories: 270 };
  await send('POST', '/exercise/records', run);
  // Its answer got lost.
  await send('POST', '/exercise/records', { ...run, durationSec: 1860 });
  expect((await send('POST', '/exercise/records', { ...run, durationSec: 59 })).status).toBe(400);
  expect((await send('POST', '/exercise/records', { ...run, endedAt: 1e308 })).status).toBe(400);
  expect((await send('GET', '/exercise/summary')).reply.data).toMatchObject({ count: 1, weekSec: 1860 });

  const meal = { date: fmtDate(new Date()), meal: '早餐', name: '小米粥', kcal: 310.6, protein: 9 };
  await send('POST', '/calorie/intakes', meal);
  const day = await summary();
  // 10 × 65 + 6.25 × 170 − 5 × 30 + 5
  expect(day).toMatchObject({ bmr: 1568, exerciseKcal: 270, intakeKcal: 311, protein: 9, age });
  expect(day.remaining).toBe(day.targetKcal - 311);
  expect(day.burned).toBe(day.bmr + day.activityKcal + 270);

  const stranger = as(await server.signIn('13900000023'));
  expect((await stranger('DELETE', `/calorie/intakes/${day.items[0].id}`)).status).toBe(404);
  const [workout] = (await send('GET', '/exercise/records')).reply.data;
  expect((await stranger('DELETE', `/exercise/records/${encodeURIComponent(workout.id)}`)).status).toBe(404);
  expect((await send('DELETE', `/exercise/records/${encodeURIComponent(workout.id)}`)).status).toBe(200);
  expect((await send('GET', '/exercise/records')).reply.data).toEqual([]);
});

test('a photo of food is told by its colours, any other shows none', async () => {
  const token = await server.signIn(SAMPLE_USER.phone);
  const recognise = async (background: string) => {
    const photo = await sharp({ create: { width: 90, height: 60, channels: 3, background } })
      .jpeg()
      .toBuffer();
    const body = new FormData();
    body.append('file', new File([new Uint8Array(photo)], 'meal.jpg'));
    return (await server.call('/calorie/recognize', { method: 'POST', token, body })).reply.data;
  };
  expect(await recognise('#4f8a3c')).toMatchObject({ items: [{ name: '绿叶菜' }], totalKcal: 180 });
  expect(await recognise('#3c5f9a')).toEqual({ items: [] });
});
