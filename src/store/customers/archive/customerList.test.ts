import { draftCustomer, type VirozaCustomer } from './customer';

jest.mock('@/core/storage/secretKv', () => jest.requireActual('@/core/storage/secretKv.web'));

const KEY = 'cl_merchant_customers_v3';
/** Of earlier versions, which have everyone in one text. */
const EARLIER = 'cl_merchant_customers_v2';
const named = (name: string): VirozaCustomer => ({ ...draftCustomer(), id: name, name });
const listOf = (...names: string[]) => JSON.stringify(names.map(named));
const namesIn = (list: VirozaCustomer[]) => list.map(({ name }) => name).join();

/** The app just started. */
function start() {
  jest.resetModules();
  const { Paths } = jest.requireActual<typeof import('expo-file-system')>('expo-file-system');
  const { kv } = jest.requireActual<typeof import('@/core/storage/kv')>('@/core/storage/kv');
  const { largeKv } = jest.requireActual<typeof import('./largeKv')>('./largeKv');
  const list = jest.requireActual<typeof import('./customerList')>('./customerList');
  const login = jest.requireActual<typeof import('@/store/account/storeLogin')>('@/store/account/storeLogin');
  return {
    ...list,
    kv,
    largeKv,
    logIn: (id: string) => login.setSession({ session: 's', account: { id, storeName: id }, at: 0 }),
    logOut: () => login.setSession(null),
    shown: () => namesIn(list.customersNow()),
    stored: async () => {
      const entries: [string][] = JSON.parse((await largeKv.get(KEY))!);
      const texts = await Promise.all(
        entries.map(([id]) => largeKv.get(`${EARLIER}.${encodeURIComponent(id)}`)),
      );
      return namesIn(texts.map((text) => JSON.parse(text!)));
    },
    /** The customers' own texts, as another window leaves them. */
    write: (...customers: VirozaCustomer[]) =>
      Promise.all(
        customers.map((one) => largeKv.set(`${EARLIER}.${encodeURIComponent(one.id)}`, JSON.stringify(one))),
      ),
    files: () => Paths.document.list().map((file) => file.name),
  };
}

beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(console, 'warn').mockImplementation();
});

test('who is entered while the archive is still being read joins the others', async () => {
  const app = start();
  await app.largeKv.set(EARLIER, listOf('甲', '乙'));
  const opening = app.openCustomerList();
  const changes = ['丙', '丁'].map((name) => app.updateCustomerList((latest) => [named(name), ...latest]));
  await Promise.all([opening, ...changes]);
  expect(app.shown()).toBe('丁,丙,甲,乙');
  expect(await app.stored()).toBe('丁,丙,甲,乙');
});

test('what cannot be read stays, and moves aside before the next write', async () => {
  const app = start();
  const damaged = listOf('甲', '乙').slice(0, -9);
  await app.largeKv.set(KEY, damaged);
  await app.openCustomerList();
  expect(await app.largeKv.get(KEY)).toBe(damaged);

  await app.updateCustomerList(() => [named('丙')]);
  expect(await app.stored()).toBe('丙');
  const aside = app.files().find((name) => name.includes('damaged'))!;
  expect(await app.largeKv.get(aside.replace('.json', ''))).toBe(damaged);
});

test('an update that is taken back finds the customers as they were, without those removed since', async () => {
  const app = start();
  await app.largeKv.set(EARLIER, listOf('甲', '乙', '丁'));
  await app.openCustomerList();
  await app.updateCustomerList((latest) => [named('丙'), ...latest.filter(({ id }) => id !== '丁')]);
  expect(namesIn(JSON.parse((await app.largeKv.get(EARLIER))!))).toBe('甲,乙');
});

test('what an earlier app has entered meanwhile, or taken for damaged, joins the others', async () => {
  const visited = (name: string, ...ids: string[]) =>
    ({ ...named(name), reports: ids.map((id) => ({ id, at: Number(id) })) }) as VirozaCustomer;
  const app = start();
  await app.write(visited('甲', '1'), visited('乙', '3'), visited('戊', '4'));
  await app.largeKv.set(KEY, JSON.stringify([['甲', '']]));
  await app.largeKv.set(`${EARLIER}.damaged.5`, JSON.stringify(['甲', '乙', '戊'].map((id) => [id, ''])));
  await app.largeKv.set(EARLIER, JSON.stringify([visited('甲', '2'), named('丙'), named('乙')]));
  await app.openCustomerList();
  expect(app.shown()).toBe('甲,丙,乙,戊');
  expect(await app.stored()).toBe('甲,丙,乙,戊');
  expect(app.customersNow().map(({ reports }) => reports.map(({ id }) => id).join())).toEqual([
    '2,1',
    '',
    '3',
    '4',
  ]);
});

