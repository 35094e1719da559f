import { asTyped, typedWords, type Writing } from '../asTyped';
import type { WordName } from '../chinese/danger';
import { inSimplified, shortened } from '../chinese/inSimplified';
import { withDigits } from '../chinese/withDigits';
import { isJapanese } from '../japanese/isJapanese';
import { likeliestOf } from '../likeliestOf';
import { OTHER_WORDS } from '../others/danger';
import { otherLanguagesOf } from '../others/otherLanguagesOf';
import { remembered } from '../remembered';

import { DANGER_IN_EACH } from './dangerInEach';
import { EVERYDAY_IN_EACH } from './everydayInEach';
import type { EverydayName } from './everydayWords';

const CLAUSE_END = /[!?;,\n؟،؛。！？；，、]+|\.(?!\d)/;
export const clausesOf = (text: string): string[] =>
  text.split(CLAUSE_END).filter((clause) => /\p{L}/u.test(clause));

/** The words that one language finds in a clause. */
type Ear<Name> = (clause: string) => readonly Name[];

/** In signs. Whoever asks whether somebody is in danger hears the same sentence several times, each with hundreds of patterns. */
const REMEMBERED = 10_000;

function earFor<Name extends string>(words: Partial<Record<Name, string>>, writing: Writing): Ear<Name> {
  const told = Object.entries<string | undefined>(words).map(
    ([name, pattern = '']) =>
      [name as Name, typedWords(pattern.replaceAll('…', '.{0,24}?'), writing)] as const,
  );
  return remembered((clause) => told.flatMap(([name, pattern]) => (pattern.test(clause) ? [name] : [])), {
    mostSigns: REMEMBERED,
  });
}

const HAN_OR_KANA = /[\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}]/u;

const ears = new Map<object, Ear<string>>();
/** Patterns are made when a text of their letters comes. */
function earOf<Name extends string>(words: Partial<Record<Name, string>>, writing: Writing): Ear<Name> {
  const known = ears.get(words) ?? earFor(words, writing);
  ears.set(words, known);
  return known as Ear<Name>;
}

type Language = keyof typeof DANGER_IN_EACH;

/** A text as each of its likeliest languages is to hear it. */
function heardAs(text: string): readonly (readonly [Language, said: string])[] {
  if (isJapanese(text)) return [['ja-JP', text.normalize('NFKC').toLowerCase()]];
  if (/\p{Script=Han}/u.test(text)) return [['zh-CN', withDigits(inSimplified(text))]];
  const said = shortened(text);
  return likeliestOf(said).map((language) => [language, asTyped(said, DANGER_IN_EACH[language].writing)]);
}

/** What the language finds that finds most. */
type Heard<Name> = readonly (readonly Name[])[];
const mostOf = <Name>(found: readonly Heard<Name>[]): Heard<Name> =>
  found.reduce((most, words) => (words.flat().length > most.flat().length ? words : most), []);

/** Whom or what part of them it is about, how much and since when. */
const TELLS_NOTHING_ALONE: readonly WordName[] = [
  ...(['child', 'baby', 'old', 'attacker', 'tender', 'everyday', 'mild', 'usually', 'asksAround'] as const),
  ...(['head', 'face', 'eye', 'neck', 'limb', 'finger', 'back', 'many', 'openWound', 'entersEye'] as const),
  ...(['takes', 'longTime', 'effort', 'stress', 'enjoys', 'device', 'gadget', 'period'] as const),
  ...(['deep', 'sudden', 'severe', 'oneSide', 'allOver', 'thinner'] as const),
];
export const tellsAlone = (word: WordName): boolean => !TELLS_NOTHING_ALONE.includes(word);

/** One pattern tells of both. */
const NEWBORN_WITH_FEVER: readonly WordName[] = ['baby', 'underThreeMonths', 'fever'];

/** What was so long ago, or is asked about ahead, is no danger of these. */
const ILLNESSES: readonly WordName[] = ['heartAttack', 'strokeName', 'seizure', 'poisoned'];

/**
 * What a text tells in a language that has only the heart of the app: its own clearest words. Nobody has learned its
 * letters, and the words of other languages mean something else in it.
 */
export const heardByCore = remembered(
  (text: string): { words?: Heard<WordName> } => {
    if (HAN_OR_KANA.test(text)) return {};
    const { languages, isSure } = otherLanguagesOf(text);
    const clauses = clausesOf(asTyped(text, 'together'));
    const words = mostOf(
      languages.map((language) => {
        const heard = clauses.map(earOf<WordName>(OTHER_WORDS[language], 'together'));
        const isPast = heard.flat().includes('recovered');
        return heard.map((clause) =>
          clause
            .flatMap((word) => (word === 'underThreeMonths' ? NEWBORN_WITH_FEVER : [word]))
            .filter((word) => word !== 'recovered' && !(isPast && ILLNESSES.includes(word))),
        );
      }),
    );
    const telling = (heard: Heard<WordName>) => heard.flat().filter(tellsAlone).length;
    return isSure || telling(words) > telling(wordsOfWhole(text)) ? { words } : {};
  },
  { mostSigns: REMEMBERED },
);

const denials = new Map<Language, RegExp>();
/** "No chest pain" tells of no pain. */
function leaveOutDenied(said: string, language: Language): string {
  const { writing } = DANGER_IN_EACH[language];
  const denied = denials.get(language) ?? typedWords(EVERYDAY_IN_EACH[language].denies, writing, 'g');
  denials.set(language, denied);
  return said.replace(denied, ' ');
}

/** What is left of a sentence in Chinese characters: "没吐，越来越困" tells that somebody gets sleepier. */
export const withoutDenied = (text: string): string =>
  /\p{Script=Han}/u.test(text) && !isJapanese(text) ? leaveOutDenied(inSimplified(text), 'zh-CN') : text;

/** The same in the languages that have the whole app. */
const wordsOfWhole = (text: string): Heard<WordName> =>
  mostOf(
    heardAs(text).map(([language, said]) => {
      const { words, writing } = DANGER_IN_EACH[language];
      const ear = earOf(words, writing);
      return clausesOf(said).map((clause) => ear(leaveOutDenied(clause, language)));
    }),
  );

/** Which words of danger a text has, clause by clause. */
export const wordsHeard = (text: string): Heard<WordName> => heardByCore(text).words ?? wordsOfWhole(text);

/** And which of everyday life. */
export const everydayHeard = (text: string): Heard<EverydayName> =>
  heardByCore(text).words
    ? []
    : mostOf(
        heardAs(text).map(([language, said]) =>
          clausesOf(said).map(earOf(EVERYDAY_IN_EACH[language], DANGER_IN_EACH[language].writing)),
        ),
      );

/** "没吐" and "没有糖尿病" deny a sign and tell of no other. */
export const isMereDenial = (text: string): boolean =>
  everydayHeard(text).flat().includes('denies') && !wordsHeard(text).flat().length;
