import { Vibration } from 'react-native';
import { create } from 'zustand';

import { ICE_SERVERS } from '@/core/config/deployment';
import { VARIANT } from '@/core/config/variant';
import { tellToAllow } from '@/core/dialogs/tellToAllow';
import { showToast } from '@/core/dialogs/toast';
import { randomUuid } from '@/core/storage/randomUuid';
import { takeSound } from '@/core/voice/audioMode';
import { tg } from '@/i18n/translate';
import { zh } from '@/i18n/zh';
import { CHOOSES_OUTPUT } from '@/native/webrtc/callOutput';
import { releaseMedia } from '@/native/webrtc/releaseMedia';

import { acquireMedia, MediaRefused, turnCamera } from './callMedia';
import { createPeer, type PeerLine } from './peerLine';
import {
  parseSignal,
  type CallMode,
  type RtcCallSignal,
  type Sdp,
  type SignalMessage,
  type WireReason,
} from './rtcSignal';
import { isListening, sendSignal } from './rtcSignalling';

export type RtcCallPhase = 'idle' | 'calling' | 'incoming' | 'connecting' | 'active';

export type RtcEndReason =
  | 'local_cancel'
  | 'remote_cancel'
  | 'reject'
  | 'remote_reject'
  | 'timeout'
  | 'busy'
  | 'failed'
  | 'local_hangup'
  | 'remote_hangup';

type CallFacts = { callId: string; peerId: string; peerName: string; mode: CallMode; incoming: boolean };

export type EndedCall = CallFacts & {
  reason: RtcEndReason;
  /** From the first connection on. */
  durationMs: number;
  endedAt: number;
  errorMessage: string | null;
};

type StartedCall = { ok: true } | { ok: false; error: string; isRefusedMedia?: boolean };
export type CallStart = { peerId: string; peerName?: string; mode: CallMode };

export interface RtcCallContext {
  phase: RtcCallPhase;
  peerId: string | null;
  peerName: string;
  mode: CallMode;
  incoming: boolean;
  durationMs: number;
  localStream: MediaStream | null;
  remoteStream: MediaStream | null;
  muted: boolean;
  /** The wish alone where `speakerRoutingSupported` is false: the system then decides where the sound comes out. */
  speaker: boolean;
  speakerRoutingSupported: boolean;
  cameraOn: boolean;
  facing: 'front' | 'back';
  /** Whether there is a relay for networks that let no direct connection through. */
  turnConfigured: boolean;
  error: string | null;
  lastEndedCall: EndedCall | null;
  /** Settles once the other phone has been told to ring; the call then goes on by itself. */
  startCall: (call: CallStart) => Promise<StartedCall>;
  acceptIncoming: () => Promise<void>;
  rejectIncoming: () => void;
  hangUp: () => void;
  toggleMute: () => void;
  toggleSpeaker: () => void;
  toggleCamera: () => void;
  switchCamera: () => Promise<void>;
  clearLastEndedCall: () => void;
  clearError: () => void;
}

/** A call with all that it holds of the device. */
type RtcActiveCall = CallFacts & {
  /** 0 until the two were connected for the first time. */
  connectedAt: number;
  isAccepting?: boolean;
  line?: PeerLine;
  sound?: ReturnType<typeof takeSound>;
  /** Ends it when nobody answers, or nothing connects. */
  limit?: ReturnType<typeof setTimeout>;
  grace?: ReturnType<typeof setTimeout>;
  ticker?: ReturnType<typeof setInterval>;
};

const RING_TIMEOUT_MS = 30_000;
const CONNECT_TIMEOUT_MS = 30_000;
const CALL_DISCONNECT_GRACE_MS = 6000;
const RING_VIBRATION_PATTERN = [0, 700, 1000, 700, 1000];

const AT_REST = {
  phase: 'idle',
  peerId: null,
  peerName: '',
  mode: 'audio',
  incoming: false,
  durationMs: 0,
  localStream: null,
  remoteStream: null,
  muted: false,
  speaker: CHOOSES_OUTPUT,
  // A driver sees no pictures until they want them.
  cameraOn: VARIANT !== 'auto',
  facing: 'front',
} as const satisfies Partial<RtcCallContext>;

