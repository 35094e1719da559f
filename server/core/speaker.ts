import { entryIn } from '@/almanac/entryIn';
import { isZhLang } from '@/i18n/languageGroups';
import { resolveSystemLanguage } from '@/i18n/languages';
import { tpl } from '@/i18n/tpl';
import { translate } from '@/i18n/translate';
import type { Call } from './area';

/** Says a source text in the reader's language, with its places filled in. */
export type Say = (text: string, values?: Readonly<Record<string, string | number>>) => string;

/** English by source text, as `english/` holds it for what the service alone writes. */
export type OwnEnglish = Partial<Record<string, string>>;

/** For texts that take more than a table: gives back what it does not know. */
type InEnglish = (text: string) => string;

/** The language in which a caller reads: English when the app lacks their own. */
export const languageOf = ({ header }: Pick<Call, 'header'>) =>
  resolveSystemLanguage(header('x-lang') || 'zh-CN');

/**
 * How the service speaks to whoever calls. What the app knows travels as its source text and is translated there; what
 * the service alone writes has its English beside it, for everybody who reads no Chinese. Sentences that are made of
 * pieces go through `say`, finished replies through `all`.
 */
export function speakerOf(call: Pick<Call, 'header'>, english: OwnEnglish | InEnglish = {}) {
  const language = languageOf(call);
  const readsChinese = isZhLang(language);
  const table = typeof english === 'function' || readsChinese ? {} : english;
  const word = (text: string): string => {
    const inEnglish = entryIn(table, text);
    const own = translate(text, language);
    // A language of the app that has this text itself needs no English.
    return inEnglish === undefined || (language !== 'en-US' && own !== text) ? own : inEnglish;
  };
  const say: Say = (text, values = {}) => {
    const said = Object.entries(values).map(([name, value]) => [
      name,
      typeof value === 'string' ? word(value) : value,
    ]);
    return tpl(word, text, Object.fromEntries(said));
  };
  const inEnglish = typeof english === 'function' ? english : (text: string) => keptIn(text, table, say);
  const all = <T>(reply: T): T =>
    readsChinese || reply === undefined
      ? reply
      : JSON.parse(JSON.stringify(reply), (_, value) =>
          typeof value === 'string' ? inEnglish(value) : value,
        );
  return { readsChinese, say, all };
}

export type Speaker = ReturnType<typeof speakerOf>;

/** A sentence with numbers in it is known by the one that has places for them. */
function keptIn(text: string, english: OwnEnglish, say: Say): string {
  // A single character is a key by which the app knows an element, an organ or a note.
  const whole = text.length > 1 ? entryIn(english, text) && say(text) : text;
  if (whole || text.length > LONGEST || !/\p{Script=Han}/u.test(text)) return whole ?? text;
  for (const { source, names, pattern } of sentencesOf(english)) {
    const values = pattern.exec(text)?.slice(1);
    if (values) return say(source, Object.fromEntries(names.map((name, place) => [name, values[place]])));
  }
  return text;
}

const LONGEST = 300;

type Sentence = { source: string; names: string[]; pattern: RegExp };
const known = new WeakMap<OwnEnglish, Sentence[]>();

function sentencesOf(english: OwnEnglish): Sentence[] {
  const found =
    known.get(english) ??
    Object.keys(english).flatMap((source) => (PLACE.test(source) ? sentenceOf(source) : []));
  known.set(english, found);
  return found;
}

const PLACE = /\{(\w+)\}/;
const NUMBER = String.raw`(\d[\d,.]*)`;

function sentenceOf(source: string): Sentence {
  // Every second piece is the name of a place.
  const pieces = source.split(PLACE);
  const pattern = pieces.map((piece, at) => (at % 2 ? NUMBER : piece.replace(/[.*+?^$()|[\]\\]/g, '\\$&')));
  return { source, names: pieces.filter((_, at) => at % 2), pattern: new RegExp(`^${pattern.join('')}$`) };
}
