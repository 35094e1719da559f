import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';

import { queryClient } from '@/core/requests/queryClient';
import { markStale, openResource } from '@/core/requests/resource';
import { useResource } from '@/core/requests/useResource';

import { Loaded } from './Loaded';

jest.mock('expo-router', () => ({ useIsFocused: () => true }));

const load = jest.fn<Promise<string[]>, []>();

function Records() {
  const records = useResource(openResource(['records', 7], load));
  return (
    <Loaded resource={records} empty="暂无记录">
      {(list) => <Text>{list.join('、')}</Text>}
    </Loaded>
  );
}

afterEach(() => queryClient.clear());

test('the four faces: on its way, failed, empty, there; and what is there outlives a failed reload', async () => {
  load.mockRejectedValueOnce(new Error('1')).mockRejectedValueOnce(new Error('2')).mockResolvedValueOnce([]);
  await render(<Records />);
  expect(screen.getByRole('progressbar')).toBeTruthy();
  await screen.findByText('重试');
  // The second try is its own.
  await waitFor(() => expect(load).toHaveBeenCalledTimes(2));
  await act(() => new Promise((resolve) => setTimeout(resolve, 10)));
  await fireEvent.press(screen.getByText('重试'));
  await screen.findByText('暂无记录');

  load.mockResolvedValueOnce(['晨间', '午后']);
  void markStale(['records']);
  await screen.findByText('晨间、午后');

  load.mockRejectedValue(new Error('offline'));
  await act(async () => {
    await markStale(['records', 7]);
    await new Promise((resolve) => setTimeout(resolve, 10));
  });
  expect(load).toHaveBeenCalledTimes(6);
  expect(screen.getByText('晨间、午后')).toBeTruthy();
});