/** Calls between two users. There is one at a time, whatever screen is open. */
export const useRtcCall = create<RtcCallContext>(() => ({
  ...AT_REST,
  speakerRoutingSupported: CHOOSES_OUTPUT,
  turnConfigured: ICE_SERVERS.some(({ urls }) => [urls].flat().some((url) => /^turns?:/.test(url))),
  error: null,
  lastEndedCall: null,
  startCall,
  acceptIncoming,
  rejectIncoming,
  hangUp,
  toggleMute,
  toggleSpeaker,
  toggleCamera,
  switchCamera,
  clearLastEndedCall: () => set({ lastEndedCall: null }),
  clearError: () => set({ error: null }),
}));
const set = useRtcCall.setState;
const get = useRtcCall.getState;

/** Whoever is signed in, as a peer sees them. */
type Caller = { id: string; name: string };
let me: Caller | undefined;
let current: RtcActiveCall | undefined;

export const setCaller = (caller?: Caller) => void (me = caller);

function begin(facts: CallFacts, phase: RtcCallPhase): RtcActiveCall {
  const call = { ...facts, peerName: facts.peerName.trim() || tg('澄岚同修'), connectedAt: 0 };
  current = call;
  const { peerId, peerName, mode, incoming } = call;
  set({ ...AT_REST, phase, peerId, peerName, mode, incoming, error: null });
  return call;
}

async function tell(call: CallFacts, message: SignalMessage): Promise<boolean> {
  if (!me) return false;
  const { callId, peerId } = call;
  return sendSignal(peerId, { callId, fromUserId: me.id, toUserId: peerId, ...message });
}

const REFUSALS = zh({
  guest: '请先登录后再发起通话',
  nobody: '通话对象无效',
  taken: '正在通话中，请先结束当前通话',
  deaf: '通话服务未就绪，请检查网络后重试',
  cancelled: '通话已取消',
  unsent: '通话邀请发送失败',
});

const refuse = (why: keyof typeof REFUSALS) => ({ ok: false, error: REFUSALS[why] }) as const;

async function startCall({ peerId, peerName = '', mode }: CallStart): Promise<StartedCall> {
  if (!me) return refuse('guest');
  if (!peerId || peerId === me.id) return refuse('nobody');
  if (current) return refuse('taken');
  // No answer would arrive.
  if (!isListening()) return refuse('deaf');

  const call = begin({ callId: randomUuid(), peerId, peerName, mode, incoming: false }, 'calling');
  try {
    await takeMedia(call);
  } catch (cause) {
    const error = messageOf(cause, zh('无法获取麦克风（或相机），请检查权限后重试'));
    if (call !== current) return refuse('cancelled');
    finishCall('failed', error);
    return { ok: false, error, isRefusedMedia: cause instanceof MediaRefused };
  }
  if (call !== current) return refuse('cancelled');

  const isSent = await tell(call, { type: 'invite', mode, fromName: me.name });
  if (call !== current) {
    // The end may have overtaken the invitation: nobody shall go on ringing.
    void tell(call, { type: 'end', reason: 'cancel' });
    return refuse('cancelled');
  }
  if (!isSent) {
    finishCall('failed', zh('通话邀请发送失败，请检查网络后重试'));
    return refuse('unsent');
  }
  // An answer can be quicker than the receipt.
  if (get().phase === 'calling') limit(call, RING_TIMEOUT_MS, () => terminateCall('timeout'));
  return { ok: true };
}

function ring({ callId, fromUserId, mode, fromName = '' }: RtcCallSignal & { type: 'invite' }) {
  const facts = { callId, peerId: fromUserId, peerName: fromName, mode, incoming: true };
  if (current) {
    if (current.callId !== callId) void tell(facts, { type: 'busy' });
    return;
  }
  const call = begin(facts, 'incoming');
  Vibration.vibrate(RING_VIBRATION_PATTERN, true);
  // The caller's own clock tells the caller.
  limit(call, RING_TIMEOUT_MS, () => finishCall('timeout'));
}

