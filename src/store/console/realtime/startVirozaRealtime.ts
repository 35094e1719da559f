import { loadRtc } from '@/native/webrtc/webrtc';

import { createLiveSession, type VirozaRtHandle } from './liveSession';
import { openSession, VirozaRtError, type Caller } from './realtimeApi';
import type { VirozaRtEvent } from './virozaRtEvent';

export interface VirozaRtOptions extends Caller {
  onEvent: (event: VirozaRtEvent) => void;
  /** The mirror's id. */
  deviceId?: string;
  withVideo?: boolean;
  /** Without it a failure is only thrown, and nobody is sent to the turn-based mirror. */
  allowFallback?: boolean;
  purpose?: string;
  /** The caller has left: whatever has begun ends, and there are no more events. */
  signal?: AbortSignal;
}

/** Connects the customer with the model behind the mirror, by voice and, where the device can, by video. */
export async function startVirozaRealtime(options: VirozaRtOptions): Promise<VirozaRtHandle> {
  const { deviceId, withVideo = true, allowFallback = true, purpose = 'viroza_chat', signal } = options;
  const caller = { session: options.session, anonId: options.anonId };
  const emit = (event: VirozaRtEvent) => {
    if (!signal?.aborted) options.onEvent(event);
  };
  const fallBack = (reason: string, message: string, status?: number) => {
    emit({ type: 'fallback', reason, to: 'turnbased' });
    return new VirozaRtError('FALLBACK_TURNBASED', message, { status });
  };

  const info = await openSession({ purpose, deviceId, withVideo }, caller).catch((error: VirozaRtError) => {
    if (!allowFallback) throw error;
    const cause = error.code === 'SESSION_TIMEOUT' ? 'timeout' : error.code.toLowerCase();
    throw fallBack(`session_${cause}`, error.message, error.status);
  });
  if (info.quota) emit({ remainPct: 0, warn: false, ...info.quota, type: 'quota' });

  const webrtc = await loadRtc().catch((cause) => {
    if (allowFallback) throw fallBack('no_rtc_module', '当前客户端缺少音视频模块，已切换到图文模式');
    throw new VirozaRtError('NO_RTC_MODULE', '当前客户端缺少音视频模块，无法使用魔镜模式', { cause });
  });

  const live = createLiveSession({ info, webrtc, caller, emit });
  const leave = () => void live.close('unmount');
  if (signal?.aborted) leave();
  signal?.addEventListener('abort', leave);
  try {
    await live.takeMedia(withVideo);
    await live.connect();
    return live.handle;
  } catch (cause) {
    const failure = cause instanceof VirozaRtError ? cause : undefined;
    if (allowFallback && !live.isClosed()) {
      console.warn(`[mirror-rt ${info.sessionId.slice(0, 8)}] 未能接通`, cause);
      await live.fallBack(failure?.code ?? 'sdp_failed');
      throw new VirozaRtError('FALLBACK_TURNBASED', '实时音视频未能建立，已切换到图文模式', { cause });
    }
    await live.close('SDP_FAILED');
    throw failure ?? new VirozaRtError('SDP_FAILED', (cause as Error).message || 'SDP 协商失败', { cause });
  }
}
