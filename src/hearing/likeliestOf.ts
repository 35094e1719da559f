import { WHOLE_LANGUAGES, type WholeLanguage } from '@/i18n/languages';

import { bare } from './asTyped';
import { isJapanese } from './japanese/isJapanese';

export type HeardLanguage = 'en-US' | WholeLanguage;

/** By these the languages of one alphabet are told apart. */
const SMALL_WORDS = {
  'en-US':
    "i i'm am my have has the to and a is not with for of me don't can't eat no on was when make makes came you it's is are please this how do in at we he she his her what can will",
  'de-DE':
    'ich und bin habe hab kein keine keinen nicht der die das mein meine mit seit ein eine für gegen wir bitte ohne zu im am auf esse mir ist mich du es wie was wir bin er sie hat einen einem einer den beim oder',
  'fr-FR':
    "je j'ai j' suis n'ai mon ma mes de du des et le la les pas un une au aux à ne sans on mange avec pour est en moi me n'a c'est qui que il elle ce ne sa ses son dans se",
  'es-ES':
    'soy tengo estoy el la los las de y no mi un una me con por al del en como sin quiero ni muy me mi mí es está se lo nadie que ha le llama a',
  'pt-PT':
    'sou tenho estou o a os as não nao meu minha um uma com e de do da ao à às no na nas como sem quero nem há muito fui mim me é está ele ela que ninguém eu',
  'id-ID':
    'saya aku tidak gak nggak dan yang punya sedang di ini baru untuk dengan tanpa lagi sakit minum makan ada dari mau ingin bisa di kamu itu',
  'vi-VN':
    'tôi toi bị bi không khong có co đang dang và va em của cua ăn an uống uong cho mình minh thuốc thuoc đau dau con muốn muon là thì mới rồi hay mình ai làm được cái',
} satisfies Partial<Record<HeardLanguage, string>>;

const LETTERS: Readonly<Partial<Record<HeardLanguage, RegExp>>> = {
  'ru-RU': /\p{Script=Cyrillic}/u,
  'ar-SA': /\p{Script=Arabic}/u,
  'th-TH': /\p{Script=Thai}/u,
  'ko-KR': /\p{Script=Hangul}/u,
};
/** Letters with two signs, which only it has. */
const OF_VIETNAMESE = /[\u1ea0-\u1ef9ơư]/i;
const LATIN = /\p{Script=Latin}{2}/u;

/** The languages in whose letters a text is written. Chinese has rules of its own. */
export const writtenIn = (text: string): readonly HeardLanguage[] =>
  (['en-US', ...WHOLE_LANGUAGES] as const).filter((language) =>
    language === 'ja-JP' ? isJapanese(text) : (LETTERS[language] ?? LATIN).test(text),
  );

let small: ReadonlyMap<HeardLanguage, ReadonlySet<string>> | undefined;

function smallWordsIn(text: string, languages: readonly HeardLanguage[]): number[] {
  small ??= new Map(
    Object.entries(SMALL_WORDS).map(([language, words]) => [
      language as HeardLanguage,
      new Set(bare(words).split(' ')),
    ]),
  );
  const said = bare(text).match(/[\p{L}']+/gu) ?? [];
  return languages.map((language) => said.filter((word) => small!.get(language)?.has(word)).length);
}

/** How many small words of a text the likeliest language has. */
export const mostSmallWords = (text: string): number => Math.max(0, ...smallWordsIn(text, writtenIn(text)));

/** Languages of one alphabet have words in common that mean something else: the likeliest alone are heard. */
export function likeliestOf(text: string): readonly HeardLanguage[] {
  const languages = writtenIn(text);
  if (languages.length < 2) return languages;
  if (OF_VIETNAMESE.test(text.normalize('NFC'))) return ['vi-VN'];
  const found = smallWordsIn(text, languages);
  const most = Math.max(...found);
  // One small word may be of another language.
  return most < 2 ? languages : languages.filter((_, at) => found[at] === most);
}
