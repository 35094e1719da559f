import { useEffect } from 'react';

import { backgroundPart } from '@/core/screen/frame/latePart';
import { useIsAppOpen } from '@/core/screen/presence/useIsAppOpen';
import { useAuth } from '@/core/session/AuthProvider';

import { readWaitingQuestions, useWaitingQuestions } from './waitingQuestions';

const AskWaiting = backgroundPart(async () => (await import('./askWaiting')).AskWaiting);

/** Sees to it that what was asked offline is asked later, whichever screen is open. */
export function AskLater() {
  const isAppOpen = useIsAppOpen();
  const { isAuthenticated } = useAuth();
  const hasWaiting = useWaitingQuestions(({ questions }) => questions.length > 0);
  useEffect(() => void readWaitingQuestions(), []);
  return hasWaiting && isAppOpen && isAuthenticated ? <AskWaiting /> : null;
}
