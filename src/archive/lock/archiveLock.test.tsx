import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { Text } from '@/core/screen/Text';
import { renderScreen } from '../../../tests/renderScreen';

import { ArchiveLock } from './ArchiveLock';
import { chooseUnlockMode, useArchiveLock } from './archiveLockStore';
import { checkGesture, setGesture } from './gesturePassword';
import { LifeArchiveUnlockScreen } from './LifeArchiveUnlockScreen';

jest.mock('expo-crypto', () => {
  const { createHash, randomBytes } = jest.requireActual('node:crypto');
  return {
    CryptoDigestAlgorithm: { SHA256: 'sha256' },
    digestStringAsync: async (name: string, text: string) => createHash(name).update(text).digest('hex'),
    getRandomBytes: randomBytes,
  };
});
jest.mock('@/core/storage/secretKv', () => jest.requireActual('@/core/storage/secretKv.web'));

/** Dot by dot, as somebody does who cannot draw. */
async function draw(dots: number[]) {
  for (const dot of [...dots, dots[dots.length - 1]]) {
    await fireEvent.press(await screen.findByLabelText(`第 ${dot} 点`));
  }
}

test('the archive stays hidden until the figure was drawn, and again once the app was left', async () => {
  const settings = await renderScreen(<LifeArchiveUnlockScreen />);
  await settings.press('手势密码');
  await screen.findByText('设置手势密码');
  await draw([1, 2, 3, 6]);
  await screen.findByText('请再次绘制以确认');
  await draw([1, 2, 3, 6]);
  await waitFor(() => expect(useArchiveLock.getState().mode).toBe('gesture'));

  useArchiveLock.setState({ isPassed: false });
  await settings.rerender(
    <ArchiveLock>
      <Text>血压</Text>
    </ArchiveLock>,
  );
  await screen.findByText('档案已锁定');
  expect(screen.queryByText('血压')).toBeNull();
  await draw([1, 2, 3, 5]);
  await screen.findByText('手势不正确，请重试');
  await draw([1, 2, 3, 6]);
  await screen.findByText('血压');
  await chooseUnlockMode('none');
});

test('wrong figures make the next one wait, longer each time', async () => {
  await setGesture('ann', [0, 1, 2, 5]);
  const waits = [];
  let now = 0;
  for (let round = 0; round < 10; round += 1) {
    const { waitMs } = await checkGesture('ann', [8, 7, 6, 3], now);
    waits.push(waitMs);
    now += waitMs;
  }
  expect(waits).toEqual([0, 0, 0, 0, 30_000, 0, 0, 0, 0, 60_000]);
  expect(await checkGesture('ann', [0, 1, 2, 5], now - 1)).toEqual({ isRight: false, waitMs: 1 });
  expect(await checkGesture('ann', [0, 1, 2, 5], now)).toEqual({ isRight: true, waitMs: 0 });
});
