import type { Topic } from '../topics/topic';

const EMPTY =
  /可以|可不可以|能不能|要不要|是不是|有没有|什么|怎么|怎样|多少|多久|时候|好不好|[那呢吗么能要会还也了的我你他她它在好行用吃喝有，。？?！!\s]/g;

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

/** What can be done about a matter, and what there is to know, each by itself. */
export function piecesOf({ care = {}, replies = {} }: Topic): string[] {
  const { howMuch, food, do: doing, why, howLong } = replies;
  return [...Object.values(care).flat(), doing, food, howMuch, why, howLong].filter(
    (piece) => piece !== undefined,
  );
}

/** All that is written on a matter, clause by clause. */
export const clausesOf = ({ says, replies = {}, things = {}, signs = {}, care = {} }: Topic) =>
  [says, ...[replies, things, signs].flatMap((table) => Object.values(table)), ...Object.values(care).flat()]
    .flatMap((piece) => piece.split(/[，。；：]/))
    .filter((clause) => clause.length > 0);
