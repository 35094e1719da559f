import { focusManager, QueryClient } from '@tanstack/react-query';
import { createContext, useEffect, useRef, type ReactNode } from 'react';
import { AppState } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { onNewDay } from '@/core/screen/presence/useClock';
import { useAuth } from '@/core/session/AuthProvider';
import { PersonLeftError } from '@/core/session/person';
import { onPersonChange } from '@/core/storage/personalKv';

import { isRefused } from './callServer';

export const queryClient = new QueryClient({
  defaultOptions: {
    queries: {
      // A refusal stays one; a lost connection may be back in a moment; whoever left asks no more.
      retry: (failures, error) => failures < 1 && !isRefused(error) && !(error instanceof PersonLeftError),
      retryDelay: 300,
      // Asking again within a breath, as several screens do that show the same, brings nothing new.
      staleTime: 15_000,
      // An offline load fails at once and says so, instead of waiting for a network unseen.
      networkMode: 'always',
    },
  },
});

// Some of what was loaded may have come from the person's entries on this device.
onPersonChange(() => void queryClient.resetQueries());

/** What is on screen loads again. A first load under way begins anew: its answer would be taken for the new one. */
export function loadAllAnew(): void {
  void queryClient.cancelQueries({ type: 'active' }, { silent: true });
  void queryClient.invalidateQueries();
}

/**
 * Whose data is loaded: an account's id, null when nobody is signed in, undefined until that is known. It is part of
 * the key of all that is theirs, so that nobody sees what was loaded for another user.
 */
export const ResourceOwner = createContext<string | null | undefined>('');

export function ResourceProvider({ children }: { children: ReactNode }) {
  const { user, isInitialized } = useAuth();
  useEffect(() => {
    const changes = AppState.addEventListener('change', (state) =>
      focusManager.setFocused(state === 'active'),
    );
    return () => changes.remove();
  }, []);
  // Much of what is on screen tells of "today" without naming the day.
  useEffect(() => onNewDay(loadAllAnew), []);
  // The service writes in the reader's language.
  const { resolvedLanguage } = useSettings();
  const loadedIn = useRef(resolvedLanguage);
  useEffect(() => {
    if (loadedIn.current === resolvedLanguage) return;
    loadedIn.current = resolvedLanguage;
    loadAllAnew();
  }, [resolvedLanguage]);
  return <ResourceOwner value={user?.id ?? (isInitialized ? null : undefined)}>{children}</ResourceOwner>;
}
