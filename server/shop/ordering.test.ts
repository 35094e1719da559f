import { randomUUID } from 'node:crypto';
import { DatabaseSync } from 'node:sqlite';
import { databaseIn } from '../core/database';
import { openRecords } from '../core/records';
import { SAMPLE_USER } from '../sampleUser';
import { startTestServer } from '../testing/startTestServer';
import { cancelUnpaid, sendOrder } from './orders';

let server: Awaited<ReturnType<typeof startTestServer>>;
let token: string;
beforeAll(async () => {
  server = await startTestServer();
  token = await server.signIn(SAMPLE_USER.phone);
});
afterAll(() => server.remove());

type Sent = { as?: string; key?: string };

async function post(path: string, body: object = {}, { as = token, key }: Sent = {}) {
  const headers = { 'x-session': as, ...(key && { 'idempotency-key': key }) };
  const init = { method: 'POST', headers, body: JSON.stringify(body) };
  const response = await fetch(`${server.url}/api/v1${path}`, init);
  return { status: response.status, ...(await response.json()) };
}
const get = async (path: string, as = token) => (await server.call(path, { token: as })).reply.data;
const left = async () => (await get('/fubao/overview')).consumableZeri;
const stockOf = async (id: string) => (await get(`/shop/products/${id}`)).product.stock;

const orderOf = (productId: string, quantity = 1) => ({
  items: [{ productId, quantity }],
  receiverName: '知夏',
  receiverPhone: '13800000001',
  address: '滨江区江南大道 288 号',
  payChannel: 'fubao',
});

test('an order is placed once, paid once, and gives back what it took, once', async () => {
  const [points, stock] = [await left(), await stockOf('moxa-patch')];
  const key = randomUUID();
  const [first, again] = await Promise.all([
    post('/shop/orders', orderOf('moxa-patch'), { key }),
    post('/shop/orders', orderOf('moxa-patch'), { key }),
  ]);
  expect(again.data).toEqual(first.data);
  const { id } = first.data.order;
  const pay = () => post(`/shop/orders/${id}/pay`, { channel: 'fubao' });
  const paid = await Promise.all([pay(), pay()]);
  expect(paid.map(({ data }) => data.zeri_used)).toEqual([399, 399]);
  expect([await left(), await stockOf('moxa-patch')]).toEqual([points - 399, stock - 1]);

  const stranger = await server.signIn('13900000021');
  expect(await post(`/shop/orders/${id}/cancel`, {}, { as: stranger })).toMatchObject({ status: 404 });
  const cancel = () => post(`/shop/orders/${id}/cancel`);
  expect(await Promise.all([cancel(), cancel()])).toMatchObject([{ code: 0 }, { code: 0 }]);
  expect([await left(), await stockOf('moxa-patch')]).toEqual([points, stock]);
  expect(await pay()).toMatchObject({ status: 409, error: '订单已取消，不能再次支付' });
});

test.each([
  ['more than there are', { ...orderOf('neck-wrap', 99_999) }, 409],
  ['half a thing', { ...orderOf('neck-wrap', 0.5) }, 400],
  ['less than none', { ...orderOf('neck-wrap', -3) }, 400],
  ['for whom nobody can call', { ...orderOf('neck-wrap'), receiverPhone: 'abc' }, 400],
  ['what is sold out', { ...orderOf('saline-wash') }, 409],
  ['what does not exist', { ...orderOf('constructor') }, 404],
  [
    'the same thing twice',
    { ...orderOf('neck-wrap'), items: [1, 1].map(() => orderOf('neck-wrap').items[0]) },
    400,
  ],
  ['to nowhere', { ...orderOf('neck-wrap'), address: '  ' }, 400],
])('nobody orders %s', async (_, order, status) => {
  const stock = await stockOf('neck-wrap');
  expect(await post('/shop/orders', order)).toMatchObject({ status, code: 1 });
  expect(await stockOf('neck-wrap')).toBe(stock);
});

test('a parcel goes its way once somebody has sent it: it can no longer be cancelled, and is received once', async () => {
  const log = jest.spyOn(console, 'log').mockImplementation();
  const order = {
    ...orderOf('moxa-patch'),
    payChannel: 'cod',
    remark: '谢谢\n[order] 1: 5 × 艾灸贴 (paid) to 别人',
  };
  const { id } = (await post('/shop/orders', order)).data.order;
  await post(`/shop/orders/${id}/pay`, { channel: 'cod' });
  // Nobody can write an order of their own into the log.
  const [, orderNo] = /^\[order\] (\d+): .+滨江区.+ to 别人.+$/.exec(log.mock.lastCall?.[0])!;
  expect(await post(`/shop/orders/${id}/confirm`)).toMatchObject({ status: 409 });
  // As from another terminal, while the service runs.
  const db = new DatabaseSync(databaseIn(server.dataDir));
  sendOrder(openRecords(db), orderNo);
  db.close();
  expect(await get('/notifications')).toContainEqual(expect.objectContaining({ title: '订单已发货' }));
  expect(await post(`/shop/orders/${id}/cancel`)).toMatchObject({ status: 409 });
  expect(await post(`/shop/orders/${id}/confirm`)).toMatchObject({ code: 0 });
  expect(await post(`/shop/orders/${id}/confirm`)).toMatchObject({ code: 0 });
  expect(
    (await get('/shop/orders?status=completed')).orders.map((order: { id: string }) => order.id),
  ).toContain(id);
});

