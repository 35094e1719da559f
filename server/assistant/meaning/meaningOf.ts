import { kept } from '../../learning/kept';
import { writtenTexts } from './writtenTexts';

/** What a word is like, by the texts in which it stands. Words that stand beside the same others point the same way. */
type Meaning = Float32Array;

const DIMENSIONS = 192;
/** Of so many of them each text has one of its own. */
const MARKS = 8;
/** A word that stands in fewer texts tells nothing, and one in more than this part of all tells none from another. */
const FEWEST = 3;
const MOST = 1 / 8;

const { log, sqrt } = Math;

/** Single signs and pairs of them, each once; every number is the same. */
export function partsOf(text: string): string[] {
  const words = text.toLowerCase().match(/[\u4e00-\u9fff]+|[a-z]+|\d+/g) ?? [];
  const parts = words.flatMap((word) => {
    if (!/[\u4e00-\u9fff]/.test(word)) return /\d/.test(word) ? '0' : word;
    return [...word].flatMap((sign, at) => (at + 1 < word.length ? [sign, word.slice(at, at + 2)] : sign));
  });
  return [...new Set(parts)];
}

/** Its parts stand apart by blanks. In whole numbers a meaning takes a quarter of the room, and says the same. */
type Learned = { parts: string; rareness: Float32Array; meanings: Int8Array };

const UNIT = 300;
const inWhole = (part: number) => Math.max(-127, Math.min(127, Math.round(part * UNIT)));

function learn(): Learned {
  const texts = writtenTexts().map(partsOf);
  const heard = new Map<string, number>();
  for (const parts of texts) for (const part of parts) heard.set(part, (heard.get(part) ?? 0) + 1);
  const placeOf = new Map<string, number>();
  const rare: number[] = [];
  for (const [part, times] of heard) {
    if (times < FEWEST || times > texts.length * MOST) continue;
    placeOf.set(part, placeOf.size);
    rare.push(log(texts.length / times));
  }
  const rareness = Float32Array.from(rare);
  const known = texts.map((parts) => Uint32Array.from(parts.flatMap((part) => placeOf.get(part) ?? [])));

  // First by the very texts in which a word stands, each with a mark of its own.
  const byText = new Float32Array(placeOf.size * DIMENSIONS);
  for (const [at, places] of known.entries()) {
    for (let mark = 0; mark < MARKS; mark += 1) {
      const chance = hashOf(at * MARKS + mark);
      const dimension = chance % DIMENSIONS;
      const sign = chance & 0x10000 ? 1 : -1;
      for (const place of places) byText[place * DIMENSIONS + dimension] += sign * rareness[place];
    }
  }
  normalise(byText);

  // Then by what those texts are like: so that words are alike that never stand together.
  const meanings = new Float32Array(byText.length);
  const usual = new Float32Array(DIMENSIONS);
  for (let at = 0; at < known.length; at += 16) addTo(usual, meaningIn(byText, rareness, known[at]), 1);
  normalise(usual);
  for (const places of known) {
    const text = meaningIn(byText, rareness, places);
    addTo(text, usual, -dot(text, usual));
    for (const place of places) {
      const from = place * DIMENSIONS;
      const weight = rareness[place];
      for (let i = 0; i < DIMENSIONS; i += 1) meanings[from + i] += weight * text[i];
    }
  }
  normalise(meanings);
  return { parts: [...placeOf.keys()].join(' '), rareness, meanings: Int8Array.from(meanings, inWhole) };
}

/** Always the same for the same number, and like chance. */
function hashOf(number: number): number {
  let hash = Math.imul(number + 1, 0x9e3779b1);
  hash = Math.imul(hash ^ (hash >>> 15), 0x85ebca6b);
  return (hash ^ (hash >>> 13)) >>> 0;
}

/** Each meaning as long as any other. */
function normalise(meanings: Float32Array): void {
  for (let from = 0; from < meanings.length; from += DIMENSIONS) {
    let sum = 0;
    for (let i = from; i < from + DIMENSIONS; i += 1) sum += meanings[i] * meanings[i];
    const length = sqrt(sum) || 1;
    for (let i = from; i < from + DIMENSIONS; i += 1) meanings[i] /= length;
  }
}

function meaningIn(
  meanings: Float32Array | Int8Array,
  rareness: Float32Array,
  places: Iterable<number>,
): Meaning {
  const text = new Float32Array(DIMENSIONS);
  for (const place of places) {
    const from = place * DIMENSIONS;
    const weight = rareness[place];
    for (let i = 0; i < DIMENSIONS; i += 1) text[i] += weight * meanings[from + i];
  }
  normalise(text);
  return text;
}

function addTo(sum: Meaning, other: Meaning, weight: number): void {
  for (let i = 0; i < DIMENSIONS; i += 1) sum[i] += weight * other[i];
}

function dot(one: Meaning, other: Meaning): number {
  let sum = 0;
  for (let i = 0; i < DIMENSIONS; i += 1) sum += one[i] * other[i];
  return sum;
}

/** What was measured by another one is not alike. */
export const learnedMeanings = kept({
  name: 'meanings',
  texts: writtenTexts,
  by: ['server/assistant/meaning/*.ts'],
  learn,
  open: ({ parts, ...learned }: Learned) => ({
    ...learned,
    placeOf: new Map(parts.split(' ').map((part, place) => [part, place])),
  }),
});

export function meaningOf(text: string): Meaning {
  const { placeOf, rareness, meanings } = learnedMeanings();
  return meaningIn(
    meanings,
    rareness,
    partsOf(text).flatMap((part) => placeOf.get(part) ?? []),
  );
}

/** How alike two texts are in what they mean: 1 for the same, about 0 for what has nothing in common. */
export const likeness = dot;
