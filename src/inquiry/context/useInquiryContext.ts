import { useEffect, useEffectEvent } from 'react';

import { useResource } from '@/core/requests/useResource';
import { useAuth } from '@/core/session/AuthProvider';
import { trackSignal } from '@/core/telemetry/signals';

import { lifeStateOf } from './inquiryContext';
import { INQUIRY_CONTEXT, loadFailureHint } from './inquiryResources';

/**
 * What an inquiry goes by: at once what was known last time, then what is true now. While the user is still looking at
 * their archive (`isShown`), what they change elsewhere is there when they come back.
 */
export function useInquiryContext({ isShown }: { isShown: boolean }) {
  const { session } = useAuth();
  const { data, error, isTrying, isFromBefore, reload } = useResource(INQUIRY_CONTEXT, { enabled: isShown });
  const context = data ?? null;

  const tellLifeState = useEffectEvent(() => {
    // Whoever was never examined has no state to tell of.
    if (!context?.realtime.jingQiShen?.length || isFromBefore) return;
    try {
      trackSignal('life_state', lifeStateOf(context), session?.access_token);
    } catch {
      // A context may be enough to begin with and still too little for this.
    }
  });
  useEffect(() => tellLifeState(), [context, isFromBefore]);

  // What came in this run stays good when a later look fails, and no attempt but the last is a failure.
  const failure = !isTrying && (!context || isFromBefore) ? error : undefined;
  const status = failure ? 'error' : context ? 'ready' : 'loading';
  return { context, status, hint: failure ? loadFailureHint(failure) : '', reload };
}

export type LoadedContext = ReturnType<typeof useInquiryContext>;
