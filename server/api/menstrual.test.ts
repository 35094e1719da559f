import { addDays, todayStr } from '@/almanac/calendarDays';
import { periodsOf } from '../archive/cycle';
import { openDatabase } from '../core/database';
import { openRecords } from '../core/records';
import { SAMPLE_USER } from '../sampleUser';
import { startTestServer } from '../testing/startTestServer';

let server: Awaited<ReturnType<typeof startTestServer>>;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.remove());

const ago = (days: number) => addDays(todayStr(), -days);

test('a cycle is reckoned from what was noted, and from nothing else', async () => {
  const token = await server.signIn('13900000031');
  const send = async (method: string, path: string, body?: object) =>
    server.call(`/menstrual/${path}`, { method, token, body: JSON.stringify(body) });
  const read = async (path: string) => (await send('GET', path)).reply.data;

  expect(await read('prediction')).toBeNull();
  expect(await read('insight')).toBeNull();

  // One forgotten end, and one tap too many on a running period.
  await send('POST', 'cycles', { startDate: ago(58) });
  await send('POST', 'cycles', { startDate: ago(30), endDate: ago(26) });
  const running = (await send('POST', 'cycles', { startDate: ago(2) })).reply.data;
  expect((await send('POST', 'cycles', { startDate: todayStr() })).reply.data.id).toBe(running.id);

  const { cycles } = await read('cycles?limit=24');
  expect(cycles).toMatchObject([
    { startDate: ago(2), endDate: null, periodLength: 3, cycleLength: null, predictedNext: ago(-26) },
    { startDate: ago(30), endDate: ago(26), periodLength: 5, cycleLength: 28 },
    { startDate: ago(58), endDate: ago(54), periodLength: 5, cycleLength: 28 },
  ]);
  expect(await read('prediction')).toMatchObject({
    cycleDay: 3,
    phase: 'menstrual',
    nextStart: ago(-26),
    daysUntilNext: 26,
    uncertainDays: 1,
    averageCycleLength: 28,
    estimated: false,
  });

  const end = (endDate: string) => send('PUT', `cycles/${running.id}`, { startDate: ago(2), endDate });
  expect([(await end(ago(3))).status, (await end(todayStr())).status]).toEqual([400, 200]);
  expect((await send('POST', 'cycles', { startDate: ago(28), endDate: ago(20) })).status).toBe(409);
});

test('a wrong year is refused, and one that was noted before neither runs for ever nor stands in the way', async () => {
  const token = await server.signIn('13900000035');
  const send = async (method: string, path: string, body?: object) =>
    server.call(`/menstrual/${path}`, { method, token, body: JSON.stringify(body) });
  for (const period of [{ startDate: ago(-1) }, { startDate: ago(334), endDate: todayStr() }]) {
    expect((await send('POST', 'cycles', period)).status).toBe(400);
  }

  const own = openRecords(openDatabase(server.dataDir)).of(
    (await server.client().auth.getUser(token)).data.user!.id,
  );
  periodsOf(own).put({ startDate: ago(-300) }, { id: 'ahead' });
  periodsOf(own).put({ startDate: ago(40), endDate: ago(-300) }, { id: 'endless' });
  await send('POST', 'cycles', { startDate: ago(10) });
  expect((await send('GET', 'cycles')).reply.data.cycles).toMatchObject([
    { id: 'ahead', endDate: ago(-304) },
    { startDate: ago(10), endDate: null },
    { id: 'endless', endDate: ago(36), cycleLength: 30 },
  ]);
  expect((await send('GET', 'prediction')).reply.data).toMatchObject({ cycleDay: 11 });
  expect((await send('DELETE', 'cycles/ahead')).status).toBe(200);
  // Whoever forgot to note its end isn't told that it lasts too long.
  const warnings = async () => (await send('GET', 'insight')).reply.data.warnings;
  expect(await warnings()).toEqual([expect.stringContaining('还没有记下哪天结束')]);
  await send('POST', 'records', { dayDate: ago(1), flow: 'light' });
  expect(await warnings()).toEqual([expect.stringContaining('超过 7 天')]);
});

test('a late period is called late wherever it is told', async () => {
  const token = await server.signIn('13900000036');
  const read = async (path: string) => (await server.call(path, { token })).reply.data;
  const body = JSON.stringify({ startDate: ago(38), endDate: ago(34) });
  await server.call('/menstrual/cycles', { method: 'POST', token, body });
  const lateNote = '今天是周期第 39 天，黄体期；比预计晚了 10 天。';
  expect(await read('/menstrual/prediction')).toMatchObject({
    nextStart: todayStr(),
    daysUntilNext: 0,
    lateNote,
  });
  const { currentAnalysis } = await read('/life-archive/metric/nextPeriod');
  expect(currentAnalysis).toEqual([lateNote, expect.stringContaining('排卵')]);
});

test('a day has one record, which only its owner reads', async () => {
  const token = await server.signIn('13900000032');
  const note = (fields: object) =>
    server.call('/menstrual/records', { method: 'POST', token, body: JSON.stringify(fields) });
  const dayDate = todayStr();
  await note({ dayDate, flow: 'light', pain: 2, temperature: 36.4 });
  await note({ dayDate, flow: null, pain: 0, symptoms: ['头痛', '腹痛'], temperature: null });
  expect((await note({ dayDate, temperature: 45 })).status).toBe(400);

  const read = async (as: string) =>
    (await server.call(`/menstrual/records?from=${dayDate}&to=${dayDate}`, { token: as })).reply.data.records;
  expect(await read(token)).toMatchObject([{ flow: null, symptoms: ['头痛', '腹痛'], temperature: null }]);
  expect(await read(await server.signIn('13900000033'))).toEqual([]);
});

test('whoever shares their health with the family keeps their cycle to themselves', async () => {
  const [sister, owner] = [await server.signIn('13800000003'), await server.signIn(SAMPLE_USER.phone)];
  const send = (path: string, method: string, body: object) =>
    server.call(path, { method, token: sister, body: JSON.stringify(body) });
  await send('/safety/privacy', 'PUT', { familyView: 'all' });
  await send('/menstrual/cycles', 'POST', { startDate: ago(9), endDate: ago(5) });
  const cardsOf = async (token: string, memberId = 'self') => {
    const { reply } = await server.call(`/life-archive/realtime?memberId=${memberId}`, { token });
    return reply.data.vitalCards.map(({ key }: { key: string }) => key);
  };
  const { members } = (await server.call('/life-archive/family', { token: owner })).reply.data;
  const { id } = members.find(({ relation }: { relation: string }) => relation === '妹妹');
  expect(await cardsOf(sister)).toContain('menstrual');
  expect(await cardsOf(owner, id)).not.toContain('menstrual');
});

test('a coming period is told once, and only to who asked for it', async () => {
  const token = await server.signIn('13900000034');
  const send = (path: string, method: string, body: object) =>
    server.call(path, { method, token, body: JSON.stringify(body) });
  const notices = async () => (await server.call('/notifications', { token })).reply.data.length;
  await send('/menstrual/cycles', 'POST', { startDate: ago(27), endDate: ago(23) });
  expect(await notices()).toBe(0);
  const settings = { cycleLength: 28, periodLength: 5, reminderDays: 1 };
  await send('/menstrual/settings', 'PUT', { ...settings, reminderEnable: true });
  expect([await notices(), await notices()]).toEqual([1, 1]);
});
