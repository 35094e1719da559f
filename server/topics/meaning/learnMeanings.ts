export const DIMENSIONS = 128;
/** Of so many of them each text has one of its own. */
const MARKS = 8;
/** A word that stands in fewer texts tells nothing, and one in more than this part of all tells none from another. */
const FEWEST = 3;
const MOST = 1 / 8;

const { abs, exp, floor, log, sqrt } = Math;

/** Single signs and pairs of them, with where it begins and ends, each once; every number is the same. */
export function partsOf(text: string): string[] {
  const words = text.toLowerCase().match(/[\u4e00-\u9fff]+|[a-z]+|\d+/g) ?? [];
  const parts = words.flatMap((word) => {
    if (!/[\u4e00-\u9fff]/.test(word)) return /\d/.test(word) ? '0' : word;
    return [...word]
      .flatMap((sign, at) => [sign, word.slice(at, at + 2)])
      .concat(`^${word[0]}`, `${word.at(-1)}$`);
  });
  return [...new Set(parts)];
}

/** What each word is like, as a point so far away as it weighs, by its place. */
type Words = { meanings: Float32Array; weights: Float32Array };

export type Learned = {
  /** Apart by blanks. */
  parts: string;
  weights: Float32Array;
  /** In whole numbers a meaning takes a quarter of the room, and says the same. */
  meanings: Int8Array;
};

const UNIT = 300;
const inWhole = (part: number) => Math.max(-127, Math.min(127, Math.round(part * UNIT)));

export type Lessons = {
  texts: readonly string[];
  /** What is written for what people say, matter by matter. */
  answers: readonly (readonly { said: string; text: string }[])[];
};

/** Words are alike that stand beside the same others, and what people say is like the texts that answer it. */
export function learnMeanings({ texts: written, answers }: Lessons): Learned {
  const texts = written.map(partsOf);
  const heard = new Map<string, number>();
  for (const parts of texts) for (const part of parts) heard.set(part, (heard.get(part) ?? 0) + 1);
  const placeOf = new Map<string, number>();
  const rare: number[] = [];
  for (const [part, times] of heard) {
    if (times < FEWEST || times > texts.length * MOST) continue;
    placeOf.set(part, placeOf.size);
    rare.push(log(texts.length / times));
  }
  const weights = Float32Array.from(rare);
  const placesIn = (parts: readonly string[]) =>
    Uint32Array.from(parts.flatMap((part) => placeOf.get(part) ?? []));
  const meanings = byTexts(texts.map(placesIn), weights);
  byAnswers(
    { meanings, weights },
    answers,
    remembering((text) => placesIn(partsOf(text))),
  );
  // What a word has come to weigh stands apart from what it is like.
  for (let place = 0; place < weights.length; place += 1) {
    const meaning = meanings.subarray(place * DIMENSIONS, (place + 1) * DIMENSIONS);
    weights[place] *= normalise(meaning);
  }
  return { parts: [...placeOf.keys()].join(' '), weights, meanings: Int8Array.from(meanings, inWhole) };
}

/** Each text is an answer to many. */
function remembering<Value>(reckon: (text: string) => Value): (text: string) => Value {
  const known = new Map<string, Value>();
  return (text) => {
    const value = known.get(text) ?? reckon(text);
    known.set(text, value);
    return value;
  };
}

/** First by the very texts in which a word stands, then by what those are like: so words are alike that never stand together. */
function byTexts(texts: readonly Uint32Array[], weights: Float32Array): Float32Array {
  const marked = new Float32Array(weights.length * DIMENSIONS);
  for (const [at, places] of texts.entries()) {
    for (let mark = 0; mark < MARKS; mark += 1) {
      const chance = hashOf(at * MARKS + mark);
      const dimension = chance % DIMENSIONS;
      const sign = chance & 0x10000 ? 1 : -1;
      for (const place of places) marked[place * DIMENSIONS + dimension] += sign * weights[place];
    }
  }
  normaliseEach(marked);

  const usual = new Float32Array(DIMENSIONS);
  const text = new Float32Array(DIMENSIONS);
  for (let at = 0; at < texts.length; at += 16) {
    meaningIn({ meanings: marked, weights }, texts[at], text);
    addTo(usual, text, 1);
  }
  normalise(usual);
  const meanings = new Float32Array(marked.length);
  for (const places of texts) {
    meaningIn({ meanings: marked, weights }, places, text);
    addTo(text, usual, -dot(text, usual));
    for (const place of places)
      addTo(meanings.subarray(place * DIMENSIONS, (place + 1) * DIMENSIONS), text, weights[place]);
  }
  normaliseEach(meanings);
  return meanings;
}

/** So many are learned at once, each against the answers to the others and some of the same matter. */
const TOGETHER = 64;
const OF_THE_SAME = 16;
/** So often all of them are gone through. */
const ROUNDS = 3;
/** How much surer one is of a likeness than of none. */
const SURENESS = 10;
/** A pull weaker than this moves nothing, and most are. */
const LEAST = 0.05;
const STEP = 0.1;
const SLOWEST = 0.1;

