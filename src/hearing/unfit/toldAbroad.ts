import { allMatches } from '@/i18n/allMatches';

import { ARABIC_UNFIT } from '../arabic/unfit';
import { bare } from '../asTyped';
import { ENGLISH_UNFIT } from '../english/unfit';
import { FRENCH_UNFIT } from '../french/unfit';
import { GERMAN_UNFIT } from '../german/unfit';
import { INDONESIAN_UNFIT } from '../indonesian/unfit';
import { JAPANESE_UNFIT } from '../japanese/unfit';
import { KOREAN_UNFIT } from '../korean/unfit';
import { likeliestOf, writtenIn, type HeardLanguage } from '../likeliestOf';
import { PORTUGUESE_UNFIT } from '../portuguese/unfit';
import { remembered } from '../remembered';
import { RUSSIAN_UNFIT } from '../russian/unfit';
import { SPANISH_UNFIT } from '../spanish/unfit';
import { THAI_UNFIT } from '../thai/unfit';
import { VIETNAMESE_UNFIT } from '../vietnamese/unfit';

import { listenerTo, type ToldAbroad, type TongueListener } from './tongueListener';
import type { CommonFood, UnfitWords } from './unfitWords';

const TONGUES: Readonly<Record<HeardLanguage, UnfitWords>> = {
  'en-US': ENGLISH_UNFIT,
  'de-DE': GERMAN_UNFIT,
  'fr-FR': FRENCH_UNFIT,
  'es-ES': SPANISH_UNFIT,
  'pt-PT': PORTUGUESE_UNFIT,
  'id-ID': INDONESIAN_UNFIT,
  'vi-VN': VIETNAMESE_UNFIT,
  'ru-RU': RUSSIAN_UNFIT,
  'ar-SA': ARABIC_UNFIT,
  'th-TH': THAI_UNFIT,
  'ko-KR': KOREAN_UNFIT,
  'ja-JP': JAPANESE_UNFIT,
};

const SENTENCE = /[.;!?。；！？\n]/;

const together = (all: readonly ToldAbroad[]): ToldAbroad => ({
  grounds: [...new Set(all.flatMap(({ grounds }) => grounds))],
  foods: [...new Set(all.flatMap(({ foods }) => foods))],
  unknown: [...new Set(all.flatMap(({ unknown }) => unknown))],
});

const listeners = new Map<UnfitWords, TongueListener>();
/** Patterns are made when a text of their language comes. */
function listenerOf(tongue: UnfitWords): TongueListener {
  const known = listeners.get(tongue) ?? listenerTo(tongue);
  listeners.set(tongue, known);
  return known;
}

const listenersTo = (languages: readonly HeardLanguage[]): TongueListener[] =>
  languages.map((language) => listenerOf(TONGUES[language]));

/** An answer asks the same sentence for several things. */
const hearsIn = remembered(
  (sentence): ToldAbroad => {
    const likeliest = listenersTo(likeliestOf(sentence));
    const heard = together(likeliest.map(({ hears }) => hears(sentence)));
    const isOther = (name: string) => likeliest.some(({ isNoFood }) => isNoFood(name));
    const unknown = heard.unknown.filter((name) => !isOther(name)).map((name) => asWritten(name, sentence));
    return { ...heard, unknown };
  },
  { mostSigns: 10_000 },
);

/** With its accents and capitals. */
function asWritten(name: string, sentence: string): string {
  const plain = bare(sentence);
  const at = plain.length === sentence.length ? plain.indexOf(bare(name)) : -1;
  return at < 0 ? name : sentence.slice(at, at + name.length);
}

/** How the archive notes an allergy and what somebody does not eat. The names are in their own words. */
const ARCHIVE = /(?<=^|；)(?:(?<allergy>[^；]{1,80})过敏|忌口：(?<avoided>[^；]+))(?=；|$)/g;
const IS_CHINESE = /^[\p{Script=Han}\s、，；]*$/u;
const NOTHING =
  /^(no|kein|nicht|aucun|rien|pas|sans|sin|ning|nada|sem|nenhum|n[aã]o|нет|لا|ไม่|không|tidak|없|なし|無し|特に)/i;

function heardInList(names: string): ToldAbroad {
  const items = names.split(/[,،、，/+&;\n]/).flatMap((name) => name.trim() || []);
  return together(
    items.map((name) => {
      // Some Japanese names look like Chinese ones: "牛乳".
      if (IS_CHINESE.test(name))
        return { foods: listenerOf(JAPANESE_UNFIT).foodsCalled(name), grounds: [], unknown: [] };
      const all = listenersTo(writtenIn(name));
      const foods = all.flatMap(({ foodsIn }) => foodsIn(name));
      const isKnown = foods.length > 0 || NOTHING.test(name) || all.some(({ isNoFood }) => isNoFood(name));
      return { foods, grounds: [], unknown: isKnown ? [] : [name] };
    }),
  );
}

/** What people say of themselves in any other language than Chinese. */
export const toldAbroad = (text: string): ToldAbroad =>
  together([
    ...text.split(SENTENCE).map(hearsIn),
    ...allMatches(text, ARCHIVE).map(({ groups: { allergy, avoided = '' } = {} }) =>
      allergy ? heardInList(allergy) : { ...heardInList(avoided), unknown: [] },
    ),
  ]);

/** The foods that a text in any other language than Chinese names, whatever it says of them. */
export const foodsNamedAbroad = (text: string): CommonFood[] => [
  ...new Set(listenersTo(likeliestOf(text)).flatMap(({ foodsIn }) => foodsIn(text))),
];
