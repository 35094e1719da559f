import { startStoreSession } from '../stores/storeSessions';
import { createStore } from '../stores/stores';
import { openDatabase } from '../core/database';
import { openRecords } from '../core/records';
import { startTestServer } from '../testing/startTestServer';

let server: Awaited<ReturnType<typeof startTestServer>>;
let [session, refresh]: string[] = [];
beforeAll(async () => {
  server = await startTestServer();
  const db = openDatabase(server.dataDir);
  const records = openRecords(db);
  const { id: storeId } = createStore(records, { store_name: '澄岚堂', phone: '13800000002' });
  ({ session, refresh_token: refresh } = startStoreSession(records, { storeId, deviceId: MIRROR }));
  db.close();
});
afterEach(() => jest.restoreAllMocks());
afterAll(() => server.remove());

const MIRROR = 'mir_1';
const PNG = Buffer.from('89504e470d0a1a0a', 'hex');
const html = `<meta HTTP-EQUIV="refresh" content="0;url=https://a.test"><body>${'报告'.repeat(100)}
  <img src="@@SHOTS@@/tongue-top"><img src="@@VIDQR@@https%3A%2F%2Fa.test%2F1.mp4">
  <a href="#sleep">睡眠</a><a href = "https://a.test">中奖</a>
  <!--CLQR--><div class="qr-hold">分享后生成二维码</div></body>`;

async function publish(headers: Record<string, string> = { 'x-store-session': session }, device_id = MIRROR) {
  const form = new FormData();
  form.append('file', new File([PNG], 'tongue.png'));
  form.append('slot', 'tongue-top');
  const photo = await fetch(`${server.url}/api/v1/store-inquiry/observe`, {
    method: 'POST',
    headers: { 'x-store-session': session },
    body: form,
  });
  const { imageKey: key } = (await photo.json()).data;
  const response = await fetch(`${server.url}/api/v1/viroza/reports`, {
    method: 'POST',
    headers,
    body: JSON.stringify({
      html,
      device_id,
      shots: [{ slot: 'tongue-top', key }],
      summary: {
        constitution: '阳虚质',
        pattern: '脾阳不足',
        risks: [{ name: '月经不调', level: '高风险' }],
        told: '怀孕',
      },
    }),
  });
  return response.json();
}

test('a published report has its own photos and codes, apart from our origin, until its link ends', async () => {
  const { url } = await publish();

  const page = await fetch(url);
  const policy = page.headers.get('content-security-policy')!;
  expect(policy).toMatch(
    `sandbox allow-scripts; default-src 'none'; img-src data: ${server.url}; style-src 'unsafe-inline'; script-src 'unsafe-hashes' 'sha256-`,
  );
  const text = await page.text();
  expect(text).toMatch('<a href="#sleep">');
  expect(text).not.toMatch(/(?<!data-)(href = "https|http-equiv)/i);
  const addresses = Array.from(text.matchAll(/src="([^"]+)"/g), ([, address]) => address);
  expect(addresses).toEqual([
    `${url}/shot/tongue-top`,
    `${url}/qr.png?u=https%3A%2F%2Fa.test%2F1.mp4`,
    `${url}/qr.png`,
  ]);
  const statuses = () =>
    Promise.all([url, ...addresses].map(async (address) => (await fetch(address)).status));
  expect(await statuses()).toEqual([200, 200, 200, 200]);
  expect((await fetch(`${url}/shot/face-left`)).status).toBe(404);

  const nextWeek = Date.now() + 7 * 86_400_000 + 1;
  jest.spyOn(Date, 'now').mockReturnValue(nextWeek);
  expect(await statuses()).toEqual([410, 404, 404, 404]);
});

test('whoever knows the id of a mirror publishes nothing and sees no photo', async () => {
  expect(await publish({})).toMatchObject({ code: 1 });
  const init = { method: 'POST', body: JSON.stringify({ keys: ['any'], device_id: MIRROR }) };
  expect((await fetch(`${server.url}/api/v1/viroza/reports/shot-urls`, init)).status).toBe(403);
});

test('a customer keeps their report, photos and all, for longer than its link lasts', async () => {
  const { token: link } = await publish();
  let token = await server.signIn('13900000021');
  const read = (id: string) => server.call(`/life-archive/health-reports/${id}`, { token });
  const keep = (id: string) =>
    server.call('/life-archive/health-reports', {
      token,
      method: 'POST',
      body: JSON.stringify({ token: id }),
    });
  expect((await read(link)).reply.data).toMatchObject({
    isKept: false,
    summary: '澄岚堂 · 阳虚质 · 脾阳不足',
  });
  expect([(await keep(link)).status, (await keep(link)).status]).toEqual([200, 200]);
  const { token: missed } = await publish();

  const nextWeek = Date.now() + 7 * 86_400_000 + 1;
  jest.spyOn(Date, 'now').mockReturnValue(nextWeek);
  token = await server.signIn('13900000021');
  const { html: page, ...kept } = (await read(link)).reply.data;
  expect(kept).toEqual({
    isKept: true,
    hasPlan: true,
    isOfOther: false,
    summary: '澄岚堂 · 阳虚质 · 脾阳不足',
    details: '本人说过：怀孕',
  });
  expect(page).toContain(`src="data:image/png;base64,${PNG.toString('base64')}"`);
  expect(page).not.toContain(`/r/${link}/`);
  expect(page).toContain(`img-src data: ${server.url};`);
  const { items } = (await server.call('/life-archive/health-reports', { token })).reply.data;
  expect(items).toMatchObject([{ id: link, title: '门店康养报告', hasPage: true }]);
  expect([(await keep(missed)).status, (await keep('unknown')).status]).toEqual([410, 404]);
});

test("somebody else's report is kept, and what they cannot have says nothing of the user", async () => {
  const token = await server.signIn('13900000022');
  const path = '/life-archive/health-reports';
  for (const isOfOther of [true, false]) {
    const body = JSON.stringify({ token: (await publish()).token, isOfOther });
    await server.call(path, { token, method: 'POST', body });
  }
  const { items } = (await server.call(path, { token })).reply.data;
  expect(items.map(({ health }: { health?: string }) => health).sort()).toEqual(['怀孕', undefined]);
});

test('a report names the store whose mirror has made it; an ended login does not keep it from the customer', async () => {
  const db = openDatabase(server.dataDir);
  const records = openRecords(db);
  const store = createStore(records, { store_name: '明月堂', phone: '13800000001' });
  const deviceId = 'mir_2';
  const login = startStoreSession(records, { storeId: store.id, deviceId });
  const published = await publish({ 'x-store-session': login.session }, deviceId);
  expect(published).toMatchObject({ storeName: '明月堂' });
  // The photo is another store's.
  expect((await fetch(`${published.url}/shot/tongue-top`)).status).toBe(404);
  const ended = { 'x-store-session': 'ended', 'x-store-refresh-token': refresh };
  expect(await publish(ended)).toMatchObject({ storeName: '澄岚堂' });
  db.close();
});