async function acceptIncoming() {
  const call = current;
  if (!me || !call?.incoming || call.isAccepting) return;
  call.isAccepting = true;
  clearTimeout(call.limit);
  Vibration.cancel();
  try {
    await takeMedia(call);
  } catch (cause) {
    if (call !== current) return;
    void tell(call, { type: 'reject' });
    const error = messageOf(cause, zh('无法获取麦克风（或相机），无法接听'));
    finishCall('failed', error);
    if (cause instanceof MediaRefused) tellToAllow(tg('通话结束'), tg(error));
    return;
  }
  if (call !== current) return;
  // Before the other side hears of it: its offer may come at once.
  connect(call);
  const isSent = await tell(call, { type: 'accept' });
  if (!isSent && call === current) finishCall('failed', zh('接听失败，请检查网络后重试'));
}

/** Rejects without a microphone, or without a camera where one is wanted. */
async function takeMedia(call: RtcActiveCall) {
  call.sound = takeSound('call');
  const { webrtc, stream } = await acquireMedia(call.mode);
  if (call !== current) return releaseMedia(stream);
  call.line = createPeer({
    webrtc,
    stream,
    onCandidate: (candidate) => void tell(call, { type: 'ice', candidate }),
    onRemoteStream: (remoteStream) => call === current && set({ remoteStream }),
    onState: (state) => call === current && followLine(call, state),
  });
  set({ localStream: stream });
  if (!get().cameraOn) enable('video', false);
}

function connect(call: RtcActiveCall) {
  set({ phase: 'connecting' });
  // Both sides count for themselves. The one who was called may have answered on another device, which goes on.
  limit(call, CONNECT_TIMEOUT_MS, () =>
    call.incoming ? finishCall('failed', lineMessage(call)) : terminateCall('failed', lineMessage(call)),
  );
}

function followLine(call: RtcActiveCall, state: RTCPeerConnectionState) {
  if (state === 'connected') {
    clearTimeout(call.grace);
    clearTimeout(call.limit);
    call.connectedAt ||= Date.now();
    call.ticker ??= setInterval(() => set({ durationMs: Date.now() - call.connectedAt }), 1000);
    set({ phase: 'active' });
    // The connection has chosen by itself: on an iPhone always the ear.
    followSpeaker(call);
  }
  if (state === 'disconnected') {
    clearTimeout(call.grace);
    call.grace = setTimeout(() => terminateCall('failed', lineMessage(call)), CALL_DISCONNECT_GRACE_MS);
  }
  if (state === 'failed') terminateCall('failed', lineMessage(call));
}

/** What has connected two people once has not failed for want of a relay. */
const lineMessage = ({ connectedAt }: RtcActiveCall) =>
  connectedAt || get().turnConfigured
    ? zh('通话连接失败，请检查网络后重试')
    : zh('通话连接失败：未配置 TURN 中继时部分网络可能无法接通');

/** What the end told by the other side is to this one. */
const ENDS: Record<WireReason, RtcEndReason> = {
  cancel: 'remote_cancel',
  hangup: 'remote_hangup',
  timeout: 'timeout',
  failed: 'failed',
  reject: 'remote_reject',
};

/** Takes whatever comes over the user's own channel. */
export function handleSignal(payload: unknown) {
  const signal = parseSignal(payload);
  if (!signal || signal.toUserId !== me?.id || signal.fromUserId === me.id) return;
  if (signal.type === 'invite') return ring(signal);
  const call = current;
  if (signal.callId !== call?.callId || signal.fromUserId !== call.peerId) return;
  const isCalling = get().phase === 'calling';

  // Who was called may have several devices: once one of them has answered, the others have no say.
  switch (signal.type) {
    case 'accept':
      if (isCalling) void sendOffer(call);
      break;
    case 'reject':
      if (isCalling) callOff(call, 'remote_reject');
      break;
    case 'busy':
      if (isCalling) callOff(call, 'busy');
      break;
    case 'end':
      if (signal.reason !== 'reject') finishCall(ENDS[signal.reason]);
      else if (isCalling) callOff(call, 'remote_reject');
      break;
    case 'ice':
      call.line?.addRemoteCandidate(signal.candidate);
      break;
    case 'offer':
      if (get().phase === 'incoming') finishCall('remote_cancel');
      else void answer(call, signal.sdp);
      break;
    case 'answer':
      void takeAnswer(call, signal.sdp);
  }
}

/** One device has said no: the others of the same person need not ring on. */
function callOff(call: RtcActiveCall, reason: RtcEndReason) {
  void tell(call, { type: 'end', reason: 'cancel' });
  finishCall(reason);
}

