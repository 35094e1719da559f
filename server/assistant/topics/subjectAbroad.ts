import { asTyped, typedWords, type Writing } from '@/core/emergency/asTyped';
import type { WordName } from '@/core/emergency/chineseWords';
import { ENGLISH_WORDS } from '@/core/emergency/englishWords';
import { JAPANESE_WORDS } from '@/core/emergency/words/japanese';
import { WORDS_IN_TEN_LANGUAGES } from '@/core/emergency/wordsInTenLanguages';
import { likeliestTongues, type TongueName } from '@/core/unfit/toldAbroad';
import { WISH_WORDS } from '@/cultivation/plan/wishWords';
import { resolveSystemLanguage } from '@/i18n/languages';
import { QUESTION_WORDS, SUBJECTS, type HeardSubject } from './questionWords';

/** Of the signs of illness and danger, those that tell what a question is about. */
const SIGNS: Partial<Record<HeardSubject, readonly WordName[]>> = {
  medicine: ['drug'],
  child: ['child'],
  fever: ['fever', 'coughs'],
  body: ['pain', 'dizzy', 'sick', 'back', 'limb'],
};

function signsOf(language: TongueName): Partial<Record<WordName, string>> {
  // In danger "sleeping" alone means pills.
  if (language === 'en') return { ...ENGLISH_WORDS, drug: `(?!sleeping)(?:${ENGLISH_WORDS.drug})` };
  if (language === 'ja') return JAPANESE_WORDS;
  const signs = WORDS_IN_TEN_LANGUAGES[resolveSystemLanguage(language)] ?? {};
  // Without accents a baby begins like "beber", to drink.
  return { ...signs, child: `(?!beber)(?:${signs.child})` };
}

/** As the signs are written: `…` stands for a few words, and "3 years" is not found in "33 years". */
const signPattern = (words: string, writing: Writing) =>
  typedWords(`(?<!\\d)(?:${words.replaceAll('…', '.{0,24}?').replaceAll('\\b', '(?!\\p{L})')})`, writing);

type Ear = (text: string) => HeardSubject | undefined;

function earFor(language: TongueName): Ear {
  const { writing, matters } = WISH_WORDS[language];
  const signs = signsOf(language);
  // A Korean sign may stand within a word.
  const signWriting = language === 'ko' ? 'together' : writing;
  const told = SUBJECTS.map((subject) => ({
    subject,
    ways: [
      typedWords(QUESTION_WORDS[language][subject], signWriting),
      ...(subject in matters ? [typedWords(matters[subject as keyof typeof matters], writing)] : []),
      ...(SIGNS[subject] ?? []).flatMap((name) =>
        signs[name] ? [signPattern(signs[name], signWriting)] : [],
      ),
    ],
  }));
  return (text) => {
    const said = asTyped(text.trim(), writing);
    return told.find(({ ways }) => ways.some((way) => way.test(said)))?.subject;
  };
}

const ears = new Map<TongueName, Ear>();
/** Patterns are made when a question of their language comes. */
function subjectIn(language: TongueName, text: string): HeardSubject | undefined {
  const ear = ears.get(language) ?? earFor(language);
  ears.set(language, ear);
  return ear(text);
}

/** What somebody asks about who does not write Chinese. Languages have words in common: their own is the likeliest. */
export function subjectAbroad(text: string, reader: string): HeardSubject | undefined {
  const likeliest = likeliestTongues(text);
  const own = (Object.keys(QUESTION_WORDS) as TongueName[]).filter((language) => reader.startsWith(language));
  const languages = likeliest.some((language) => own.includes(language)) ? own : [...likeliest, ...own];
  for (const language of languages) {
    const subject = subjectIn(language, text);
    if (subject) return subject;
  }
  return undefined;
}
