import { useEffect, useEffectEvent, useReducer, useState } from 'react';

import { getAnonId } from '@/core/session/anonId';
import { getDeviceId } from '@/store/account/storeSession';

import { afterChange, BEFORE } from './conversationView';
import type { VirozaRtHandle } from './liveSession';
import type { VirozaRtError } from './realtimeApi';
import { startVirozaRealtime } from './startVirozaRealtime';
import type { VirozaRtEvent } from './virozaRtEvent';

const NOTICE_MS = 4500;

/** One conversation with the mirror, as long as the screen is shown. */
export function useMirrorTalk({ onFallback }: { onFallback: (reason: string) => void }) {
  const [view, change] = useReducer(afterChange, BEFORE);
  const [handle, setHandle] = useState<VirozaRtHandle | null>(null);
  const [isMuted, setIsMuted] = useState(false);
  const [isCameraHidden, setIsCameraHidden] = useState(false);

  const receive = useEffectEvent((event: VirozaRtEvent) => {
    change(event);
    if (event.type === 'fallback') onFallback(event.reason);
  });
  useEffect(() => {
    const stay = new AbortController();
    const { signal } = stay;
    // It is closed in the name of the guest who began it, also once they have left.
    Promise.all([getDeviceId(), getAnonId()])
      .then(([deviceId, anonId]) =>
        startVirozaRealtime({ onEvent: (event) => receive(event), deviceId, anonId, signal }),
      )
      .then(setHandle)
      .catch((error: VirozaRtError) => {
        const isTold = signal.aborted || error.code === 'FALLBACK_TURNBASED';
        if (!isTold) change({ type: 'failed', message: error.message });
      });
    return () => stay.abort();
  }, []);

  // What was chosen while it connected holds too.
  useEffect(() => handle?.setMicEnabled(!isMuted), [handle, isMuted]);
  useEffect(() => handle?.setVideoEnabled(!isCameraHidden), [handle, isCameraHidden]);

  const { notice } = view;
  useEffect(() => {
    if (!notice) return;
    const read = setTimeout(() => change({ type: 'notice-read' }), NOTICE_MS);
    return () => clearTimeout(read);
  }, [notice]);

  return {
    ...view,
    local: handle?.localStream(),
    isMuted,
    toggleMic: () => setIsMuted(!isMuted),
    isCameraOn: view.hasCamera && !isCameraHidden,
    toggleCamera: () => setIsCameraHidden(!isCameraHidden),
    /** Ends the conversation; undefined while there is none. */
    hangUp: handle && view.stage !== 'closed' ? () => handle.stop('user') : undefined,
  };
}
