import { FIGURE_MARK } from './answerText';

const MARK_BEGINNINGS = [...FIGURE_MARK].map((_, length) => FIGURE_MARK.slice(0, length)).reverse();

/** What a heading, a list item or a table row begins with, before anything of it can be shown. */
const ONLY_A_MARK = /^\s*(#{1,4}|[-*•|]|-{2}|\*{2}|\d{1,2}[.、)]?)\s*$/;

/**
 * Makes the end of a growing answer look as it will: what is half a mark so far waits, a bold span is bold from its
 * first letter, and a table is one as soon as its header is complete.
 */
export function settleEnd(text: string): string {
  const beginning = MARK_BEGINNINGS.find((beginning) => text.endsWith(beginning)) ?? '';
  const lines = text.slice(0, text.length - beginning.length).split('\n');
  const last = lines.pop() ?? '';
  return [...lines, ...settledLine(last, lines)].join('\n');
}

function settledLine(line: string, before: readonly string[]): string[] {
  const [above, header] = [before.at(-2), before.at(-1)].map((line) => !!line?.trimStart().startsWith('|'));
  if (header && !above && /^[\s:|-]*$/.test(line)) return ['|-|'];
  if (ONLY_A_MARK.test(line) || (line.trimStart().startsWith('|') && !header)) return [];
  const whole = line.replace(/(?<!\*)\*$/, '');
  if (whole.split('**').length % 2 === 1) return [whole];
  return [whole.endsWith('**') ? whole.slice(0, -2) : `${whole}**`];
}
