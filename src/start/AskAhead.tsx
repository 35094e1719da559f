import { useEffect } from 'react';

import { askAheadWith } from '@/core/navigation/openScreen';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useAuth } from '@/core/session/AuthProvider';

import { askForScreen } from './screenData';

/** Asks for what a screen shows as soon as a finger comes down on the way there. */
export function AskAhead() {
  const userId = useAuth().user?.id;
  const lang = useSettings().resolvedLanguage;
  useEffect(
    () =>
      userId
        ? askAheadWith((path, params) => void askForScreen(path, params ?? {}, { userId, lang }))
        : undefined,
    [userId, lang],
  );
  return null;
}
