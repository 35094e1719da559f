import type { EmergencyKind } from './emergencyKinds';
import { SIGNS_IN_CORE_LANGUAGES } from './signsInCoreLanguages';
import { KINDS_ABROAD, SIGNS_IN_TEN_LANGUAGES, type KindAbroad, type Signs } from './signsInTenLanguages';

const BARE: Readonly<Record<string, string>> = {
  ...{ ı: 'i', ł: 'l', đ: 'd', ø: 'o', '’': "'" },
  ...{ ى: 'ي', ة: 'ه' },
};

/** Also Arabic has signs above and below its letters. */
const withoutAccents = (text: string): string =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f\u064b-\u0655\u0640]/g, '')
    .replace(/[ıłđø’ىة]/g, (letter) => BARE[letter])
    .normalize('NFC');

/** Without accents, as people type in a hurry. */
export const bare = (text: string): string => withoutAccents(text.toLowerCase());

/**
 * Vietnamese tells its words apart by accents: "bất tỉnh" is unconscious, "bật tính năng" turns something on. In a hurry
 * an accent is left out; with another one it is another word.
 */
export const orWithoutAccents = (words: string): string =>
  words.replace(/[^\0-\x7f]/g, (letter) => {
    const withoutTone = letter.normalize('NFD').replace(/[\u0300\u0301\u0303\u0309\u0323]/g, '');
    return `[${letter}${withoutTone.normalize('NFC')}${bare(letter)}]`;
  });

type Heard = {
  isVietnamese: boolean;
  harmless: RegExp;
  /** One way to say it is enough, with all that belongs to it. */
  ways: ReadonlyMap<KindAbroad, readonly (readonly RegExp[])[]>;
};

/** Where words are written together a sign may stand within one. */
const WITHIN_WORDS: readonly string[] = ['ko-KR', 'th-TH', ...Object.keys(SIGNS_IN_CORE_LANGUAGES)];
const LETTER = '[\\p{L}\\p{M}\\d]';
const EDGE = `(?:(?<!${LETTER})(?=${LETTER})|(?<=${LETTER})(?!${LETTER}))`;

function patternOf(words: string, language: string, flags = ''): RegExp {
  const whole = words.replaceAll('…', '.{0,24}?');
  if (language === 'vi-VN')
    return new RegExp(`(?<!\\p{L})(?:${orWithoutAccents(whole)})(?!\\p{L})`, `su${flags}`);
  const plain = withoutAccents(whole.replace(/[äöü]/g, '$&e?')).replaceAll('\\b', EDGE);
  // In Arabic "and", "with" and "the" are written together with the next word.
  const begin = language === 'ar-SA' ? '(?<!\\p{L})[وفبلك]?(?:ال)?' : '(?<!\\p{L})';
  return new RegExp(`${WITHIN_WORDS.includes(language) ? '' : begin}(?:${plain})`, `su${flags}`);
}

function heardIn(language: string, signs: Partial<Signs>): Heard {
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
  };
}

let made: readonly Heard[] | undefined;
/** The patterns are made when somebody first writes neither Chinese nor Japanese. */
const heardAbroad = () =>
  (made ??= Object.entries<Partial<Signs>>({ ...SIGNS_IN_TEN_LANGUAGES, ...SIGNS_IN_CORE_LANGUAGES }).map(
    ([language, signs]) => heardIn(language, signs),
  ));

/** In small letters, without accents and without what is harmless: languages share many words, "stroke" and others. */
export const plainAbroad = (text: string): string =>
  heardAbroad().reduce(
    (rest, { isVietnamese, harmless }) => (isVietnamese ? rest : rest.replace(harmless, ' ')),
    bare(text),
  );

/** What a text tells of that is neither Chinese nor English. */
export function dangerAbroad(text: string): EmergencyKind | undefined {
  const plain = plainAbroad(text);
  const heard = heardAbroad().map(({ isVietnamese, harmless, ways }) => ({
    said: isVietnamese ? text.toLowerCase().normalize('NFC').replace(harmless, ' ') : plain,
    ways,
  }));
  return KINDS_ABROAD.find((kind) =>
    heard.some(({ said, ways }) => ways.get(kind)?.some((way) => way.every((words) => words.test(said)))),
  );
}
