import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useRef } from 'react';

import { archiveCacheKey, readArchiveCache, writeArchiveCache } from '@/archive/sections/archiveCache';
import { useIsAppOpen } from '@/core/screen/presence/useIsAppOpen';
import { useAuth } from '@/core/session/AuthProvider';
import { trackSignal } from '@/core/telemetry/signals';

import { isOwnContext, lifeStateOf, type InquiryContext } from './inquiryContext';
import { fetchInquiryContext } from './inquirySources';
import { useStartLoad } from './useStartLoad';

const SECTION = '/inquiry/context';

/**
 * What an inquiry goes by: at once what was known last time, then what is true now. While the user is still looking at
 * their archive (`isShown`), what they change elsewhere is there when they come back.
 */
export function useInquiryContext({ isShown }: { isShown: boolean }) {
  const { session, user } = useAuth();
  const token = session?.access_token;
  const userId = user?.id;

  const tellLifeState = (context: InquiryContext) => {
    // Whoever was never examined has no state to tell of.
    if (!context.realtime.jingQiShen?.length) return;
    try {
      trackSignal('life_state', lifeStateOf(context), token);
    } catch {
      // A context may be enough to begin with and still too little for this.
    }
  };
  const loading = useStartLoad<unknown>({
    load: fetchInquiryContext,
    validate: isOwnContext,
    otherwise: 'invalid',
    onLoaded(context) {
      if (userId) void writeArchiveCache(archiveCacheKey(SECTION, userId), context);
      tellLifeState(context as InquiryContext);
    },
  });
  const { data, status, showKept, renew, reload } = loading;

  const bringBack = useEffectEvent((kept: unknown) => {
    if (isOwnContext(kept)) showKept(kept);
  });
  useEffect(() => {
    if (!userId) return;
    let isOpen = true;
    void readArchiveCache(archiveCacheKey(SECTION, userId)).then((kept) => isOpen && bringBack(kept));
    return () => {
      isOpen = false;
    };
  }, [userId]);

  const hasBeenSeen = useRef(false);
  const lookAgain = useEffectEvent(async (signal: AbortSignal) => {
    if (!isShown) return;
    try {
      const context = await fetchInquiryContext({ token, signal });
      if (!signal.aborted && isOwnContext(context)) renew(context);
    } catch {
      // What is on the screen stays.
    }
  });
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return;
    const end = new AbortController();
    if (hasBeenSeen.current) void lookAgain(end.signal);
    hasBeenSeen.current = true;
    return () => end.abort();
  }, [isFocused]);

  const isAppOpen = useIsAppOpen();
  const tryAgain = useEffectEvent(() => {
    if (isShown && status === 'error') reload();
  });
  useEffect(() => {
    if (isAppOpen) tryAgain();
  }, [isAppOpen]);

  return { ...loading, context: data as InquiryContext | null };
}

export type LoadedContext = ReturnType<typeof useInquiryContext>;
