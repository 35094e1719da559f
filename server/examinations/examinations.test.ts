import { addDays, todayStr } from '@/almanac/calendarDays';
import type { VitalReportItem } from '@/checkup/report/checkupReport';
import { startTestServer } from '../testing/startTestServer';

let server: Awaited<ReturnType<typeof startTestServer>>;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.remove());

test('a pulse is what the ring has just read, and stands under its own day alone', async () => {
  const token = await server.signIn('13900000022');
  const ask = async (path: string, body?: object) => {
    const init = body && { method: 'POST', body: JSON.stringify(body) };
    return (await server.call(path, { token, ...init })).reply;
  };
  const feel = () => ask('/pulse-diagnosis/measure', { position: '关', depthPressure: 0.5 });
  const cardOn = async (date: string) => (await ask(`/life-archive/wwq/maixiang?date=${date}`)).data;
  const today = todayStr();

  expect(await feel()).toMatchObject({ code: 1 });
  expect((await cardOn(today)).report.dataQuality.origin).toBe('uncollected');

  await ask('/vital-checkups/single', { metric: 'heartRate', observed: { heartRate: 71, source: 'ring' } });
  // What the ring notes by itself stands in the day's slots: the day is not called empty above them.
  expect((await cardOn(today)).trendAnalysis.day.current.count).toBe(1);
  const { data: pulse } = await feel();
  expect(pulse).toMatchObject({ heartRate: 71, primaryPulse: '平', healthScore: 87 });
  expect((await ask('/pulse-diagnosis/records')).data).toMatchObject({ total: 1, hasMore: false });
  const { slots } = (await ask(`/pulse-diagnosis/daily-slots?date=${today}`)).data;
  const taken = slots.filter(({ collected }: { collected: boolean }) => collected);
  expect(taken).toMatchObject([{ source: 'manual', count: 1, record: { id: pulse.id } }]);

  expect(await cardOn(today)).toMatchObject({
    current: '平脉',
    trendAnalysis: { day: { current: { avg: 87, count: 1 }, previous: { count: 0 }, delta: { diff: null } } },
  });
  expect((await cardOn(addDays(today, -1))).report.dataQuality.origin).toBe('uncollected');
  expect(await ask('/life-archive/wwq/constructor')).toMatchObject({ code: 1 });
});

test('a checkup reports what the cuff has shown, and makes no value up for what nothing has', async () => {
  const token = await server.signIn('13900000023');
  const post = async (path: string, body: object) =>
    (await server.call(`/vital-checkups${path}`, { token, method: 'POST', body: JSON.stringify(body) })).reply
      .data;
  await post('/single', { metric: 'bloodPressure', observed: { systolic: 152, diastolic: 96 } });
  const { id } = await post('/start', { deviceName: '戒指' });
  await post(`/${id}/finish`, { durationSec: 125, measured: { heartRate: 72 } });

  const { sections, summary } = (await server.call(`/vital-checkups/${id}`, { token })).reply.data;
  const valueOf = (key: string) =>
    sections
      .flatMap(({ items }: { items: VitalReportItem[] }) => items)
      .find((item: VitalReportItem) => item.key === key).value;
  expect([valueOf('blood_pressure'), valueOf('blood_glucose')]).toEqual(['152/96', '--']);
  expect(summary.abnormalCount).toBe(1);

  // What was measured for it goes with it; what was typed before stays.
  const latest = async (metric: string) =>
    JSON.stringify(
      (await server.call(`/vital-checkups/metric-history?metric=${metric}`, { token })).reply.data,
    );
  expect(await latest('heartRate')).toContain('72');
  await server.call(`/vital-checkups/${id}`, { token, method: 'DELETE' });
  expect(await latest('heartRate')).not.toContain('72');
  expect(await latest('bloodPressure')).toContain('152');
});