/** Moves words until what people say is nearer to the text that was written for it than to any other. */
function byAnswers(words: Words, written: Lessons['answers'], placesIn: (text: string) => Uint32Array): void {
  const chance = chances();
  const round = () =>
    shuffled(
      written.flatMap((ofOne) => inPieces(shuffled(ofOne, chance))),
      chance,
    ).flat();
  const lessons = Array.from({ length: ROUNDS }, round).flat();
  const move = mover(words);
  for (let from = 0; from + TOGETHER <= lessons.length; from += TOGETHER) {
    const some = lessons.slice(from, from + TOGETHER);
    const said = some.map((one) => point(words, placesIn(one.said)));
    const answers = some.map(({ text }) => point(words, placesIn(text)));
    for (const [at, one] of said.entries()) {
      const likely = answers.map(({ meaning }, place) =>
        place !== at && some[place].text === some[at].text
          ? 0
          : exp(SURENESS * (dot(one.meaning, meaning) - 1)),
      );
      const sum = likely.reduce((all, share) => all + share, 0);
      for (const [place, answer] of answers.entries()) {
        const pull = SURENESS * ((place === at ? 1 : 0) - likely[place] / sum);
        if (abs(pull) < LEAST) continue;
        addTo(one.pulled, answer.meaning, pull);
        addTo(answer.pulled, one.meaning, pull);
      }
    }
    const step = STEP * (1 - (1 - SLOWEST) * (from / lessons.length));
    for (const one of [...said, ...answers]) move(one, step);
  }
}

const inPieces = <T>(all: readonly T[]): T[][] =>
  Array.from({ length: Math.ceil(all.length / OF_THE_SAME) }, (_, at) =>
    all.slice(at * OF_THE_SAME, (at + 1) * OF_THE_SAME),
  );

type Point = {
  places: Uint32Array;
  meaning: Float32Array;
  /** How far it was from nothing, before it was as long as any other. */
  length: number;
  /** Where it is drawn. */
  pulled: Float32Array;
};

function point(words: Words, places: Uint32Array): Point {
  const meaning = new Float32Array(DIMENSIONS);
  return {
    places,
    meaning,
    length: meaningIn(words, places, meaning),
    pulled: new Float32Array(DIMENSIONS),
  };
}

/** A word that has moved far moves less. */
function mover({ meanings, weights }: Words) {
  const moved = new Float32Array(weights.length).fill(1e-6);
  return ({ places, meaning, length, pulled }: Point, step: number): void => {
    addTo(pulled, meaning, -dot(pulled, meaning));
    const strength = dot(pulled, pulled) / DIMENSIONS / length ** 2;
    if (!strength) return;
    for (const place of places) {
      const weight = weights[place];
      moved[place] += strength * weight ** 2;
      const by = (step * weight) / sqrt(moved[place]) / length;
      const from = place * DIMENSIONS;
      for (let i = 0; i < DIMENSIONS; i += 1) meanings[from + i] += by * pulled[i];
    }
  };
}

/** Always the same for the same number, and like chance. */
function hashOf(number: number): number {
  let hash = Math.imul(number + 1, 0x9e3779b1);
  hash = Math.imul(hash ^ (hash >>> 15), 0x85ebca6b);
  return (hash ^ (hash >>> 13)) >>> 0;
}

function chances(): () => number {
  let drawn = 0;
  return () => hashOf((drawn += 1)) / 2 ** 32;
}

function shuffled<T>(all: readonly T[], chance: () => number): T[] {
  const order = [...all];
  for (let at = order.length - 1; at > 0; at -= 1) {
    const other = floor(chance() * (at + 1));
    [order[at], order[other]] = [order[other], order[at]];
  }
  return order;
}

/** Makes it as long as any other, and says how long it was. */
function normalise(meaning: Float32Array): number {
  const length = sqrt(dot(meaning, meaning)) || 1;
  for (let i = 0; i < meaning.length; i += 1) meaning[i] /= length;
  return length;
}

function normaliseEach(meanings: Float32Array): void {
  for (let from = 0; from < meanings.length; from += DIMENSIONS)
    normalise(meanings.subarray(from, from + DIMENSIONS));
}

/** Writes what some words mean together into `text`. */
export function meaningIn(
  { meanings, weights }: { meanings: Float32Array | Int8Array; weights: Float32Array },
  places: Iterable<number>,
  text: Float32Array,
): number {
  text.fill(0);
  for (const place of places) {
    const from = place * DIMENSIONS;
    const weight = weights[place];
    for (let i = 0; i < DIMENSIONS; i += 1) text[i] += weight * meanings[from + i];
  }
  return normalise(text);
}

export function addTo(sum: Float32Array, other: Float32Array | Int8Array, weight: number): void {
  for (let i = 0; i < DIMENSIONS; i += 1) sum[i] += weight * other[i];
}

export function dot(one: Float32Array, other: Float32Array | Int8Array): number {
  let sum = 0;
  for (let i = 0; i < DIMENSIONS; i += 1) sum += one[i] * other[i];
  return sum;
}
