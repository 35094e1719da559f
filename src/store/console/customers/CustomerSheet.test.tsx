import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { useAlertQueue } from '@/core/dialogs/alertQueue';
import { setSession } from '@/store/account/storeLogin';
import { draftCustomer } from '@/store/customers/archive/customer';
import { customersNow, updateCustomerList } from '@/store/customers/archive/customerList';

import { CustomerSheet } from './CustomerSheet';

jest.mock('expo-router', () => ({ useIsFocused: () => true }));
jest.mock('@/core/session/identityHeaders', () => ({ identityHeaders: async () => ({}) }));
jest.mock('@/core/storage/secretKv', () => jest.requireActual('@/core/storage/secretKv.web'));
jest.mock('@/core/dialogs/showAlert', () => jest.requireActual('@/core/dialogs/showAlert.web'));

/** The store's service: what it answers, by the last part of the path. */
let answers: Record<string, object>;

beforeEach(async () => {
  jest.useFakeTimers();
  answers = {
    credential: { credential: 'c', ttl_ms: 300_000 },
    init: { ticket: '0123456789ABCDEF', qr: 'clmirror:v1:0123456789ABCDEF' },
    status: { status: 'pending' },
    'store-customers': { customer: { id: 'r1' } },
  };
  globalThis.fetch = jest.fn(async (address: URL | RequestInfo) => {
    const { pathname, searchParams } = new URL(String(address));
    const data = searchParams.has('consume') ? { status: 'used' } : answers[pathname.split('/').at(-1)!];
    return new Response(JSON.stringify({ code: 0, data }));
  });
  await setSession({ session: 's', account: { id: 'store', storeName: '' }, deviceId: 'mir_1', at: 0 });
  await updateCustomerList(() => [{ ...draftCustomer(), id: 'c1', name: '沈知微' }]);
});
afterEach(() => jest.useRealTimers());

const press = async (label: string) => fireEvent.press(screen.getByText(label));
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const onSave = jest.fn();

function sheet({ visible }: { visible: boolean }) {
  const ignore = () => {};
  const others = { onClose: ignore, onSelect: ignore, onStart: ignore, onReport: ignore, onRemove: ignore };
  return <CustomerSheet visible={visible} onSave={onSave} {...others} />;
}
const open = () => render(sheet({ visible: true }));

async function lookAt(name: string) {
  await fireEvent.press(screen.getByLabelText(`查看 ${name} 的档案详情`));
  await press('返回客户列表');
}

/** A customer scans the code on the mirror and confirms. */
async function grantAs(nickname: string) {
  await press('出示授权码');
  await pass(100);
  answers.status = { status: 'confirmed' };
  answers.profile = { available: true, basic_profile: { nickname } };
  await pass(2000);
  answers.status = { status: 'pending' };
  await press('返回客户列表');
}

test('a grant completes the record that staff had open if it is theirs, and else makes a new one', async () => {
  await open();
  await lookAt('沈知微');
  await grantAs('顾晚舟');
  await grantAs('林见山');
  expect(customersNow()).toMatchObject([
    { name: '林见山', bound: true },
    { name: '顾晚舟', bound: true },
    { id: 'c1', name: '沈知微', bound: false },
  ]);
  expect(onSave).toHaveBeenCalledTimes(2);

  await lookAt('沈知微');
  await grantAs('沈知微');
  expect(customersNow()).toMatchObject([{}, {}, { id: 'c1', bound: true }]);
});

test('an expired code says so, and a tap shows another', async () => {
  await open();
  await press('出示授权码');
  await pass(100);
  answers.status = { status: 'expired' };
  await pass(2000);
  await press('二维码已过期或被使用，请重新生成');
  answers.status = { status: 'pending' };
  await pass(100);
  expect(screen.getByText('配对码 012345')).toBeTruthy();
});

test('a customer entered by the lunar calendar is filed once, and leaving before that asks', async () => {
  await open();
  await press('手动建档');
  await fireEvent.changeText(screen.getByLabelText('姓名'), ' 许清禾 ');
  await press('返回客户列表');
  expect(useAlertQueue.getState().alerts).toMatchObject([{ title: '放弃这次建档？' }]);

  await press('农历');
  await fireEvent.changeText(screen.getByLabelText('农历年'), '1963');
  await press('闰四月');
  await press('初二');
  await fireEvent.changeText(screen.getByLabelText('出生时刻（24 小时）'), '07:20');
  onSave.mockClear();
  await press('建档并接待');
  await pass(100);
  const [filed] = customersNow();
  expect(filed).toMatchObject({
    name: '许清禾',
    birth: new Date(1963, 4, 24, 7, 20).toISOString(),
    lunarBirth: { year: 1963, month: 4, day: 2, leap: true },
    remoteId: 'r1',
  });
  expect(onSave).toHaveBeenCalledTimes(1);
  await press('返回客户列表');
  expect(screen.getByText('已同步到门店云端，后台也能看到这位客户')).toBeTruthy();
});

test('a birth that nobody stated is none, and one of another century is asked about', async () => {
  const lastAlert = () => useAlertQueue.getState().alerts.at(-1)!;
  await open();
  await press('手动建档');
  await fireEvent.changeText(screen.getByLabelText('姓名'), '许清禾');
  await fireEvent.changeText(screen.getByLabelText('出生日期'), '18000101');
  await fireEvent.changeText(screen.getByLabelText('出生时刻（24 小时）'), '0720');
  await press('建档并接待');
  expect(lastAlert().title).toBe('出生年份太早');

  await fireEvent.changeText(screen.getByLabelText('出生日期'), '');
  await fireEvent.changeText(screen.getByLabelText('出生时刻（24 小时）'), '');
  await press('建档并接待');
  await act(async () => lastAlert().buttons[1].onPress!());
  expect(customersNow()[0]).toMatchObject({ name: '许清禾', birth: '', lunarBirth: null });
});

test('a search is over when the list is left, and finding nobody is no empty archive', async () => {
  const search = () => screen.getByLabelText('搜姓名 / 体质 / 标签');
  await open();
  await fireEvent.changeText(search(), '顾');
  expect(screen.getByText('没有找到「顾」，换个词试试')).toBeTruthy();
  await screen.rerender(sheet({ visible: false }));
  await screen.rerender(sheet({ visible: true }));
  expect(search().props.value).toBe('');
});
