import { entryIn } from '@/almanac/entryIn';
import { loadDictionary } from '@/i18n/dictionaries/localeDicts';
import { isZhLang } from '@/i18n/languageGroups';
import { pinyinize, termTranslit } from '@/i18n/termForms';
import type { Writer } from './writer';

/** A list of interface texts. What neither the glossary nor the dictionary has comes back in Chinese. */
export const wordTranslations: Writer = {
  takes: ({ prompt }) => !!listIn(prompt),
  async write({ prompt, lang }) {
    const dictionary = await loadDictionary(lang);
    const translate = (text: string) => {
      const term = termTranslit(text, lang);
      return (term === text && entryIn(dictionary, text)) || term;
    };
    return JSON.stringify(listIn(prompt)?.map((text) => translate(String(text))));
  },
};

function listIn(prompt: string): unknown[] | undefined {
  try {
    const list: unknown = JSON.parse(prompt);
    return Array.isArray(list) ? list : undefined;
  } catch {
    return undefined;
  }
}

/** What people wrote to each other is in no dictionary. The reader is told so, and gets the terms by their sound. */
export const textTranslations: Writer = {
  takes: ({ hints }) => hints.includes('translation engine'),
  write: ({ prompt, lang }) =>
    isZhLang(lang)
      ? `（本机服务没有翻译引擎，以下为原文）\n${prompt}`
      : `(This computer has no translation engine. The original, with its terms by their sound:)\n${pinyinize(prompt, lang)}`,
};
