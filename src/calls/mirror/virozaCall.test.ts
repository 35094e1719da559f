import type { VoiceTakes } from '@/core/voice/useVoiceTakes';

import { lendEar, useVirozaCall } from './virozaCall';

type Body = { scene?: string; userText?: string; messages?: { content: string }[] };

const mockTurns: Body[] = [];
const mockStored: string[] = [];
let mockReply: (body: Body) => Promise<object>;
let mockSight = { valid: true, observation: '舌质淡白' };
let mockVoices = 0;
let mockOpeningMs = 0;
/** All that would let the mirror hear itself. */
const mockFaults: string[] = [];
const microphone = { isOpen: false, level: -60 };

jest.mock('expo-audio', () => ({}));
jest.mock('@/core/images/mayUseCamera', () => ({ mayUseCamera: async () => true }));
jest.mock('@/core/telemetry/signals', () => ({ trackSignal() {} }));
jest.mock('@/core/screen/press/feel', () => ({ feel() {} }));
jest.mock('@/core/voice/voiceTakes', () => ({
  askForMicrophone: async () => true,
  MicrophoneRefused: Error,
}));
jest.mock('@/core/voice/transcription', () => ({
  ...jest.requireActual('@/core/voice/transcription'),
  uploadVoiceForASR: async () => ({ text: '舌苔怎么样' }),
}));
jest.mock('@/core/voice/playClip', () => ({
  async playClip(_: string, signal: AbortSignal) {
    mockVoices += 1;
    if (mockVoices > 1) mockFaults.push('two voices');
    if (microphone.isOpen) mockFaults.push('speaks into its own ear');
    await new Promise((resolve) => {
      signal.addEventListener('abort', resolve);
      setTimeout(resolve, 4000);
    });
    mockVoices -= 1;
  },
}));
jest.mock('@/core/requests/callServer', () => ({
  ...jest.requireActual('@/core/requests/callServer'),
  uploadTo: async () => mockSight,
  async callServer(path: string, { body = {} }: { body?: Body }) {
    if (path === '/viroza/session') {
      await new Promise((resolve) => setTimeout(resolve, mockOpeningMs));
      return { conversationId: 'c1' };
    }
    if (path === '/viroza/messages') mockStored.push(...body.messages!.map(({ content }) => content));
    if (path !== '/viroza/chat') return null;
    mockTurns.push(body);
    return { audioUrl: 'clip', ...(await mockReply(body)) };
  },
}));

const takes: VoiceTakes = {
  async start() {
    microphone.isOpen = true;
    if (mockVoices) mockFaults.push('listens to itself');
    return true;
  },
  async stop() {
    const wasOpen = microphone.isOpen;
    microphone.isOpen = false;
    return wasOpen ? { uri: 'voice.m4a', secs: 2 } : null;
  },
  level: () => microphone.level,
};

const session = () => useVirozaCall.getState();
const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);
const scenes = () => mockTurns.map(({ scene }) => scene);

async function saySomething() {
  await pass(1200);
  microphone.level = -20;
  await pass(1000);
  microphone.level = -60;
  await pass(1500);
}

beforeEach(() => {
  jest.useFakeTimers();
  mockReply = async ({ scene }) => ({ reply: '好', action: scene === 'greet' ? 'observe_face' : 'listen' });
  lendEar(takes);
  session().registerCamera({ takePictureAsync: async () => ({ uri: 'photo.jpg' }) } as never);
});
afterEach(() => {
  session().endCall();
  mockTurns.length = 0;
  mockSight = { valid: true, observation: '舌质淡白' };
  mockOpeningMs = 0;
  expect(mockFaults).toEqual([]);
  jest.useRealTimers();
});

test('it looks, listens and looks again when it is asked to, and never hears itself', async () => {
  session().startCall();
  await pass(4100);
  expect(session()).toMatchObject({ stage: 'await_capture', captureCountdown: 2 });
  // Whoever speaks now is not listened to.
  await pass(2100);
  expect(session()).toMatchObject({ stage: 'speaking', diagnosticCompleted: ['face'] });
  await pass(4300);
  expect(session().stage).toBe('listening');

  await saySomething();
  expect(session().lines.at(-1)?.text).toBe('来，把舌头伸出来我瞧瞧');
  await pass(1700);
  // It may still be heard while the countdown runs.
  expect(session()).toMatchObject({ stage: 'await_capture', captureKind: 'tongue' });
  await pass(2100);
  expect(scenes()).toEqual(['greet', 'face_observed', 'tongue_observed']);
  expect(session().diagnosticDomains).toEqual(['observe', 'listen', 'ask']);

  session().endCall();
  await pass(0);
  expect(mockStored).toContain('舌苔怎么样');
});

test('a photo that cannot be read is taken again', async () => {
  mockSight = { valid: false, observation: '' };
  session().startCall();
  await pass(6200);
  expect(session().lines.at(-1)?.text).toBe('没看清楚，再来一次');
  mockSight = { valid: true, observation: '面色偏黄' };
  await pass(4600);
  expect(scenes()).toEqual(['greet', 'face_observed']);
});

test('the answer to an ended session is not heard in the next', async () => {
  mockReply = async ({ userText }) => {
    if (userText) await new Promise((resolve) => setTimeout(resolve, 5000));
    return { reply: userText ? '迟到的话' : '你好', action: 'listen' };
  };
  session().startCall();
  await pass(100);
  session().sendUserText('睡不好');
  session().sendUserText('这句没人听');
  session().endCall();
  session().startCall();
  await pass(6000);
  expect(session().lines.map(({ text }) => text)).toEqual(['你好']);
});

test('what is written before the greeting is answered in its place, and kept once that is possible', async () => {
  mockOpeningMs = 5000;
  session().startCall();
  session().sendUserText('睡不好');
  await pass(2000);
  expect(scenes()).toEqual(['talk']);
  session().endCall();
  await pass(3000);
  expect(mockStored).toContain('睡不好');
});

test('muted in the middle of a line it is silent at once, and listens when it may', async () => {
  session().startCall();
  await pass(1000);
  session().setMuted(true);
  await pass(5000);
  expect(session().stage).toBe('idle');
  expect([mockVoices, microphone.isOpen]).toEqual([0, false]);
  session().setMuted((before) => !before);
  await pass(300);
  expect(session().stage).toBe('listening');
});
