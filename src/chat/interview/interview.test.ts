import type { AlertButton } from '@/core/dialogs/alertQueue';
import { ServerError } from '@/core/requests/callServer';
import { ensureInquiryQuestions } from '@/inquiry/preparedQuestions';

import { createChatView } from '../chatView';
import { createConversation, type Conversation } from '../conversation/conversation';
import { mergeHistory } from '../conversation/history';
import { takeSpokenWords } from '../voice/takeSpokenWords';

import { beginInquiryInterview, resumeInterview } from './interview';
import { interviewStartOf } from './interviewStart';

const mockCalls: { path: string; body: Record<string, unknown> }[] = [];
/** What the server keeps of the conversation. */
const mockStored: { role: string; content: string }[] = [];
let mockServer: (path: string, round: unknown) => unknown;
let mockPress = '';

jest.mock('expo-audio', () => ({}));
jest.mock('@/core/session/identityHeaders', () => ({
  ...jest.requireActual('@/core/session/identityHeaders'),
  identityHeaders: async () => ({}),
}));
jest.mock('@/core/telemetry/signals', () => ({ trackSignal: () => {} }));
jest.mock('@/core/dialogs/showAlert', () => ({
  showAlert: (_: string, __: string, buttons: AlertButton[]) =>
    buttons.find(({ text }) => text === mockPress)!.onPress!(),
}));
jest.mock('@/core/requests/callServer', () => ({
  ...jest.requireActual('@/core/requests/callServer'),
  callServer: async (path: string, { body }: { body?: Record<string, unknown> }) => {
    const sent = JSON.parse(JSON.stringify(body ?? {}));
    if (path === '/chat/persist-quick') {
      mockStored.push(...sent.messages);
      return { conversationId: 'c1' };
    }
    if (path === '/conversations/c1/messages') {
      return { messages: mockStored.map((message, index) => ({ ...message, id: `stored-${index}` })) };
    }
    mockCalls.push({ path, body: sent });
    return mockServer(path, sent.round);
  },
}));

const REPORT = { lifeIndex: 82, level: '平和', riskLevel: '低', syndromeMain: '心脾两虚', suggestions: [] };
const question = (text: string) => ({ text, options: ['是', '否'] });

/** Answers every question with "是" until the interview is over. */
async function hold(params: Parameters<typeof interviewStartOf>[0] = {}) {
  const conversation = createConversation();
  conversation.subscribe(({ interviewer }) => interviewer && queueMicrotask(() => interviewer('是')));
  const { signal } = new AbortController();
  await beginInquiryInterview({ conversation, start: interviewStartOf(params), signal });
  return conversation
    .getState()
    .messages.map(({ content, msgType }) => (msgType ? `${msgType}: ` : '') + content);
}

beforeEach(() => {
  mockCalls.length = 0;
  mockStored.length = 0;
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  mockServer = (path, round) => {
    if (path === '/inquiry/analyze') return { id: 'r1', report: REPORT, constitution: null };
    return { questions: [question(`第${round}轮`)], covered: ['睡眠', `话题${round}`] };
  };
});

test('the interview takes over what was found and prepared, asks three rounds and stores its report', async () => {
  void ensureInquiryQuestions('key', async () => [question('怕冷吗'), question('口渴吗'), { text: ' ' }]);
  const said = await hold({
    inquiryFindings: '["舌淡"]',
    inquiryVoiceFindings: '{',
    inquiryPrefetchKey: 'key',
    inquirySkippedVision: '1',
  });

  expect(said[0]).toMatch(/^全息感知采集完成\n\n望诊发现：\n· 舌淡\n\n接下来/);
  expect(said.slice(1)).toEqual([
    'inquiry-question: 怕冷吗',
    '是',
    'inquiry-question: 口渴吗',
    '是',
    'inquiry-question: 第2轮',
    '是',
    'inquiry-question: 第3轮',
    '是',
    expect.stringContaining('inquiry-report: 生命状态分析报告\n生命指数 82分'),
  ]);
  const [second, third, analysis] = mockCalls;
  expect(second.body).toMatchObject({
    round: 2,
    answers: [
      { q: '怕冷吗', a: '是' },
      { q: '口渴吗', a: '是' },
    ],
  });
  expect(third.body).toMatchObject({ round: 3, covered: ['睡眠', '话题2'] });
  expect(analysis.body).toMatchObject({ findings: ['舌淡'], skippedVision: true, answers: { length: 4 } });
  expect(mockStored.map(({ content }) => content)).toEqual(
    said.map((content) => content.replace(/^inquiry-\w+: /, '')),
  );
});

