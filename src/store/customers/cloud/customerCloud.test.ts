/*
 * Drives the sync between the mirror's customer list and the store cloud with a faked fetch.
 * Replies are queued beforehand and handed out in the order of the requests, so a test queues them
 * in the order in which the code asks. Some tests change the list while a call is under way,
 * because the result must land on the list as it is then. Two load the modules anew, to begin with
 * a list not yet read and nothing in memory.
 */
import { waitFor } from '@testing-library/react-native';

import { kv } from '@/core/storage/kv';
import { draftCustomer, type VirozaCustomer } from '@/store/customers/archive/customer';
import { customersNow, updateCustomerList } from '@/store/customers/archive/customerList';
import { fullVisit } from '@/store/report/fixtures/fullVisit';

import {
  mergeRecords,
  pullAndMerge,
  pushCustomerToCloud,
  removeRemoteQuietly,
  syncWithCloud,
} from './customerCloud';
import type { StoreCustomerRecord } from './storeCustomersApi';

jest.mock('@/core/session/identityHeaders', () => ({ identityHeaders: async () => ({}) }));
jest.mock('@/store/account/storeSession', () => ({
  loadSession: async () => ({ session: 's', account: { id: 'store' }, deviceId: 'mir_1' }),
}));

const fetch = jest.fn();
const replies = (data: unknown) =>
  fetch.mockResolvedValueOnce(new Response(JSON.stringify({ code: 0, data })));

// Only the list starts empty. Ids discarded by an earlier test stay in the module's memory and a
// pull leaves them out, so a record that is to be merged needs an id that no test has removed
// before.
beforeEach(async () => {
  globalThis.fetch = fetch;
  await updateCustomerList(() => []);
});

const at = (minute: number) => new Date(2026, 0, 1, 10, minute).toISOString();
const local = (fields: Partial<VirozaCustomer>) => ({ ...draftCustomer(), name: '本机', ...fields });
/**
 * Unless a test says otherwise, a record has no localId, so it is matched by its cloud id, and it
 * last changed at minute 9.
 */
const record = (fields: Partial<StoreCustomerRecord>): StoreCustomerRecord => ({
  id: 'r1',
  localId: '',
  name: '云端',
  gender: '女',
  calendar: 'solar',
  birthAt: '',
  createdAt: at(0),
  updatedAt: at(9),
  lunarBirth: null,
  birthPlace: '',
  currentPlace: '',
  phone: '',
  note: '',
  tags: [],
  source: 'console',
  ...fields,
});

// The cloud wins with 9 against a syncedAt of 8, and loses with 9 against 9. Without a time it
// wins only where the local record is not linked to it yet. The last record matches nobody and is
// added.
test.each([
  ['changed since they agreed', { remoteId: 'r1', syncedAt: Date.parse(at(8)) }, {}, '云端'],
  ['not changed since', { remoteId: 'r1', syncedAt: Date.parse(at(9)) }, {}, '本机'],
  ['of an unknown time, but linked', { remoteId: 'r1' }, { updatedAt: '' }, '本机'],
  ['of an unknown time, not linked yet', { id: 'c1' }, { updatedAt: '', localId: 'c1' }, '云端'],
  ['of somebody else', { remoteId: 'r2' }, {}, '本机,云端'],
])('a cloud copy %s', (_, mine, theirs, names) => {
  const { list } = mergeRecords([local(mine)], [record(theirs)]);
  expect(list.map(({ name }) => name).join()).toBe(names);
});

test('an update keeps what the cloud does not know, and nobody gets a birth that nobody gave', () => {
  const mine = local({
    remoteId: 'r1',
    gender: '女',
    bound: true,
    constitution: '木君·灵均',
    birthTimeKnown: false,
  });
  const [updated, added] = mergeRecords([mine], [record({}), record({ id: 'r2' })]).list;
  // syncedAt takes the cloud's time, not the mirror's, since the next comparison is with the
  // cloud's updatedAt.
  expect(updated).toMatchObject({ ...mine, name: '云端', source: 'console', syncedAt: Date.parse(at(9)) });
  expect(added).toMatchObject({ id: 'rc_r2', birth: '', constitution: '待辨证', bound: false });
});

