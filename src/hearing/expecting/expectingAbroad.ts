import type { WholeLanguage } from '@/i18n/languages';

import { ARABIC_EXPECTING } from '../arabic/expecting';
import { asTyped, typedWords, type Writing } from '../asTyped';
import { FRENCH_EXPECTING } from '../french/expecting';
import { GERMAN_EXPECTING } from '../german/expecting';
import { INDONESIAN_EXPECTING } from '../indonesian/expecting';
import { JAPANESE_EXPECTING } from '../japanese/expecting';
import { KOREAN_EXPECTING } from '../korean/expecting';
import { PORTUGUESE_EXPECTING } from '../portuguese/expecting';
import { RUSSIAN_EXPECTING } from '../russian/expecting';
import { SPANISH_EXPECTING } from '../spanish/expecting';
import { THAI_EXPECTING } from '../thai/expecting';
import { VIETNAMESE_EXPECTING } from '../vietnamese/expecting';

import type { ExpectingWords } from './expectingWords';

const ABROAD: Readonly<Record<Exclude<WholeLanguage, 'ja-JP'>, ExpectingWords>> = {
  'ko-KR': KOREAN_EXPECTING,
  'fr-FR': FRENCH_EXPECTING,
  'de-DE': GERMAN_EXPECTING,
  'es-ES': SPANISH_EXPECTING,
  'pt-PT': PORTUGUESE_EXPECTING,
  'ru-RU': RUSSIAN_EXPECTING,
  'ar-SA': ARABIC_EXPECTING,
  'th-TH': THAI_EXPECTING,
  'vi-VN': VIETNAMESE_EXPECTING,
  'id-ID': INDONESIAN_EXPECTING,
};

type Heard = { writing: Writing; expects: RegExp; notYet: RegExp; isOver: RegExp };

const heardIn = ({ writing, expects, notYet, isOver }: ExpectingWords): Heard => ({
  writing,
  expects: typedWords(expects, writing),
  notYet: typedWords(notYet, writing, 'g'),
  isOver: typedWords(isOver, writing),
});

let others: readonly Heard[] | undefined;
let japanese: Heard | undefined;

function answerOf(text: string, { writing, expects, notYet, isOver }: Heard): boolean | undefined {
  const typed = asTyped(text, writing);
  if (expects.test(typed.replace(notYet, ''))) return true;
  return isOver.test(typed) ? false : undefined;
}

/** What a text says that is neither Chinese nor English; nothing when it speaks of something else. */
export const expectsAbroad = (text: string): boolean | undefined => {
  const answers = (others ??= Object.values(ABROAD).map(heardIn)).map((row) => answerOf(text, row));
  return answers.find((answer) => answer) ?? answers.find((answer) => answer === false);
};

export const expectsInJapanese = (text: string): boolean | undefined =>
  answerOf(text, (japanese ??= heardIn(JAPANESE_EXPECTING)));
