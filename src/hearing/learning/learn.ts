import { sharesOf, type LearnedRows } from './guess';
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

const { log } = Math;

/** Learns from sentences what each is about. */
export function learn<Label>(lessons: Iterable<Lesson<Label>>): LearnedRows<Label> {
  const places = new Map<Label, number>();
  const rowOf = new Map<string, Working>();
  const known = Array.from(lessons, ([label, told]): Known => {
    const tokens = typeof told === 'string' ? tokensOf(told) : told;
    return { right: placeOf(places, label), rows: tokens.map((token) => rowFor(rowOf, token)) };
  });
  const labels = [...places.keys()];
  const learned = { labels, rowOf, unheard: new Float32Array(labels.length) };
  weigh(learned, known);

  const correct = correctionsFor(learned);
  let unsure: readonly Known[] = known;
  for (let round = 0; round < ROUNDS; round += 1) {
    const step = FIRST_STEP * (1 - round / ROUNDS);
    unsure = unsure
      .map((_, turn) => unsure[(turn * MIXING) % unsure.length])
      .filter((lesson) => correct(lesson, step) > CLOSE);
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

function count({ weights, places }: Working, place: number): void {
  const at = places!.indexOf(place);
  if (at < 0) weights[places!.push(place) - 1] = 1;
  else weights[at] += 1;
}

/** To begin with, a token speaks for the labels with which it stands more often than elsewhere. */
function weigh(
  { labels, unheard, rowOf }: Learning & { rowOf: ReadonlyMap<string, Working> },
  known: readonly Known[],
): void {
  const sentences = new Float32Array(labels.length);
  for (const { right, rows } of known) {
    sentences[right] += 1;
    for (const row of rows) {
      row.heard += 1;
      count(row, right);
    }
  }
  const imagined = (IMAGINED * known.length) / labels.length;
  unheard.set(sentences.map((own) => log(imagined / (own + imagined)) / 2));
  for (const row of rowOf.values()) {
    row.rareness = log(1 + known.length / row.heard);
    const elsewhere = (imagined * row.heard) / known.length;
    row.weights = row.weights.map((times) => log(1 + times / elsewhere) / 2) as typeof row.weights;
    if (row.places!.length > labels.length * MANY) giveAllPlaces(row, unheard);
  }
}

function giveAllPlaces(row: Working, unheard: Float32Array): void {
  const weights = unheard.slice();
  for (const [at, place] of row.places!.entries()) weights[place] += row.weights[at];
  row.weights = weights;
  delete row.places;
}

/** Moves the weights towards what is right, the more the further off they were. Tells how far. */
function correctionsFor(learned: Learning): (lesson: Known, by: number) => number {
  /** Where in the row at hand each label stands, from 1 on. */
  const standsAt = new Uint16Array(learned.labels.length);

  function add(
    { weights, places, rareness }: Working,
    wrong: readonly number[],
    errors: Float32Array,
    step: number,
  ) {
    if (!places) {
      for (const place of wrong) weights[place] -= step * errors[place] * rareness;
      return;
    }
    for (let at = 0; at < places.length; at += 1) standsAt[places[at]] = at + 1;
    for (const place of wrong) {
      const change = -step * errors[place] * rareness;
      if (standsAt[place]) weights[standsAt[place] - 1] += change;
      else weights[places.push(place) - 1] = change;
    }
    for (const place of places) standsAt[place] = 0;
  }

  return ({ right, rows }, by) => {
    const errors = sharesOf(learned, rows);
    errors[right] -= 1;
    const wrong: number[] = [];
    for (let place = 0; place < errors.length; place += 1)
      if (errors[place] >= WORTH_CORRECTING || place === right) wrong.push(place);
    for (const row of rows) add(row, wrong, errors, by / Math.sqrt(rows.length));
    return -errors[right];
  };
}
