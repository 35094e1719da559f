/** About how wide a text is, in units of its type size. */
export const widthOf = (text: string) =>
  [...text].reduce((width, char) => width + (char > '\u2e80' ? 1 : 0.5), 0);
