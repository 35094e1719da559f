import { join } from 'node:path';
import { DatabaseSync } from 'node:sqlite';
import { PEOPLE } from '../household/people';
import { openRecords } from '../core/records';
import { startTestServer } from '../testing/startTestServer';
import { chooseView, sharedWithFamily } from './sharedParts';

let server: Awaited<ReturnType<typeof startTestServer>>;
let db: DatabaseSync;
let owner: string;
let reader: string;
let memberId: string;

const as = (token: string) => async (method: string, path: string, body?: object) =>
  (await server.call(path, { method, token, ...(body && { body: JSON.stringify(body) }) })).reply;

beforeAll(async () => {
  server = await startTestServer();
  db = new DatabaseSync(join(server.dataDir, 'data.sqlite'), { timeout: 5000 });
  [owner, reader] = [await server.signIn(PEOPLE.zhixia.phone), await server.signIn('13900000041')];
  const { code } = (await as(reader)('POST', '/life-archive/family/invitation')).data;
  await as(owner)('POST', '/life-archive/family/accept-invite', { inviterUserId: code, relation: '姐姐' });
  await as(owner)('PUT', '/safety/privacy', { familyView: 'all' });
  const calibration = { value: 131, value2: 87, device: '上臂式血压计' };
  await as(owner)('PUT', '/life-archive/metric/bloodPressure/calibration', calibration);
  await as(owner)('PUT', '/life-archive/metric/bloodSugar/calibration', { value: 7.7, device: '血糖仪' });
  memberId = (await as(reader)('GET', '/life-archive/family')).data.members[1].id;
});
afterAll(async () => {
  db.close();
  await server.remove();
});

const PAGES = [
  ...['astronomy', 'geography', 'realtime', 'three-talent', 'member-overview', 'family'],
  ...['bloodPressure', 'bloodSugar', 'breath', 'emotion', 'lifeIndex'].map((key) => `metric/${key}`),
];

/** "最近一次是 01:29 的 62": the minute may pass while all of it is read. */
const withoutMinute = (reply: object) => JSON.stringify(reply).replace(/\d\d:\d\d 的/g, '');

/** All that a relative can read of her. */
async function told(): Promise<Record<string, string>> {
  const pages = PAGES.map((page) => `/life-archive/${page}?memberId=${memberId}`);
  const name = encodeURIComponent(PEOPLE.zhixia.name);
  const all = [...pages, `/body-manage/records?range=year&memberName=${name}`];
  return Object.fromEntries(
    await Promise.all(all.map(async (path) => [path, withoutMinute(await as(reader)('GET', path))])),
  );
}

/** Takes back what she wrote: these kinds of records. */
function forget(kinds: string) {
  db.prepare('DELETE FROM records WHERE owner = ? AND kind GLOB ?').run(PEOPLE.zhixia.id, kinds);
}

test.each([
  ['blood_pressure', ['readings/bloodPressure', 'calibration/bloodPressure']],
  ['heart_rate', ['readings/heartRate']],
  ['body', ['body-records']],
  ['vitals', ['readings/*', 'calibration/*']],
  ['inquiry', ['inquiries', 'examined-states']],
])('whoever hides %s tells their family as much as if it had never been written', async (item, kinds) => {
  const open = await told();
  const { permissions } = (await as(owner)('GET', '/life-archive/permissions/self')).data;
  await as(owner)('PUT', '/life-archive/permissions/self', {
    permissions: { ...permissions, [item]: 'none' },
  });
  const hidden = await told();
  expect(hidden).not.toEqual(open);
  kinds.forEach(forget);
  expect(await told()).toEqual(hidden);
});

test('what is hidden is hidden in whichever way a record is read', () => {
  const own = openRecords(new DatabaseSync(':memory:')).of('ann');
  chooseView(own, 'all');
  own.one<object>('archive-permissions').merge({ inquiry: 'full', constitution: 'none' });
  const { id } = own.many<object>('inquiries').put({ constitution: '阳虚质' });
  const seen = sharedWithFamily(own).many<object>('inquiries');
  const found = [seen.get(id), seen.newest(), ...seen.list(), ...seen.each()];
  expect(found).toHaveLength(4);
  for (const record of found) expect(record).not.toHaveProperty('constitution');
});

test('of what is shown in outline, relatives learn that there is something and since when, and no value', async () => {
  await as(owner)('PUT', '/life-archive/metric/bloodPressure/calibration', { value: 143, value2: 91 });
  const observed = { systolic: 143, diastolic: 91, source: 'manual' };
  await as(owner)('POST', '/vital-checkups/single', { metric: 'bloodPressure', observed });
  const { permissions } = (await as(owner)('GET', '/life-archive/permissions/self')).data;
  const choose = (blood_pressure: string) =>
    as(owner)('PUT', '/life-archive/permissions/self', {
      permissions: { ...permissions, vitals: 'full', blood_pressure },
    });
  await choose('basic');
  const outline = (await as(reader)('GET', `/life-archive/member-overview?memberId=${memberId}`)).outline;
  expect(outline).toEqual([{ name: '血压监测', since: expect.stringMatching(/^\d{4}-\d\d-\d\d$/) }]);
  expect(Object.values(await told()).join()).not.toMatch(/\b143\b|"91"/);
  await choose('full');
  expect(Object.values(await told()).join()).toContain('143');
});
