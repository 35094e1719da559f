import { sendsForHelp } from '../advice/sendsForHelp';

const EMPTY =
  /可以|可不可以|能不能|要不要|是不是|有没有|什么|怎么|怎样|多少|多久|时候|好不好|引起|造成|导致|[那呢吗么能要会还也了的我你他她它在好行用吃喝有，。？?！!\s]/g;

/** Whom a question is about is in every answer. */
const OF_WHOM = /孩子|宝宝|老人|自己|医生|时候|今天|晚上/;

/** The words of a question that name something. */
export const wordsIn = (text: string): string[] =>
  text
    .replace(EMPTY, ' ')
    .split(' ')
    .filter(
      (word) => (word.length > 1 && !OF_WHOM.test(word)) || /^[盐糖油酒茶奶蛋肉鱼粥面汤醋姜蒜]$/.test(word),
    );

/**
 * Of several sentences the one that speaks of what was named, then the others: "骑车先停。可以走路。" Nothing is said before
 * a sentence that sends for help.
 */
export function namedFirst(text: string, question: string): string {
  const words = wordsIn(question).filter(({ length }) => length > 1);
  const sentences = text.match(/(?<![^。！？；])[^。！？；]+[。！？；]/g) ?? [text];
  const at = sentences.findIndex((sentence) => words.some((word) => sentence.includes(word)));
  if (at < 1 || sentences.slice(0, at).some(sendsForHelp)) return text;
  const [named] = sentences.splice(at, 1);
  return [named, ...sentences].join('').replace(/；$/, '。');
}
