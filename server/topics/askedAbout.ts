import { join } from 'node:path';
import { headingsIn, type Heading } from '../learning/headingsIn';

/** The questions for the topics of a shelf. */
export const askedAbout = (shelf: string): Heading[] =>
  headingsIn(join(import.meta.dirname, 'asked', `${shelf}.txt`));