test('an archive that the device gives out late is still whole', async () => {
  const app = start();
  await app.largeKv.set(EARLIER, listOf('甲'));
  jest
    .spyOn(app.largeKv, 'get')
    .mockRejectedValueOnce(new Error('locked'))
    .mockRejectedValueOnce(new Error('locked'));
  expect(await app.openCustomerList()).toBe(false);
  expect(await app.updateCustomerList((latest) => [named('乙'), ...latest])).toBe(false);
  expect(await app.updateCustomerList((latest) => [named('丙'), ...latest])).toBe(true);
  expect([app.shown(), await app.stored()]).toEqual(['丙,乙,甲', '丙,乙,甲']);
});

test('a full device keeps what it had and says so', async () => {
  const app = start();
  await app.largeKv.set(EARLIER, listOf('甲'));
  await app.openCustomerList();
  jest.spyOn(app.largeKv, 'set').mockRejectedValueOnce(new Error('full'));
  expect(await app.updateCustomerList((latest) => [named('乙'), ...latest])).toBe(false);
  expect(namesIn(JSON.parse((await app.largeKv.get(EARLIER))!))).toBe('甲');
  expect(await app.updateCustomerList((latest) => [named('丙'), ...latest])).toBe(true);
  expect(await app.stored()).toBe('丙,乙,甲');
});

test('an archive of an earlier version is taken over, its demonstration is put aside', async () => {
  const app = start();
  await app.kv.set(EARLIER, JSON.stringify([{ ...named('甲'), reports: [{ id: 'early' }] }]));
  await app.openCustomerList();
  expect([app.shown(), await app.kv.get(EARLIER)]).toEqual(['甲', null]);
  expect(app.customersNow()[0].reports).toMatchObject([{ id: 'early', shots: [] }]);
  await app.updateCustomerList((latest) => [named('乙'), ...latest]);
  expect(await app.stored()).toBe('乙,甲');

  const demo = start();
  await demo.kv.set('cl_merchant_customers_v1', listOf('示例'));
  await demo.openCustomerList();
  expect(demo.shown()).toBe('');
  expect(await demo.kv.get('cl_merchant_customers_v1')).toBeNull();
  expect(await demo.kv.get('cl_merchant_customers_v1_archive')).toContain('示例');
});

test('a change writes those whom it changes, and nobody else', async () => {
  const app = start();
  await app.largeKv.set(EARLIER, listOf('甲', '乙', '丙'));
  await app.openCustomerList();
  await app.updateCustomerList((latest) => [named('丁'), ...latest]);
  const set = jest.spyOn(app.largeKv, 'set');
  await app.updateCustomerList((latest) =>
    latest.filter(({ id }) => id !== '丙').map((one) => (one.id === '乙' ? { ...one, note: '怕冷' } : one)),
  );
  expect(set.mock.calls.map(([key]) => decodeURIComponent(key))).toEqual([`${EARLIER}.乙`, KEY, EARLIER]);
  expect(await app.stored()).toBe('丁,甲,乙');
  expect(app.files().map(decodeURIComponent)).not.toContain(`${EARLIER}.丙.json`);
});

test('what another window has entered meanwhile stays', async () => {
  const app = start();
  await app.largeKv.set(EARLIER, listOf('甲'));
  await app.openCustomerList();
  await app.write(named('乙'), named('甲'));
  await app.largeKv.set(KEY, JSON.stringify(['乙', '甲'].map((id) => [id, 'theirs'])));
  await app.updateCustomerList((latest) => [named('丙'), ...latest]);
  expect([app.shown(), await app.stored()]).toEqual(['丙,乙,甲', '丙,乙,甲']);
});

test('each store finds its own customers, and the first one those from before', async () => {
  const app = start();
  await app.largeKv.set(EARLIER, listOf('甲'));
  const enter = (name: string) => app.updateCustomerList((latest) => [named(name), ...latest]);
  const shownTo = async (store: string) => {
    await app.logIn(store);
    await app.tendCustomerList();
    return app.shown();
  };
  expect(await shownTo('明月堂')).toBe('甲');
  await enter('乙');
  await app.logOut();
  expect(app.shown()).toBe('');
  expect(await shownTo('清风馆')).toBe('');
  await enter('丙');
  expect(await shownTo('明月堂')).toBe('乙,甲');
  expect(await app.stored()).toBe('丙,乙,甲');
});
