import type { Topic } from '../../topics/topic';
import { learnedMeanings, likeness, meaningOf } from './meaningOf';
import { wordsOfPattern } from './writtenTexts';

type Row = { text: string; pattern?: string; named: Float32Array; says: Float32Array };

/** What people say of it tells more than what is answered to them. */
const NAMED = 0.6;

const rowsBy = new WeakMap<object, Map<Topic, readonly Row[]>>();

function rowsIn(topic: Topic): readonly Row[] {
  const rowsOf = rowsBy.get(learnedMeanings()) ?? new Map<Topic, readonly Row[]>();
  rowsBy.set(learnedMeanings(), rowsOf);
  const known = rowsOf.get(topic);
  if (known) return known;
  const { things = {}, signs = {}, replies = {}, next = {} } = topic;
  const rows = [
    ...Object.entries({ ...things, ...signs }).map(([pattern, text]) => ({
      text,
      pattern,
      named: meaningOf(wordsOfPattern(pattern)),
      says: meaningOf(text),
    })),
    ...Object.values({ ...replies, ...next }).map((text) => {
      const says = meaningOf(text);
      return { text, named: says, says };
    }),
  ];
  rowsOf.set(topic, rows);
  return rows;
}

/** From this nearness on a text answers what was said, and from less where no other comes close. */
const NEAR = 0.45;
const NEAR_ALONE = { nearness: 0.33, ahead: 0.25 };
/** The texts on one thing are like each other: it must be ahead of all that speak of others. */
const OTHERS = 5;

type NearRow = { text: string; nearness: number };

/** "没有瘦" is near to all that is said of growing thin, and tells the contrary. */
const DENIES = /^(?:我|他|她|也|都|还|就是|倒)*(?:没有?|不)[^，。？?]*(?<![吗么呢])$/;

/** The texts of a matter, the nearest in meaning to what somebody said first, whatever words they used. */
function inOrder(said: string, topic: Topic): NearRow[] {
  const meaning = meaningOf(said);
  const isDenied = DENIES.test(said);
  return rowsIn(topic)
    .filter(({ pattern = '' }) => !isDenied || /[没不无少]/.test(pattern))
    .map(({ text, named, says }) => ({
      text,
      nearness: NAMED * likeness(meaning, named) + (1 - NAMED) * likeness(meaning, says),
    }))
    .sort((one, other) => other.nearness - one.nearness);
}

/** Those that answer it. */
export function nearestRows(said: string, topic: Topic): NearRow[] {
  const rows = inOrder(said, topic);
  const other = rows[OTHERS]?.nearness ?? 0;
  return rows.filter(
    ({ nearness }) =>
      nearness >= NEAR || (nearness >= NEAR_ALONE.nearness && nearness - other >= NEAR_ALONE.ahead),
  );
}

/** And those that more often do than not, for whoever has nothing better to say. */
export const rowsNotFar = (said: string, topic: Topic): string[] =>
  inOrder(said, topic).flatMap(({ text, nearness }) => (nearness >= NEAR_ALONE.nearness ? [text] : []));
