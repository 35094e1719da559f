import { useEffect, useRef } from 'react';

import { needsRenewal } from '@/core/session/authClient';
import { useAuth } from '@/core/session/AuthProvider';
import { hydrateLifeCache } from '@/core/storage/lifeCache';

import { prefetchAuthedHome, prefetchPublicHome } from './prefetch';

/** Asks for what the first screens show while those screens are still being loaded. */
export function StartupPrefetch() {
  const { session } = useAuth();
  const isAuthedDone = useRef(false);

  useEffect(() => {
    void hydrateLifeCache();
    prefetchPublicHome();
  }, []);

  useEffect(() => {
    // A session from storage is often shown hours after its token ended: the renewed one follows in a moment.
    if (isAuthedDone.current || !session || needsRenewal(session)) return;
    isAuthedDone.current = true;
    prefetchAuthedHome(session.access_token);
  }, [session]);

  return null;
}
