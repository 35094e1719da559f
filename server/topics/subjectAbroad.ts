import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { heardByCore } from '@/hearing/danger/wordsHeard';
import { guess } from '@/hearing/learning/guess';
import { learn } from '@/hearing/learning/learn';
import { learnedFrom } from '../learning/learnedFrom';
import { headingsIn } from '../learning/headingsIn';

/** What people ask about who do not write Chinese: each has one answer, in their language. */
const SUBJECTS = [
  'medicine',
  'child',
  'fever',
  'sleep',
  'stomach',
  'food',
  'mood',
  'movement',
  'body',
  'memory',
  'allergy',
  'constipation',
  'childFever',
  'oldSleep',
  'state',
  'app',
  'self',
  'thanks',
  'greeting',
] as const;

type HeardSubject = (typeof SUBJECTS)[number];

const FOLDER = join(import.meta.dirname, 'askedAbroad');

/** All languages are learned together: they have many words in common, and people mix them. */
const learned = learnedFrom({
  name: 'subjects-abroad',
  texts: () => lessons().flat(),
  learn: () => learn(lessons()),
  labelOf: (name) => SUBJECTS.find((subject) => subject === name),
});

function lessons(): [subject: string, question: string][] {
  return readdirSync(FOLDER)
    .flatMap((file) => headingsIn(join(FOLDER, file)))
    .flatMap(({ name, questions }) => questions.map((question): [string, string] => [name, question]));
}

/** Less sounds like something else, of which nothing is written. */
const SURE = 0.4;
/** Languages without lessons of their own are known by the words that they share with others. */
const SURE_BY_LETTERS = 0.7;

export function subjectAbroad(text: string): HeardSubject | undefined {
  const [{ label, share }] = guess(learned(), text);
  return share < (heardByCore(text).words ? SURE_BY_LETTERS : SURE) ? undefined : label;
}
