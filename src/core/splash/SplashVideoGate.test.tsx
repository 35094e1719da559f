import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { SplashVideoGate } from './SplashVideoGate';

jest.mock('./splashClip', () => ({
  isAppStart: () => true,
  playSplash: jest.fn(),
  releaseSplashPlayer: jest.fn(),
  silenceSplash: jest.fn(),
  watchSplash: () => () => {},
  SplashClip: () => null,
}));

test('a clip that never moves gives way after nine seconds and does not come back', async () => {
  jest.useFakeTimers();
  const { unmount } = await render(<SplashVideoGate />);
  await act(() => jest.advanceTimersByTime(8900));
  expect(screen.root).toBeTruthy();
  await act(() => jest.advanceTimersByTime(100));
  await act(() => jest.advanceTimersByTime(300));
  expect(screen.root).toBeUndefined();

  await unmount();
  await render(
    <SplashVideoGate>
      <Text>app</Text>
    </SplashVideoGate>,
  );
  expect(screen.root).toHaveTextContent('app');
});
