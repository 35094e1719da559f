import { openPrepared } from './prepareScreen.web';

/** How long the code of each file is on its way; one without a time never arrives. */
const ARRIVES_AFTER: Record<string, number> = { './marks.tsx': 50, './(tabs)/profile.tsx': 20 };

jest.mock('expo-router/_ctx', () => {
  const ctx = (file: string) =>
    new Promise((resolve) => {
      if (file in ARRIVES_AFTER) setTimeout(resolve, ARRIVES_AFTER[file]);
    });
  return { ctx: Object.assign(ctx, { keys: () => ['./(tabs)/profile.tsx', './marks.tsx', './shop.tsx'] }) };
});

test('screens open in the order of the taps, once each, when their code is there or patience has ended', async () => {
  jest.useFakeTimers();
  const opened: string[] = [];
  const tap = (path: '/marks' | '/profile' | '/shop') => openPrepared(path, () => opened.push(path));
  expect(tap('/marks')).toBeUndefined();
  tap('/profile');
  tap('/marks');
  await jest.advanceTimersByTimeAsync(49);
  expect(opened).toEqual([]);
  await jest.advanceTimersByTimeAsync(1);
  expect(opened).toEqual(['/marks', '/profile']);

  tap('/shop');
  tap('/profile');
  await jest.advanceTimersByTimeAsync(200);
  expect(opened.slice(2)).toEqual(['/shop', '/profile']);
});
