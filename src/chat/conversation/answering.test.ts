import type { SseHandlers, SseRequest } from '@/core/requests/eventStream';
import { SessionExpiredError } from '@/core/session/identityHeaders';
import { loadOpinion } from '@/hearing/danger/opinion';

import type { ChatStreamRequest } from '../stream/chatRequest';

import { askAgain, goOn, stopAnswer } from './answering';
import { createConversation, type Conversation } from './conversation';
import type { PersistQuickRequest } from './conversationApi';
import { sendVoiceMessage, sendWords } from './sending';

/** What the server does with one request; the test says so before it comes. */
type Reply = (events: SseHandlers, signal: AbortSignal) => void | Promise<void>;

const mockReplies: Reply[] = [];
const mockRequests: ChatStreamRequest[] = [];
let mockIsExpired = false;

jest.mock('@/core/requests/eventStream', () => ({
  openSseStream: async (_: string, { body, signal }: SseRequest, handlers: SseHandlers) => {
    mockRequests.push(JSON.parse(body!));
    await mockReplies.shift()!(handlers, signal!);
  },
}));
jest.mock('@/core/session/identityHeaders', () => {
  const actual = jest.requireActual('@/core/session/identityHeaders');
  return {
    SessionExpiredError: actual.SessionExpiredError,
    identityHeaders: async () => {
      if (mockIsExpired) throw new actual.SessionExpiredError();
      return {};
    },
  };
});
/** What the server was asked to keep beside the answers. */
const mockStored: PersistQuickRequest[] = [];
const mockFound = { summary: '去口腔科。', message: { id: 'b1', role: 'assistant', content: '去口腔科。' } };
jest.mock('@/core/requests/callServer', () => ({
  callServer: async (path: string, { body }: { body: PersistQuickRequest }) => {
    if (path === '/chat/persist-quick' || path === '/chat/parallel') mockStored.push(body);
    if (path === '/chat/parallel') return mockFound;
    return { conversationId: 'quick' };
  },
}));
jest.mock('expo-audio', () => ({}));
jest.mock('@/core/telemetry/signals', () => ({ trackSignal: () => {} }));

const frames =
  (...data: (object | string)[]): Reply =>
  ({ onMessage, onDone }) => {
    for (const frame of data) onMessage(typeof frame === 'string' ? frame : JSON.stringify(frame));
    onDone?.();
  };
const says = (content: string) => frames({ content });
const breaksAfter =
  (...data: object[]): Reply =>
  (events) => {
    for (const frame of data) events.onMessage(JSON.stringify(frame));
    events.onError?.(new Error('the server has gone'));
  };
/** Says something and then waits until it is cut off. */
const hangsAfter =
  (...data: object[]): Reply =>
  ({ onMessage }, signal) => {
    for (const frame of data) onMessage(JSON.stringify(frame));
    return new Promise((resolve) => signal.addEventListener('abort', () => resolve()));
  };

const settle = () => new Promise((resolve) => setTimeout(resolve, 20));
const textsOf = (conversation: Conversation) =>
  conversation.getState().messages.map(({ role, content }) => `${role}: ${content}`);
const lastWordsOf = (request: ChatStreamRequest) => request.messages.at(-1)!.content;

const FAILED = '抱歉，回复出现问题，请重试。';
const CUT = '睡前'.repeat(80);

beforeEach(() => {
  mockReplies.length = 0;
  mockRequests.length = 0;
  mockStored.length = 0;
  mockIsExpired = false;
});

test('an answer arrives in pieces, and everything said gets the name that the server gives it', async () => {
  mockReplies.push(
    frames(
      { conversationId: 'c1', userMessageId: 'u1', content: 'not shown' },
      { content: '早' },
      '睡',
      { content: '早起' },
      { generatingBlocks: true },
      { blocks: [{ type: 'action' }] },
      { assistantMessageId: 'a1' },
    ),
  );
  const conversation = createConversation({ profile: '小满' });
  sendWords(conversation, { text: '怎样养生' });
  await settle();

  const { id, answering, messages } = conversation.getState();
  expect([id, answering]).toEqual(['c1', undefined]);
  expect(messages).toMatchObject([
    { role: 'user', content: '怎样养生', serverId: 'u1' },
    { role: 'assistant', content: '早睡早起', serverId: 'a1', blocks: [{ type: 'action' }] },
  ]);
  expect(mockRequests[0]).toMatchObject({
    profile: '小满',
    messages: [{ role: 'user', content: '怎样养生' }],
  });
});

