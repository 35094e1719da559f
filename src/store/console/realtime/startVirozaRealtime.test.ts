import type { Fields } from '@/core/requests/replyFields';
import { loadRtc } from '@/native/webrtc/webrtc';

import type { VirozaRtError } from './realtimeApi';
import { startVirozaRealtime, type VirozaRtOptions } from './startVirozaRealtime';
import type { VirozaRtEvent } from './virozaRtEvent';

jest.mock('@/native/webrtc/webrtc', () => ({ loadRtc: jest.fn() }));
jest.mock('@/core/voice/audioMode', () => ({ takeSound: () => ({ giveBack() {} }) }));

class FakeChannel extends EventTarget {
  readyState = 'connecting';
  sent: Fields[] = [];
  close = jest.fn();

  send(text: string) {
    if (this.readyState !== 'open') throw new Error('not open');
    this.sent.push(JSON.parse(text));
  }

  open() {
    this.readyState = 'open';
    this.dispatchEvent(new Event('open'));
  }

  tell(...events: Fields[]) {
    for (const event of events) {
      this.dispatchEvent(Object.assign(new Event('message'), { data: JSON.stringify(event) }));
    }
  }
}

class FakePeer extends EventTarget {
  channel = new FakeChannel();
  connectionState = 'new';
  iceGatheringState = 'complete';
  localDescription = { sdp: 'v=0 a=candidate' };
  createDataChannel = () => this.channel;
  createOffer = async () => ({ type: 'offer', sdp: 'v=0' });
  setLocalDescription = async () => {};
  setRemoteDescription = async () => {};
  addTrack = jest.fn();
  getTransceivers = () => [];
  close = jest.fn();

  become(state: string) {
    this.connectionState = state;
    this.dispatchEvent(new Event('connectionstatechange'));
  }
}

type Answer = () => Response | Promise<Response>;
const json = (body: object, status = 200) => new Response(JSON.stringify(body), { status });

/** The service and the device as they should be, but for what a test changes. */
function stage(
  changes: {
    answers?: Record<string, Answer>;
    openMedia?: () => Promise<unknown>;
    codecs?: string[];
    info?: object;
  } = {},
) {
  const peer = new FakePeer();
  const tracks = ['audio', 'video'].map((kind) => ({ kind, enabled: true, stop: jest.fn() }));
  const openMedia = jest.fn(changes.openMedia ?? (async () => ({ getTracks: () => tracks })));
  const videoCodecs = () => (changes.codecs ?? ['video/H264']).map((mimeType) => ({ mimeType }));
  jest.mocked(loadRtc).mockResolvedValue({ openPeer: () => peer, openMedia, videoCodecs } as never);

  const data = { sessionId: 's1', silenceMs: 100, maxDurationSec: 30, idleCloseSec: 10, ...changes.info };
  const answers: Record<string, Answer> = {
    session: () => json({ code: 0, data }),
    sdp: () => new Response('v=0 answer'),
    close: () => json({ code: 0, data: { reportUrl: 'https://record' } }),
    ...changes.answers,
  };
  const requests: { path: string; body: Fields }[] = [];
  global.fetch = jest.fn(async (url: unknown, init?: RequestInit) => {
    const path = String(url).split('/').at(-1)!;
    requests.push({ path, body: JSON.parse(String(init?.body)) });
    return answers[path]();
  });

  const events: VirozaRtEvent[] = [];
  const start = (options: Partial<VirozaRtOptions> = {}) =>
    startVirozaRealtime({ anonId: 'mirror-1', onEvent: (event) => events.push(event), ...options });
  return {
    peer,
    channel: peer.channel,
    tracks,
    openMedia,
    events,
    start,
    told: (type: VirozaRtEvent['type']) => events.filter((event) => event.type === type),
    reports: () => requests.filter(({ path }) => path === 'close').map(({ body }) => body),
  };
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation(() => {});
});
afterEach(() => jest.useRealTimers());

test('a conversation is followed, and its report says what was said', async () => {
  const { start, channel, events, reports, told } = stage();
  const handle = await start();
  channel.open();
  channel.tell({ type: 'session.created' }, { type: 'session.updated' });
  expect(channel.sent.map(({ type }) => type)).toEqual(['session.update']);

  channel.tell({ type: 'input_audio_buffer.speech_started' }, { type: 'input_audio_buffer.speech_stopped' });
  expect(channel.sent.at(-1)).toEqual({ type: 'response.cancel' });
  jest.advanceTimersByTime(700);
  channel.tell(
    { type: 'conversation.item.input_audio_transcription.completed', transcript: '长'.repeat(3000) },
    { type: 'response.created' },
    { type: 'response.audio_transcript.delta', delta: '早点' },
    { type: 'response.audio_transcript.delta', delta: '睡。' },
    { type: 'response.audio_transcript.done' },
    { type: 'response.done', response: { usage: { input_tokens: 12.6, output_tokens: -3 } } },
    { type: 'error', error: { code: 'busy' } },
  );
  expect(told('caption').slice(1)).toEqual([
    { type: 'caption', role: 'assistant', text: '早点', final: false },
    { type: 'caption', role: 'assistant', text: '早点睡。', final: false },
    { type: 'caption', role: 'assistant', text: '早点睡。', final: true },
  ]);

  await Promise.all([handle.stop(), handle.stop('unmount')]);
  channel.tell({ type: 'response.created' });
  expect(events.at(-1)).toMatchObject({
    type: 'closed',
    reason: 'user',
    turns: 2,
    reportUrl: 'https://record',
  });
  expect(reports()).toEqual([
    expect.objectContaining({
      reason: 'user',
      firstReplyMs: 700,
      errorCode: 'busy',
      usage: expect.objectContaining({ inputTokens: 13, outputTokens: 0 }),
      transcript: [
        expect.objectContaining({ role: 'user', text: '长'.repeat(2000) }),
        expect.objectContaining({ role: 'assistant', text: '早点睡。' }),
      ],
    }),
  ]);
});

