import type { SseHandlers, SseRequest } from '@/core/requests/eventStream';
import type { VoiceTakes } from '@/core/voice/useVoiceTakes';
import { MicrophoneRefused } from '@/core/voice/voiceTakes';
import { loadOpinion } from '@/hearing/danger/opinion';

import type { VoiceCallPhase } from './callWords';
import { createVoiceCall } from './voiceCall';

type Reply = (events: SseHandlers, signal: AbortSignal) => Promise<void>;

const mockSpoken: string[] = [];
const mockRequests: { messages: { content: string }[]; conversationId?: string }[] = [];
let mockIsSpeaking = false;
let mockHear: () => Promise<{ text: string }>;
let mockReply: Reply;
let mockIsServiceThere = true;

jest.mock('expo-audio', () => ({}));
jest.mock('@/core/session/identityHeaders', () => ({
  ...jest.requireActual('@/core/session/identityHeaders'),
  identityHeaders: async () => ({}),
}));
jest.mock('@/core/voice/fetchSpeech', () => ({ fetchSpeech: async (text: string) => text }));
jest.mock('@/core/voice/keptSpeech', () => ({
  keepSpeech: async () => {},
  keptSpeech: async (text: string) => text,
}));
jest.mock('@/core/voice/playClip', () => ({
  playClip: (text: string, signal: AbortSignal) => {
    mockSpoken.push(text);
    mockIsSpeaking = true;
    return new Promise<void>((resolve) => {
      const end = () => {
        mockIsSpeaking = false;
        resolve();
      };
      signal.addEventListener('abort', end);
      setTimeout(end, 2000);
    });
  },
}));
jest.mock('@/core/voice/transcription', () => ({
  ...jest.requireActual('@/core/voice/transcription'),
  uploadVoiceForASR: () => mockHear(),
}));
jest.mock('@/core/requests/isServiceThere', () => ({ isServiceThere: async () => mockIsServiceThere }));
jest.mock('@/core/requests/eventStream', () => ({
  openSseStream: (_: string, { body, signal }: SseRequest, handlers: SseHandlers) => {
    mockRequests.push(JSON.parse(body!));
    return mockReply(handlers, signal!);
  },
}));

const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);

/** Sends a piece of the answer each second. */
const says =
  (...pieces: string[]): Reply =>
  async ({ onMessage, onDone }, signal) => {
    onMessage('{"conversationId":"c1"}');
    for (const content of pieces) {
      await new Promise((resolve) => setTimeout(resolve, 1000));
      if (signal.aborted) return;
      onMessage(JSON.stringify({ content }));
    }
    onDone?.();
  };

function openCall() {
  const microphone = { isOpen: false, level: -60, refusal: undefined as Error | undefined };
  let openedAt = 0;
  const takes: VoiceTakes = {
    start: async () => {
      if (microphone.refusal) throw microphone.refusal;
      microphone.isOpen = true;
      openedAt = Date.now();
      return true;
    },
    stop: async () => {
      if (!microphone.isOpen) return null;
      microphone.isOpen = false;
      return { uri: 'voice.m4a', secs: (Date.now() - openedAt) / 1000 };
    },
    level: () => microphone.level,
  };
  const call = createVoiceCall({ profile: '本人' });
  const speakFor = async (ms: number) => {
    await pass(1100);
    microphone.level = -20;
    await pass(ms);
    microphone.level = -60;
    await pass(1900);
  };
  return {
    call,
    takes,
    microphone,
    speakFor,
    phase: () => call.state.getState().phase,
    notice: () => call.state.getState().statusMessage,
    said: () =>
      call.conversation
        .getState()
        .messages.map(({ content }) => content)
        .slice(1),
  };
}

/** From the greeting to the first moment in which the call listens. */
const GREETED_MS = 650 + 2000 + 600 + 50;

beforeEach(() => {
  jest.useFakeTimers();
  mockSpoken.length = 0;
  mockRequests.length = 0;
  mockIsSpeaking = false;
  mockHear = async () => ({ text: '睡不好怎么办' });
  mockReply = says('先放下手机。', '再泡个脚。');
});
afterEach(() => jest.useRealTimers());

