import { sharesOf, type Learned } from './guess';
import { tokensOf } from './tokensOf';

/** What is told by a sentence, or by the tokens that it is known by. */
export type Lesson<Label> = readonly [label: Label, told: string | readonly string[]];

/** Few labels know a token, of many that there are: only those have a place in its row, unless they are too many. */
type Working = { weights: number[] | Float32Array; places?: number[]; heard: number; rareness: number };
type Known = { right: number; rows: readonly Working[] };
type Learning = { labels: readonly unknown[]; unheard: Float32Array };

/** From this part of all labels on, one place for each is quicker. */
const MANY = 1 / 8;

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
  const rowOf = new Map<string, Working>();
  const known: Known[] = [];
  for (const [label, told] of lessons) {
    const tokens = typeof told === 'string' ? tokensOf(told) : told;
    const rows = tokens.map((token) => rowFor(rowOf, token));
    if (known.push({ right: placeOf(places, label), rows }) % AT_A_TIME === 0) yield;
  }
  const labels = [...places.keys()];
  const learned = { labels, rowOf, unheard: new Float32Array(labels.length) };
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

const placeOf = <Key>(map: Map<Key, number>, key: Key): number =>
  map.get(key) ?? map.set(key, map.size).size - 1;

function rowFor(rowOf: Map<string, Working>, token: string): Working {
  const row = rowOf.get(token) ?? { weights: [], places: [], heard: 0, rareness: 0 };
  rowOf.set(token, row);
  return row;
}

function add({ weights, places }: Working, place: number, more: number): void {
  const at = places ? places.indexOf(place) : place;
  if (at < 0) weights[places!.push(place) - 1] = more;
  else weights[at] += more;
}

/** To begin with, a token speaks for the labels with which it stands more often than elsewhere. */
function* weigh(
  { labels, unheard, rowOf }: Learning & { rowOf: ReadonlyMap<string, Working> },
  known: readonly Known[],
): Generator<void> {
  const sentences = new Float32Array(labels.length);
  for (const [at, { right, rows }] of known.entries()) {
    sentences[right] += 1;
    for (const row of rows) {
      row.heard += 1;
      add(row, right, 1);
    }
    if (at % AT_A_TIME === 0) yield;
  }
  const imagined = (IMAGINED * known.length) / labels.length;
  unheard.set(sentences.map((own) => log(imagined / (own + imagined)) / 2));
  let done = 0;
  for (const row of rowOf.values()) {
    row.rareness = log(1 + known.length / row.heard);
    const elsewhere = (imagined * row.heard) / known.length;
    row.weights = row.weights.map((count) => log(1 + count / elsewhere) / 2) as typeof row.weights;
    if (row.places!.length > labels.length * MANY) giveAllPlaces(row, unheard);
    if ((done += 1) % AT_A_TIME === 0) yield;
  }
}

function giveAllPlaces(row: Working, unheard: Float32Array): void {
  const weights = unheard.slice();
  for (const [at, place] of row.places!.entries()) weights[place] += row.weights[at];
  row.weights = weights;
  delete row.places;
}

/** Moves the weights towards what is right, the more the further off they were. Tells how far. */
function correct(learned: Learning, { right, rows }: Known, by: number): number {
  const errors = sharesOf(learned, rows);
  errors[right] -= 1;
  const step = by / Math.sqrt(rows.length);
  for (let i = 0; i < errors.length; i += 1) {
    if (errors[i] < WORTH_CORRECTING && i !== right) continue;
    const change = step * errors[i];
    for (const row of rows) add(row, i, -change * row.rareness);
  }
  return -errors[right];
}
