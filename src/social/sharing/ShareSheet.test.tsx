import { act, fireEvent, screen } from '@testing-library/react-native';
import * as Clipboard from 'expo-clipboard';
import { renderScreen } from 'tests/renderScreen';

import { ShareSheet } from './ShareSheet';

jest.mock('expo-clipboard', () => ({ setStringAsync: jest.fn(async () => true) }));

const onChannel = jest.fn();
const onClose = jest.fn();
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const press = async (name: string) => {
  await fireEvent.press(screen.getByRole('button', { name }));
  await pass(10);
};
const sheet = (given: { visible?: boolean; notice?: string } = {}) => (
  <ShareSheet visible message="早" {...given} onChannel={onChannel} onClose={onClose} />
);

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(() => {
  // The next layer waits for the last one's way out.
  jest.runOnlyPendingTimers();
  jest.useRealTimers();
});

test('a share closes the sheet once its line was read, and only the showing in which it was made', async () => {
  const { rerender } = await renderScreen(sheet());
  await press('微信');
  expect(onChannel).toHaveBeenCalledWith('wechat', 'copied');
  screen.getByText('文案已复制，去微信粘贴分享');
  await rerender(sheet({ visible: false }));
  await rerender(sheet());
  await pass(3000);
  expect(onClose).not.toHaveBeenCalled();

  await press('复制文案');
  await pass(1900);
  expect(onClose).not.toHaveBeenCalled();
  await pass(100);
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('a failed share says so and leaves the sheet open; what the caller says stands above it', async () => {
  jest.mocked(Clipboard.setStringAsync).mockRejectedValueOnce(new Error('refused'));
  const { rerender } = await renderScreen(sheet());
  await press('复制文案');
  expect(onChannel).toHaveBeenCalledWith('copy', 'failed');
  screen.getByText('分享失败，请重试');
  await rerender(sheet({ notice: '' }));
  expect(screen.queryByText('分享失败，请重试')).toBeNull();
  await pass(5000);
  expect(onClose).not.toHaveBeenCalled();
  await rerender(sheet({ notice: '积福 +10' }));
  screen.getByText('积福 +10');
  await pass(2600);
  expect(onClose).toHaveBeenCalledTimes(1);
});