test('the call greets, listens until the user pauses, answers while the answer is written, and listens again', async () => {
  const { call, takes, microphone, speakFor, phase, said } = openCall();
  call.resumeOnFocus(takes);
  await pass(GREETED_MS);
  expect(mockSpoken).toEqual([expect.stringContaining('我是澄岚')]);
  expect([phase(), microphone.isOpen]).toEqual(['recording', true]);

  await speakFor(2000);
  expect([phase(), microphone.isOpen]).toEqual(['processing', false]);
  await pass(1100);
  expect([phase(), mockSpoken.at(-1)]).toEqual(['speaking', '先放下手机。']);
  await pass(5000);
  expect(said()).toEqual(['睡不好怎么办', '先放下手机。再泡个脚。']);
  expect(mockSpoken.at(-1)).toBe('再泡个脚。');
  expect(phase()).toBe('recording');

  await speakFor(2000);
  expect(mockRequests[1].conversationId).toBe('c1');
  expect(mockRequests[1].messages.slice(-3).map(({ content }) => content)).toEqual([
    '睡不好怎么办',
    '先放下手机。再泡个脚。',
    '睡不好怎么办',
  ]);
});

test('whoever interrupts is listened to at once, and nothing more is said or written', async () => {
  const { call, takes, microphone, speakFor, said } = openCall();
  call.resumeOnFocus(takes);
  await pass(GREETED_MS);
  await speakFor(2000);
  await pass(1100);
  call.interruptSpeech();
  await pass(1);
  expect([mockIsSpeaking, microphone.isOpen]).toEqual([false, true]);
  await pass(5000);
  expect(said()).toEqual(['睡不好怎么办', '先放下手机。']);
  expect(mockSpoken.at(-1)).toBe('先放下手机。');
});

test('a call that is left in the middle of a sentence begins that sentence again', async () => {
  const { call, takes, microphone, speakFor, said } = openCall();
  call.resumeOnFocus(takes);
  await pass(GREETED_MS);
  await speakFor(2000);
  await pass(1100);
  call.pauseOnBlur();
  await pass(20_000);
  expect([mockIsSpeaking, microphone.isOpen, said()[1]]).toEqual([false, false, '先放下手机。再泡个脚。']);
  call.resumeOnFocus(takes);
  await pass(1);
  expect(mockSpoken.at(-1)).toBe('先放下手机。再泡个脚。');
});

test.each<[string, () => void, string, string]>([
  [
    'nothing is understood',
    () => (mockHear = async () => ({ text: '[噪音]' })),
    '没听清，请靠近一点再说一次',
    '没听清，请再说一次。',
  ],
  [
    'the words do not arrive',
    () => (mockHear = async () => Promise.reject(new Error())),
    '网络异常，请检查连接',
    '没听清，请再说一次。',
  ],
  [
    'the answer fails',
    () => (mockReply = async ({ onError }) => onError?.(new Error('HTTP 503'))),
    '网络异常，请再试一次',
    '刚才没答上来，请再问我一次。',
  ],
])('when %s the call says so and listens again', async (_, spoil, notice, said) => {
  const line = openCall();
  line.call.resumeOnFocus(line.takes);
  await pass(GREETED_MS);
  spoil();
  await line.speakFor(2000);
  await pass(3000);
  expect([line.notice(), line.phase()]).toEqual([notice, 'recording']);
  expect(mockSpoken.at(-1)).toBe(said);
});

test('what was said into a dead line is answered when it is back', async () => {
  const line = openCall();
  line.call.resumeOnFocus(line.takes);
  await pass(GREETED_MS);
  const answer = mockReply;
  mockReply = async ({ onMessage, onError }) => {
    onMessage('{"conversationId":"c1","userMessageId":"m1"}');
    mockIsServiceThere = false;
    onError?.(new Error('gone'));
  };
  await line.speakFor(2000);
  await pass(3000);
  expect(mockSpoken.at(-1)).toBe('网络断了。信号一回来，我就接着听。');
  mockReply = answer;
  mockIsServiceThere = true;
  await pass(9000);
  expect(line.said()).toEqual(['睡不好怎么办', '先放下手机。再泡个脚。']);
  expect(mockRequests[1]).toMatchObject({ skipUserPersist: true });
});

test.each([
  ['今天吃什么', true],
  ['我胸口疼得厉害', false],
])('after "%s" a goodbye ends the call: %s', async (before, isOver) => {
  await loadOpinion();
  mockReply = says('好。');
  const { call, takes, speakFor } = openCall();
  call.resumeOnFocus(takes);
  await pass(GREETED_MS);
  for (const text of [before, '好的，再见']) {
    mockHear = async () => ({ text });
    await speakFor(1500);
    await pass(4000);
  }
  expect(call.state.getState().isOver).toBe(isOver);
  call.endCall();
});

