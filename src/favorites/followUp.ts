import { tpl } from '@/i18n/tpl';

const EXCERPT_LENGTH = 200;

/** Asks the assistant to go on from an answer whose conversation is gone. */
export function followUpOn(answer: string, t: (text: string) => string): string {
  // The limit may fall within a character of two code units: such a character goes whole.
  const start = answer.slice(0, EXCERPT_LENGTH).replace(/[\uD800-\uDBFF]$/, '');
  const excerpt = answer.length > EXCERPT_LENGTH ? `${start}…` : answer;
  return tpl(t, '关于你之前的这条回答：「{excerpt}」\n我想继续深入了解，请为我进一步展开。', { excerpt });
}
