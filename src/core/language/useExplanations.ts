import { useState } from 'react';

import { useSettings } from '@/core/preferences/SettingsProvider';
import type { GlossaryEntry } from '@/i18n/glossary/glossaryEntry';

import { glossaryDetail } from './glossaryDetails';

/** `text` is empty where there is no explanation now; the next opening asks again. */
export type Explanation = { isOpen?: boolean; isLoading?: boolean; text?: string };

/** Which terms are open, with what is said of each in the language in use. */
export function useExplanations() {
  const { resolvedLanguage: language } = useSettings();
  const [state, setState] = useState<Record<string, Explanation>>({});
  const keyOf = ({ zh }: GlossaryEntry) => `${language}:${zh}`;
  const change = (key: string, changes: Explanation) =>
    setState((now) => ({ ...now, [key]: { ...now[key], ...changes } }));

  const toggle = async (entry: GlossaryEntry) => {
    const key = keyOf(entry);
    const { isOpen, isLoading, text } = state[key] ?? {};
    change(key, { isOpen: !isOpen });
    if (isOpen || isLoading || text) return;
    change(key, { isLoading: true });
    const found = await glossaryDetail(entry, language).catch(() => '');
    change(key, { isLoading: false, text: found.trim() });
  };

  return { state, of: (entry: GlossaryEntry) => state[keyOf(entry)] ?? {}, toggle };
}
