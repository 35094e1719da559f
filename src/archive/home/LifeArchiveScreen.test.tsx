import { screen, waitFor } from '@testing-library/react-native';

import { clearLifeCache, saveLifeMember } from '@/core/profiles/lifeCache';
import { refusal, renderScreen, type Replies } from '../../../tests/renderScreen';

import { LifeArchiveScreen } from './LifeArchiveScreen';

// The ring's alerts reach for the phone's notices.
jest.mock('@/core/notices/systemNotices', () => ({}));

const member = (id: string, relation: string, authorized: boolean) => ({
  id,
  name: `${relation}的名字`,
  relation,
  isSelf: id === 'self',
  authorized,
});
const record = (value: number) => ({ lifeIndex: { value, trend: 'up', level: '平稳' }, stateText: '' });

const REPLIES: Replies = {
  'GET /life-archive/overview': { profile: { gender: '女' } },
  'GET /life-archive/family': {
    members: [member('f1', '父亲', true), member('f2', '妹妹', false), member('self', '本人', true)],
  },
  'GET /life-archive/member-overview': (_: unknown, { memberId }: { memberId: string }) =>
    memberId === 'self' ? { isSelf: true, ...record(71) } : new Promise(() => {}),
};

afterEach(clearLifeCache);

test('nobody is shown with another’s values, and who shares nothing stays closed', async () => {
  saveLifeMember('f1', record(64));
  const { press } = await renderScreen(<LifeArchiveScreen />, { replies: REPLIES });
  await screen.findByText('71');
  // The device knows the father from last time; of the sister nothing is known yet.
  await press('父亲');
  await screen.findByText('64');
  expect(screen.queryByText('71')).toBeNull();
  expect(screen.queryByText('详细档案需本人授权')).toBeNull();
  await press('妹妹');
  await screen.findByText('详细档案需本人授权');
  expect(screen.queryByText('64')).toBeNull();
});

test('a relative who has left the family gives way to the user', async () => {
  saveLifeMember('gone', record(55));
  await renderScreen(<LifeArchiveScreen />, { replies: REPLIES, params: { memberId: 'gone' } });
  await screen.findByText('71');
  expect(screen.queryByText('55')).toBeNull();
});

test('without anything kept a failure says so and can be tried again', async () => {
  let isThere = false;
  const answer = (reply: unknown) => () => (isThere ? reply : refusal(503, '维护中'));
  const replies = {
    'GET /life-archive/family': answer({ members: [] }),
    'GET /life-archive/member-overview': answer(record(70)),
  };
  const { press } = await renderScreen(<LifeArchiveScreen />, { replies });
  await screen.findByText('网络较慢，正在自动重试');
  await screen.findByText('档案数据暂不可用');
  isThere = true;
  await press('重试');
  await waitFor(() => screen.getByText('70'));
});
