import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { learn } from '@/core/hearing/learn';
import { headingsIn } from './askedAbout';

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
  'state',
  'app',
  'self',
  'thanks',
  'greeting',
] as const;

type HeardSubject = (typeof SUBJECTS)[number];

const FOLDER = join(import.meta.dirname, 'askedAbroad');

/** One ear for all languages: they have many words in common, and people mix them. */
const learnSubjects = () =>
  learn(
    readdirSync(FOLDER)
      .flatMap((file) => headingsIn(join(FOLDER, file)))
      .flatMap(({ name, questions }) => questions.map((question) => [name, question] as const)),
  );

let hear: ReturnType<typeof learnSubjects> | undefined;

const SURE = 0.2;

export function subjectAbroad(text: string): HeardSubject | undefined {
  hear ??= learnSubjects();
  const [{ label, share }] = hear(text);
  return share < SURE ? undefined : SUBJECTS.find((subject) => subject === label);
}
