import { screen } from '@testing-library/react-native';
import { refusal, renderScreen } from 'tests/renderScreen';

import { ConstitutionScreen } from './ConstitutionScreen';

jest.mock('@/core/config/variant', () => ({
  ...jest.requireActual('@/core/config/variant'),
  VARIANT: 'standard',
}));

test.each([
  ['an inquiry', { needInquiry: true }, '开始 AI 探询', '/ai-inquiry'],
  ['the hour of birth', { needProfile: true }, '去补全出生信息', '/life-archive-profile'],
  ['a session', refusal(401, '登录已过期'), '去登录', '/login'],
])('without %s the page leads to where it can be had', async (_, reply, label, path) => {
  const { press, place, asked } = await renderScreen(<ConstitutionScreen />, {
    replies: { 'GET /life-archive/constitution': reply },
  });
  await press(label);
  expect(place().path).toBe(path);
  expect(asked('POST /fubao/tasks/constitution_quick/complete')).toEqual([]);
});

test('a page that could not be loaded can be tried again', async () => {
  let isReached = false;
  const { press } = await renderScreen(<ConstitutionScreen />, {
    replies: {
      'GET /life-archive/constitution': () => (isReached ? { needInquiry: true } : refusal(500, '')),
    },
  });
  await screen.findByText('气质数据加载失败，请检查网络后重试');
  isReached = true;
  await press('重试');
  await screen.findByText('开始 AI 探询');
});
