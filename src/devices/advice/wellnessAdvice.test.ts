import { callServer } from '@/core/requests/callServer';

import { fetchWellnessAdvice } from './wellnessAdvice';

jest.mock('@/core/requests/callServer', () => ({
  ...jest.requireActual('@/core/requests/callServer'),
  callServer: jest.fn(),
}));

const SUBJECT = { type: 'emotion', key: '怒', date: '', lang: 'zh-CN' };

beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(callServer).mockReset().mockResolvedValue({ generating: true });
});
afterEach(() => jest.useRealTimers());

test('the fortieth answer may still bring the advice; after it the wait is over', async () => {
  const answerTo = async () => {
    const asking = fetchWellnessAdvice(SUBJECT, new AbortController().signal).catch(() => 'failed');
    await jest.advanceTimersByTimeAsync(40 * 3000);
    return asking;
  };
  expect(await answerTo()).toBe('failed');
  expect(callServer).toHaveBeenCalledTimes(40);

  const advice = { tcmAnalysis: { overview: '肝', aspects: [] }, categories: [] };
  for (let polls = 1; polls < 40; polls++)
    jest.mocked(callServer).mockResolvedValueOnce({ generating: true });
  jest.mocked(callServer).mockResolvedValueOnce(advice);
  expect(await answerTo()).toEqual(advice);
});

test('nobody asks on for a page that was left', async () => {
  const page = new AbortController();
  const asking = fetchWellnessAdvice(SUBJECT, page.signal).catch(() => 'ended');
  await jest.advanceTimersByTimeAsync(3000);
  page.abort();
  await jest.advanceTimersByTimeAsync(9000);
  expect(await asking).toBe('ended');
  expect(callServer).toHaveBeenCalledTimes(2);
});
