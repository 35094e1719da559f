import { useEffect } from 'react';

import { askAheadWith } from '@/core/navigation/openScreen';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useAuth } from '@/core/session/AuthProvider';

import { askForScreen } from './screenData';

/** Asks for what a screen shows as soon as a finger comes down on the way there. */
export function AskAhead() {
  const { user, session } = useAuth();
  const userId = user?.id;
  const token = session?.access_token;
  const lang = useSettings().resolvedLanguage;
  useEffect(
    () =>
      userId
        ? askAheadWith((path, params) => void askForScreen(path, params ?? {}, { userId, lang, token }))
        : undefined,
    [userId, lang, token],
  );
  return null;
}
