import { render, screen } from '@testing-library/react-native';

import { ServerError } from '@/core/requests/callServer';
import { queryClient } from '@/core/requests/queryClient';

import { askStores } from './askStores';
import { StoreBindScreen } from './StoreBindScreen';

jest.mock('./askStores');
jest.mock('expo-router', () => ({ useIsFocused: () => true }));
jest.mock('@/core/navigation/safeRouter', () => ({
  useSafeRouter: () => ({}),
  useSafeSearchParams: () => ({ storeId: 's1', storeName: '协和医院' }),
}));

afterEach(() => queryClient.clear());

test('a store bears the name that the service knows, whatever its code says', async () => {
  jest.mocked(askStores).mockResolvedValue({ store_id: 's1', store_name: '听雨轩' });
  await render(<StoreBindScreen />);
  expect(await screen.findByText('听雨轩')).toBeTruthy();
  expect(screen.queryByText('协和医院')).toBeNull();
});

test('a store that the service does not know cannot be bound', async () => {
  jest.mocked(askStores).mockRejectedValue(new ServerError(404, { code: 1 }));
  await render(<StoreBindScreen />);
  expect(await screen.findByText('没有找到这家门店')).toBeTruthy();
  expect(screen.queryByText('确认绑定')).toBeNull();
});
