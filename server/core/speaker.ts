import { entryIn } from '@/almanac/entryIn';
import { isZhLang } from '@/i18n/languageGroups';
import { isSourceLanguage, resolveSystemLanguage } from '@/i18n/languages';
import { tpl } from '@/i18n/tpl';
import { translate } from '@/i18n/translate';
import { isOfApp, textsIn, type OwnEnglish } from '../languages/ownTexts';
import type { Call } from './area';
import { madeOf } from './madeOf';

/** Says a source text in the reader's language, with its places filled in. */
export type Say = (text: string, values?: Readonly<Record<string, string | number>>) => string;

/** For texts that are kept, and told to nobody yet. */
export const inChinese: Say = (text, values = {}) => tpl((source) => source, text, values);

/** The language in which a caller reads: English when the app lacks their own. */
export const languageOf = ({ header }: Pick<Call, 'header'>) =>
  resolveSystemLanguage(header('x-lang') || 'zh-CN');

/**
 * How the service speaks to whoever calls. What the app knows travels as its source text and is translated there; what
 * the service alone writes has its English in `english/` and all else in `languages/`, and comes in English where a
 * language lacks it. Sentences that are made of pieces go through `say`, finished replies through `all`.
 */
export function speakerOf(call: Pick<Call, 'header'>, english: OwnEnglish = {}) {
  const language = languageOf(call);
  const readsChinese = isZhLang(language);
  const isSource = isSourceLanguage(language);
  const texts = textsIn(language);
  const word = (text: string): string => {
    const inEnglish = readsChinese ? undefined : entryIn(english, text);
    if (inEnglish === undefined || (language !== 'en-US' && isOfApp(text, inEnglish))) {
      return translate(text, language);
    }
    return Object.hasOwn(texts, text) ? translate(text, language, texts) : inEnglish;
  };
  const say: Say = (text, values = {}) => {
    const said = Object.entries(values).map(([name, value]) => [
      name,
      typeof value === 'string' ? word(value) : value,
    ]);
    return tpl(word, text, Object.fromEntries(said));
  };
  const made = madeOf(english, word);
  /** One finished text, whether the app knows it or not. */
  const told = (text: string): string => (isSource ? text : made(text, { isPart: true }));
  const all = <T>(reply: T): T =>
    isSource || reply === undefined
      ? reply
      : JSON.parse(JSON.stringify(reply), (_, value) => (typeof value === 'string' ? made(value) : value));
  /** Which of these texts somebody was told, when it comes back in their language. */
  const heard = <Text extends string>(answer: string, among: readonly Text[]): Text | undefined =>
    among.find((text) => text === answer || word(text) === answer);
  return { readsChinese, isSource, say, told, all, heard };
}

export type Speaker = ReturnType<typeof speakerOf>;
