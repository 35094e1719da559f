/** Rows of a table, items and headings are judged whole. */
const IS_LINE = /^\s*(?:[|#>*+-]|\d+[.、)])/;
const LINE = /^[^\n]*\n+/;
/** What follows tells that the sentence has ended: "3." may go on as "3.5", and a quotation may still close. */
const SENTENCE =
  /^(?:[^\n。！？；…]*[。！？；…][。！？；…”』」）)"]*(?=[^。！？；…”』」）)"])|[^\n]*?[.!?؟]["”’)]{0,3}\s+(?=\S))/;

/** The sentences and lines of a text that comes in pieces, each once it is whole, with the gap behind it. */
export async function* sentencesIn(pieces: AsyncIterable<string>): AsyncGenerator<string, void, void> {
  let text = '';
  for await (const piece of pieces) {
    text += piece;
    for (;;) {
      const [whole] = (IS_LINE.test(text) ? undefined : SENTENCE.exec(text)) ?? LINE.exec(text) ?? [];
      // More blank lines may follow, and mark the end of a paragraph.
      if (!whole || whole.length === text.length) break;
      yield whole;
      text = text.slice(whole.length);
    }
  }
  if (text.trim()) yield text;
}
