import { queryClient } from '@/core/requests/queryClient';
import { draftCustomer } from '@/store/customers/archive/customer';

import { startInquiry } from './inquiry';
import type { LeftInquiry } from './leftInquiry';

jest.mock('@/store/account/storeLogin', () => ({ currentSession: async () => ({ session: 's' }) }));

const question = (text: string) => ({ id: text, text, options: ['是', '不是'] });
const ANALYSIS = { syndromeMain: '肾阳虚证', advice: '早睡' };

type Reply = object | number | 'offline';

/** A session before a service that answers as told: a record as data, a number as status. */
function openSession(left?: LeftInquiry) {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  const service: Record<string, Reply | ((body: Record<string, unknown>) => Reply | Promise<Reply>)> = {
    context: {},
    observe: { valid: true, signs: [], quality: 'good', imageUrl: 'https://photo' },
    questions: ({ round, summary }) => ({
      questions: summary || round === 3 ? [] : [question(`第${round}轮`)],
      covered: [],
      confidence: 90,
    }),
    analyze: { report: ANALYSIS, sessionId: 'a' },
  };
  const asked: string[] = [];
  global.fetch = (async (url: string, init?: RequestInit) => {
    const path = /store-inquiry\/(\w+)/.exec(url)![1];
    asked.push(path);
    const answer = service[path];
    const body = typeof init?.body === 'string' ? JSON.parse(init.body) : {};
    const reply = typeof answer === 'function' ? await answer(body) : answer;
    if (reply === 'offline') throw new TypeError('Network request failed');
    const [status, data] = typeof reply === 'number' ? [reply, undefined] : [200, reply];
    return { ok: status === 200, status, text: async () => JSON.stringify({ code: 0, data }) } as Response;
  }) as typeof fetch;

  const lines: string[] = [];
  const say = (line: string) => void lines.push(line);
  const snap = jest.fn(async () => 'file:///cache/photo.jpg');
  const hasCamera = jest.fn(async () => true);
  const onReport = jest.fn();
  const inquiry = startInquiry({
    customer: { ...draftCustomer(), name: '沈知微' },
    guidance: { say, hush: () => {}, sayWait: async (line) => say(line) },
    hasCamera,
    snap,
    readRing: () => null,
    isAuto: true,
    left,
    onReport,
  });
  const now = () => inquiry.state.getState();
  /** Lets time pass, and the customer answer, until the condition holds. */
  async function until(condition: () => unknown) {
    for (let second = 0; second < 600 && !condition(); second++) {
      await jest.advanceTimersByTimeAsync(1000);
      if (!condition() && now().pending) inquiry.answer('是');
    }
    expect(condition()).toBeTruthy();
  }
  return { ...inquiry, now, until, service, asked, lines, hasCamera, snap, onReport };
}

afterEach(() => {
  queryClient.clear();
  jest.useRealTimers();
});

test('a customer is led from the name to the report', async () => {
  const { until, now, lines, onReport } = openSession();
  await until(() => now().phase === 'done');
  expect(now().answers).toEqual([
    { q: '第1轮', a: '是' },
    { q: '第2轮', a: '是' },
  ]);
  expect(lines[0]).toBe('沈知微，对吗？');
  expect(lines.at(-1)).toBe('沈知微，辨出来了：肾阳虚证。报告推到镜面上了。');
  const [[report]] = onReport.mock.calls;
  expect(report).toMatchObject({ ...ANALYSIS, tongueSigns: [], meta: { answeredCount: 0 } });
  expect(report.findings).toHaveLength(9);
});

test.each([
  ['context', 401, '门店登录已过期，请重新登录。'],
  ['observe', 'offline', '连不上门店服务，请检查网络。'],
  ['questions', 500, '请求失败（500）'],
  ['analyze', 401, '门店登录已过期，请重新登录。'],
  ['analyze', { report: {} }, '没能辨出主证，请重试。'],
] as const)('a session that loses its service at "%s" goes on from there', async (path, fault, hint) => {
  const { until, now, service, asked, resume, snap } = openSession();
  const healthy = { ...service };
  service[path] = fault;
  if (path === 'observe') service.questions = fault;
  await until(() => now().failure);
  expect(now().failure).toEqual({ hint, needsLogin: fault === 401 });

  Object.assign(service, healthy);
  const before = asked.length;
  resume();
  await until(() => now().phase === 'done');
  expect(asked[before]).toBe(path);
  expect(now().findings.every(({ valid }) => valid)).toBe(true);
  expect(now().answers).toHaveLength(2);
  expect(snap).toHaveBeenCalledTimes(9);
});

