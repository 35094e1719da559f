import { entryIn } from '@/almanac/entryIn';
import type { EmergencyKind } from '@/hearing/danger/emergencyKinds';
import { groupOf, type HelpGroup } from '@/hearing/danger/opinion';
import { isZhLang } from '@/i18n/languageGroups';
import { resolveSystemLanguage } from '@/i18n/languages';
import { tpl } from '@/i18n/tpl';
import { EMERGENCY_ANSWERS, IF_IN_DANGER } from '../../english/emergencies';
import { textsIn } from '../../languages/ownTexts';
import type { Question } from './answer';
import { EMERGENCIES } from './emergencies';
import { callFor } from './emergencyAbroad';
import { numbersFor } from './numbersFor';
import { readingAbroad } from './readingAbroad';
import { readingsIn } from './readingsAnswer';

export type Told = Pick<Question, 'text' | 'person'>;

/** What is said before the next answer, and in short with those after it, as long as nobody says that it is over. */
const REMINDERS: Record<HelpGroup, { once: string; again: string }> = {
  danger: {
    once: '刚才说的事要是还没过去，先打 120，别的都可以晚一点再说。',
    again: '刚才那件事还没过去，就先打 120。',
  },
  despair: {
    once: '我还惦记着你刚才的话：难受就拨 12356，怕忍不住伤害自己就打 120。',
    again: '12356 多数地方夜里也有人接；怕忍不住，就打 120。',
  },
  violence: {
    once: '有人要动手，就先离开他，打 110；受了伤打 120。',
    again: '再有人动手，先离开，打 110。',
  },
};

export const reminderOf = (kind: EmergencyKind) => REMINDERS[groupOf(kind)];

export const isDespair = (kind: EmergencyKind) => groupOf(kind) === 'despair';

/** Whom to call, and the first thing to do, also for what somebody has measured. */
export const wordsFor = (kind: EmergencyKind, told: Told): string =>
  kind === 'reading' ? (readingsIn(told)?.says ?? reminderOf(kind).once) : EMERGENCIES[kind].says;

/** In the language of the reader. Where it lacks what to do, it has whom to call, and they say the rest on the phone. */
export async function wordsAbroad(kind: EmergencyKind, told: Told, lang: string): Promise<string> {
  const reading = kind === 'reading' ? await readingAbroad(told, lang) : undefined;
  if (reading) return reading;
  const language = resolveSystemLanguage(lang);
  const answer = EMERGENCY_ANSWERS[kind === 'reading' ? 'acute' : kind];
  const own = entryIn(textsIn(language), answer) ?? callFor(kind, language);
  return tpl(String, own ?? answer, numbersTold(lang));
}

/** Whoever reads Chinese and writes English is told the numbers in English. */
const numbersTold = (lang: string) => numbersFor(isZhLang(lang) ? 'en-US' : lang);

/** What is said where danger is not certain, or has passed. */
export function doubtAbroad(what: keyof typeof IF_IN_DANGER, lang: string): string {
  const text = IF_IN_DANGER[what];
  const own = entryIn(textsIn(resolveSystemLanguage(lang)), text);
  return tpl(String, own ?? text, numbersTold(lang));
}
