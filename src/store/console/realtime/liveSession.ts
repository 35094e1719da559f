import { textOf, type Fields } from '@/core/requests/replyFields';
import { takeSound } from '@/core/voice/audioMode';
import { zh } from '@/i18n/zh';
import { releaseMedia } from '@/native/webrtc/releaseMedia';
import type { Webrtc } from '@/native/webrtc/webrtc';

import { h264Codecs, openMedia, preferCodecs } from './media';
import { createModelLine } from './modelLine';
import { makeOffer } from './offer';
import {
  exchangeSdp,
  reportClose,
  VirozaRtError,
  type Caller,
  type VirozaRtSessionInfo,
} from './realtimeApi';
import { createTalk } from './talk';
import type { VirozaRtEvent } from './virozaRtEvent';

/** Once connected, the model has this long to take the conversation's settings. */
const READY_MS = 12_000;
const IDLE_CHECK_MS = 15_000;

const NO_ENCODER = zh('本机没有 H264 视频编码，本次只用语音（仍可正常对话）');
const NO_CAMERA = zh('摄像头不可用，本次只用语音（仍可正常对话）');
const NOT_ALLOWED = '麦克风没有授权，请允许使用麦克风后再来';
/** Why a microphone that may be used gives no sound, by the name of the system's error. */
const SILENT: Record<string, string | undefined> = {
  NotFoundError: '没有找到麦克风，请检查后再来',
  NotReadableError: '麦克风正被别的程序占用，请稍后再来',
};

type LiveSessionOptions = {
  info: VirozaRtSessionInfo;
  webrtc: Webrtc;
  caller: Caller;
  emit: (event: VirozaRtEvent) => void;
};

/** One conversation, from its connection to its report. It ends once, whoever ends it first. */
export function createLiveSession({ info, webrtc, caller, emit }: LiveSessionOptions) {
  const peer = webrtc.openPeer({ iceServers: info.iceServers });
  const startedAt = Date.now();
  const talk = createTalk(emit);
  const line = createModelLine(peer, { info, onEvent: follow });
  let stream: MediaStream | null = null;
  let sound: ReturnType<typeof takeSound> | undefined;
  let reportUrl: string | null = null;
  let isReady = false;
  let closing: Promise<void> | undefined;
  let readyLimit: ReturnType<typeof setTimeout> | undefined;
  let durationLimit: ReturnType<typeof setTimeout> | undefined;
  let idleCheck: ReturnType<typeof setInterval> | undefined;

  peer.addEventListener('track', ({ streams: [remote] }) => {
    if (remote) emit({ type: 'remote-stream', stream: remote });
  });
  peer.addEventListener('connectionstatechange', () => {
    const state = peer.connectionState;
    if (closing) return;
    if (state === 'connected' && !isReady) readyLimit ??= setTimeout(giveUpWaiting, READY_MS);
    if (state !== 'failed' && state !== 'disconnected') return;
    emit({ type: 'error', code: 'RTC_DISCONNECTED', msg: '实时连接中断，正在切换模式' });
    void fallBack(state);
  });

  function follow(event: Fields) {
    if (closing) return;
    const type = textOf(event.type);
    if (type === 'session.updated') {
      isReady = true;
      clearTimeout(readyLimit);
    }
    // Nobody is talked over.
    if (type === 'input_audio_buffer.speech_started') line.cancelReply();
    talk.follow(event);
  }

  function giveUpWaiting() {
    emit({ type: 'error', code: 'NOT_READY', msg: '实时会话未就绪，正在切换模式' });
    void fallBack('no_session_updated');
  }

  const close = (reason: string): Promise<void> => (closing ??= end(reason));

  async function end(reason: string) {
    clearTimeout(readyLimit);
    clearTimeout(durationLimit);
    clearInterval(idleCheck);
    line.close();
    release();
    peer.close();

    const durationMs = Date.now() - startedAt;
    const { turns, firstReplyMs, interrupted, ...account } = talk.account;
    const report = { turns, firstReplyMs, durationMs, interrupted, transport: 'webrtc', ...account } as const;
    // Without a record the conversation has ended all the same.
    reportUrl = await reportClose({ sessionId: info.sessionId, reason, ...report }, caller).catch(() => null);
    emit({ type: 'closed', reason, durationMs, turns, reportUrl });
  }

  function release() {
    if (stream) releaseMedia(stream);
    sound?.giveBack();
  }

  async function fallBack(reason: string) {
    if (closing) return;
    await close(`fallback_${reason}`);
    emit({ type: 'fallback', reason, to: 'turnbased' });
  }

  function assertOpen() {
    if (closing) throw new VirozaRtError('SDP_FAILED', '实时会话已结束');
  }

  /** Takes the microphone and, where the model could see it, the camera. */
  async function takeMedia(withVideo: boolean) {
    assertOpen();
    const codecs = withVideo ? h264Codecs(webrtc) : [];
    const hasEncoder = codecs.length > 0;
    sound = takeSound('call');
    if (withVideo && !hasEncoder) emit({ type: 'error', code: 'VIDEO_UNAVAILABLE', msg: NO_ENCODER });
    const media = await openMedia(webrtc, { withVideo: hasEncoder, fps: info.frameFps }).catch(
      async (cause: Error) => {
        await close('MEDIA_DENIED');
        throw new VirozaRtError('MEDIA_DENIED', SILENT[cause.name] ?? NOT_ALLOWED, { cause });
      },
    );
    stream = media.stream;
    if (closing) release();
    assertOpen();
    if (media.isCameraMissing) emit({ type: 'error', code: 'VIDEO_UNAVAILABLE', msg: NO_CAMERA });
    for (const track of stream.getTracks()) peer.addTrack(track, stream);
    preferCodecs(peer, codecs);
  }

  async function connect() {
    emit({ type: 'state', state: 'connecting' });
    const sdp = await exchangeSdp(info.sessionId, await makeOffer(peer), caller);
    await peer.setRemoteDescription({ type: 'answer', sdp });
    assertOpen();

    durationLimit = setTimeout(() => void close('max_duration'), Math.max(60, info.maxDurationSec) * 1000);
    const longestSilence = Math.max(30, info.idleCloseSec) * 1000;
    idleCheck = setInterval(() => {
      if (Date.now() - line.heardAt() > longestSilence) void close('idle');
    }, IDLE_CHECK_MS);
  }

  const enable = (kind: 'audio' | 'video') => (isOn: boolean) => {
    for (const track of stream?.getTracks() ?? []) if (track.kind === kind) track.enabled = isOn;
  };

  return {
    takeMedia,
    connect,
    close,
    fallBack,
    isClosed: () => !!closing,
    handle: {
      sessionId: info.sessionId,
      /** Cuts the model short. */
      interrupt() {
        line.cancelReply();
        talk.interrupt();
      },
      setVideoEnabled: enable('video'),
      setMicEnabled: enable('audio'),
      /** Resolves when the conversation has been reported. */
      stop: (reason = 'user') => close(reason),
      localStream: () => stream,
      /** The page with the conversation's record, once there is one. */
      reportUrl: () => reportUrl,
    },
  };
}

export type VirozaRtHandle = ReturnType<typeof createLiveSession>['handle'];
