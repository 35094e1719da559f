import { getLocales } from 'expo-localization';

import { readStored } from '@/core/storage/kv';

import { loadLanguage } from './dictionaries/localeDicts';
import { resolveSystemLanguage } from './languages';

let language = 'zh-CN';
let isChosen = false;
let startUpRead: Promise<void> | undefined;

/** The language of code outside components. */
export const getRuntimeLanguage = (): string => language;

export function setRuntimeLanguage(tag: string): void {
  if (!tag || tag === 'system') return;
  language = tag;
  isChosen = true;
}

/** Reads the language of the last run, once per process; never fails. */
export const initRuntimeLanguage = (): Promise<void> => (startUpRead ??= readStartUpLanguage());

async function readStartUpLanguage(): Promise<void> {
  const stored = await readStored('@chenglan_user_prefs', languageOf);
  if (stored && stored !== 'system') {
    language = stored;
    // Not awaited: requests wait for this read, and the tables are fetched by a request.
    void loadLanguage(stored);
  } else if (!isChosen) {
    language = deviceLanguage();
  }
}

function languageOf(prefs: unknown): string | undefined {
  const { language: tag } = (prefs ?? {}) as { language?: unknown };
  return typeof tag === 'string' ? tag : undefined;
}

function deviceLanguage(): string {
  try {
    return resolveSystemLanguage(getLocales()[0]?.languageTag ?? '');
  } catch {
    // A device that cannot name its locales reads the texts as they were written.
    return 'zh-CN';
  }
}
