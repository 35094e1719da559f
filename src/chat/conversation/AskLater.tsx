import { useEffect } from 'react';

import { useIsAppOpen } from '@/core/screen/useIsAppOpen';
import { useAuth } from '@/core/session/AuthProvider';

import { readWaitingQuestions, useWaitingQuestions } from './waitingQuestions';

/** Sees to it that what was asked offline is asked later, whichever screen is open. */
export function AskLater() {
  const isAppOpen = useIsAppOpen();
  const { isAuthenticated } = useAuth();
  const hasWaiting = useWaitingQuestions(({ questions }) => questions.length > 0);
  useEffect(() => void readWaitingQuestions(), []);
  useEffect(() => {
    if (!hasWaiting || !isAppOpen || !isAuthenticated) return;
    const watch = new AbortController();
    void import('./askWaiting').then(
      ({ askWaiting }) => askWaiting(watch.signal),
      // Out of reach like the service itself: the questions wait until the app is opened again.
      () => {},
    );
    return () => watch.abort();
  }, [hasWaiting, isAppOpen, isAuthenticated]);
  return null;
}
