import { asks, isTold } from '../../topics/askedFor';
import type { Topic } from '../../topics/topic';
import { wordsIn } from '../../topics/wordsIn';

/** What can be done about a matter, and what there is to know, each by itself. */
export function piecesOf({ care = {}, replies = {} }: Topic): string[] {
  const { howMuch, food, do: doing, why, howLong } = replies;
  return [...Object.values(care).flat(), doing, food, howMuch, why, howLong].filter(
    (piece) => piece !== undefined,
  );
}

/** All that is written on a matter, sentence by sentence. */
export const sentencesOf = ({ says, replies = {}, things = {}, signs = {}, care = {} }: Topic) =>
  [says, ...[replies, things, signs].flatMap((table) => Object.values(table)), ...Object.values(care).flat()]
    .flatMap((piece) => piece.split(/[。；]/))
    .filter((sentence) => sentence.length > 0);

export const clausesOf = (topic: Topic) =>
  sentencesOf(topic)
    .flatMap((sentence) => sentence.split(/[，：]/))
    .filter((clause) => clause.length > 0);

/** These stand beside anything. */
const OF_NOTHING =
  /平时|以前|现在|最近|今天|昨天|明天|有点|觉得|已经|一直|知道|感觉|没有|问题|情况|听说|应该|是不|突然|有时|开始|\d+/g;

/** "我说什么都不对" has no more in common with "都不献" than with anything. */
const SAYS_NOTHING = /^[我你他她它们都不对也就还说什么怎没有了过的得是在和跟要能会这那个去来做给让]+$/;

/** "另一只眼" in the pairs of signs that it shares with others: 另一, 一只, 只眼. */
const pairsIn = (text: string): string[] =>
  wordsIn(text.replace(OF_NOTHING, ' '))
    .flatMap((word) =>
      Array.from({ length: Math.max(1, word.length - 1) }, (_, at) => word.slice(at, at + 2)),
    )
    .filter((pair) => !SAYS_NOTHING.test(pair));

/** What stands in more of the rows tells none of them from the others. */
const RARE = 3;
/** So many rare pairs of signs, by how few rows have them, make a row the one that was asked for. */
const ENOUGH = 1;

/** The row of a matter that has most in common with a question, whatever it was written for. */
export function rowNearest(
  question: string,
  { things = {}, signs = {}, next = {}, replies = {} }: Topic,
): string | undefined {
  const rows = [
    ...Object.entries(isTold(question) ? { ...signs, ...things } : things),
    ...(asks(question) ? Object.values({ ...next, ...replies }) : []).map((text) => ['', text]),
  ];
  // What people tell stands in a row's name: its text speaks of much else.
  const wordsOf = asks(question)
    ? (row: readonly string[]) => row.join(' ')
    : ([name]: readonly string[]) => name;
  const pairs = [...new Set(pairsIn(question))].flatMap((pair) => {
    const having = rows.filter((row) => wordsOf(row).includes(pair));
    return having.length && having.length <= RARE ? [{ having, weight: 1 / having.length }] : [];
  });
  const weightOf = (row: readonly string[]) =>
    pairs.reduce((sum, { having, weight }) => sum + (having.some((one) => one === row) ? weight : 0), 0);
  const [nearest] = rows
    .map((row) => ({ text: row[1], weight: weightOf(row) }))
    .sort((one, other) => other.weight - one.weight);
  return nearest && nearest.weight >= ENOUGH ? nearest.text : undefined;
}
