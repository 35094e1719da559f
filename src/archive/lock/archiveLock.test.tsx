import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';

import { TextBox } from '@/core/form/TextBox';
import { Overlay } from '@/core/screen/layers/Overlay';
import { Text } from '@/core/screen/Text';
import { handPersonalKvTo } from '@/core/storage/personalKv';
import { renderScreen } from '../../../tests/renderScreen';

import { ArchiveLock } from './ArchiveLock';
import { chooseUnlockMode, readUnlockMode, useArchiveLock } from './archiveLockStore';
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

/** A page of the archive on which something is being written, with a layer over it. */
function Reading() {
  const [typed, setTyped] = useState('');
  return (
    <>
      <TextBox aria-label="血压" value={typed} onChangeText={setTyped} />
      <Overlay open label="备注">
        {() => <Text>备注</Text>}
      </Overlay>
    </>
  );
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
      <Reading />
    </ArchiveLock>,
  );
  await screen.findByText('档案已锁定');
  expect(screen.queryByLabelText('血压')).toBeNull();
  await draw([1, 2, 3, 5]);
  await screen.findByText('手势不正确，请重试');
  await draw([1, 2, 3, 6]);
  await fireEvent.changeText(await screen.findByLabelText('血压'), '128');

  await act(() => useArchiveLock.setState({ isPassed: false }));
  expect(screen.queryByLabelText('血压')).toBeNull();
  expect(screen.queryByText('备注')).toBeNull();
  await draw([1, 2, 3, 6]);
  await screen.findByText('备注');
  expect(screen.getByDisplayValue('128')).toBeTruthy();
  await chooseUnlockMode('none');
});

test('whoever cannot unlock it finds the archive open once they have signed in again', async () => {
  await handPersonalKvTo('user-1');
  await setGesture('user-1', [0, 1, 2, 5]);
  await chooseUnlockMode('gesture');
  useArchiveLock.setState({ isPassed: false });
  const archive = await renderScreen(<ArchiveLock>{null}</ArchiveLock>);
  await archive.press('无法解锁？');
  await archive.press('退出并重新登录');
  await waitFor(() => expect(useArchiveLock.getState().mode).toBe('none'));

  await handPersonalKvTo('user-1');
  await readUnlockMode();
  expect(useArchiveLock.getState().mode).toBe('none');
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
