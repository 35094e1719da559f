import type { Topic } from '../topics/topic';
import { wordsIn } from '../topics/wordsIn';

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

/** "另一只眼" in the pairs of signs that it shares with others: 另一, 一只, 只眼. */
const pairsIn = (text: string): string[] =>
  wordsIn(text).flatMap((word) =>
    Array.from({ length: Math.max(1, word.length - 1) }, (_, at) => word.slice(at, at + 2)),
  );

/** What stands in more of the rows tells none of them from the others. */
const RARE = 3;
/** So many rare pairs of signs, by how few rows have them, make a row the one that was asked for. */
const ENOUGH = 1;

/** The row of a matter that has most in common with a question, whatever it was written for. */
export function rowNearest(
  question: string,
  { things = {}, next = {}, replies = {} }: Topic,
): string | undefined {
  const rows = [
    ...Object.entries(things),
    ...Object.values({ ...next, ...replies }).map((text) => ['', text]),
  ];
  const pairs = [...new Set(pairsIn(question))].flatMap((pair) => {
    const having = rows.filter((row) => row.join(' ').includes(pair));
    return having.length && having.length <= RARE ? [{ having, weight: 1 / having.length }] : [];
  });
  const weightOf = (row: readonly string[]) =>
    pairs.reduce((sum, { having, weight }) => sum + (having.some((one) => one === row) ? weight : 0), 0);
  const [nearest] = rows
    .map((row) => ({ text: row[1], weight: weightOf(row) }))
    .sort((one, other) => other.weight - one.weight);
  return nearest && nearest.weight >= ENOUGH ? nearest.text : undefined;
}
