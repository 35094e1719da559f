import { useEffect, useRef } from 'react';

import { useAuth } from '@/core/session/AuthProvider';

import { forgetRing } from './reconnectRing';

/** Lets a ring go with its account: to the next one it is a stranger's. */
export function RingOwner() {
  const { user, isLoading } = useAuth();
  const owner = user?.id ?? null;
  const lastOwner = useRef<string | null>(undefined);
  useEffect(() => {
    if (isLoading || owner === lastOwner.current) return;
    // Whoever is signed in when the app starts was so when it closed.
    if (!owner || lastOwner.current !== undefined) void forgetRing();
    lastOwner.current = owner;
  }, [isLoading, owner]);
  return null;
}