test('who has answered nothing has a report without a verdict, and no more questions', async () => {
  const { until, now, service, asked, lines, onReport } = openSession();
  service.analyze = { report: { intro: '这次不能辨证。', health: '已经怀孕' } };
  await until(() => now().phase === 'done');
  expect(asked.at(-1)).toBe('analyze');
  expect(lines.at(-1)).toBe('沈知微，这次没有回答，所以没有辨证。报告推到镜面上了。');
  expect(onReport).toHaveBeenCalledWith(expect.objectContaining({ syndromeMain: '', health: '已经怀孕' }));
});

test('a first result outlives a second analysis that fails', async () => {
  const { until, now, service, lines, onReport } = openSession();
  service.questions = ({ summary }) => ({ questions: summary ? [question('夜里出汗吗？')] : [] });
  await until(() => now().pending);
  service.analyze = 'offline';
  await until(() => now().phase === 'done');
  expect(lines).toContain('核对没走通，不影响刚才出的报告。');
  expect(onReport).toHaveBeenCalledWith(expect.objectContaining(ANALYSIS));
});

test('staff skip, hold and repeat photos until the last moment', async () => {
  const { until, now, service, snap, skipSlot, setPaused, retakeLast } = openSession();
  const isCounting = () => now().vision?.countdown === 1;
  const slots = () => now().findings.map(({ slot, quality }) => `${slot} ${quality}`);
  await until(isCounting);
  skipSlot();
  await jest.advanceTimersByTimeAsync(200);
  skipSlot();
  await until(() => slots().length === 1);
  expect(slots()).toEqual(['face-left poor']);

  await until(isCounting);
  setPaused(true);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(snap).not.toHaveBeenCalled();
  retakeLast();
  await until(() => slots().length === 2);
  expect(slots()).toEqual(['face-left good', 'face-front good']);

  const { observe } = service;
  service.observe = () => new Promise(() => {});
  await until(() => now().vision?.busy);
  setPaused(true);
  await until(() => !now().vision?.busy);
  service.observe = observe;
  retakeLast();
  await until(() => slots().length === 4);
  expect(slots().slice(2)).toEqual(['face-right good', 'tongue-top good']);
});

test('a photo whose reading staff do not wait for is sent once and read all the same', async () => {
  const { until, now, service, asked, skipSlot } = openSession();
  const { observe } = service;
  service.observe = () => new Promise((resolve) => setTimeout(() => resolve(observe as object), 30_000));
  await until(() => {
    if (now().vision?.busy) skipSlot();
    return now().phase === 'analyzing';
  });
  expect(asked.filter((path) => path === 'observe')).toHaveLength(9);
  expect(now().findings.every(({ valid }) => valid)).toBe(true);
});

test('a session that broke off goes on with its photos and in the middle of its questions', async () => {
  const broken = openSession();
  broken.service.questions = () => ({ questions: ['冷吗？', '渴吗？'].map(question), covered: ['冷', '渴'] });
  await broken.until(() => broken.now().pending?.index === 1);
  broken.end();

  const { until, now, asked, snap } = openSession(JSON.parse(JSON.stringify(broken.now())));
  await until(() => now().pending);
  expect(now().pending).toMatchObject({ index: 1, round: 1 });
  await until(() => now().phase === 'done');
  expect(now().answers.map(({ q }) => q)).toEqual(['冷吗？', '渴吗？', '第2轮']);
  expect(now().findings).toHaveLength(9);
  expect([snap.mock.calls.length, asked.includes('observe')]).toEqual([0, false]);
});

test('nothing comes from a session that was given up', async () => {
  const { until, now, end, lines, asked, answer } = openSession();
  await until(() => now().pending);
  end();
  const before = [lines.length, asked.length];
  answer('是');
  await jest.advanceTimersByTimeAsync(60_000);
  expect([lines.length, asked.length]).toEqual(before);
});

test('a mirror without a camera says so before anybody poses, and goes on to the questions', async () => {
  const { until, now, hasCamera, lines, snap } = openSession();
  hasCamera.mockResolvedValue(false);
  await until(() => now().phase === 'interview');
  expect(lines).toContain('没有找到相机，这次不拍照，报告里望诊留空。');
  expect(lines.join()).not.toContain('请拍');
  expect(snap).not.toHaveBeenCalled();
});
