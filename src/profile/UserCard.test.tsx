import { fireEvent, render, screen } from '@testing-library/react-native';

import { useProfile } from '@/core/profiles/profileApi';

import { UserCard } from './UserCard';

jest.mock('@/core/profiles/profileApi');
jest.mock('@/core/session/AuthProvider', () => ({ useAuth: () => ({ user: { id: 'zhixia' } }) }));

const NOTHING = {
  data: undefined,
  error: undefined,
  isLoading: false,
  isTrying: false,
  isRefreshing: false,
  isFromBefore: false,
  reload: jest.fn(),
};

test('nobody is called nameless before their profile is there, or when it does not come', async () => {
  jest.mocked(useProfile).mockReturnValue({ ...NOTHING, isLoading: true });
  const onPress = jest.fn();
  const { rerender } = await render(<UserCard onPress={onPress} />);
  expect(screen.queryByText('未设置名号')).toBeNull();

  jest.mocked(useProfile).mockReturnValue({ ...NOTHING, error: new Error('offline') });
  await rerender(<UserCard onPress={onPress} />);
  expect(screen.queryByText('未设置名号')).toBeNull();
  await fireEvent.press(screen.getByText('点按重试'));
  expect(NOTHING.reload).toHaveBeenCalled();
  expect(onPress).not.toHaveBeenCalled();

  jest.mocked(useProfile).mockReturnValue({ ...NOTHING, data: {} });
  await rerender(<UserCard onPress={onPress} />);
  expect(screen.getByText('未设置名号')).toBeTruthy();
});
