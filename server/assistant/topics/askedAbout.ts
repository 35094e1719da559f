import { readFileSync } from 'node:fs';
import { join } from 'node:path';

export type Heading = { name: string; questions: readonly string[] };

/**
 * How people ask, one question a line below the name of its topic. Whoever was not understood is understood from then
 * on when their sentence is added there.
 */
export const askedAbout = (shelf: string): Heading[] =>
  readFileSync(join(import.meta.dirname, 'asked', `${shelf}.txt`), 'utf8')
    .split(/^# /m)
    .slice(1)
    .map((part) => {
      const [name, ...questions] = part.trim().split('\n');
      return { name, questions };
    });
