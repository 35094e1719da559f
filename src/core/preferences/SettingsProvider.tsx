import { useLocales } from 'expo-localization';
import { createContext, use, useEffect, useLayoutEffect, useState, type ReactNode } from 'react';
import { useColorScheme } from 'react-native';

import { loadUserDict, peekUserDict } from '@/core/language/userPacks';
import { useAuth } from '@/core/session/AuthProvider';
import { clearer, type Palette, type ThemeKey } from '@/core/theme/palettes';
import { paletteForSkin, skinOf } from '@/core/theme/skins';
import { loadLanguage } from '@/i18n/dictionaries/localeDicts';
import { resolveSystemLanguage } from '@/i18n/languages';
import { applyLayoutDirection } from '@/i18n/layoutDirection';
import { setRuntimeLanguage } from '@/i18n/runtimeLanguage';
import { translate } from '@/i18n/translate';

import { changePrefs, readLocalPrefs, readServerPrefs, usePrefs } from './prefsStore';
import {
  fontScaleOf,
  isChildForm,
  LARGE_TYPE,
  MODE_COMPANIONS,
  PREF_DEFAULTS,
  themeOf,
  type AppMode,
  type UserPrefs,
} from './userPrefs';

export type SettingsContextValue = {
  prefs: UserPrefs;
  loaded: boolean;
  resolvedLanguage: string;
  /** Translates a Chinese source text; a new function whenever its answers may differ. */
  t: (text: string) => string;
  /** Reads the language's user pack again, after it was filled. */
  refreshLangPack: () => Promise<void>;
  resolvedTheme: ThemeKey;
  isDark: boolean;
  palette: Palette;
  fontScale: number;
  isLargeType: boolean;
  /** A design size at the user's font scale, never below 10. */
  fs: (size: number) => number;
  updatePref: <K extends keyof UserPrefs>(key: K, value: UserPrefs[K]) => void;
  appMode: AppMode;
  setAppMode: (mode: AppMode) => void;
  isElder: boolean;
  isChild: boolean;
  isSimpleMode: boolean;
  childPrivacy: boolean;
};

/** A language that is ready to be shown. */
type Translation = { language: string; t: (text: string) => string };

/** Texts are written in this language, so that it needs no tables. */
const SOURCE: Translation = { language: 'zh-CN', t: (text) => text };

export const SettingsContext = createContext<SettingsContextValue>({
  prefs: PREF_DEFAULTS,
  loaded: false,
  resolvedLanguage: SOURCE.language,
  t: SOURCE.t,
  refreshLangPack: async () => {},
  resolvedTheme: 'purple',
  isDark: false,
  palette: paletteForSkin(skinOf('brand'), 'purple'),
  fontScale: 1,
  isLargeType: false,
  fs: (size) => size,
  updatePref: () => {},
  appMode: 'standard',
  setAppMode: () => {},
  isElder: false,
  isChild: false,
  isSimpleMode: false,
  childPrivacy: false,
});

export const useSettings = () => use(SettingsContext);

/** How long after a failure the tables of a language are asked for again. */
const TABLES_AGAIN_MS = 5000;

/** None while the tables of the language are out of reach. */
async function loadTranslation(language: string): Promise<Translation | undefined> {
  if (language === SOURCE.language) return SOURCE;
  const [pack, isReady] = await Promise.all([loadUserDict(language), loadLanguage(language)]);
  return isReady ? { language, t: (text) => translate(text, language, pack) } : undefined;
}

/**
 * Keeps the preferences and derives from them how the app looks and speaks. Nothing is drawn before
 * both are known, so that the first picture is already the right one.
 */
export function SettingsProvider({ children }: { children: ReactNode }) {
  const token = useAuth().session?.access_token;
  const { prefs, loaded } = usePrefs();
  const isDeviceDark = useColorScheme() === 'dark';
  const deviceLanguage = useLocales()[0]?.languageTag ?? '';
  const [translation, setTranslation] = useState<Translation>();

  useLayoutEffect(() => void readLocalPrefs(), []);

  useEffect(() => {
    if (!loaded || !token) return;
    const reading = new AbortController();
    void readServerPrefs(token, reading.signal);
    return () => reading.abort();
  }, [loaded, token]);

  const language = prefs.language === 'system' ? resolveSystemLanguage(deviceLanguage) : prefs.language;
  useEffect(() => {
    if (!loaded) return;
    let isWanted = true;
    let again: ReturnType<typeof setTimeout> | undefined;
    const show = async () => {
      const next = await loadTranslation(language);
      if (!isWanted) return;
      if (!next) {
        // A first start has no former words: it begins in Chinese.
        setTranslation((former) => former ?? SOURCE);
        again = setTimeout(show, TABLES_AGAIN_MS);
        return;
      }
      // All that speaks changes in one moment, when the tables are there.
      applyLayoutDirection(language);
      setRuntimeLanguage(language, peekUserDict(language));
      setTranslation(next);
    };
    void show();
    return () => {
      isWanted = false;
      clearTimeout(again);
    };
  }, [loaded, language]);

  // The former language stays on screen until the new one can be shown.
  const shown = translation ?? (language === SOURCE.language ? SOURCE : undefined);
  if (!loaded || !shown) return null;

  const resolvedTheme = themeOf(prefs.theme, isDeviceDark);
  const palette = paletteForSkin(skinOf(prefs.skin), resolvedTheme);
  const fontScale = fontScaleOf(prefs);
  const { appMode } = prefs;
  const isChild = isChildForm(prefs);
  const value: SettingsContextValue = {
    prefs,
    loaded,
    resolvedLanguage: shown.language,
    t: shown.t,
    refreshLangPack: async () => {
      const next = await loadTranslation(shown.language);
      setTranslation((current) => (next && current?.language === next.language ? next : current));
    },
    resolvedTheme,
    isDark: resolvedTheme === 'dark',
    palette: prefs.elderMode ? clearer(palette) : palette,
    fontScale,
    isLargeType: fontScale >= LARGE_TYPE,
    fs: (size) => Math.max(10, Math.round(size * fontScale)),
    updatePref: (key, next) => changePrefs({ [key]: next }, token),
    appMode,
    setAppMode: (mode) => changePrefs({ appMode: mode, ...MODE_COMPANIONS[mode] }, token),
    isElder: appMode === 'elder',
    isChild,
    isSimpleMode: appMode !== 'standard',
    childPrivacy: isChild,
  };
  return <SettingsContext value={value}>{children}</SettingsContext>;
}
