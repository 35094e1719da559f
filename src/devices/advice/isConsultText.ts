import { withoutMarks } from '@/core/navigation/writtenByApp';

const NUMBERS = [/①|1[.)、]/, /②|2[.)、]/, /③|3[.)、]/, /④|4[.)、]/];

/** One after the other: a pattern of all four would look for them in every order. */
function asksForFour(line: string): boolean {
  let left = line;
  return NUMBERS.every((number) => {
    const found = number.exec(left);
    left = left.slice(found ? found.index + found[0].length : 0);
    return found;
  });
}

/**
 * Whether a page has handed over all that it knows, with its questions: it begins with where it comes from, and its last line
 * asks for four things. Nobody typed it: a word in it is no wish.
 */
export function isConsultText(text: string): boolean {
  const [first, ...others] = withoutMarks(text).trim().split('\n');
  return /^[【[]./.test(first) && asksForFour(others.at(-1) ?? '');
}