test('a push links the latest record, and takes the copy back when the customer is gone', async () => {
  const customer = local({ id: 'c1' });
  await updateCustomerList(() => [customer]);
  replies({ customer: { id: 'r/1' } });
  const push = pushCustomerToCloud(customer);
  // The push holds the customer as they were; lastVisitAt survives because the link is written to
  // the latest record.
  await updateCustomerList(([latest]) => [{ ...latest, lastVisitAt: 5 }]);
  expect(await push).toEqual({ ok: true, hint: '已同步到门店云端' });
  expect(customersNow()).toMatchObject([{ id: 'c1', lastVisitAt: 5, remoteId: 'r/1' }]);

  replies({ customer: { id: 'r/2' } });
  replies({});
  // This time the customer leaves the list before the push is done: the copy r/2 then belongs to
  // nobody and is deleted again.
  const late = pushCustomerToCloud(customer);
  await updateCustomerList(() => []);
  await late;
  expect(customersNow()).toEqual([]);
  const removal = [
    expect.stringMatching(/store-customers\/r%2F2$/),
    expect.objectContaining({ method: 'DELETE' }),
  ];
  await waitFor(() => expect(fetch).toHaveBeenLastCalledWith(...removal));
});

test('a pull adds to the list as it is when the reply comes, without those removed meanwhile', async () => {
  await updateCustomerList(() => [local({ id: 'c1', name: '甲', remoteId: 'r8' })]);
  replies({
    customers: [record({ id: 'r8' }), { ...record({ id: 'r9' }), name: '乙' }, { name: '无编号' }, null],
  });
  const pull = pullAndMerge();
  replies({});
  await updateCustomerList(() => [local({ id: 'c2', name: '丙' })]);
  // The reply contains r8, but it is discarded by the time of the merge. One entry has no id and
  // another is null, so of four only 乙 is added.
  await removeRemoteQuietly('r8');
  expect(await pull).toMatchObject({ ok: true, added: 1, hint: '云端同步：新增 1 位，更新 0 位' });
  expect(customersNow().map(({ name }) => name)).toEqual(['丙', '乙']);
});

test('whoever was removed at another mirror goes here too, and nobody else', async () => {
  await updateCustomerList(() => [local({ remoteId: 'r5', name: '甲' }), local({ id: 'c2', name: '乙' })]);
  replies({ customers: [], removed: ['r5', 'r6'] });
  expect(await pullAndMerge()).toMatchObject({ ok: true });
  expect(customersNow().map(({ name }) => name)).toEqual(['乙']);
});

test('two whom another mirror has found to be one person are one here too, with the visits of both', async () => {
  const visits = (id: string) => [{ ...fullVisit.report, id }];
  await updateCustomerList(() => [
    local({ id: 'c1', remoteId: 'r1', reports: visits('v1') }),
    local({ id: 'c2', remoteId: 'r2', reports: visits('v2') }),
  ]);
  // The reply has no records, so the joined entry alone must keep the pull from ending as up to
  // date.
  replies({ customers: [], joined: [{ id: 'r2', into: 'c1' }] });
  await pullAndMerge();
  expect(customersNow()).toMatchObject([
    { id: 'c1', alsoFiledAs: ['c2'], reports: [{ id: 'v1' }, { id: 'v2' }] },
  ]);
});

test('a pull asks only for what has changed since the last one, unless somebody has got lost here', async () => {
  const pull = async (...customers: StoreCustomerRecord[]) => {
    replies({ customers: customers.map((one) => ({ ...one, updated_at: one.updatedAt })) });
    const { hint } = await pullAndMerge();
    // What was read is noted once the list is kept.
    await new Promise((resolve) => setTimeout(resolve));
    return [new URL(fetch.mock.lastCall![0]).searchParams.get('since'), hint];
  };
  const [first, second] = [record({ id: 'r1' }), record({ id: 'r2', updatedAt: at(12) })];
  expect(await pull(first)).toEqual([null, '云端同步：新增 1 位，更新 0 位']);
  expect(await pull(second)).toEqual([at(9), '云端同步：新增 1 位，更新 0 位']);
  expect(await pull()).toEqual([at(12), '云端已是最新（2 位客户）']);
  // One copy is left where two were noted, so the mark no longer holds and the whole list is asked
  // for: one record is added, the other is not news.
  await updateCustomerList((list) => list.slice(1));
  expect(await pull(first, second)).toEqual([null, '云端同步：新增 1 位，更新 0 位']);
});

