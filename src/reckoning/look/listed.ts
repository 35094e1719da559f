/** Several words in one line, as the reader's language strings them together. */
export const listed = (t: (text: string) => string, words: readonly string[], separator = '、'): string =>
  words.map((word) => t(word)).join(t(separator));
