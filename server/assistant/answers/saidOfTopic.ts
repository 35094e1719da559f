import type { Topic } from '../../topics/topic';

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