test('an answer that breaks off is continued twice at most, in the conversation that it began', async () => {
  mockReplies.push(
    frames({ conversationId: 'c1', userMessageId: 'u1' }, { content: CUT }),
    frames({ conversationId: 'c1' }, { content: '，然后' }),
    says('，最后'),
  );
  const conversation = createConversation();
  sendWords(conversation, { text: '说长一点' });
  await settle();

  expect(textsOf(conversation)[1]).toBe(`assistant: ${CUT}，然后，最后`);
  expect(conversation.getState().messages[0].serverId).toBe('u1');
  expect(mockRequests.map(({ conversationId }) => conversationId)).toEqual([undefined, 'c1', 'c1']);
  expect(mockRequests[2].messages.slice(1)).toEqual([
    { role: 'assistant', content: `${CUT}，然后` },
    { role: 'user', content: expect.stringContaining('请接着上文断点继续输出') },
  ]);
});

test.each([
  ['fails before the first word', breaksAfter({ conversationId: 'c1', userMessageId: 'u1' }), FAILED],
  ['breaks in the middle', breaksAfter({ content: '早睡' }), '早睡'],
  ['ends without a word', frames({ conversationId: 'c1' }), FAILED],
])('a stream that %s leaves nobody waiting', async (_, reply, shown) => {
  mockReplies.push(reply);
  const conversation = createConversation();
  sendWords(conversation, { text: '怎样养生' });
  await settle();
  expect(textsOf(conversation)).toEqual(['user: 怎样养生', `assistant: ${shown}`]);
  expect(conversation.getState().answering).toBeUndefined();
});

test('an answer in which the connection is lost goes on where it stopped', async () => {
  mockReplies.push(
    breaksAfter({ conversationId: 'c1', userMessageId: 'u1' }, { content: '早睡' }),
    says('早起。'),
  );
  const conversation = createConversation();
  sendWords(conversation, { text: '怎样养生' });
  await settle();
  await goOn(conversation, conversation.getState().messages[1]);
  expect(conversation.getState().messages[1]).toMatchObject({ content: '早睡早起。', brokenOff: undefined });
  expect(mockRequests[1].messages.map(({ content }) => content)).toEqual([
    '怎样养生',
    '早睡',
    expect.stringContaining('请接着上文断点继续输出'),
  ]);
});

test('a stored answer that was cut off goes on in its place', async () => {
  const [asked, answered] = ['0e2b0128-1a20-4cb8-a034-4814c37eb8e6', '37f722d2-f897-4efa-9eca-ad70090a420c'];
  const conversation = createConversation({ id: 'c1' });
  const answer = { id: answered, role: 'assistant', content: '睡前一小时' } as const;
  conversation.add({ id: asked, role: 'user', content: '睡不着' }, answer);
  mockReplies.push(frames({ content: '关掉顶灯。' }, { assistantMessageId: answered }));
  await goOn(conversation, { ...answer, brokenOff: { content: '睡不着', own: [asked] } });
  expect(textsOf(conversation)).toEqual(['user: 睡不着', 'assistant: 睡前一小时关掉顶灯。']);
});

test('what failed is asked again without being stored twice', async () => {
  mockReplies.push(breaksAfter({ conversationId: 'c1', userMessageId: 'u1' }), says('早睡。'));
  const conversation = createConversation();
  sendWords(conversation, { text: '怎样养生' });
  await settle();
  askAgain(conversation, conversation.getState().messages[1]);
  await settle();
  expect(textsOf(conversation)).toEqual(['user: 怎样养生', 'assistant: 早睡。']);
  expect(mockRequests[1]).toMatchObject({ skipUserPersist: true, messages: [{ content: '怎样养生' }] });
});

test('a session that has ended is told in place of the answer', async () => {
  mockIsExpired = true;
  const conversation = createConversation();
  sendWords(conversation, { text: '怎样养生' });
  await settle();
  expect(textsOf(conversation)[1]).toBe(`assistant: ${new SessionExpiredError().message}`);
});

const VOICE = { audioKey: 'k', audioUrl: 'u', audioDuration: 3000 };

test('what is said during an answer is answered once, after it', async () => {
  let finish = () => {};
  mockReplies.push(
    ({ onMessage, onDone }) =>
      new Promise<void>((resolve) => {
        finish = () => {
          onMessage(JSON.stringify({ content: '早睡。' }));
          onDone?.();
          resolve();
        };
      }),
    says('合起来看，宜早睡。'),
  );
  const conversation = createConversation();
  sendWords(conversation, { text: '怎样养生' });
  await settle();
  sendVoiceMessage(conversation, { text: '我还怕冷', ...VOICE });
  sendVoiceMessage(conversation, { text: '手脚也凉', ...VOICE });
  finish();
  await settle();

  expect(textsOf(conversation)).toEqual([
    'user: 怎样养生',
    'assistant: 早睡。',
    'user: 我还怕冷',
    'user: 手脚也凉',
    'assistant: 合起来看，宜早睡。',
  ]);
  expect(conversation.getState().messages.some(({ queued }) => queued)).toBe(false);
  expect(mockRequests[1].skipUserPersist).toBe(true);
  expect(lastWordsOf(mockRequests[1])).toMatch(/^我还怕冷\n手脚也凉\n\n（/);
  expect(mockRequests[1].messages.filter(({ content }) => content.includes('我还怕冷'))).toHaveLength(1);
});