test('it ends by itself after its time, after a silence, and when the model never gets ready', async () => {
  const long = stage({ info: { idleCloseSec: 600 } });
  await long.start();
  await jest.advanceTimersByTimeAsync(59_000);
  expect(long.reports()).toEqual([]);
  await jest.advanceTimersByTimeAsync(1000);
  expect(long.reports()).toMatchObject([{ reason: 'max_duration' }]);

  const silent = stage({ info: { maxDurationSec: 600 } });
  await silent.start();
  await jest.advanceTimersByTimeAsync(20_000);
  silent.channel.tell({ type: 'sign.of.life' });
  await jest.advanceTimersByTimeAsync(30_000);
  expect(silent.reports()).toEqual([]);
  await jest.advanceTimersByTimeAsync(15_000);
  expect(silent.reports()).toMatchObject([{ reason: 'idle' }]);

  const deaf = stage();
  await deaf.start();
  deaf.peer.become('connected');
  await jest.advanceTimersByTimeAsync(12_000);
  expect(deaf.told('error')).toMatchObject([{ code: 'NOT_READY' }]);
  expect(deaf.events.at(-1)).toMatchObject({ type: 'fallback', reason: 'no_session_updated' });
  expect(jest.getTimerCount()).toBe(0);
});

test('a lost connection is reported once, and what comes after it is not heard', async () => {
  const { start, peer, channel, events, reports } = stage({ answers: { close: () => json({}, 500) } });
  await start();
  peer.become('disconnected');
  peer.become('failed');
  channel.tell({ type: 'session.updated' });
  await jest.advanceTimersByTimeAsync(0);
  expect(reports()).toMatchObject([{ reason: 'fallback_disconnected' }]);
  expect(events.slice(-3)).toMatchObject([
    { type: 'error', code: 'RTC_DISCONNECTED' },
    { type: 'closed', reportUrl: null },
    { type: 'fallback', reason: 'disconnected' },
  ]);
});

const never = () => new Promise<never>(() => {});
const denied = () => Promise.reject(new Error('Permission denied'));

test.each([
  [
    'a refusal',
    { session: () => json({ code: 1, msg: '忙' }, 502) },
    'session_http_502',
    'HTTP_502',
    undefined,
  ],
  [
    'a reply without a code',
    { session: () => json({ data: {} }) },
    'session_http_200',
    'HTTP_200',
    undefined,
  ],
  ['no reply in time', { session: never }, 'session_timeout', 'SESSION_TIMEOUT', undefined],
  [
    'an answer that is none',
    { sdp: () => new Response('?') },
    'BAD_ANSWER',
    'BAD_ANSWER',
    'fallback_BAD_ANSWER',
  ],
])(
  '%s sends the customer to the turn-based mirror, where that is allowed',
  async (_, answers, reason, code, reported) => {
    for (const allowFallback of [true, false]) {
      const { start, told, reports } = stage({ answers });
      const failure = start({ allowFallback }).catch((error: VirozaRtError) => error.code);
      await jest.advanceTimersByTimeAsync(12_000);
      expect(await failure).toBe(allowFallback ? 'FALLBACK_TURNBASED' : code);
      expect(told('fallback')).toEqual(allowFallback ? [{ type: 'fallback', reason, to: 'turnbased' }] : []);
      expect(reports().map((report) => report.reason)).toEqual(
        reported ? [allowFallback ? reported : 'SDP_FAILED'] : [],
      );
    }
  },
);

test('it goes on without a picture, but not without a microphone', async () => {
  const blind = stage({ codecs: ['video/VP8'] });
  await blind.start();
  expect(blind.openMedia).toHaveBeenCalledWith(expect.objectContaining({ video: false }));
  expect(blind.told('error')).toMatchObject([{ code: 'VIDEO_UNAVAILABLE' }]);

  const mute = stage({ openMedia: denied });
  const message = '麦克风没有授权，请允许使用麦克风后再来';
  await expect(mute.start()).rejects.toMatchObject({ code: 'MEDIA_DENIED', message });
  expect(mute.reports()).toMatchObject([{ reason: 'MEDIA_DENIED' }]);
});

test('whoever leaves while it starts is neither heard nor seen', async () => {
  const early = new AbortController();
  const first = stage();
  const unopened = first.start({ signal: early.signal });
  early.abort();
  await expect(unopened).rejects.toThrow();
  expect(first.openMedia).not.toHaveBeenCalled();

  const late = new AbortController();
  const second = stage({ answers: { sdp: never } });
  void second.start({ signal: late.signal });
  await jest.advanceTimersByTimeAsync(0);
  late.abort();
  await jest.advanceTimersByTimeAsync(0);
  for (const track of second.tracks) expect(track.stop).toHaveBeenCalled();

  for (const { reports, told } of [first, second]) {
    expect(reports()).toMatchObject([{ reason: 'unmount' }]);
    expect(told('closed')).toEqual([]);
  }
});
