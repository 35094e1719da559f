/** A stretch of text that is drawn by itself. */
export type AnswerSegment = { kind: 'text' | 'table'; text: string };

const isBarred = (line = '') => line.trimStart().startsWith('|');

/** The line under a table's header. */
export const isTableSeparator = (line = ''): boolean => /^\s*\|(?=.*-)[\s:|-]+\|\s*$/.test(line);

/** There is no way to write a "|" inside a cell. */
export const parseTableRow = (line: string): string[] =>
  line
    .trim()
    .replace(/^\|/, '')
    .replace(/\|$/, '')
    .split('|')
    .map((cell) => cell.replaceAll('**', '').trim());

/**
 * Cuts a text at its tables, headings and blank lines. While an answer grows only its last segment changes, and with
 * it the only one that has to be drawn again.
 */
export function splitSegments(text: string): AnswerSegment[] {
  const lines = text.split('\n');
  const segments: AnswerSegment[] = [];
  let start = 0;
  const cut = (kind: AnswerSegment['kind'], end: number) => {
    if (end > start) segments.push({ kind, text: lines.slice(start, end).join('\n') });
    start = end;
  };

  for (let at = 0; at < lines.length; at += 1) {
    if (isBarred(lines[at]) && isTableSeparator(lines[at + 1])) {
      cut('text', at);
      at += 1;
      while (isBarred(lines[at + 1])) at += 1;
      cut('table', at + 1);
    } else if (!lines[at].trim()) {
      cut('text', at);
      start = at + 1;
    } else if (isHeading(lines[at])) {
      cut('text', at);
    }
  }
  cut('text', lines.length);
  return segments;
}

export const isHeading = (text: string): boolean => /^#{1,4}\s+\S/.test(text);
