import { useEffect, useEffectEvent } from 'react';

import { showToast } from '@/core/dialogs/toast';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useAuth } from '@/core/session/AuthProvider';

import { keepRing, RING_NOTICES } from './ringKeeper';
import { startRingLinkWatch } from './ringLink';

const NOTICE_MS = 2600;

let isKept = false;

/** Keeps the signed-in user's ring connected. */
export function RingAutoConnect() {
  useRingAutoConnect();
  return null;
}

/** One keeper runs at a time, however often this stands. */
export function useRingAutoConnect() {
  const owner = useAuth().user?.id;
  const { t } = useSettings();
  const tell = useEffectEvent((notice: keyof typeof RING_NOTICES) => {
    const kind = notice === 'connected' ? 'success' : 'error';
    showToast({ kind, title: t(RING_NOTICES[notice]), durationMs: NOTICE_MS });
  });
  useEffect(() => {
    if (!owner || isKept) return;
    isKept = true;
    startRingLinkWatch();
    const stop = keepRing({ owner, tell: (notice) => tell(notice) });
    return () => {
      isKept = false;
      stop();
    };
  }, [owner]);
}
