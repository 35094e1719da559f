import { getLocales } from 'expo-localization';

import { readStored } from '@/core/storage/kv';
import { loadLanguage } from '@/i18n/dictionaries/localeDicts';
import { isLanguageTag, resolveSystemLanguage } from '@/i18n/languages';
import { assumeRuntimeLanguage, setRuntimeLanguage } from '@/i18n/runtimeLanguage';

let startUpRead: Promise<void> | undefined;

/** Reads the language of the last run, once per process; never fails. */
export const initRuntimeLanguage = (): Promise<void> => (startUpRead ??= readStartUpLanguage());

async function readStartUpLanguage(): Promise<void> {
  const stored = await readStored('@chenglan_user_prefs', languageOf);
  if (stored) {
    setRuntimeLanguage(stored);
    // Not awaited: requests wait for this read, and the tables are fetched by a request.
    void loadLanguage(stored);
  } else {
    assumeRuntimeLanguage(deviceLanguage());
  }
}

function languageOf(prefs: unknown): string | undefined {
  const { language: tag } = (prefs ?? {}) as { language?: unknown };
  return isLanguageTag(tag) ? tag : undefined;
}

/** The one of our languages in which somebody with this device reads. */
export function deviceLanguage(): string {
  try {
    return resolveSystemLanguage(getLocales()[0]?.languageTag ?? '');
  } catch {
    // A device that cannot name its locales reads the texts as they were written.
    return 'zh-CN';
  }
}
