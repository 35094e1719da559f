import { plainNumber } from '@/core/form/plainNumber';
import type { WholeLanguage } from '@/i18n/languages';

import { ARABIC_WISHES } from '../arabic/wishes';
import { asTyped, typedWords } from '../asTyped';
import { ENGLISH_WISHES } from '../english/wishes';
import { FRENCH_WISHES } from '../french/wishes';
import { GERMAN_WISHES } from '../german/wishes';
import { INDONESIAN_WISHES } from '../indonesian/wishes';
import { JAPANESE_WISHES } from '../japanese/wishes';
import { KOREAN_WISHES } from '../korean/wishes';
import { PORTUGUESE_WISHES } from '../portuguese/wishes';
import { RUSSIAN_WISHES } from '../russian/wishes';
import { SPANISH_WISHES } from '../spanish/wishes';
import { THAI_WISHES } from '../thai/wishes';
import { VIETNAMESE_WISHES } from '../vietnamese/wishes';

import type { WishMatter, WishWords } from './wishWords';

/** Chinese has its own rule in `detectPlanIntent`. */
const WISHES: Readonly<Record<'en-US' | WholeLanguage, WishWords>> = {
  'en-US': ENGLISH_WISHES,
  'de-DE': GERMAN_WISHES,
  'fr-FR': FRENCH_WISHES,
  'es-ES': SPANISH_WISHES,
  'pt-PT': PORTUGUESE_WISHES,
  'ru-RU': RUSSIAN_WISHES,
  'ar-SA': ARABIC_WISHES,
  'ja-JP': JAPANESE_WISHES,
  'ko-KR': KOREAN_WISHES,
  'th-TH': THAI_WISHES,
  'vi-VN': VIETNAMESE_WISHES,
  'id-ID': INDONESIAN_WISHES,
};

/** Less or more than the plan before. */
export type Pace = -1 | 0 | 1;

type WishListener = {
  /** Whether a part of a sentence asks for a plan. */
  asks: (part: string) => boolean;
  /** How long a plan is to be of which it speaks. */
  daysIn: (part: string) => number | undefined;
  mattersIn: (text: string) => WishMatter[];
  paceIn: (text: string) => Pace;
};

const UNIT_DAYS = [1, 7, 30];
/** "7月3日" and "1.5" count no days. */
const NUMBER = '(?<![\\d.:/月])\\d{1,3}[ -]?';
/** In letters, between what is to be made and for how many days. */
const NEAR = '.{0,12}?';

function listenerTo({ writing, units, lengths, matters, ...words }: WishWords): WishListener {
  const sourceOf = (pattern: string) => typedWords(pattern, writing).source;
  const hears = (pattern: string) => {
    const told = typedWords(pattern, writing);
    return (part: string) => told.test(asTyped(part, writing));
  };
  const [makes, wants, plan] = [words.makes, words.wants, words.plan].map(hears);
  const [wonders, isElsewhere, isTreatment] = [words.wonders, words.elsewhere, words.treatment].map(hears);
  const [isGentler, isHarder] = [words.gentler, words.harder].map(hears);
  const about = Object.entries(matters).map(([matter, told]) => [matter as WishMatter, hears(told)] as const);

  const spans = [
    ...units.map((unit, place) => [NUMBER + sourceOf(unit), UNIT_DAYS[place]] as const),
    // The longest first: in Arabic two weeks begin like one.
    ...Object.entries(lengths)
      .reverse()
      .map(([days, told]) => [sourceOf(told), Number(days)] as const),
  ];
  const lengthsTold = spans.map(([told, days]) => [new RegExp(told, 'u'), days] as const);
  const length = `(?:${spans.map(([told]) => told).join('|')})`;
  const making = sourceOf(words.makes);
  const makesDays = new RegExp(`${making}${NEAR}${length}|${length}${NEAR}${making}`, 'u');

  const mattersIn = (text: string) => about.flatMap(([matter, isTold]) => (isTold(text) ? [matter] : []));
  const isForDays = (part: string) => makesDays.test(asTyped(part, writing));

  function daysIn(part: string): number | undefined {
    if (!plan(part) && !isForDays(part)) return undefined;
    for (const [told, days] of lengthsTold) {
      const found = told.exec(asTyped(part, writing))?.[0];
      if (found) return days * Number(/\d+/.exec(found)?.[0] ?? 1);
    }
    return undefined;
  }

  return {
    asks: (part) =>
      ((plan(part) && (makes(part) || wants(part))) || isForDays(part)) &&
      !wonders(part) &&
      !isTreatment(part) &&
      (!isElsewhere(part) || mattersIn(part).length > 0),
    daysIn,
    mattersIn,
    paceIn: (text) => (isGentler(text) ? -1 : isHarder(text) ? 1 : 0),
  };
}

let made: readonly WishListener[] | undefined;
/** Patterns are made when they are first asked for: the app starts without them. */
const listeners = () => (made ??= Object.values(WISHES).map(listenerTo));

const partsOf = (text: string) =>
  plainNumber(text)
    .split(/[.،、;!?؟；！？\n]+/)
    .flatMap((part) => part.trim() || []);

const firstOf = <Found>(text: string, find: (listener: WishListener, part: string) => Found | undefined) => {
  for (const part of partsOf(text)) {
    for (const listener of listeners()) {
      const found = find(listener, part);
      if (found) return found;
    }
  }
  return undefined;
};

/** Whether somebody asks for a plan in any other language than Chinese. */
export const asksForPlanAbroad = (text: string): boolean =>
  firstOf(text, ({ asks }, part) => asks(part)) ?? false;

/** How long it is to be. Days of an illness stand in another part of what is said. */
export const planDaysAbroad = (text: string): number | undefined =>
  firstOf(text, ({ daysIn }, part) => daysIn(part));

/** What a wish is about. */
export function matterAbroad(text: string): WishMatter | undefined {
  const heard = listeners().flatMap(({ mattersIn }) => mattersIn(text));
  return (['sleep', 'food', 'mood', 'movement'] as const).find((matter) => heard.includes(matter));
}

export const paceAbroad = (text: string): Pace => firstOf(text, ({ paceIn }, part) => paceIn(part)) ?? 0;
