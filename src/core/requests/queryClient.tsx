import { focusManager, QueryClient } from '@tanstack/react-query';
import { createContext, useEffect, type ReactNode } from 'react';
import { AppState } from 'react-native';

import { useAuth } from '@/core/session/AuthProvider';

/** Names a server resource, from the general to the particular: `['body-records', memberId]`. */
export type ResourceKey = readonly unknown[];

export const queryClient = new QueryClient({
  defaultOptions: {
    queries: {
      retry: 1,
      retryDelay: 300,
      // An offline load fails at once and says so, instead of waiting for a network unseen.
      networkMode: 'always',
    },
  },
});

/** Whose data is loaded. It is part of every key, so that nobody sees what was loaded for another user. */
export const ResourceOwner = createContext('');

export function ResourceProvider({ children }: { children: ReactNode }) {
  const owner = useAuth().user?.id ?? '';
  useEffect(() => {
    const changes = AppState.addEventListener('change', (state) =>
      focusManager.setFocused(state === 'active'),
    );
    return () => changes.remove();
  }, []);
  return <ResourceOwner value={owner}>{children}</ResourceOwner>;
}

/** After a write: what this key names, and all below it, loads again: at once on screen, else when next seen. */
export const markStale = (key: ResourceKey) => queryClient.invalidateQueries({ queryKey: key });
