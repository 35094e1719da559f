import { largeKv } from '@/store/customers/archive/largeKv';

import { keepShots } from '../report/reportPublishing';
import { endLeftInTime, findLeftInquiry } from './leftInquiry';

jest.mock('../report/reportPublishing', () => ({ keepShots: jest.fn(async () => {}) }));

const KEY = 'cl_viroza_left_session_v1';

test('what a customer left goes an hour after they did, also when the mirror was started anew meanwhile', async () => {
  jest.useFakeTimers();
  const at = Date.now() - 50 * 60_000;
  const gathered = { answers: ['怕冷'], findings: [{ imageKey: 'face.jpg' }, {}] };
  await largeKv.set(KEY, JSON.stringify({ customerId: 'c1', at, gathered }));
  await endLeftInTime();
  await jest.advanceTimersByTimeAsync(9 * 60_000);
  expect(await largeKv.get(KEY)).toMatch('怕冷');
  await jest.advanceTimersByTimeAsync(2 * 60_000);
  expect(await largeKv.get(KEY)).toBe('null');
  expect(jest.mocked(keepShots).mock.calls).toEqual([[['face.jpg'], 0]]);
});

test('what a customer left waits for them alone', async () => {
  const gathered = { findings: [], answers: ['怕冷'] };
  await largeKv.set(KEY, JSON.stringify({ customerId: 'c1', at: Date.now(), gathered }));
  expect(await findLeftInquiry('c2')).toBeNull();
  expect(await findLeftInquiry('c1')).toEqual(gathered);
});
