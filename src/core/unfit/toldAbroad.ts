import { bare } from '../emergency/asTyped';
import { isJapanese } from '../emergency/japaneseSigns';
import { allMatches } from '../language/allMatches';

import { listenerTo, type ToldAbroad, type TongueListener } from './tongueListener';
import { ARABIC } from './tongues/arabic';
import { ENGLISH } from './tongues/english';
import { FRENCH } from './tongues/french';
import { GERMAN } from './tongues/german';
import { INDONESIAN } from './tongues/indonesian';
import { JAPANESE } from './tongues/japanese';
import { KOREAN } from './tongues/korean';
import { PORTUGUESE } from './tongues/portuguese';
import { RUSSIAN } from './tongues/russian';
import { SPANISH } from './tongues/spanish';
import { THAI } from './tongues/thai';
import type { Tongue } from './tongues/tongue';
import { VIETNAMESE } from './tongues/vietnamese';

const isLatin = (text: string) => /\p{Script=Latin}{2}/u.test(text);

/** Each with the texts that can be of it. */
const TONGUES = {
  en: [ENGLISH, isLatin],
  de: [GERMAN, isLatin],
  fr: [FRENCH, isLatin],
  es: [SPANISH, isLatin],
  pt: [PORTUGUESE, isLatin],
  id: [INDONESIAN, isLatin],
  vi: [VIETNAMESE, isLatin],
  ru: [RUSSIAN, (text) => /\p{Script=Cyrillic}/u.test(text)],
  ar: [ARABIC, (text) => /\p{Script=Arabic}/u.test(text)],
  th: [THAI, (text) => /\p{Script=Thai}/u.test(text)],
  ko: [KOREAN, (text) => /\p{Script=Hangul}/u.test(text)],
  ja: [JAPANESE, isJapanese],
} as const satisfies Readonly<Record<string, readonly [Tongue, isOfIt: (text: string) => boolean]>>;

export type TongueName = keyof typeof TONGUES;

const SENTENCE = /[.;!?。；！？\n]/;

const together = (all: readonly ToldAbroad[]): ToldAbroad => ({
  grounds: [...new Set(all.flatMap(({ grounds }) => grounds))],
  foods: [...new Set(all.flatMap(({ foods }) => foods))],
  unknown: [...new Set(all.flatMap(({ unknown }) => unknown))],
});

const listeners = new Map<Tongue, TongueListener>();
/** Patterns are made when a text of their language comes. */
function listenerOf(tongue: Tongue): TongueListener {
  const known = listeners.get(tongue) ?? listenerTo(tongue);
  listeners.set(tongue, known);
  return known;
}

const namesOf = (text: string) =>
  (Object.keys(TONGUES) as TongueName[]).filter((name) => TONGUES[name][1](text));

const listenersTo = (text: string): TongueListener[] =>
  namesOf(text).map((name) => listenerOf(TONGUES[name][0]));

/** Languages of one alphabet have words in common that mean something else: the likeliest alone are heard. */
export function likeliestTongues(sentence: string): TongueName[] {
  const all = namesOf(sentence).map((name) => ({
    name,
    small: listenerOf(TONGUES[name][0]).smallIn(sentence),
  }));
  const most = Math.max(...all.map(({ small }) => small));
  return all.flatMap(({ name, small }) => (small === most ? [name] : []));
}

function hearsIn(sentence: string): ToldAbroad {
  const likeliest = likeliestTongues(sentence).map((name) => listenerOf(TONGUES[name][0]));
  const heard = together(likeliest.map(({ hears }) => hears(sentence)));
  const isOther = (name: string) => likeliest.some(({ isNoFood }) => isNoFood(name));
  const unknown = heard.unknown.filter((name) => !isOther(name)).map((name) => asWritten(name, sentence));
  return { ...heard, unknown };
}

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
        return { foods: listenerOf(JAPANESE).foodsCalled(name), grounds: [], unknown: [] };
      const all = listenersTo(name);
      const foods = all.flatMap(({ foodsIn }) => foodsIn(name));
      const isKnown = foods.length > 0 || NOTHING.test(name) || all.some(({ isNoFood }) => isNoFood(name));
      return { foods, grounds: [], unknown: isKnown ? [] : [name] };
    }),
  );
}

/** What people say of themselves in any other language than Chinese; `lists` are of what they avoid. */
export const toldAbroad = (text: string, lists: readonly string[] = []): ToldAbroad =>
  together([
    ...text.split(SENTENCE).map(hearsIn),
    ...lists.map(heardInList),
    ...allMatches(text, ARCHIVE).map(({ groups: { allergy, avoided = '' } = {} }) =>
      allergy ? heardInList(allergy) : { ...heardInList(avoided), unknown: [] },
    ),
  ]);
