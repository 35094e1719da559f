import type { SseHandlers, SseRequest } from '@/core/requests/eventStream';

import { askWaiting } from './askWaiting';
import { createConversation } from './conversation';
import { showConversation } from './openConversations';
import { sendWords } from './sending';
import { useWaitingQuestions } from './waitingQuestions';

let mockIsServiceThere = false;
let mockRefusal: string | undefined;
const mockRequests: { conversationId?: string; messages: { content: string }[] }[] = [];

jest.mock('@/core/requests/isServiceThere', () => ({ isServiceThere: async () => mockIsServiceThere }));
jest.mock('@/core/requests/eventStream', () => ({
  openSseStream: async (_: string, { body }: SseRequest, { onMessage, onDone, onError }: SseHandlers) => {
    if (!mockIsServiceThere) return onError?.(new Error('HTTP 503'));
    mockRequests.push(JSON.parse(body!));
    if (mockRefusal) return onError?.(new Error(mockRefusal));
    onMessage('{"conversationId":"c1"}');
    onMessage('{"content":"早睡。"}');
    onDone?.();
  },
}));
jest.mock('@/core/session/identityHeaders', () => ({
  ...jest.requireActual('@/core/session/identityHeaders'),
  identityHeaders: async () => ({}),
}));
jest.mock('@/core/requests/callServer', () => ({
  ...jest.requireActual('@/core/requests/callServer'),
  callServer: async () => ({ messages: [{ id: 'u0', role: 'user', content: '你好' }] }),
}));
jest.mock('expo-audio', () => ({}));
jest.mock('@/core/telemetry/signals', () => ({ trackSignal: () => {} }));

beforeEach(() => {
  jest.useFakeTimers();
  mockIsServiceThere = false;
  mockRefusal = undefined;
  mockRequests.length = 0;
});
afterEach(() => jest.useRealTimers());

const waiting = () => useWaitingQuestions.getState().questions.map(({ question }) => question.content);

/** The service is there again, and the app is open for a while. */
async function comeBack() {
  mockIsServiceThere = true;
  const watch = new AbortController();
  void askWaiting(watch.signal);
  await jest.advanceTimersByTimeAsync(10_000);
  watch.abort();
}

test('a question asked offline is answered later, where it was asked', async () => {
  const conversation = createConversation();
  const leave = showConversation(conversation);
  sendWords(conversation, { text: '怎样养生' });
  await jest.advanceTimersByTimeAsync(100);
  leave();
  expect(waiting()).toEqual(['怎样养生']);

  await comeBack();
  expect(conversation.getState().messages.map(({ content }) => content)).toEqual(['怎样养生', '早睡。']);
  expect(waiting()).toEqual([]);
});

test('what the last run of the app could not send is asked in its conversation', async () => {
  const said = [{ id: 'user-1-1', role: 'user', content: '膝盖疼怎么办' }] as const;
  const question = { content: '膝盖疼怎么办', own: ['user-1-1'] };
  useWaitingQuestions.setState({ questions: [{ question, said, conversationId: 'c2', profile: '本人' }] });
  await comeBack();
  expect(mockRequests).toMatchObject([
    { conversationId: 'c2', messages: [{ content: '你好' }, { content: '膝盖疼怎么办' }] },
  ]);
  expect(waiting()).toEqual([]);
});

test('a question that the service refuses is not asked again at the next start', async () => {
  const conversation = createConversation();
  sendWords(conversation, { text: '怎样养生' });
  await jest.advanceTimersByTimeAsync(100);
  expect(waiting()).toEqual(['怎样养生']);
  mockRefusal = 'HTTP 400';
  await comeBack();
  expect(mockRequests).toHaveLength(1);
  expect(waiting()).toEqual([]);
});
