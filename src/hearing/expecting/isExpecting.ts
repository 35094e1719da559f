import { ARABIC_EXPECTING } from '../arabic/expecting';
import { asTyped, typedWords } from '../asTyped';
import { CHINESE_EXPECTING } from '../chinese/expecting';
import { inSimplified, shortened } from '../chinese/inSimplified';
import { ENGLISH_EXPECTING } from '../english/expecting';
import { FRENCH_EXPECTING } from '../french/expecting';
import { GERMAN_EXPECTING } from '../german/expecting';
import { INDONESIAN_EXPECTING } from '../indonesian/expecting';
import { isJapanese } from '../japanese/isJapanese';
import { JAPANESE_EXPECTING } from '../japanese/expecting';
import { KOREAN_EXPECTING } from '../korean/expecting';
import type { HeardLanguage } from '../likeliestOf';
import { PORTUGUESE_EXPECTING } from '../portuguese/expecting';
import { RUSSIAN_EXPECTING } from '../russian/expecting';
import { SPANISH_EXPECTING } from '../spanish/expecting';
import { THAI_EXPECTING } from '../thai/expecting';
import { VIETNAMESE_EXPECTING } from '../vietnamese/expecting';

import type { ExpectingWords } from './expectingWords';

const EXPECTING: Readonly<Record<'zh-CN' | HeardLanguage, ExpectingWords>> = {
  'zh-CN': CHINESE_EXPECTING,
  'en-US': ENGLISH_EXPECTING,
  'ja-JP': JAPANESE_EXPECTING,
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

/** What a language hears of it in a text; nothing when that speaks of something else. */
type Ear = (text: string) => boolean | undefined;

function earFor({ writing, ...words }: ExpectingWords): Ear {
  const expects = typedWords(words.expects, writing);
  const notYet = typedWords(words.notYet, writing, 'g');
  const isOver = typedWords(words.isOver, writing);
  return (text) => {
    const typed = asTyped(text, writing);
    if (expects.test(typed.replace(notYet, ''))) return true;
    return isOver.test(typed) ? false : undefined;
  };
}

let ears: { japanese: Ear; others: readonly Ear[] } | undefined;
/** Patterns are made when they are first asked for: the app starts without them. */
function earsOfAll() {
  const { 'ja-JP': japanese, ...others } = EXPECTING;
  return (ears ??= { japanese: earFor(japanese), others: Object.values(others).map(earFor) });
}

const expectsBy: Ear = (text) => {
  const { japanese, others } = earsOfAll();
  if (isJapanese(text)) return japanese(shortened(text));
  const said = inSimplified(text);
  const answers = others.map((ear) => ear(said));
  return answers.find((answer) => answer) ?? answers.find((answer) => answer === false);
};

/**
 * Whether somebody is expecting a child: by the question, what was said before it (the latest first), and what the
 * archive holds. Points, herbs, drugs and plans that are fine for others are then left alone.
 */
export const isExpecting = (...said: readonly string[]): boolean =>
  said.map(expectsBy).find((answer) => answer !== undefined) ?? false;
