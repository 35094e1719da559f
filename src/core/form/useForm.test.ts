import { act, renderHook } from '@testing-library/react-native';

import { useForm } from './useForm';

jest.mock('expo-router', () => ({}));

test('what loads again changes only what the user has left alone', async () => {
  const { result, rerender } = await renderHook(
    ({ record }: { record: { name: string; city: string } }) => useForm(record),
    {
      initialProps: { record: { name: '林一', city: '杭州' } },
    },
  );
  await act(() => result.current.change({ name: '林一一' }));
  await rerender({ record: { name: '林', city: '宁波' } });
  expect(result.current.values).toEqual({ name: '林一一', city: '宁波' });
  expect(result.current.isChanged).toBe(true);

  await rerender({ record: { name: '林一一', city: '宁波' } });
  expect(result.current.isChanged).toBe(false);
});
