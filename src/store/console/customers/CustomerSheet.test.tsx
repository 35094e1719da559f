import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderScreen, type Replies } from 'tests/renderScreen';

import { useAlertQueue } from '@/core/dialogs/alertQueue';
import { noteRest, noteStaff } from '@/store/account/staffPresence';
import { setSession } from '@/store/account/storeLogin';
import { draftCustomer } from '@/store/customers/archive/customer';
import { customersNow, updateCustomerList } from '@/store/customers/archive/customerList';
import { fullVisit } from '@/store/report/fixtures/fullVisit';

import { CustomerSheet } from './CustomerSheet';

let replies: Replies;
/** How far the code on the mirror has come. */
let status: string;

beforeEach(async () => {
  jest.useFakeTimers();
  status = 'pending';
  noteStaff();
  replies = {
    'POST /store-devices/credential': { credential: 'c', ttl_ms: 300_000 },
    'POST /viroza-auth/init': { ticket: '0123456789ABCDEF', qr: 'clmirror:v1:0123456789ABCDEF' },
    'GET /viroza-auth/status': (_: unknown, { consume }: { consume?: string }) => ({
      status: consume ? 'used' : status,
    }),
    'POST /store-customers': { customer: { id: 'r1' } },
    'DELETE /store-customers/r2': {},
  };
  await setSession({ session: 's', account: { id: 'store', storeName: '' }, deviceId: 'mir_1', at: 0 });
  await updateCustomerList(() => [{ ...draftCustomer(), id: 'c1', name: '沈知微' }]);
});
afterEach(async () => {
  // A code that has left the mirror is waited for until it ends, and the next test's customers are others.
  status = 'used';
  await jest.advanceTimersByTimeAsync(2000);
  // The next layer waits for the last one's way out.
  jest.runOnlyPendingTimers();
  jest.useRealTimers();
});

const press = async (label: string) => fireEvent.press(screen.getByText(label));
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const onSave = jest.fn();

function sheet({ visible }: { visible: boolean }) {
  const ignore = () => {};
  const others = { onClose: ignore, onSelect: ignore, onStart: ignore, onReport: ignore, onRemove: ignore };
  return <CustomerSheet visible={visible} onSave={onSave} {...others} />;
}
const open = () => renderScreen(sheet({ visible: true }), { replies, isGuest: true });

async function lookAt(name: string) {
  await fireEvent.press(screen.getByLabelText(`查看 ${name} 的档案详情`));
  await press('返回客户列表');
}