test.each([
  ['重试', ['/inquiry/questions', '/inquiry/questions', '/inquiry/questions', '/inquiry/questions']],
  ['跳过问诊，直接辨证', ['/inquiry/questions']],
])('a round that fails leaves the choice: %s', async (press, rounds) => {
  mockPress = press;
  const works = mockServer;
  mockServer = () => {
    mockServer = works;
    throw new ServerError(400);
  };
  const said = await hold();
  expect(mockCalls.map(({ path }) => path)).toEqual([...rounds, '/inquiry/analyze']);
  expect(said.at(-1)).toContain('心脾两虚');
});

test('a busy server is asked again, and a report that does not come is told of', async () => {
  jest.useFakeTimers();
  mockServer = (path) => {
    if (path === '/inquiry/analyze') throw new ServerError(503);
    return { shouldStop: true };
  };
  const interview = hold();
  await jest.runAllTimersAsync();
  const said = await interview;
  jest.useRealTimers();
  expect(mockCalls.map(({ path }) => path)).toEqual([
    '/inquiry/questions',
    '/inquiry/analyze',
    '/inquiry/analyze',
    '/inquiry/analyze',
  ]);
  expect(said.at(-1)).toContain('综合辨证服务暂时繁忙');
});

test('whoever leaves goes on with the next question, in the same conversation, until the end', async () => {
  const start = interviewStartOf({ inquiryPrefetchKey: 'left' });
  const isAsked = () => new Promise((resolve) => setTimeout(resolve, 20));
  mockServer = (path) => {
    if (path === '/inquiry/analyze') return { id: 'r1', report: REPORT };
    return mockCalls.length > 1
      ? { shouldStop: true }
      : { questions: [question('怕冷吗'), question('口渴吗')] };
  };
  const left = createConversation();
  const leaving = new AbortController();
  void beginInquiryInterview({ conversation: left, start, signal: leaving.signal });
  await isAsked();
  left.getState().interviewer!('是');
  await isAsked();
  leaving.abort();

  const { signal } = new AbortController();
  const saidIn = (conversation: Conversation) =>
    conversation.getState().messages.map(({ content }) => content);
  const asked = [expect.stringContaining('全息感知'), '怕冷吗', '是', '口渴吗'];
  // By the inquiry once more, which has found the same.
  const again = createConversation();
  const leavingAgain = new AbortController();
  void beginInquiryInterview({ conversation: again, start, signal: leavingAgain.signal });
  await isAsked();
  expect([again.getState().id, saidIn(again)]).toEqual(['c1', asked]);
  leavingAgain.abort();

  // Or by the list of conversations.
  const listed = () => {
    const conversation = createConversation({ id: 'c1' });
    void resumeInterview({ conversation, signal });
    void mergeHistory(conversation, { id: 'c1' });
    return conversation;
  };
  const resumed = listed();
  await isAsked();
  expect(saidIn(resumed)).toEqual(asked);
  takeSpokenWords(resumed, createChatView(), { text: '否', audioKey: 'a', audioUrl: '', audioDuration: 900 });
  await isAsked();
  expect(saidIn(resumed).at(-1)).toContain('心脾两虚');

  const finished = listed();
  await isAsked();
  expect([saidIn(finished).length, finished.getState().interviewer]).toEqual([6, undefined]);
});

test('without anything to go by the questions are asked again instead of a report', async () => {
  mockPress = '开始回答';
  const works = mockServer;
  mockServer = (path) => {
    if (path === '/inquiry/questions') return { shouldStop: true };
    mockServer = works;
    throw new ServerError(422);
  };
  const said = await hold();
  expect(said).toContain('从所见和回答里还听不出体质的线索，这次不能辨证。哪里不舒服，请直接去看医生。');
  expect(said.at(-1)).toContain('心脾两虚');
});
