import { act, renderHook } from '@testing-library/react-native';

import { fmtDate } from '@/almanac/calendarDays';

import { useShownDate } from './useClock';

test('a page that shows today shows the new one after midnight, and another day stays', async () => {
  jest.useFakeTimers({ now: new Date(2026, 2, 9, 23, 59) });
  const { result } = await renderHook(useShownDate);
  const passAnHour = () => act(() => jest.advanceTimersByTimeAsync(3_600_000));
  const day = () => fmtDate(result.current[0]);
  await passAnHour();
  expect(day()).toBe('2026-03-10');

  await act(async () => result.current[1](new Date(2026, 2, 9)));
  for (let hour = 0; hour < 24; hour += 1) await passAnHour();
  expect(day()).toBe('2026-03-09');
  await act(async () => result.current[1](new Date()));
  for (let hour = 0; hour < 24; hour += 1) await passAnHour();
  expect(day()).toBe('2026-03-12');
  jest.useRealTimers();
});
