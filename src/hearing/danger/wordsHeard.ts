import { asTyped, typedWords } from '../asTyped';
import type { WordName } from '../chinese/danger';
import { inSimplified, shortened } from '../chinese/inSimplified';
import { withDigits } from '../chinese/withDigits';
import { isJapanese } from '../japanese/isJapanese';
import { likeliestOf } from '../likeliestOf';
import { OTHER_WORDS } from '../others/danger';

import { DANGER_IN_EACH } from './dangerInEach';
import type { DangerHeard } from './dangerWords';

/** The words of danger that one language finds in a clause. */
type Ear = (clause: string) => WordName[];

const CLAUSE_END = /[!?;,\n؟،؛。！？；，、]+|\.(?!\d)/;
export const clausesOf = (text: string): string[] =>
  text.split(CLAUSE_END).filter((clause) => /\p{L}/u.test(clause));

function earFor({ writing, words }: DangerHeard): Ear {
  const told = Object.entries(words).map(
    ([name, pattern]) =>
      [name as WordName, typedWords(pattern.replaceAll('…', '.{0,24}?'), writing)] as const,
  );
  return (clause) => told.flatMap(([name, pattern]) => (pattern.test(clause) ? [name] : []));
}

const ears = new Map<DangerHeard, Ear>();
/** Patterns are made when a text of their letters comes. */
function earOf(language: DangerHeard): Ear {
  const known = ears.get(language) ?? earFor(language);
  ears.set(language, known);
  return known;
}

const OTHERS = Object.values(OTHER_WORDS).map((words): DangerHeard => ({ writing: 'together', words }));

/** Which words of danger a text has, clause by clause: in that of its likeliest languages which finds most. */
export function wordsHeard(text: string): readonly WordName[][] {
  const heardBy = (language: DangerHeard, said: string) => clausesOf(said).map(earOf(language));
  if (isJapanese(text)) return heardBy(DANGER_IN_EACH['ja-JP'], text.normalize('NFKC').toLowerCase());
  if (/\p{Script=Han}/u.test(text)) return heardBy(DANGER_IN_EACH['zh-CN'], withDigits(inSimplified(text)));
  const said = shortened(text);
  const likeliest = likeliestOf(said).map((language) => DANGER_IN_EACH[language]);
  return [...likeliest, ...OTHERS]
    .map((language) => heardBy(language, asTyped(said, language.writing)))
    .reduce((most, words) => (words.flat().length > most.flat().length ? words : most));
}
