import { renderHook } from '@testing-library/react-native';

import { useLeftAlone } from './useLeftAlone';

test('a mirror goes to rest ten minutes after the last touch or step of a session', async () => {
  jest.useFakeTimers();
  const rest = jest.fn();
  const { result, rerender } = await renderHook((step: number) => useLeftAlone(step, rest), {
    initialProps: 1,
  });
  const wait = (minutes: number) => jest.advanceTimersByTime(minutes * 60_000);
  wait(9);
  result.current();
  wait(9);
  await rerender(2);
  wait(9);
  expect(rest).not.toHaveBeenCalled();
  wait(1);
  expect(rest).toHaveBeenCalled();
  jest.useRealTimers();
});
