import { openSseStream, type SseHandlers, type SseRequest } from '@/core/requests/eventStream';

import { NoReplyError } from '@/core/requests/exchange';
import { pause } from '@/core/requests/pause';

import { deletePlan } from './planApi';
import { makePlan, type PlanRun } from './planRun';

jest.mock('@/core/session/identityHeaders', () => ({ identityHeaders: async () => ({}) }));
jest.mock('@/core/requests/eventStream', () => ({ openSseStream: jest.fn() }));
jest.mock('@/core/requests/pause', () => ({ pause: jest.fn(async () => {}) }));
jest.mock('./planApi', () => ({ deletePlan: jest.fn(async () => {}) }));

type Stream = (handlers: SseHandlers, request: SseRequest) => unknown;

const serve = (stream: Stream) =>
  jest.mocked(openSseStream).mockImplementation(async (_url, request, handlers) => {
    await stream(handlers, request);
  });
const event = (data: object) => JSON.stringify(data);
const stage = (id: string, status: string) => ({ id, status, agent: id, title: id });

const REQUEST = { instruction: '给我七天计划', lang: 'zh-CN' };
const NO_PLAN = '未拿到计划结果，请重试';

test('a run gathers what the agents report and ends with the plan and its name', async () => {
  serve(({ onMessage }) => {
    onMessage(event({ type: 'stages', stages: [stage('a', 'pending')] }));
    onMessage(event({ type: 'stage', stage: stage('b', 'running') }));
    onMessage(event({ type: 'stage', stage: stage('a', 'done') }));
    onMessage(event({ type: 'log', stageId: 'a', text: '想好了' }));
    onMessage(event({ type: 'result', plan: { title: '七日' }, stages: [] }));
    onMessage(event({ type: 'saved', planId: 7 }));
    onMessage('[DONE]');
  });
  const shown: PlanRun[] = [];
  const run = await makePlan(REQUEST, (run) => shown.push(run));
  expect(shown[0]).toMatchObject({ percent: 0, stop: expect.any(Function) });
  expect(run).toEqual({
    stages: [stage('a', 'done'), stage('b', 'running')],
    logs: [{ stageId: 'a', text: '想好了' }],
    percent: 100,
    plan: { title: '七日' },
    planId: 7,
  });
});

test.each<[string, Stream, string]>([
  ['that ends with nothing', () => {}, NO_PLAN],
  [
    'in which the server gives up',
    ({ onMessage }) => onMessage(event({ type: 'error', message: '太忙' })),
    '太忙',
  ],
  ['that breaks', ({ onError }) => onError?.(new Error('HTTP 500')), 'HTTP 500'],
  ['that breaks without a word', ({ onError }) => onError?.(new Error('')), '计划生成失败'],
])('a stream %s is a failed run', async (_, stream, error) => {
  serve(stream);
  expect(await makePlan(REQUEST, () => {})).toMatchObject({ error, percent: 100, stop: undefined });
});

test('a run whose connection breaks hears the rest of the same plan, without a line twice', async () => {
  const keys: unknown[] = [];
  serve(({ onMessage, onError }, { headers }) => {
    keys.push(headers?.['idempotency-key']);
    onMessage(event({ type: 'stages', stages: [stage('a', 'done')] }));
    onMessage(event({ type: 'log', stageId: 'a', text: '想好了' }));
    if (keys.length < 3) return onError?.(new NoReplyError(false, undefined));
    onMessage(event({ type: 'result', plan: { title: '七日' } }));
    return onMessage(event({ type: 'saved', planId: 'p' }));
  });
  expect(await makePlan(REQUEST, () => {}, 'key')).toMatchObject({ logs: [{ text: '想好了' }], planId: 'p' });
  expect(keys).toEqual(['key', 'key', 'key']);

  jest.mocked(openSseStream).mockClear();
  serve(({ onMessage, onError }) => {
    onMessage(event({ type: 'result', plan: { title: '七日' } }));
    onMessage(event({ type: 'saved', planId: 'p' }));
    onError?.(new NoReplyError(false, undefined));
  });
  expect(await makePlan(REQUEST, () => {})).not.toHaveProperty('error', expect.anything());
  expect(openSseStream).toHaveBeenCalledTimes(1);

  serve(({ onError }) => onError?.(new NoReplyError(false, undefined)));
  expect(await makePlan(REQUEST, () => {})).toMatchObject({
    isLost: true,
    error: expect.stringContaining('网络'),
  });
  expect(jest.mocked(pause)).toHaveBeenCalledWith(9000, expect.anything());
});

test('a run that is stopped says so at once, and nothing after it, nor does the service keep a plan', async () => {
  serve((_, { signal }) => new Promise((resolve) => signal!.addEventListener('abort', resolve)));
  const shown: PlanRun[] = [];
  const made = makePlan(REQUEST, (run) => shown.push(run), 'key');
  await new Promise(process.nextTick);
  shown[0].stop!();
  expect(shown[1]).toMatchObject({ error: NO_PLAN, stop: undefined });
  await made;
  expect(shown).toHaveLength(2);
  expect(deletePlan).toHaveBeenCalledWith('key');
});
