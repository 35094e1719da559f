/** About how wide a text is, in units of its type size. */
export const widthOf = (text: string) =>
  [...text].reduce((width, char) => width + (char > '\u2e80' ? 1 : 0.5), 0);

/** Where a text's middle stands so that all of it lies within a picture: a long one moves inwards. */
export function middleWithin(picture: number, middle: number, text: string, size: number): number {
  // Bold letters are wider.
  const half = 0.6 * widthOf(text) * size;
  return Math.min(picture - half, Math.max(half, middle));
}
