import type { Writing } from '../asTyped';

/** How a language tells of a child that is on its way. */
export type ExpectingWords = {
  writing: Writing;
  /** What is said of a child that is on its way. */
  expects: string;
  /** Wishes, fears, questions, denials and memories of it. */
  notYet: string;
  isOver: string;
};