/** A customer scans the code on the mirror and confirms. */
async function grantAs(nickname: string) {
  await press('出示授权码');
  await pass(100);
  status = 'confirmed';
  replies['GET /viroza-auth/profile'] = { available: true, basic_profile: { nickname } };
  await pass(2000);
  status = 'pending';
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

test('whoever confirms a moment after staff have left the code stands in the list, and nothing opens', async () => {
  await open();
  onSave.mockClear();
  await press('出示授权码');
  await pass(100);
  await press('返回客户列表');
  replies['GET /viroza-auth/profile'] = { available: true, basic_profile: { nickname: '周予安' } };
  status = 'confirmed';
  await pass(4000);
  expect(customersNow()[0]).toMatchObject({ name: '周予安', bound: true });
  expect(onSave).not.toHaveBeenCalled();
  expect(screen.getByText('客户与档案')).toBeTruthy();
});

test('an expired code says so, and a tap shows another', async () => {
  await open();
  await press('出示授权码');
  await pass(100);
  status = 'expired';
  await pass(2000);
  await press('二维码已过期或被使用，请重新生成');
  status = 'pending';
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
  expect(screen.getByText('已同步到门店云端，店里每台镜子同步后都能看到')).toBeTruthy();
});

test('whoever grants under another name is joined to their record, if staff say that it is theirs', async () => {
  const { report } = fullVisit;
  const birth = new Date(1988, 8, 12, 7, 20).toISOString();
  const filed = { ...draftCustomer(), name: '沈小满', birth, remoteId: 'r1', phone: '13800000001' };
  await updateCustomerList(() => [
    { ...filed, id: 'c1', reports: [report] },
    { ...filed, id: 'c2', name: '顾晚舟', birth: '', remoteId: 'r2' },
  ]);
  const answer = async (text: string) => {
    await press('本店可能已有 TA 的另一份档案，点此核对');
    const { buttons } = useAlertQueue.getState().alerts.at(-1)!;
    await act(async () => buttons.find((button) => button.text === text)!.onPress!());
  };
  await open();
  await lookAt('顾晚舟');
  replies['GET /viroza-auth/profile'] = {
    available: true,
    basic_profile: { nickname: '小满的猫', birth_time: '1988-09-12 07:20' },
  };
  await press('出示授权码');
  await pass(100);
  status = 'confirmed';
  await pass(2000);
  await answer('是，合并');
  expect(customersNow()).toHaveLength(2);
  expect(customersNow().find(({ name }) => name === '小满的猫')).toMatchObject({
    id: 'c1',
    remoteId: 'r1',
    phone: '13800000001',
    bound: true,
    reports: [{ id: report.id }],
  });
});

test('of two records that staff filed, the same number or name and birthday has them asked, a family’s number not', async () => {
  const { report } = fullVisit;
  const born = (year: number) => new Date(year, 8, 12, 7, 20).toISOString();
  const mother = {
    ...draftCustomer(),
    id: 'c1',
    name: '沈知微',
    birth: born(1988),
    remoteId: 'r1',
    createdAt: 1,
  };
  await updateCustomerList(() => [
    { ...mother, id: 'c3', name: '小满', birth: born(2019), phone: '13800000001' },
    {
      ...mother,
      id: 'c2',
      name: '沈女士',
      birth: '',
      phone: '+86 138 0000 0001',
      remoteId: 'r2',
      createdAt: 2,
    },
    { ...mother, phone: '13800000001', note: '对花生过敏', reports: [report] },
  ]);
  const question = () => screen.queryByText('本店可能已有 TA 的另一份档案，点此核对');
  await open();
  await fireEvent.press(screen.getByLabelText('查看 沈知微 的档案详情'));
  await fireEvent.press(question()!);
  const { buttons } = useAlertQueue.getState().alerts.at(-1)!;
  await act(async () => buttons.find(({ text }) => text === '是，合并')!.onPress!());
  expect(customersNow()).toMatchObject([
    { name: '小满' },
    { id: 'c1', birth: mother.birth, note: '对花生过敏', reports: [{ id: report.id }], alsoFiledAs: ['c2'] },
  ]);
  expect(question()).toBeNull();
});

test('staff correct what was entered, and the customer keeps their visits', async () => {
  const { report } = fullVisit;
  await updateCustomerList(() => [{ ...draftCustomer(), id: 'c1', name: '沈知微', reports: [report] }]);
  await open();
  await fireEvent.press(screen.getByLabelText('查看 沈知微 的档案详情'));
  await press('修改资料');
  await fireEvent.changeText(screen.getByLabelText('出生日期'), '1988-09-12');
  await press('保存');
  await pass(100);
  expect(customersNow()).toMatchObject([
    {
      id: 'c1',
      birth: new Date(1988, 8, 12, 9, 30).toISOString(),
      reports: [{ id: report.id }],
      remoteId: 'r1',
    },
  ]);
  expect(customersNow()[0].constitution).not.toBe('');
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

test.each([
  ['a known birth', fullVisit.customer.birth],
  ['none', ''],
])('with %s, advice is what was found, without what the customer should not have', async (_, birth) => {
  const { customer, report, llm } = fullVisit;
  const inquiry = { ...llm!, advice: '以养阴为主，早睡，睡前泡脚。', health: '已经怀孕' };
  await updateCustomerList(() => [{ ...customer, birth, name: '沈知微', reports: [{ ...report, inquiry }] }]);
  await open();
  await fireEvent.press(screen.getByLabelText('查看 沈知微 的档案详情'));
  expect(screen.getByText('以养阴为主，早睡。')).toBeTruthy();
});

test('a search is over when the list is left, and finding nobody is no empty archive', async () => {
  const search = () => screen.getByLabelText('搜姓名 / 体质 / 标签');
  const { rerender } = await open();
  await fireEvent.changeText(search(), '顾');
  expect(screen.getByText('没有找到「顾」，换个词试试')).toBeTruthy();
  await rerender(sheet({ visible: false }));
  await rerender(sheet({ visible: true }));
  expect(search().props.value).toBe('');
});

test('after a rest earlier customers open only to the store’s people, who get all of their list back', async () => {
  const kept = { ...draftCustomer(), id: 'c1', name: '沈知微', constitution: '气虚质' };
  await updateCustomerList(() => [kept]);
  noteRest();
  replies['POST /store-auth/login'] = { session: 's2', account: { id: 'store' }, device_bound: true };
  await open();
  const find = (text: string) => fireEvent.changeText(screen.getByLabelText('搜姓名 / 体质 / 标签'), text);
  const inList = () => screen.queryByLabelText('查看 沈知微 的档案详情');
  await find('沈知微');
  expect(inList()).toBeNull();

  await press('我是店员，显示全部');
  await fireEvent.changeText(screen.getByLabelText('门店手机号'), '13800000000');
  await fireEvent.changeText(screen.getByLabelText('门店验证码'), '123456');
  await press('确认');
  await pass(500);
  await find('气虚');
  expect(inList()).toBeTruthy();
  expect(screen.queryByText('我是店员，显示全部')).toBeNull();
});
