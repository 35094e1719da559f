/** Replaced in this order. */
const MARKS: readonly (readonly [RegExp, string])[] = [
  [/\[\[FIGURE[^\]]*\]\]/g, ''],
  [/```(?:\w*\n)?([\s\S]*?)```/g, '$1'],
  [/^[^\S\n]{0,3}#{1,6}[^\S\n]+/gm, ''],
  [/\*\*([^*]+)\*\*/g, '$1'],
  [/\*([^*\n]+)\*/g, '$1'],
  [/__([^_]+)__/g, '$1'],
  [/`([^`]+)`/g, '$1'],
  [/^[ \t\u3000]*>[^\S\n]?/gm, ''],
  [/^[ \t\u3000]*[-*+][^\S\n]+/gm, '• '],
  [/^[ \t\u3000]*---.*$/gm, ''],
  // What divides a table's head from its rows.
  [/^[ \t\u3000]*\|[-:| ]+\n/gm, ''],
  [/\|/g, '  '],
  [/[ \t]{3,}/g, '  '],
  [/\n{3,}/g, '\n\n'],
];

/** An answer's words without their formatting marks: to be spoken, copied or shared. */
export const stripMarkdown = (text: string): string =>
  MARKS.reduce((rest, [mark, plain]) => rest.replace(mark, plain), text).trim();
