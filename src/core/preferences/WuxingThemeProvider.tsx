import { createContext, use, useEffect, useEffectEvent, type ReactNode } from 'react';

import { kv } from '@/core/storage/kv';
import { skinOf, type SkinKey, type WuxingSkin } from '@/core/theme/skins';

import { OLDER_SKIN_KEY, rememberForOlderBuilds, usePrefs } from './prefsStore';
import { useSettings } from './SettingsProvider';

export type WuxingThemeValue = {
  key: SkinKey;
  skin: WuxingSkin;
  isDefault: boolean;
  setSkin: (key: string) => void;
};

const WuxingThemeContext = createContext<WuxingThemeValue>({
  key: 'brand',
  skin: skinOf('brand'),
  isDefault: true,
  setSkin: () => {},
});

export const useWuxingTheme = () => use(WuxingThemeContext);

/** Asks the record itself: a server copy may have landed since the last render. */
const hasNoOwnSkin = () => usePrefs.getState().prefs.skin === 'brand';

export function WuxingThemeProvider({ children }: { children: ReactNode }) {
  const { prefs, loaded, updatePref } = useSettings();
  const skin = skinOf(prefs.skin);

  const adopt = useEffectEvent((stored: string | null) => {
    const older = skinOf(stored ?? '').key;
    if (older !== 'brand' && hasNoOwnSkin()) updatePref('skin', older);
  });
  useEffect(() => {
    if (!loaded || !hasNoOwnSkin()) return;
    // An unreadable store has no older choice to adopt.
    kv.get(OLDER_SKIN_KEY).then(
      (stored) => adopt(stored),
      () => {},
    );
  }, [loaded]);

  const value: WuxingThemeValue = {
    key: skin.key,
    skin,
    isDefault: skin.key === 'brand',
    setSkin: (key) => {
      updatePref('skin', skinOf(key).key);
      rememberForOlderBuilds(key);
    },
  };
  return <WuxingThemeContext value={value}>{children}</WuxingThemeContext>;
}
