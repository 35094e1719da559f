import { handleSignal, setCaller, useRtcCall } from './rtcCall';
import type { SignalMessage } from './rtcSignal';

const mockSent: (SignalMessage & { callId: string })[] = [];
jest.mock('./rtcSignalling', () => ({
  isListening: () => true,
  sendSignal: async (_: string, signal: SignalMessage & { callId: string }) => !!mockSent.push(signal),
}));

const mockTrack = { kind: 'audio', enabled: true, stop: jest.fn() };
let mockMedia: Promise<unknown>;
jest.mock('@/native/webrtc/releaseMedia', () => ({ releaseMedia: () => mockTrack.stop() }));
jest.mock('./callMedia', () => ({
  MediaRefused: Error,
  acquireMedia: () => mockMedia,
}));

let mockLine: { onState: (state: string) => void };
jest.mock('./peerLine', () => ({
  createPeer(options: typeof mockLine) {
    mockLine = options;
    const description = { type: 'offer', sdp: 'v=0' };
    return {
      isDescribed: () => false,
      offer: async () => description,
      answer: async () => description,
      takeAnswer: async () => {},
      close() {},
    };
  },
}));
const mockAtEar = jest.fn();
jest.mock('@/core/voice/audioMode', () => ({ takeSound: () => ({ giveBack() {}, hearAtEar: mockAtEar }) }));
jest.mock('@/core/dialogs/toast', () => ({ showToast() {} }));

const call = () => useRtcCall.getState();
const pass = (ms = 0) => jest.advanceTimersByTimeAsync(ms);
const sdp = { type: 'offer', sdp: 'v=0' };
/** The other side says something about the call there is. */
const hear = (message: object, callId = mockSent.at(-1)?.callId) =>
  handleSignal({ callId, fromUserId: 'bo', toUserId: 'an', ...message });

beforeEach(() => {
  jest.useFakeTimers();
  setCaller({ id: 'an', name: '安' });
  mockMedia = Promise.resolve({ stream: { getTracks: () => [mockTrack] } });
});
afterEach(() => {
  call().hangUp();
  mockSent.length = 0;
  mockTrack.stop.mockClear();
  jest.useRealTimers();
});

test('a call that is accepted connects, survives a short break and is measured', async () => {
  expect(await call().startCall({ peerId: 'bo', peerName: ' ', mode: 'audio' })).toEqual({ ok: true });
  expect(await call().startCall({ peerId: 'cy', mode: 'audio' })).toMatchObject({ ok: false });
  hear({ type: 'accept' });
  await pass();
  expect(mockSent.map(({ type }) => type)).toEqual(['invite', 'offer']);

  mockLine.onState('connected');
  call().toggleSpeaker();
  expect(mockAtEar.mock.calls).toEqual([[false], [true]]);
  await pass(60_000);
  mockLine.onState('disconnected');
  await pass(5000);
  mockLine.onState('connected');
  // Another device of theirs declines too late.
  hear({ type: 'end', reason: 'reject' });
  hear({ type: 'end', reason: 'hangup', fromUserId: 'cy' });
  await pass(10_000);
  expect(call()).toMatchObject({ phase: 'active', durationMs: 75_000 });
  hear({ type: 'end', reason: 'hangup' });
  expect(call()).toMatchObject({
    phase: 'idle',
    lastEndedCall: { peerName: '澄岚同修', reason: 'remote_hangup', durationMs: 75_000 },
  });
  expect(mockTrack.stop).toHaveBeenCalledTimes(1);
});

test.each([
  ['remote_reject', { type: 'reject' }],
  ['remote_reject', { type: 'end', reason: 'reject' }],
  ['busy', { type: 'busy' }],
  ['timeout', undefined],
])('a call that nobody takes ends: %s', async (reason, answer) => {
  await call().startCall({ peerId: 'bo', mode: 'video' });
  if (answer) hear(answer);
  await pass(30_000);
  expect(call().lastEndedCall).toMatchObject({ reason, durationMs: 0 });
  // Whatever else rings for it stops.
  expect(mockSent.at(-1)).toMatchObject({ type: 'end' });
});

test('a ringing phone neither answers by itself nor rings on when the call was taken on another', async () => {
  hear({ type: 'invite', mode: 'Video', fromName: '博' }, 'one');
  expect(call()).toMatchObject({ phase: 'incoming', mode: 'audio', peerName: '博' });
  hear({ type: 'invite' }, 'two');
  expect(mockSent).toMatchObject([{ type: 'busy', callId: 'two' }]);
  hear({ type: 'offer', sdp }, 'one');
  await pass();
  expect(call().phase).toBe('idle');
  expect(mockSent).toHaveLength(1);
});

test('accepting twice answers once, and what never connects ends', async () => {
  hear({ type: 'invite' }, 'one');
  void call().acceptIncoming();
  void call().acceptIncoming();
  await pass();
  hear({ type: 'offer', sdp });
  await pass();
  expect(mockSent.map(({ type }) => type)).toEqual(['accept', 'answer']);
  await pass(30_000);
  expect(call().lastEndedCall).toMatchObject({ reason: 'failed' });
});

test('who gives up before the microphone opens is not heard, and rings nowhere', async () => {
  let open = (_: unknown) => {};
  const media = mockMedia;
  mockMedia = new Promise((resolve) => (open = resolve));
  const started = call().startCall({ peerId: 'bo', mode: 'audio' });
  call().hangUp();
  open(await media);
  expect(await started).toMatchObject({ ok: false, error: '通话已取消' });
  expect(mockTrack.stop).toHaveBeenCalled();
  expect(mockSent.map(({ type }) => type)).toEqual(['end']);
});
