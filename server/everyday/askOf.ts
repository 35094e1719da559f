import { join } from 'node:path';
import { signsIn } from '@/hearing/danger/opinion';
import { guessBy } from '@/hearing/learning/guess';
import { learnSlowly } from '@/hearing/learning/learnSlowly';
import { tokensOf } from '@/hearing/learning/tokensOf';
import { remembered } from '@/hearing/remembered';
import { learnedFrom } from '../learning/learnedFrom';
import { headingsIn } from '../topics/askedAbout';

/** How people ask what they ask every day; below `other` stands what only sounds like it. */
export const ASKED = headingsIn(join(import.meta.dirname, 'asked.txt'));

const OTHER = 'other';

const lessons = ASKED.flatMap(({ name, questions, sorted }) => {
  const others = new Set(sorted.map(([, text]) => text));
  return questions.map((text) => [others.has(text) ? OTHER : name, text] as const);
});

const heardIn = (text: string): string[] => [...new Set([...tokensOf(text), ...signsIn(text).all])];

const learned = learnedFrom({
  name: 'everyday',
  texts: () => lessons.flat(),
  by: ['src/hearing/danger/*.ts', 'server/everyday/askOf.ts'],
  learn: () =>
    learnSlowly(
      lessons.map(([name, text]) => [name, heardIn(text)] as const),
      () => 1,
    ),
  labelOf: (name) => name,
});

/** From this share on nine in ten are of what they ask. */
const SURE = 0.45;

/** Which everyday matter somebody asks or tells, by its name in `asked.txt`. */
export const askOf = remembered(
  (text): { name?: string; share: number } => {
    const [{ label, share }] = guessBy(learned(), heardIn(text));
    return { share, ...(label !== OTHER && share >= SURE && { name: label }) };
  },
  { mostSigns: 20_000 },
);
