import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';

import { useAlertQueue } from '@/core/dialogs/alertQueue';

import { refusal, renderScreen } from '../../../tests/renderScreen';
import { ConnectorDetailScreen } from '../detail/ConnectorDetailScreen';
import { ConnectorCenterScreen } from './ConnectorCenterScreen';

jest.mock('@/core/notices/systemNotices', () => ({}));

afterEach(() => useAlertQueue.setState({ alerts: [] }));

const LIST = 'GET /connectors/authorizations';
const GRANT = 'POST /connectors/authorizations';

const flip = async (name: string) => userEvent.setup().press(await screen.findByRole('switch', { name }));
const isOn = (name: string) => screen.getByRole('switch', { name, checked: true });

test('a connector is on once the service has recorded what was ticked, and off once it has taken that back', async () => {
  const replies: Record<string, unknown> = {
    [LIST]: { authorizations: [] },
    [GRANT]: refusal(500, '稍后再来'),
  };
  const app = await renderScreen(<ConnectorCenterScreen />, { replies });
  await flip('淘宝');
  await app.press('商品搜索');
  await app.press('确认授权');
  expect(await screen.findByText('稍后再来')).toBeTruthy();

  const scopes = ['cart', 'order', 'order-return'];
  replies[GRANT] = () => {
    replies[LIST] = { authorizations: [{ connectorKey: 'taobao', scopes }] };
    return {};
  };
  await app.press('确认授权');
  expect(await screen.findByText(/淘宝已授权 3 项能力/)).toBeTruthy();
  expect(app.asked(GRANT)).toEqual(Array(2).fill({ connectorKey: 'taobao', scopes }));
  await app.press('好的');
  expect(await screen.findByText('已授权 1/11')).toBeTruthy();
  expect(isOn('淘宝')).toBeTruthy();

  replies['DELETE /connectors/authorizations/taobao'] = () => {
    replies[LIST] = { authorizations: [] };
    return {};
  };
  await flip('淘宝');
  await app.press('解绑');
  expect(await screen.findByText('已授权 0/11')).toBeTruthy();
});

test('guests allow nothing', async () => {
  await renderScreen(<ConnectorCenterScreen />, { isGuest: true });
  await flip('淘宝');
  expect(await screen.findByText('请先登录')).toBeTruthy();
  expect(screen.queryByText('确认授权')).toBeNull();
});

test('an order that was placed elsewhere counts once it is confirmed', async () => {
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(false);
  jest.spyOn(Linking, 'openURL').mockResolvedValue();
  const listed = (...scopes: string[]) => ({ authorizations: [{ connectorKey: 'taobao', scopes }] });
  const replies: Record<string, unknown> = { [LIST]: listed('order'), [GRANT]: {} };
  const app = await renderScreen(<ConnectorDetailScreen />, { replies, params: { key: 'taobao' } });
  await userEvent.setup().press(await screen.findByRole('checkbox', { name: /^下单/ }));
  expect(await screen.findByText('至少保留一项能力')).toBeTruthy();
  await app.press('好的');
  replies[LIST] = listed('order', 'order-return');
  await userEvent.setup().press(screen.getByRole('checkbox', { name: /^订单回传/ }));

  for (const name of ['执行 一键下单', '自动执行']) {
    await userEvent.setup().press(await screen.findByRole('button', { name }));
  }
  await app.press('好的');
  expect(await screen.findByText('1 次购物还没标记是否下单')).toBeTruthy();
  await app.press('我已下单');
  expect(await screen.findByText('已记下')).toBeTruthy();
  await waitFor(() => expect(screen.queryByText('1 次购物还没标记是否下单')).toBeNull());
});