test('what is typed during an answer is answered beside it and belongs to the talk', async () => {
  mockReplies.push(hangsAfter({ conversationId: 'c1' }, { content: '漱口。' }), says('粥。'));
  const conversation = createConversation();
  sendWords(conversation, { text: '牙疼' });
  await settle();
  sendWords(conversation, { text: '脸肿了' });
  sendWords(conversation, { text: '发烧' });
  await settle();
  expect(conversation.getState().tasks).toMatchObject([{ status: 'done' }, { status: 'done' }]);
  stopAnswer(conversation);
  sendWords(conversation, { text: '吃什么' });
  await settle();
  expect(conversation.getState().tasks).toEqual([]);
  const talk = ['牙疼', '漱口。', '脸肿了', '去口腔科。', '发烧', '去口腔科。', '吃什么'];
  expect(mockRequests[1].messages.map(({ content }) => content)).toEqual(talk);
});

test('stopping keeps what was said, asks for no more and lets the next question through', async () => {
  mockReplies.push(hangsAfter({ content: CUT }), hangsAfter(), says('好。'));
  const conversation = createConversation();
  sendWords(conversation, { text: '一' });
  await settle();
  sendVoiceMessage(conversation, { text: '二', ...VOICE });
  stopAnswer(conversation);
  sendWords(conversation, { text: '三' });
  await settle();
  stopAnswer(conversation);
  sendWords(conversation, { text: '四' });
  await settle();
  expect(textsOf(conversation)).toEqual([
    'user: 一',
    `assistant: ${CUT}`,
    'user: 二',
    'user: 三',
    'user: 四',
    'assistant: 好。',
  ]);
  expect(mockRequests).toHaveLength(3);
  expect(conversation.getState().messages[2].queued).toBeFalsy();
});

test('a cry for help waits for no other answer, and neither goods nor music are offered with it', async () => {
  await loadOpinion();
  mockReplies.push(hangsAfter({ content: '早睡。' }), says('现在就拨 12356。'), says('我在听。'));
  const conversation = createConversation();
  sendWords(conversation, { text: '怎样养生' });
  await settle();
  sendVoiceMessage(conversation, { text: '我想买点东西自杀', ...VOICE });
  await settle();
  sendWords(conversation, { text: '放点音乐吧' });
  await settle();
  expect(textsOf(conversation).slice(2)).toEqual([
    'user: 我想买点东西自杀',
    'assistant: 现在就拨 12356。',
    'user: 放点音乐吧',
    'assistant: 我在听。',
  ]);
});

const photo = (key: string) => ({ key, url: `https://a/${key}`, isHuman: false });

test('of several photos each is stored once, and all reach the assistant', async () => {
  mockReplies.push(breaksAfter(), says('好。'));
  const conversation = createConversation();
  sendWords(conversation, { text: '这是什么', images: [photo('a'), photo('b')] });
  await settle();
  askAgain(conversation, conversation.getState().messages.at(-1)!);
  await settle();

  expect(mockStored).toEqual([
    {
      title: '这是什么',
      messages: [
        { role: 'user', content: '[图片]', msgType: 'image', imageKey: 'a', imageIsHuman: false },
        { role: 'user', content: '[图片]', msgType: 'image', imageKey: 'b', imageIsHuman: false },
        { role: 'user', content: '这是什么' },
      ],
    },
  ]);
  for (const request of mockRequests) {
    expect(request).toMatchObject({
      conversationId: 'quick',
      skipUserPersist: true,
      extraImageKeys: ['b'],
      messages: [{ content: '这是什么', imageKey: 'a' }],
    });
  }
});

test('a question typed before the conversation has its id is stored in that conversation', async () => {
  let open = () => {};
  mockReplies.push(
    ({ onMessage, onDone }) =>
      new Promise<void>((resolve) => {
        open = () => {
          onMessage(JSON.stringify({ conversationId: 'c1' }));
          onDone?.();
          resolve();
        };
      }),
  );
  const conversation = createConversation();
  sendWords(conversation, { text: '怎样养生' });
  await settle();
  sendWords(conversation, { text: '我还怕冷' });
  await settle();
  expect(mockStored).toEqual([]);
  open();
  await settle();
  expect(mockStored).toMatchObject([{ conversationId: 'c1', messages: [{ content: '我还怕冷' }] }]);
});