test('a customer removed without a line stays away after a restart, and their copy goes with the next pull', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  fetch.mockReset().mockRejectedValueOnce(new TypeError('offline'));
  await removeRemoteQuietly('r7');
  const kept = await kv.get('cl_viroza_unconfirmed_removals');
  // New modules forget the discarded ids, as a restart does; the saved note is carried over by
  // hand below.
  jest.resetModules();
  const device = jest.requireActual<typeof import('@/core/storage/kv')>('@/core/storage/kv');
  const list = jest.requireActual<typeof import('../archive/customerList')>('../archive/customerList');
  const cloud = jest.requireActual<typeof import('./customerCloud')>('./customerCloud');
  await device.kv.set('cl_viroza_unconfirmed_removals', kept!);
  await list.openCustomerList();
  // What was loaded anew has brought its own.
  globalThis.fetch = fetch;
  // The cloud still lists r7: the hint counts it as 1, yet it is not merged, and seeing it listed
  // is what sends the DELETE again.
  replies({ customers: [record({ id: 'r7' })] });
  replies({});
  expect(await cloud.pullAndMerge()).toMatchObject({ hint: '云端已是最新（1 位客户）' });
  const removal = [expect.stringMatching(/r7$/), expect.objectContaining({ method: 'DELETE' })];
  await waitFor(() => expect(fetch).toHaveBeenLastCalledWith(...removal));
});

test('a pull puts no copies in the place of customers whom the device does not give out now', async () => {
  jest.resetModules();
  jest.spyOn(console, 'error').mockImplementation();
  const { largeKv } = jest.requireActual<typeof import('../archive/largeKv')>('../archive/largeKv');
  const list = jest.requireActual<typeof import('../archive/customerList')>('../archive/customerList');
  const cloud = jest.requireActual<typeof import('./customerCloud')>('./customerCloud');
  await largeKv.set('cl_merchant_customers_v2', JSON.stringify([local({ id: 'c1' })]));
  // Only the first read fails, so the pull meets an incomplete list, and openCustomerList can
  // still read the original afterwards.
  jest.spyOn(largeKv, 'get').mockRejectedValueOnce(new Error('locked'));
  fetch.mockReset();
  // This record would match c1 by its localId, but the pull stops before it asks; the last line of
  // the test clears the unused reply.
  replies({ customers: [record({ localId: 'c1' })] });
  expect(await cloud.pullAndMerge()).toMatchObject({ ok: false, added: 0 });
  await list.openCustomerList();
  expect(list.customersNow()).toMatchObject([{ id: 'c1', name: '本机' }]);
  fetch.mockReset();
});

test('whoever was filed without a login or a line is sent as soon as there is one', async () => {
  fetch.mockReset();
  // The third is bound and so does not wait for the cloud: they get no remoteId and are not
  // counted as left.
  await updateCustomerList(() => [
    local({ id: 'c1' }),
    local({ id: 'c2' }),
    local({ id: 'c3', bound: true }),
  ]);
  replies({ customers: [] });
  replies({ customer: { id: 'r1' } });
  // The first customer gets through and the second does not, so 1 is left; the next sync pulls
  // again and sends the second alone.
  fetch.mockRejectedValueOnce(new TypeError('offline'));
  expect(await syncWithCloud()).toEqual({ ok: false, hint: expect.stringMatching(/^还有 1 位没有上云/) });
  replies({ customers: [] });
  replies({ customer: { id: 'r2' } });
  expect(await syncWithCloud()).toEqual({ ok: true, hint: '已把 1 位客户补传到云端' });
  expect(customersNow().map(({ remoteId }) => remoteId)).toEqual(['r1', 'r2', undefined]);
});

// A status without a reason gives the general text with its number, a refusal with HTTP 200 gives
// the service's own msg, and a success without a usable customer counts as a failure too.
test.each([
  [{ status: 500, body: '' }, '同步失败（500）'],
  [{ status: 200, body: '{"code":1,"msg":"门店已停用"}' }, '门店已停用'],
  [{ status: 200, body: '{"code":0,"data":{"customer":{}}}' }, '云端档案返回格式异常。'],
])('%o fails with its reason', async ({ status, body }, hint) => {
  fetch.mockResolvedValueOnce(new Response(body, { status }));
  expect(await pushCustomerToCloud(local({}))).toEqual({ ok: false, hint });
});
