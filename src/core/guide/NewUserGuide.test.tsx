import { screen, waitFor } from '@testing-library/react-native';
import { renderScreen } from 'tests/renderScreen';

import { NewUserGuide } from './NewUserGuide';

test('a new user is welcomed, opens a step, and is reminded of the profile until it rests', async () => {
  const progress = { profileDone: false, welcomeShown: false };
  const { asked, back, place, press } = await renderScreen(<NewUserGuide />, {
    replies: {
      'POST /onboarding/remind': progress,
      'PUT /onboarding': () => Object.assign(progress, { welcomeShown: true }),
      'POST /onboarding/snooze': () => ({ ...progress, snoozed: true }),
    },
  });
  await screen.findByText('跟着三步走，让澄岚真正认识你');
  expect(screen.queryByText('请先完善个人档案')).toBeNull();

  await press('下一步');
  await press('去拍照识别');
  expect(place()).toEqual({ path: '/camera', params: { mode: 'hand' } });
  expect(asked('PUT /onboarding')).toEqual([{ step: 'welcome', done: true }]);

  await back();
  await screen.findByText(/^还有 昵称、性别、出生时间 等/);
  await press('今日不再提醒');
  await waitFor(() => expect(screen.queryByText('请先完善个人档案')).toBeNull());
  expect(asked('POST /onboarding/snooze')).toEqual([{ hours: 0 }]);
});

test('whoever looks around first is not asked for the same at once', async () => {
  const { asked, press } = await renderScreen(<NewUserGuide />, {
    replies: { 'POST /onboarding/remind': { profileDone: false, welcomeShown: false } },
  });
  await screen.findByText('跟着三步走，让澄岚真正认识你');
  await press('稍后自己逛逛');
  await waitFor(() => expect(asked('POST /onboarding/snooze')).toHaveLength(1));
  expect(screen.queryByText('请先完善个人档案')).toBeNull();
});

test('without a server and a last known state nobody is welcomed again', async () => {
  await renderScreen(<NewUserGuide />);
  await screen.findByText('请先完善个人档案');
  expect(screen.queryByText('欢迎来到澄岚')).toBeNull();
});
