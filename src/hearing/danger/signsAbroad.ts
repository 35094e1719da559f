import { bare, orWithoutAccents, withoutAccents } from '../asTyped';
import type { WordName } from '../chinese/danger';

import { DANGER_ABROAD } from './dangerAbroad';
import {
  KINDS_ABROAD,
  type DangerAbroad,
  type DangerWords,
  type KindAbroad,
  type Signs,
} from './dangerWords';
import type { EmergencyKind } from './emergencyKinds';
import { SIGNS_IN_CORE_LANGUAGES } from './signsInCoreLanguages';

type Heard = {
  isVietnamese: boolean;
  harmless: RegExp;
  /** One way to say it is enough, with all that belongs to it. */
  ways: ReadonlyMap<KindAbroad, readonly (readonly RegExp[])[]>;
  words: DangerWords;
};

const WHOLE: Readonly<Record<string, DangerAbroad | undefined>> = DANGER_ABROAD;
const SIGNS: Readonly<Record<string, Partial<Signs> | undefined>> = SIGNS_IN_CORE_LANGUAGES;
const LANGUAGES = [...Object.keys(WHOLE), ...Object.keys(SIGNS)];

const LATIN = 'a-zßæœ';
/** What is left of a language's letters without accents. */
const LETTERS: Readonly<Record<string, string | undefined>> = {
  'vi-VN': 'a-z\u00e0-\u1ef9',
  'ko-KR': '가-힣',
  'ru-RU': 'а-я',
  'ar-SA': '\u0620-\u064a',
  'th-TH': '\u0e01-\u0e4e',
  'hi-IN': '\u0900-\u0963',
  'el-GR': 'α-ω',
};
const lettersOf = (language: string) => LETTERS[language] ?? LATIN;

/** Where words are written together a sign may stand within one. */
const WITHIN_WORDS: readonly string[] = ['ko-KR', 'th-TH', ...Object.keys(SIGNS_IN_CORE_LANGUAGES)];

/** What stands before a word: "and", "with" and "the" in Arabic, "j'arrive" as people type it, "digigit" from "gigit". */
const WRITTEN_TOGETHER: Readonly<Record<string, string | undefined>> = {
  'ar-SA': '[وفبلك]?(?:ال)?',
  'fr-FR': 'j?',
  'id-ID': '(?:di|ke|ter)?',
};

function patternOf(words: string, language: string, flags = ''): RegExp {
  const letter = `[${lettersOf(language)}]`;
  const whole = words.replaceAll('…', '.{0,24}?').replaceAll("'", "'?");
  if (language === 'vi-VN')
    return new RegExp(`(?<!${letter})(?:${orWithoutAccents(whole)})(?!${letter})`, `s${flags}`);
  const edge = `(?:(?<!${letter}|\\d)(?=${letter}|\\d)|(?<=${letter}|\\d)(?!${letter}|\\d))`;
  const spaced = language === 'ar-SA' ? whole.replace(/ (?![?*+{])/g, ' [وفبلك]?(?:ال)?') : whole;
  const plain = withoutAccents(spaced.replace(/[äöü]/g, '$&e?')).replaceAll('\\b', edge);
  const begin = `(?<!${letter})${WRITTEN_TOGETHER[language] ?? ''}`;
  return new RegExp(`${WITHIN_WORDS.includes(language) ? '' : begin}(?:${plain})`, `s${flags}`);
}

function heardIn(language: string): Heard {
  const { signs = SIGNS[language] ?? {}, words = {} } = WHOLE[language] ?? {};
  const { illnesses, notNow, harmless = '(?!)' } = signs;
  const notIll = illnesses && `(${notNow}).{0,40}?(${illnesses})|(${illnesses}).{0,40}?(${notNow})`;
  return {
    isVietnamese: language === 'vi-VN',
    harmless: patternOf([harmless, notIll].filter(Boolean).join('|'), language, 'g'),
    ways: new Map(
      KINDS_ABROAD.map((kind) => [
        kind,
        (signs[kind]?.split(' / ') ?? []).map((way) =>
          way.split(' & ').map((words) => patternOf(words, language)),
        ),
      ]),
    ),
    words,
  };
}

const made = new Map<string, Heard>();

/** In which languages a text can be written, by its letters. Their patterns are made when they are first needed. */
function languagesOf(text: string): readonly (readonly [string, Heard])[] {
  const letters = bare(text);
  return LANGUAGES.filter((language) => new RegExp(`[${lettersOf(language)}]`).test(letters)).map(
    (language) => {
      const heard = made.get(language) ?? heardIn(language);
      made.set(language, heard);
      return [language, heard] as const;
    },
  );
}

/** In small letters, without accents and without what is harmless: languages share many words, "stroke" and others. */
export const plainAbroad = (text: string): string =>
  languagesOf(text).reduce(
    (rest, [, { isVietnamese, harmless }]) => (isVietnamese ? rest : rest.replace(harmless, ' ')),
    bare(text),
  );

const vietnameseOf = (text: string, { harmless }: Heard) =>
  text.toLowerCase().normalize('NFC').replace(harmless, ' ');

/** What a text tells of that is neither Chinese nor English. */
export function dangerAbroad(text: string): EmergencyKind | undefined {
  const plain = plainAbroad(text);
  const heard = languagesOf(text).map(([, language]) => ({
    said: language.isVietnamese ? vietnameseOf(text, language) : plain,
    ways: language.ways,
  }));
  return KINDS_ABROAD.find((kind) =>
    heard.some(({ said, ways }) => ways.get(kind)?.some((way) => way.every((words) => words.test(said)))),
  );
}

/** What somebody says, clause by clause, with an ear for the words of a language. */
export type SaidAbroad = {
  clauses: readonly string[];
  hears: (name: WordName, clause: string) => boolean;
};

const CLAUSES = /[!?;,\n؟،؛]+|\.(?!\d)/;

const ears = new Map<string, RegExp>();
const earFor = (name: WordName, language: string, words: string): RegExp => {
  const key = `${language} ${name}`;
  const ear = ears.get(key) ?? patternOf(words, language);
  ears.set(key, ear);
  return ear;
};

/** For every language that a text can be written in. */
export function saidAbroad(text: string): readonly SaidAbroad[] {
  const plain = plainAbroad(text);
  return languagesOf(text)
    .filter(([language]) => language in WHOLE)
    .map(([language, heard]) => ({
      clauses: (heard.isVietnamese ? vietnameseOf(text, heard) : plain).split(CLAUSES),
      hears: (name, clause) => {
        const words = heard.words[name];
        return !!words && earFor(name, language, words).test(clause);
      },
    }));
}
