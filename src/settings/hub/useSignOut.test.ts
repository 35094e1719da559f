import { act, renderHook } from '@testing-library/react-native';

import { showAlert } from '@/core/dialogs/showAlert';

import { useSignOut } from './useSignOut';

const mockSignOut = jest.fn();
const mockDismissTo = jest.fn();
jest.mock('@/core/session/AuthProvider', () => ({ useAuth: () => ({ signOut: mockSignOut }) }));
jest.mock('@/core/navigation/safeRouter', () => ({ useSafeRouter: () => ({ dismissTo: mockDismissTo }) }));
jest.mock('@/core/dialogs/showAlert');
const mockStopReminding = jest.fn();
jest.mock('@/core/notices/deviceReminders', () => ({ stopReminding: () => mockStopReminding() }));
const alerts = jest.mocked(showAlert);

test('signing out is confirmed, ends the session and leads to the login; a failure leaves the user where they are', async () => {
  const { result } = await renderHook(useSignOut);
  result.current();
  expect(mockSignOut).not.toHaveBeenCalled();
  const confirm = alerts.mock.lastCall![2]!.find(({ style }) => style === 'destructive')!.onPress!;

  mockSignOut.mockRejectedValueOnce(new Error('locked'));
  await act(async () => confirm());
  expect(alerts).toHaveBeenLastCalledWith('提示', '退出登录失败，请稍后重试');
  expect(mockDismissTo).not.toHaveBeenCalled();
  expect(mockStopReminding).not.toHaveBeenCalled();

  await act(async () => confirm());
  expect(mockDismissTo).toHaveBeenCalledWith('/login');
  expect(mockStopReminding).toHaveBeenCalled();
});
