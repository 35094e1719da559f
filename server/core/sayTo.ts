import { loadLanguage } from '@/i18n/dictionaries/localeDicts';
import { SUPPORTED_LANGUAGES } from '@/i18n/languages';
import { tpl } from '@/i18n/tpl';
import { translate } from '@/i18n/translate';
import type { Call } from './area';

/** Says a source text in the reader's language, with its places filled in. */
export type Say = (text: string, values?: Record<string, string | number>) => string;

/** The reader's language, as far as the app speaks it. */
export const languageOf = ({ header }: Pick<Call, 'header'>) =>
  SUPPORTED_LANGUAGES.find(({ tag }) => tag === header('x-lang'))?.tag ?? 'zh-CN';

/** For sentences that are made of pieces: what is a whole text, the app translates itself. */
export async function sayTo(call: Pick<Call, 'header'>): Promise<Say> {
  const lang = languageOf(call);
  await loadLanguage(lang);
  return (text, values = {}) => tpl((source) => translate(source, lang), text, values);
}