test('a practice is led through at its pace', async () => {
  const { call, takes, speakFor } = openCall();
  call.resumeOnFocus(takes);
  await pass(GREETED_MS);
  mockReply = says('跟着我。吸气…………呼气……好了。');
  await speakFor(2000);
  await pass(1000 + 2000 + 2000 + 3600);
  expect(mockSpoken.slice(-2)).toEqual(['跟着我。', '吸气']);
  await pass(500 + 2000 + 2000);
  expect(mockSpoken.slice(-2)).toEqual(['呼气', '好了。']);
});

test('nobody is listened to while the service is gone', async () => {
  const { call, takes, microphone, phase, notice } = openCall();
  call.resumeOnFocus(takes);
  await pass(GREETED_MS);
  microphone.level = -20;
  mockIsServiceThere = false;
  await pass(7000);
  expect([notice(), microphone.isOpen]).toEqual(['网络异常，请检查连接', false]);
  expect(mockSpoken.at(-1)).toBe('网络断了。信号一回来，我就接着听。');
  mockIsServiceThere = true;
  await pass(4000);
  expect([notice(), phase()]).toEqual(['', 'recording']);
});

test('a muted call hears nothing until it may again', async () => {
  const { call, takes, microphone } = openCall();
  call.resumeOnFocus(takes);
  await pass(GREETED_MS);
  call.toggleMute();
  await pass(20_000);
  expect(microphone.isOpen).toBe(false);
  call.toggleMute();
  await pass(301);
  expect(microphone.isOpen).toBe(true);
});

test('a call that is told to be quiet neither answers nor keeps what it hears, until it is called or touched', async () => {
  const { call, takes, speakFor, said, notice } = openCall();
  call.resumeOnFocus(takes);
  await pass(GREETED_MS);
  const hear = async (text: string) => {
    mockHear = async () => ({ text });
    await speakFor(2000);
    return [mockRequests.length, said().length];
  };
  expect(await hear('我在打电话')).toEqual([0, 0]);
  expect(notice()).toMatch(/叫一声/);
  expect(await hear('我五分钟就到')).toEqual([0, 0]);
  expect(await hear('澄岚，今天几号')).toEqual([1, expect.any(Number)]);
  await pass(20_000);
  await hear('安静一会儿');
  call.finishUtterance();
  expect(notice()).toBe('');
  expect((await hear('睡不好怎么办'))[0]).toBe(2);
});

test('without a microphone the call waits until the user tries again', async () => {
  const { call, takes, microphone, phase, notice } = openCall();
  microphone.refusal = new Error('busy');
  call.resumeOnFocus(takes);
  await pass(GREETED_MS + 20_000);
  expect([phase(), notice()]).toEqual(['idle', '录音启动失败，请再试一次']);
  microphone.refusal = undefined;
  call.interruptSpeech();
  await pass(1);
  expect([phase(), microphone.isOpen]).toEqual(['recording', true]);
});

test('a refused microphone is not asked for again, though the question itself put the app aside', async () => {
  const { call, takes, phase, notice } = openCall();
  let refuse = (_: Error) => {};
  const start = jest.fn(() => new Promise<boolean>((_, reject) => (refuse = reject)));
  const asking = { ...takes, start };
  call.resumeOnFocus(asking);
  await pass(GREETED_MS);
  call.pauseOnBlur();
  call.resumeOnFocus(asking);
  refuse(new MicrophoneRefused());
  await pass(20_000);
  expect([phase(), notice(), start.mock.calls.length]).toEqual(['idle', '需要麦克风权限', 1]);
});

test.each<[VoiceCallPhase, number]>([
  ['connecting', 300],
  ['speaking', 1000],
  ['idle', 3000],
  ['recording', GREETED_MS + 500],
  ['processing', GREETED_MS + 3000],
])('a call that ends while %s is silent for good', async (phase, after) => {
  const line = openCall();
  line.call.resumeOnFocus(line.takes);
  if (phase === 'processing') {
    await pass(GREETED_MS);
    await line.speakFor(2000);
  } else await pass(after);
  expect(line.phase()).toBe(phase);
  line.call.endCall();
  const spoken = mockSpoken.length;
  await pass(60_000);
  expect([mockIsSpeaking, line.microphone.isOpen, mockSpoken.length]).toEqual([false, false, spoken]);
});
