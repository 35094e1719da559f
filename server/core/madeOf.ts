import { entryIn } from '@/almanac/entryIn';
import { findTerm } from '@/i18n/glossary/glossary';
import { detectLang } from '@/i18n/textTranslation';
import { tpl } from '@/i18n/tpl';
import { isOfApp, type OwnEnglish } from '../languages/ownTexts';

type Word = (text: string) => string;

/** Times in a row have only the mark between them from there. */
const CHINESE = /[\p{Script=Han}、]/u;
const LONGEST = 300;
/** What joins pieces, the loosest first. */
const JOINTS = ['。', '；', '：', '，', '、'];

/** A sentence that has so much text of its own may quote anybody's words or end in them. */
const CLEAR = 5;

/**
 * Says a finished text: a whole one, one that a sentence with places was filled to, or several of them joined. One with
 * an unknown piece stays as it was, and so do the texts by which the app finds things.
 */
export function madeOf(english: OwnEnglish, word: Word) {
  const isKnown = (text: string, isPart: boolean) =>
    entryIn(english, text) !== undefined || (isPart && isOfApp(text));

  function told(text: string, isPart: boolean): string | undefined {
    // What was said in Japanese already has the same characters.
    if (!CHINESE.test(text) || detectLang(text) === 'ja') return text || undefined;
    if (isKnown(text, isPart)) return word(text);
    return text.length > LONGEST ? undefined : (filled(text) ?? joined(text, isPart));
  }

  function filled(text: string): string | undefined {
    for (const { source, names, own, pattern } of sentencesOf(english)) {
      const found = pattern.exec(text)?.slice(1);
      if (!found) continue;
      // A language may leave out what its sentence does without.
      const used = names.map((name) => word(source).includes(`{${name}}`));
      const values = found.map((value, at) => {
        return used[at] ? (told(value, true) ?? (own[at] ? value : undefined)) : '';
      });
      if (values.includes(undefined)) continue;
      return tpl(word, source, Object.fromEntries(names.map((name, at) => [name, values[at]!])));
    }
    return undefined;
  }

  function joined(text: string, isPart: boolean): string | undefined {
    const stop = word('。').trimEnd();
    if (text.indexOf('。') === text.length - 1) {
      const said = told(text.slice(0, -1), isPart);
      return said && said + stop;
    }
    const joint = JOINTS.find((one) => text.includes(one));
    if (!joint) return undefined;
    // A full stop belongs to its sentence, and only the gap stands between two.
    const [pieces, mark] =
      joint === '。'
        ? [text.match(/(?<![^。])[^。]*。|(?<![^。])[^。]+$/g)!, word(joint).slice(stop.length)]
        : [text.split(joint), word(joint)];
    const between = joint === '。' ? '' : joint;
    const said: string[] = [];
    for (let at = 0, count = 1; at < pieces.length; at += count) {
      const next = (length: number) => pieces.slice(at, at + length).join(between);
      // A piece may hold the mark itself.
      count = [3, 2].find((length) => isKnown(next(length), isPart)) ?? 1;
      const piece = told(next(count), isPart);
      if (!piece) return undefined;
      said.push(piece);
    }
    return said.join(mark);
  }

  /** With `isPart` also what the app would translate itself. */
  return (text: string, { isPart = false } = {}): string => {
    // By a single character of the glossary the app knows an element, an organ or a note.
    const isKey = !isPart && text.length === 1 && !!findTerm(text);
    return isKey ? text : (told(text, isPart) ?? text);
  };
}

type Sentence = {
  source: string;
  names: string[];
  /** The places that may hold anybody's words. */
  own: boolean[];
  length: number;
  pattern: RegExp;
};
const known = new WeakMap<OwnEnglish, Sentence[]>();

/** Those with places, the one that says most of itself first. */
function sentencesOf(english: OwnEnglish): Sentence[] {
  const found =
    known.get(english) ??
    Object.keys(english)
      .filter((source) => PLACE.test(source))
      // Where its own words come again in a value, the first place may reach further than to the first of them.
      .flatMap((source) => [sentenceOf(source, '+?'), sentenceOf(source, '+')])
      .sort((one, other) => other.length - one.length);
  known.set(english, found);
  return found;
}

const PLACE = /\{(\w+)\}/;
/** After a full stop a number begins what comes next. */
const VALUE = String.raw`(?:(?!。\d).)`;

function sentenceOf(source: string, often: '+' | '+?'): Sentence {
  // Every second piece is the name of a place.
  const pieces = source.split(PLACE);
  const pattern = pieces.map((piece, at) =>
    at % 2 ? `(${VALUE}${often})` : piece.replace(/[.*+?^$()|[\]\\]/g, '\\$&'),
  );
  const { length } = pieces.filter((_, at) => !(at % 2)).join('');
  const names = pieces.filter((_, at) => at % 2);
  return {
    source,
    names,
    own: names.map((_, at) => {
      const [before, after] = [pieces[2 * at], pieces[2 * at + 2]];
      const isLast = at === names.length - 1 && !after;
      return length >= CLEAR && (isLast || (before.endsWith('「') && after.startsWith('」')));
    }),
    length,
    pattern: new RegExp(`^${pattern.join('')}$`),
  };
}
