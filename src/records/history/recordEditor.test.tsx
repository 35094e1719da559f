import { screen, waitFor } from '@testing-library/react-native';

import { refusal, renderScreen, type Replies } from '../../../tests/renderScreen';
import { wrongPhone } from './EmergencyCardScreen';
import { HealthPastScreen } from './HealthPastScreen';

const PAST = '/life-archive/health-records/past';

test('nothing can be saved over a record that was not loaded', async () => {
  const replies: Replies = { [`GET ${PAST}`]: refusal(503, '服务暂不可用') };
  const { press } = await renderScreen(<HealthPastScreen />, { replies });
  await screen.findByText('服务暂不可用');
  expect(screen.queryByText('保存')).toBeNull();

  replies[`GET ${PAST}`] = { payload: { hasAllergy: true, allergySources: ['花粉'] } };
  await press('重试');
  await screen.findByText('保存');
});

test('a save keeps what another device has written since the load', async () => {
  // The router says that there is no screen before this one to return to.
  jest.spyOn(console, 'error').mockImplementation();
  const replies: Replies = {
    [`GET ${PAST}`]: { payload: { hasAllergy: true, allergySources: ['花粉'] } },
    [`PUT ${PAST}`]: null,
  };
  const params = { memberId: 'm1', memberName: '小满' };
  const { press, asked } = await renderScreen(<HealthPastScreen />, { replies, params });
  await screen.findByText('正在编辑「小满」的既往史');
  await press('青霉素');

  replies[`GET ${PAST}`] = {
    payload: { hasAllergy: true, allergySources: ['花粉'], hasDisease: true, diseaseList: ['哮喘'] },
  };
  await press('保存');
  await waitFor(() => expect(asked(`PUT ${PAST}`)).toHaveLength(1));
  expect(asked(`PUT ${PAST}`)[0]).toMatchObject({
    memberId: 'm1',
    payload: { allergySources: ['花粉', '青霉素'], diseaseList: ['哮喘'] },
  });
});

test.each([
  ['', true],
  ['13800000001', true],
  ['1380000001', false],
  ['057188886666', true],
  ['+4917012345678', true],
  ['12', false],
])('%s is a number to call in an emergency: %s', (contactPhone, isOne) =>
  expect(!wrongPhone({ contactPhone })).toBe(isOne),
);
