import AsyncStorage from '@react-native-async-storage/async-storage';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { callServer } from '@/core/requests/callServer';

import { NewUserGuide } from './NewUserGuide';

const mockPush = jest.fn();
jest.mock('expo-router', () => ({ useIsFocused: () => true }));
jest.mock('@/core/requests/callServer', () => ({ callServer: jest.fn() }));
jest.mock('@/core/session/AuthProvider', () => ({ useAuth: () => ({ session: { access_token: 'token' } }) }));
jest.mock('@/core/navigation/safeRouter', () => ({ useSafeRouter: () => ({ push: mockPush }) }));

const server = jest.mocked(callServer);

test('a new user is welcomed, opens a step, and is reminded of the profile until it rests', async () => {
  server.mockResolvedValueOnce({ profileDone: false, welcomeShown: false });
  await render(<NewUserGuide />);
  await screen.findByText('跟着三步走，让澄岚真正认识你');
  expect(screen.queryByText('请先完善个人档案')).toBeNull();

  await fireEvent.press(screen.getByText('下一步'));
  await fireEvent.press(screen.getByText('去拍照识别'));
  expect(mockPush).toHaveBeenCalledWith('/camera', { mode: 'hand' });
  expect(server).toHaveBeenLastCalledWith('/onboarding', {
    method: 'PUT',
    body: { step: 'welcome', done: true },
  });

  await screen.findByText(/^还有 昵称、性别、出生时间 等/);
  await fireEvent.press(screen.getByText('今日不再提醒'));
  await waitFor(() => expect(screen.queryByText('请先完善个人档案')).toBeNull());
  expect(server).toHaveBeenLastCalledWith('/onboarding/snooze', { body: { hours: 0 } });
});

test('without a server and a last known state nobody is welcomed again', async () => {
  await AsyncStorage.clear();
  server.mockRejectedValue(new Error('offline'));
  await render(<NewUserGuide />);
  await screen.findByText('请先完善个人档案');
  expect(screen.queryByText('欢迎来到澄岚')).toBeNull();
});
