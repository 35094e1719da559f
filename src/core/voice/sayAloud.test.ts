import { act, renderHook } from '@testing-library/react-native';

import { useSaidInCar } from './sayAloud';

const mockHeard: string[] = [];
jest.mock('@/core/config/variant', () => ({
  ...jest.requireActual('@/core/config/variant'),
  VARIANT: 'auto',
}));
jest.mock('./audioMode', () => ({ useIsInCall: () => false }));
jest.mock('./keptSpeech', () => ({ keptSpeech: async (text: string) => text }));
jest.mock('./playClip', () => ({
  playClip: async (clip: string, signal: AbortSignal) => {
    if (signal.aborted) return;
    mockHeard.push(`${clip} begins`);
    await new Promise((end) => {
      signal.addEventListener('abort', end);
      setTimeout(end, 5000);
    });
    mockHeard.push(signal.aborted ? `${clip} is cut` : `${clip} ends`);
  },
}));

beforeEach(() => {
  jest.useFakeTimers();
  mockHeard.length = 0;
});
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

test('what is being said in a car is said to its end before the next, and stops for whoever closes it', async () => {
  const alert = await renderHook(useSaidInCar, { initialProps: 'alert' as string | undefined });
  await pass(1000);
  const ending = await renderHook(useSaidInCar, { initialProps: 'call over' as string | undefined });
  await alert.rerender('second alert');
  await pass(1000);
  expect(mockHeard).toEqual(['alert begins']);
  await pass(20000);
  expect(mockHeard.slice(1)).toEqual([
    'alert ends',
    ...['call over', 'second alert'].flatMap((one) => [`${one} begins`, `${one} ends`]),
  ]);

  await ending.rerender('login over');
  await pass(1000);
  await ending.unmount();
  await pass(0);
  expect(mockHeard.at(-1)).toBe('login over is cut');
});
