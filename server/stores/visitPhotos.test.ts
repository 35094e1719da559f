import { readdirSync, utimesSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { closeDatabase, openDatabase } from '../core/database';
import { openRecords, SERVICE } from '../core/records';
import { startTestServer } from '../testing/startTestServer';
import { createStore } from './stores';
import { startStoreSession } from './storeSessions';

const DAY_MS = 86_400_000;
const PNG = Buffer.from('89504e470d0a1a0a', 'hex');

afterEach(() => jest.restoreAllMocks());

test('a photo belongs to its customer, and ends with them or after a week unless they have kept the report or agreed on longer', async () => {
  const server = await startTestServer();
  const db = openDatabase(server.dataDir);
  const records = openRecords(db);
  const { id: storeId } = createStore(records, { store_name: '听雨轩', phone: '13700000004' });
  const { session } = startStoreSession(records, { storeId, deviceId: 'mir_1' });
  const headers = { 'x-store-session': session };
  const call = (path: string, init: RequestInit) => server.call(path, { ...init, headers });
  const take = async (customer: string) => {
    const form = new FormData();
    form.append('slot', 'tongue-top');
    form.append('customer', customer);
    form.append('file', new File([PNG], 'a.png'));
    const { imageUrl, imageKey } = (await call('/store-inquiry/observe', { method: 'POST', body: form }))
      .reply.data;
    return { url: imageUrl as string, key: imageKey as string };
  };
  const publish = async (customer_id: string, key: string) => {
    const body = { html: '报告'.repeat(200), device_id: 'mir_1', customer_id, shots: [{ slot: 'a', key }] };
    const summary = { constitution: '气虚质' };
    const init = { method: 'POST', body: JSON.stringify({ ...body, summary }) };
    return (await call('/viroza/reports', init)).reply as { url: string; token: string };
  };
  const opens = async (url: string) => (await fetch(url)).ok;

  const [removed, givenUp, kept] = [await take('c1'), await take('c2'), await take('c3')];
  expect(await opens(removed.url)).toBe(true);
  expect(await opens(removed.url.split('?')[0])).toBe(false);

  const report = await publish('c1', removed.key);
  await call('/store-customers/c1', { method: 'DELETE' });
  expect([await opens(removed.url), await opens(report.url)]).toEqual([false, false]);

  await call('/store-customers/c2?into=c3', { method: 'DELETE' });
  expect(await opens(givenUp.url)).toBe(true);

  const { token: of } = await publish('c3', kept.key);
  const token = await server.signIn('13900000041');
  await server.call('/life-archive/health-reports', {
    token,
    method: 'POST',
    body: JSON.stringify({ token: of }),
  });
  const [agreed, refused] = [await take('c4'), await take('c4')];
  const keepFor = (days: number, { key }: { key: string }) =>
    call('/viroza/reports/shots', { method: 'POST', body: JSON.stringify({ keys: [key], days }) });
  await keepFor(30, agreed);
  await keepFor(0, refused);
  expect([await opens(agreed.url), await opens(refused.url)]).toEqual([true, false]);
  const later = Date.now() + 8 * DAY_MS;
  const clock = jest.spyOn(Date, 'now').mockImplementation(() => later);
  await opens(server.url);
  clock.mockRestore();
  const keys = [removed, givenUp, kept, agreed].map(({ key }) => key);
  const answer = await call('/viroza/reports/shot-urls', {
    method: 'POST',
    body: JSON.stringify({ keys, device_id: 'mir_1' }),
  });
  expect(answer.reply).toEqual({
    urls: Object.fromEntries([kept, agreed].map(({ key }) => [key, expect.stringContaining(key)])),
    ended: [removed.key, givenUp.key],
  });
  db.close();
  await server.remove();
});

test('photos from before that nobody owns go at the next start, and what users have sent stays', async () => {
  const first = await startTestServer();
  const form = new FormData();
  form.append('file', new File([PNG], 'a.png'));
  const token = await first.signIn('13900000042');
  const own = (await first.call('/upload', { token, method: 'POST', body: form })).reply.data.key as string;
  await first.close();
  const folder = join(first.dataDir, 'uploads');
  const ownerless = `${'ab'.repeat(24)}.png`;
  writeFileSync(join(folder, ownerless), PNG);
  const longAgo = (Date.now() - 100 * DAY_MS) / 1000;
  for (const file of [own, ownerless]) utimesSync(join(folder, file), longAgo, longAgo);
  const db = openDatabase(first.dataDir);
  openRecords(db).of(SERVICE).one('stores-tidied').remove();
  closeDatabase(db);

  const next = await startTestServer({ dataDir: first.dataDir });
  await fetch(next.url);
  const files = readdirSync(folder);
  expect([files.includes(own), files.includes(ownerless)]).toEqual([true, false]);
  await next.remove();
});
