import { act, renderHook } from '@testing-library/react-native';

import { ServerError } from './callServer';
import { markStale } from './resource';
import { useWrites } from './useWrites';

jest.mock('./resource', () => ({ markStale: jest.fn() }));

test('each row writes once for two taps, beside the others; what came of a failure is loaded too', async () => {
  const answers = new Map<string, (error?: Error) => void>();
  const write = jest.fn(
    (key: string) =>
      new Promise<void>((resolve, reject) =>
        answers.set(key, (error) => (error ? reject(error) : resolve())),
      ),
  );
  const onFailure = jest.fn();
  const { result } = await renderHook(() => useWrites({ stale: [['points']], onFailure }));
  const press = (key: string) => result.current.run(key, () => write(key), '兑换失败');

  await act(async () => {
    void press('tea');
    expect(await press('tea')).toBe(false);
    void press('oil');
  });
  expect(write.mock.calls).toEqual([['tea'], ['oil']]);
  await act(async () => answers.get('tea')!(new ServerError(500)));
  expect(onFailure).toHaveBeenCalledWith('兑换失败', expect.any(ServerError));
  expect(markStale).toHaveBeenCalledTimes(1);
  expect([...result.current.busyKeys]).toEqual(['oil']);
});
