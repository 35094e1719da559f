import { readFileSync } from 'node:fs';

/** `sorted` are those of the questions that want to know something certain, by what that is. */
export type Heading = {
  name: string;
  questions: readonly string[];
  sorted: readonly (readonly [wanted: string, question: string])[];
};

/**
 * How people ask, one question a line below the name of what it is about, and below what they want to know of it. Whoever
 * was not understood is understood from then on when their sentence is added there.
 */
export const headingsIn = (file: string): Heading[] =>
  readFileSync(file, 'utf8')
    .split(/^# /m)
    .slice(1)
    .map((part) => {
      const [asked, ...groups] = part.split(/^## /m).map((group) => group.trim().split('\n'));
      const [name, ...open] = asked;
      const sorted = groups.flatMap(([wanted, ...questions]) =>
        questions.map((question) => [wanted, question] as const),
      );
      return { name, questions: [...open, ...sorted.map(([, question]) => question)], sorted };
    });
