import { useLayoutEffect, type ReactNode } from 'react';
import { useColorScheme } from 'react-native';

import { usePrefs } from '@/core/preferences/prefsStore';
import { themeOf } from '@/core/preferences/userPrefs';
import { paletteForSkin, skinOf } from '@/core/theme/skins';

/** Lets the browser's own parts, and the page behind the app, follow the theme. */
export function WebOnlyColorSchemeUpdater({ children }: { children: ReactNode }) {
  const prefs = usePrefs((state) => state.prefs);
  const theme = themeOf(prefs.theme, useColorScheme() === 'dark');
  const { bg, primary } = paletteForSkin(skinOf(prefs.skin), theme);
  useLayoutEffect(() => {
    document.documentElement.style.colorScheme = theme === 'dark' ? 'dark' : 'light';
    document.documentElement.style.setProperty('--accent', primary);
    document.body.style.backgroundColor = bg;
  }, [theme, bg, primary]);
  return children;
}

const PAGE_STYLE = `
  * { scrollbar-width: thin; scrollbar-color: rgba(120, 100, 190, 0.35) transparent; -webkit-tap-highlight-color: transparent; }
  :where(:focus-visible) { outline: 2px solid #8B6DFF; outline-offset: 2px; }
  input:placeholder-shown { text-overflow: ellipsis; }
  textarea::placeholder { overflow: hidden; text-overflow: inherit; }
`;

/** Thin scroll bars, a ring around what the keyboard has reached, and placeholders that can end in dots. */
export function WebOnlyPrettyScrollbar({ children }: { children: ReactNode }) {
  return (
    <>
      <style>{PAGE_STYLE}</style>
      {children}
    </>
  );
}
