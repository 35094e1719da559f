import { asLength } from '@/almanac/clock';
import { plainDigits } from '@/core/form/plainNumber';
import type { WholeLanguage } from '@/i18n/languages';

import { ARABIC_REMINDERS } from '../arabic/reminders';
import { asTyped, typedWords } from '../asTyped';
import { ENGLISH_REMINDER_WISH } from '../english/reminders';
import { FRENCH_REMINDERS } from '../french/reminders';
import { GERMAN_REMINDERS } from '../german/reminders';
import { INDONESIAN_REMINDERS } from '../indonesian/reminders';
import { JAPANESE_REMINDERS } from '../japanese/reminders';
import { KOREAN_REMINDERS } from '../korean/reminders';
import { PORTUGUESE_REMINDERS } from '../portuguese/reminders';
import { RUSSIAN_REMINDERS } from '../russian/reminders';
import { SPANISH_REMINDERS } from '../spanish/reminders';
import { THAI_REMINDERS } from '../thai/reminders';
import { VIETNAMESE_REMINDERS } from '../vietnamese/reminders';

import type { ReminderWords } from './reminderWords';

/** Chinese and English tell their times in more ways: `spokenTimes` knows them. */
const REMINDERS: Readonly<Record<WholeLanguage, ReminderWords>> = {
  'de-DE': GERMAN_REMINDERS,
  'fr-FR': FRENCH_REMINDERS,
  'es-ES': SPANISH_REMINDERS,
  'pt-PT': PORTUGUESE_REMINDERS,
  'ru-RU': RUSSIAN_REMINDERS,
  'ar-SA': ARABIC_REMINDERS,
  'ja-JP': JAPANESE_REMINDERS,
  'ko-KR': KOREAN_REMINDERS,
  'th-TH': THAI_REMINDERS,
  'vi-VN': VIETNAMESE_REMINDERS,
  'id-ID': INDONESIAN_REMINDERS,
};

const WISH = new RegExp(
  [ENGLISH_REMINDER_WISH, ...Object.values(REMINDERS).map(({ wish }) => wish)].join('|'),
  'i',
);

/** Whether somebody asks to be reminded, in any language but Chinese. */
export const asksToBeReminded = (text: string): boolean => WISH.test(text);

/** Where a word begins that is written with blanks around it. */
const BEGIN = '(?<![a-zà-ɏа-яё])';
const NEVER = '(?!)';

function listener({
  writing,
  before,
  unit,
  half = NEVER,
  after = NEVER,
  ofNight = NEVER,
  ...words
}: ReminderWords) {
  const part = `(?:${words.early}|${words.late})`;
  const hour = `${before}(?<!\\d)(\\d{1,2})(?:[:.](\\d{2}))?\\s?(?:${unit})`;
  const rest = `\\s?(?:(?<=\\p{L}\\.?\\s?)(\\d{2})(?!\\d)(?:분|นาที)?|(${half}))?\\s?(?:${after})?`;
  const wordsOf = (pattern: string) => new RegExp(`${BEGIN}(?:${pattern})`, 'iu');
  const notDaily = typedWords(words.notDaily, writing);
  return {
    clock: new RegExp(`(?:${BEGIN}${part}[ ,]*)?${hour}${rest}(?:[ ,]*${part})?`, 'giu'),
    ofNight: wordsOf(ofNight),
    early: wordsOf(words.early),
    late: wordsOf(words.late),
    daily: wordsOf(words.daily),
    isNotDaily: (text: string) => notDaily.test(asTyped(text, writing)),
    asking: new RegExp(`${BEGIN}(?:${words.asks}|${words.daily})`, 'giu'),
  };
}

type Listener = ReturnType<typeof listener>;

let listeners: readonly Listener[] | undefined;

const ALL_DAY = 24;
const HALF_DAY = 12;
const EVENING = 18;

/** "abends um 8 Uhr" becomes "20:00", as does "8 Uhr" where the sentence speaks of evenings alone. */
function withOwnClocks(text: string, { clock, early, late, ofNight }: Listener): string {
  const isOfEvenings = late.test(text) && !early.test(text);
  return text.replace(clock, (said: string, ...found: (string | undefined)[]) => {
    const [figure, minutes, more, half] = found;
    const hour = Number(figure) + (ofNight.test(said) ? EVENING : 0);
    const minute = half ? 30 : Number(minutes ?? more ?? 0);
    if (hour > ALL_DAY || minute > 59) return said;
    const isLate = late.test(said) || (isOfEvenings && !early.test(said));
    const whole = isLate && hour <= HALF_DAY ? (hour % HALF_DAY) + (hour < HALF_DAY ? HALF_DAY : 0) : hour;
    return ` ${asLength((whole % ALL_DAY) * 60 + minute)} `;
  });
}

const heardIn = (text: string): readonly Listener[] =>
  (listeners ??= Object.values(REMINDERS).map(listener)).filter(
    ({ clock, daily }) => text.search(clock) >= 0 || daily.test(text),
  );

/** Hours as other languages tell them, in figures that everybody reads. */
export function withClocksAbroad(spoken: string): string {
  const text = plainDigits(spoken);
  const heard = heardIn(text);
  return heard.length ? heard.reduce(withOwnClocks, text) : spoken;
}

/** Whether something is due every day, as other languages say it; undefined where none of them is heard. */
export function isDailyAbroad(spoken: string): boolean | undefined {
  const text = plainDigits(spoken);
  const heard = heardIn(text);
  if (!heard.length) return undefined;
  const daily = heard.filter((one) => one.daily.test(text));
  const rest = heard.reduce(withOwnClocks, withoutAsking(text, heard)).replace(/\d{1,2}:\d{2}/g, ' ');
  // What is added behind a comma often says for how long, or when not.
  const isPlain = !/\d/.test(rest) && !/\p{L}.{0,200}[,;.،؛、，；。]\s*\p{L}/u.test(rest);
  return isPlain && daily.length > 0 && !daily.some(({ isNotDaily }) => isNotDaily(rest));
}

const withoutAsking = (text: string, heard: readonly Listener[]): string =>
  heard.reduce((rest, { asking }) => rest.replace(asking, ' '), text);

/** What is left of a sentence without its asking to be reminded every day. */
export const withoutAskingAbroad = (spoken: string): string =>
  withoutAsking(spoken, heardIn(plainDigits(spoken)));
