import { plainNumber } from '@/core/form/plainNumber';

const DIGITS = 11;

/**
 * A suggested or pasted number comes with blanks and the country's +86: what is kept are the digits that are dialled here.
 * A number from elsewhere keeps its plus, so that nobody here gets the code for it.
 */
export const mobileNumberIn = (typed: string): string =>
  plainNumber(typed)
    .replace(/[^\d+]/g, '')
    .replace(/^(\+|00)?86/, '')
    .slice(0, DIGITS);
