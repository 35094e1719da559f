import { readFileSync } from 'node:fs';
import { join } from 'node:path';

export type Heading = { name: string; questions: readonly string[] };

/**
 * How people ask, one question a line below the name of what it is about. Whoever was not understood is understood from
 * then on when their sentence is added there.
 */
export const headingsIn = (file: string): Heading[] =>
  readFileSync(file, 'utf8')
    .split(/^# /m)
    .slice(1)
    .map((part) => {
      const [name, ...questions] = part.trim().split('\n');
      return { name, questions };
    });

/** The questions for the topics of a shelf. */
export const askedAbout = (shelf: string): Heading[] =>
  headingsIn(join(import.meta.dirname, 'asked', `${shelf}.txt`));
