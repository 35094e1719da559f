import { openSseStream } from '@/core/requests/eventStream';
import { NoReplyError } from '@/core/requests/exchange';
import { personalKv } from '@/core/storage/personalKv';

import { usePlanRunner } from './usePlanRunner';

jest.mock('@/core/session/identityHeaders', () => ({ identityHeaders: async () => ({}) }));
jest.mock('@/core/requests/eventStream', () => ({ openSseStream: jest.fn() }));
jest.mock('@/core/requests/pause', () => ({ pause: async () => {} }));

const REQUEST = { instruction: '给我七天计划。计划依据', lang: 'zh-CN' };
const keysSent = () =>
  jest.mocked(openSseStream).mock.calls.map(([, { headers }]) => headers?.['idempotency-key']);

test('a plan that was asked for before the app was closed is found again under the same key', async () => {
  jest.mocked(openSseStream).mockImplementation(async (_url, _request, { onError }) => {
    onError?.(new NoReplyError(false, undefined));
  });
  await usePlanRunner.getState().start(REQUEST, '给我七天计划');
  expect(usePlanRunner.getState()).toMatchObject({ words: '给我七天计划', run: { isLost: true } });

  const kept = await personalKv.get('cultivation_plan_asked_v1');
  expect(JSON.parse(kept!)).toMatchObject({ words: '给我七天计划', asked: { request: REQUEST } });
  jest.mocked(openSseStream).mockImplementation(async (_url, _request, { onMessage }) => {
    onMessage(JSON.stringify({ type: 'result', plan: { title: '七日' } }));
    onMessage(JSON.stringify({ type: 'saved', planId: 'p' }));
  });
  await usePlanRunner.getState().resume(false);
  await new Promise((resolve) => setTimeout(resolve));
  expect(usePlanRunner.getState()).toMatchObject({ words: '', made: { planId: 'p' } });
  expect(new Set(keysSent()).size).toBe(1);
});