/** Nothing is sent of anybody before the other has accepted. */
async function sendOffer(call: RtcActiveCall) {
  connect(call);
  await negotiate(call, zh('通话协商失败，请稍后重试'), async (line) => {
    const isSent = await tell(call, { type: 'offer', sdp: await line.offer() });
    if (!isSent) throw new Error(zh('信令发送失败'));
  });
}

async function answer(call: RtcActiveCall, sdp: Sdp) {
  if (!call.incoming || call.line?.isDescribed()) return;
  await negotiate(call, zh('通话协商失败'), async (line) => {
    const isSent = await tell(call, { type: 'answer', sdp: await line.answer(sdp) });
    if (!isSent) throw new Error(zh('信令发送失败'));
  });
}

async function takeAnswer(call: RtcActiveCall, sdp: Sdp) {
  if (call.incoming || call.line?.isDescribed()) return;
  await negotiate(call, zh('通话协商失败'), (line) => line.takeAnswer(sdp));
}

async function negotiate(call: RtcActiveCall, failure: string, step: (line: PeerLine) => Promise<void>) {
  try {
    if (call.line) await step(call.line);
  } catch (cause) {
    if (call === current) terminateCall('failed', messageOf(cause, failure));
  }
}

function toggleSpeaker() {
  set({ speaker: !get().speaker });
  if (current) followSpeaker(current);
}

const followSpeaker = ({ sound }: RtcActiveCall) => sound?.hearAtEar(CHOOSES_OUTPUT && !get().speaker);

const messageOf = (cause: unknown, fallback: string) => (cause as Error | undefined)?.message || fallback;

function hangUp() {
  const { phase } = get();
  if (phase === 'incoming') rejectIncoming();
  else if (current) terminateCall(current.connectedAt ? 'local_hangup' : 'local_cancel');
}

function rejectIncoming() {
  if (current?.incoming) terminateCall('reject');
}

const TOLD: Partial<Record<RtcEndReason, WireReason>> = {
  local_cancel: 'cancel',
  timeout: 'timeout',
  failed: 'failed',
  reject: 'reject',
};

/** Ends the call and lets the other side know. */
function terminateCall(reason: RtcEndReason, errorMessage?: string) {
  if (current) void tell(current, { type: 'end', reason: TOLD[reason] ?? 'hangup' });
  finishCall(reason, errorMessage);
}

function finishCall(reason: RtcEndReason, errorMessage: string | null = null) {
  const call = current;
  if (!call) return;
  const { callId, peerId, peerName, mode, incoming, connectedAt } = call;
  const endedAt = Date.now();
  const durationMs = connectedAt && Math.max(0, endedAt - connectedAt);
  const { localStream } = get();
  current = undefined;
  releaseCallResources(call, localStream);
  set({
    ...AT_REST,
    lastEndedCall: { callId, peerId, peerName, mode, incoming, reason, durationMs, endedAt, errorMessage },
    ...(errorMessage && { error: errorMessage }),
  });
  if (errorMessage)
    showToast({ kind: 'error', title: tg('通话结束'), text: tg(errorMessage), durationMs: 4000 });
}

function releaseCallResources(call: RtcActiveCall, stream: MediaStream | null) {
  clearTimeout(call.limit);
  clearTimeout(call.grace);
  clearInterval(call.ticker);
  if (call.incoming) Vibration.cancel();
  call.line?.close();
  if (stream) releaseMedia(stream);
  call.sound?.giveBack();
}

function limit(call: RtcActiveCall, ms: number, end: () => void) {
  clearTimeout(call.limit);
  call.limit = setTimeout(end, ms);
}

function enable(kind: 'audio' | 'video', isOn: boolean) {
  for (const track of get().localStream?.getTracks() ?? []) if (track.kind === kind) track.enabled = isOn;
}

function toggleMute() {
  const muted = !get().muted;
  set({ muted });
  enable('audio', !muted);
}

function toggleCamera() {
  const cameraOn = !get().cameraOn;
  set({ cameraOn });
  enable('video', cameraOn);
}

async function switchCamera() {
  const call = current;
  const [track] = get().localStream?.getVideoTracks() ?? [];
  if (!track) return;
  const facing = get().facing === 'front' ? 'back' : 'front';
  const hasTurned = await turnCamera(track, facing);
  if (hasTurned && call === current) set({ facing });
}
