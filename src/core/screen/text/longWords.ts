/** So many letters have room beside one another on a phone. */
const LETTERS = 40;

/** Whether equal shares of a line would break a word of these names. */
export function breakInEqualShares(names: readonly string[], fontScale: number): boolean {
  const longest = Math.max(...names.flatMap((name) => name.split(' ')).map(({ length }) => length));
  return longest * names.length * fontScale > LETTERS;
}
