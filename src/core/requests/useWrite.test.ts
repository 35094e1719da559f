import { act, renderHook } from '@testing-library/react-native';

import { ServerError } from './callServer';
import { markStale } from './resource';
import { useWrite } from './useWrite';

jest.mock('./resource', () => ({ markStale: jest.fn() }));

test('two taps write once; a refusal is told in its own words, and what it was about loads again either way', async () => {
  let answer: (error?: Error) => void = () => {};
  const write = jest.fn(
    () => new Promise<void>((resolve, reject) => (answer = (error) => (error ? reject(error) : resolve()))),
  );
  const { result } = await renderHook(() => useWrite(write, { stale: [['profile']] }));
  const press = () => act(async () => void result.current.run());

  await press();
  await press();
  expect(write).toHaveBeenCalledTimes(1);
  expect(result.current.isBusy).toBe(true);
  await act(async () => answer(new ServerError(400, { reason: '昵称太长' })));
  expect(result.current).toMatchObject({ isBusy: false, failure: '昵称太长' });
  expect(markStale).toHaveBeenCalledTimes(1);

  await press();
  await act(async () => answer());
  expect(result.current.failure).toBeUndefined();
  expect(markStale).toHaveBeenCalledTimes(2);
});
