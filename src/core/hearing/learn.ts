import { tokensOf } from './tokensOf';

export type Lesson<Label> = readonly [label: Label, sentence: string];

/** What a sentence may be about, with its share of 1. */
export type Guess<Label> = { label: Label; share: number };

const ROUNDS = 4;
const FIRST_STEP = 5;
/** A label that nobody would choose is not worth a correction. */
const WORTH_CORRECTING = 0.003;

/** Learns from sentences what each is about. Asked about a new one, it gives every label its share, the surest first. */
export function learn<Label>(lessons: readonly Lesson<Label>[]): (sentence: string) => Guess<Label>[] {
  const labels = [...new Set(lessons.map(([label]) => label))];
  const count = labels.length;
  const places = new Map(labels.map((label, place) => [label, place]));
  const rowOf = new Map<string, number>();
  const known = lessons.map(([label, sentence]) => ({
    right: places.get(label)!,
    rows: tokensOf(sentence).map((part) => {
      const row = rowOf.get(part) ?? rowOf.size;
      rowOf.set(part, row);
      return row;
    }),
  }));
  /** How much each part speaks for each label, one row a part. */
  const weights = new Float32Array(rowOf.size * count);

  function sharesOf(rows: readonly number[]): Float32Array {
    const shares = new Float32Array(count);
    for (const row of rows) {
      const from = row * count;
      for (let i = 0; i < count; i += 1) shares[i] += weights[from + i];
    }
    const scale = 1 / Math.sqrt(rows.length || 1);
    let all = 0;
    for (let i = 0; i < count; i += 1) all += shares[i] = Math.exp(shares[i] * scale);
    for (let i = 0; i < count; i += 1) shares[i] /= all;
    return shares;
  }

  const turns = ROUNDS * known.length;
  for (let turn = 0; turn < turns; turn += 1) {
    // A prime step mixes the lessons, and always in the same way.
    const { right, rows } = known[(turn * 7919) % known.length];
    const errors = sharesOf(rows);
    errors[right] -= 1;
    const step = (FIRST_STEP * (1 - turn / turns)) / Math.sqrt(rows.length);
    for (let i = 0; i < count; i += 1) {
      if (Math.abs(errors[i]) < WORTH_CORRECTING) continue;
      const change = step * errors[i];
      for (const row of rows) weights[row * count + i] -= change;
    }
  }

  return (sentence) => {
    const shares = sharesOf(tokensOf(sentence).flatMap((part) => rowOf.get(part) ?? []));
    return labels.map((label, place) => ({ label, share: shares[place] })).sort((a, b) => b.share - a.share);
  };
}
