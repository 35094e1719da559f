import { useEffect } from 'react';

import { useIsAppOpen } from '@/core/screen/presence/useIsAppOpen';
import { useAuth } from '@/core/session/AuthProvider';

import { localNames } from './localStore';

const LOOK_EVERY_MS = 30_000;

/** Sends what was written to the community without a network, also when nobody looks at it again. */
export function SendKeptRows() {
  const isAppOpen = useIsAppOpen();
  const { isAuthenticated } = useAuth();
  useEffect(() => {
    if (!isAppOpen || !isAuthenticated) return;
    const look = async () => {
      if ((await localNames('')).length > 0) await (await import('./keptRows')).sendKept();
    };
    // What could not be sent now is sent at a later look.
    const looking = setInterval(() => void look().catch(() => {}), LOOK_EVERY_MS);
    return () => clearInterval(looking);
  }, [isAppOpen, isAuthenticated]);
  return null;
}
