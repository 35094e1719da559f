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

/** From this nearness on a text may answer what was said. */
const NEAR = 0.4;
const MOST = 3;

/** "没有瘦" is near to all that is said of growing thin, and tells the contrary. */
const DENIES = /^(?:我|他|她|也|都|还|就是|倒)*(?:没有?|不)[^，。？?]*(?<![吗么呢])$/;

/** The texts of a matter that are near in meaning to what somebody said, the nearest first, whatever words they used. */
export function nearestRows(said: string, topic: Topic, least = NEAR): string[] {
  const meaning = meaningOf(said);
  const isDenied = DENIES.test(said);
  return rowsIn(topic)
    .filter(({ pattern = '' }) => !isDenied || /[没不无少]/.test(pattern))
    .map(({ text, named, says }) => ({
      text,
      nearness: NAMED * likeness(meaning, named) + (1 - NAMED) * likeness(meaning, says),
    }))
    .filter(({ nearness }) => nearness >= least)
    .sort((one, other) => other.nearness - one.nearness)
    .slice(0, MOST)
    .map(({ text }) => text);
}

/** Of the answers that fit so well nine in ten are to the point, and of those below the other half. */
export const SURELY_FITS = 0.45;
export const PERHAPS_FITS = 0.25;

/** How well an answer fits what was said, by what it says first. */
export const fitOf = (answer: string, said: string): number =>
  likeness(meaningOf(answer.split('\n')[0]), meaningOf(said));
