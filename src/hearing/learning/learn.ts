import { sharesOf, type Learned } from './guess';
import { tokensOf } from './tokensOf';

/** What is told by a sentence, or by the tokens that it is known by. */
export type Lesson<Label> = readonly [label: Label, told: string | readonly string[]];

type Known = { right: number; rows: readonly number[] };
type Learning = Learned<unknown> & { weights: Float32Array; rareness: Float32Array };

const ROUNDS = 3;
const FIRST_STEP = 0.6;
/** What is missed by less is not gone over again. */
const CLOSE = 0.1;
/** A label that nobody would choose is not worth a correction. */
const WORTH_CORRECTING = 0.003;
/** As if each label had this part more sentences, with the tokens of all: what was heard once proves little. */
const IMAGINED = 1 / 6;
/** Steps of a prime above their number lead through all lessons, mixed and always in the same way. */
const MIXING = 15_485_863;
/** Lessons between two pauses: a few milliseconds. */
const AT_A_TIME = 100;

const { log } = Math;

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
  const known: Known[] = [];
  for (const [label, told] of lessons) {
    const tokens = typeof told === 'string' ? tokensOf(told) : told;
    const rows = tokens.map((token) => placeIn(rowOf, token));
    if (known.push({ right: placeIn(places, label), rows }) % AT_A_TIME === 0) yield;
  }
  const labels = [...places.keys()];
  const weights = new Float32Array(rowOf.size * labels.length);
  const learned = { labels, rowOf, weights, rareness: new Float32Array(rowOf.size) };
  yield* weigh(learned, known);

  let unsure: readonly Known[] = known;
  for (let round = 0; round < ROUNDS; round += 1) {
    const next: Known[] = [];
    for (let turn = 0; turn < unsure.length; turn += 1) {
      const lesson = unsure[(turn * MIXING) % unsure.length];
      if (correct(learned, lesson, FIRST_STEP * (1 - round / ROUNDS)) > CLOSE) next.push(lesson);
      if (turn % AT_A_TIME === 0) yield;
    }
    unsure = next;
  }
  return learned;
}

const placeIn = <Key>(map: Map<Key, number>, key: Key): number =>
  map.get(key) ?? map.set(key, map.size).size - 1;

/** To begin with, a token speaks for the labels with which it stands more often than elsewhere. */
function* weigh({ labels, weights, rareness }: Learning, known: readonly Known[]): Generator<void> {
  const sentences = new Float32Array(labels.length);
  const heard = new Float32Array(rareness.length);
  for (const [at, { right, rows }] of known.entries()) {
    sentences[right] += 1;
    for (const row of rows) {
      heard[row] += 1;
      weights[row * labels.length + right] += 1;
    }
    if (at % AT_A_TIME === 0) yield;
  }
  const imagined = (IMAGINED * known.length) / labels.length;
  const never = sentences.map((own) => log(imagined / (own + imagined)) / 2);
  for (let row = 0; row < heard.length; row += 1) {
    rareness[row] = log(1 + known.length / heard[row]);
    const elsewhere = (imagined * heard[row]) / known.length;
    for (let i = 0, at = row * labels.length; i < labels.length; i += 1, at += 1) {
      weights[at] = never[i] + (weights[at] && log(1 + weights[at] / elsewhere) / 2);
    }
    if (row % AT_A_TIME === 0) yield;
  }
}

/** Moves the weights towards what is right, the more the further off they were. Tells how far. */
function correct(learned: Learning, { right, rows }: Known, by: number): number {
  const { labels, weights, rareness } = learned;
  const errors = sharesOf(learned, rows);
  errors[right] -= 1;
  const step = by / Math.sqrt(rows.length);
  for (let i = 0; i < labels.length; i += 1) {
    if (errors[i] < WORTH_CORRECTING && i !== right) continue;
    const change = step * errors[i];
    for (const row of rows) weights[row * labels.length + i] -= change * rareness[row];
  }
  return -errors[right];
}