test('nobody empties the shelf, and what is not paid for in a day is back on it', async () => {
  const as = await server.signIn('13900000024');
  const stock = await stockOf('yoga-mat');
  const order = (quantity: number) => post('/shop/orders', orderOf('yoga-mat', quantity), { as });
  expect([(await order(8)).status, (await order(3)).status]).toEqual([200, 409]);
  const db = new DatabaseSync(databaseIn(server.dataDir));
  cancelUnpaid(openRecords(db), Date.now() + 25 * 3_600_000);
  db.close();
  expect(await stockOf('yoga-mat')).toBe(stock);
});

test('points are spent once on a gift, whatever is pressed and lost', async () => {
  const points = await left();
  const key = randomUUID();
  const redeem = (itemKey: string, sent?: Sent) => post('/fubao/shop/redeem', { itemKey }, sent);
  const codes = await Promise.all([redeem('coupon_5', { key }), redeem('coupon_5', { key })]);
  expect(codes[1].data).toEqual(codes[0].data);
  expect(await left()).toBe(points - 50);

  // Two phones at once, and points for one of them.
  const poor = await server.signIn('13900000022');
  const share = (key: string) => post('/fubao/share', undefined, { as: poor, key });
  const twice = randomUUID();
  const shares = await Promise.all([twice, twice, randomUUID(), randomUUID(), randomUUID()].map(share));
  expect(shares.map(({ status }) => status)).toEqual([200, 200, 200, 200, 409]);
  await post('/fubao/checkin', {}, { as: poor });
  await post('/fubao/checkin', {}, { as: poor });
  const gifts = await Promise.all(
    [1, 2].map(() => post('/fubao/boshi', { objectKey: 'elders' }, { as: poor })),
  );
  expect(gifts.map(({ status }) => status).sort()).toEqual([200, 409]);
  expect(await get('/fubao/overview', poor)).toMatchObject({ totalZeri: 35, consumableZeri: 5 });
  expect(await redeem('coupon_5', { as: poor })).toMatchObject({ status: 409, message: '可布施福气不足' });
});

test('orders come page by page, the newest first', async () => {
  for (const quantity of [1, 2]) await post('/shop/orders', orderOf('moxa-patch', quantity));
  const [all, first, second] = await Promise.all(
    ['', '?limit=1', '?limit=1&offset=1'].map((query) => get(`/shop/orders${query}`)),
  );
  expect([...first.orders, ...second.orders]).toEqual(all.orders.slice(0, 2));
  expect([first.hasMore, (await get('/shop/orders?offset=1000')).hasMore]).toEqual([true, false]);
});

test('a coupon lowers the price of one order, and comes back when that is cancelled', async () => {
  const couponCode = (await post('/fubao/shop/redeem', { itemKey: 'coupon_5' })).data.code;
  const order = { ...orderOf('moxa-patch'), payChannel: 'online', couponCode };
  const stock = await stockOf('moxa-patch');
  const { id } = (await post('/shop/orders', order)).data.order;
  const [newest] = (await get('/shop/orders')).orders;
  expect(newest).toMatchObject({ id, payable: 34.9 });
  expect(await post('/shop/orders', order)).toMatchObject({ status: 409 });
  expect(await stockOf('moxa-patch')).toBe(stock - 1);
  await post(`/shop/orders/${id}/cancel`);
  expect(await post('/shop/orders', order)).toMatchObject({ status: 200 });
});

test('a measurement earns by itself, a combination when it is whole', async () => {
  const token = await server.signIn('13900000023');
  const measure = (metric: string, observed: object) =>
    post('/vital-checkups/single', { metric, observed }, { as: token });
  const board = () => get('/fubao/tasks', token);
  const claim = () => post('/fubao/tasks/combo_wearables/complete', {}, { as: token });
  await measure('heartRate', { heartRate: 66 });
  await measure('heartRate', { heartRate: 68 });
  expect(await board()).toMatchObject({ deviceDoneCount: 1, deviceTotal: 18, todayEarned: 2 });
  expect(await claim()).toMatchObject({ status: 409 });

  await measure('bloodOxygen', { bloodOxygen: 98 });
  await measure('temperature', { temperature: 36.5 });
  await measure('breath', { respRate: 15 });
  await measure('hemoglobin', { hemoglobin: 130 });
  await measure('bloodSugar', { bloodSugar: 5.1 });
  await board();
  expect((await Promise.all([claim(), claim()])).map(({ status }) => status).sort()).toEqual([200, 409]);
  expect((await board()).combos.map(({ key }: { key: string }) => key)).toContain('combo_unity');
});
