import { tokensOf } from './tokensOf';
import type { Learned } from './guess';
import { sharesOf } from './guess';

export type Lesson<Label> = readonly [label: Label, sentence: string];

type Known = { right: number; rows: readonly number[] };

const ROUNDS = 2;
const FIRST_STEP = 0.8;
/** A label that nobody would choose is not worth a correction. */
const WORTH_CORRECTING = 0.003;
/** As if each label had this part more sentences, with the tokens of all: what was heard once proves little. */
const IMAGINED = 1 / 6;
/** Steps of a prime above their number lead through all lessons, mixed and always in the same way. */
const MIXING = 15_485_863;
/** Lessons between two pauses: a few milliseconds. */
const AT_A_TIME = 100;

/** Learns from sentences what each is about. */
export function learn<Label>(lessons: Iterable<Lesson<Label>>): Learned<Label> {
  const course = learning(lessons);
  for (;;) {
    const { done, value } = course.next();
    if (done) return value;
  }
}

/** The same little by little, for those who have something else to do between. */
export function* learning<Label>(lessons: Iterable<Lesson<Label>>): Generator<void, Learned<Label>> {
  const places = new Map<Label, number>();
  const rowOf = new Map<string, number>();
  const placeIn = <Key>(map: Map<Key, number>, key: Key) => map.get(key) ?? map.set(key, map.size).size - 1;
  const known: Known[] = [];
  for (const [label, sentence] of lessons) {
    known.push({
      right: placeIn(places, label),
      rows: tokensOf(sentence).map((token) => placeIn(rowOf, token)),
    });
    if (known.length % AT_A_TIME === 0) yield;
  }
  const labels = [...places.keys()];
  const weights = new Float32Array(rowOf.size * labels.length);
  const learned = { labels, rowOf, weights };
  const rareness = yield* count(known, learned);

  const turns = ROUNDS * known.length;
  for (let turn = 0; turn < turns; turn += 1) {
    if (turn % AT_A_TIME === 0) yield;
    const { right, rows } = known[(turn * MIXING) % known.length];
    const errors = sharesOf(learned, rows);
    errors[right] -= 1;
    const step = (FIRST_STEP * (1 - turn / turns)) / Math.sqrt(rows.length);
    for (let i = 0; i < labels.length; i += 1) {
      if (Math.abs(errors[i]) < WORTH_CORRECTING) continue;
      const change = step * errors[i];
      for (const row of rows) weights[row * labels.length + i] -= change * rareness[row];
    }
  }
  return learned;
}

/** To begin with, a token speaks for the labels with which it stands more often than elsewhere. Tells how rare each is. */
function* count(
  known: readonly Known[],
  { labels, weights, rowOf }: Learned<unknown> & { weights: Float32Array },
): Generator<void, Float32Array> {
  const sentences = new Float32Array(labels.length);
  const withToken = new Float32Array(rowOf.size);
  for (const [at, { right, rows }] of known.entries()) {
    if (at % AT_A_TIME === 0) yield;
    sentences[right] += 1;
    for (const row of rows) {
      withToken[row] += 1;
      weights[row * labels.length + right] += 1;
    }
  }
  const imagined = (IMAGINED * known.length) / labels.length;
  const never = sentences.map((own) => Math.log(imagined / (own + imagined)) / 2);
  for (let row = 0; row < rowOf.size; row += 1) {
    if (row % AT_A_TIME === 0) yield;
    const elsewhere = (imagined * withToken[row]) / known.length;
    for (let i = 0, at = row * labels.length; i < labels.length; i += 1, at += 1) {
      weights[at] = never[i] + (weights[at] && Math.log(1 + weights[at] / elsewhere) / 2);
    }
  }
  return withToken.map((heard) => Math.log(1 + known.length / heard));
}
