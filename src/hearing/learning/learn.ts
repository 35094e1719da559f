import type { Learned } from './guess';
import { sharesOf } from './guess';
import { tokensOf } from './tokensOf';

export type Lesson<Label> = readonly [label: Label, sentence: string];

const ROUNDS = 4;
const FIRST_STEP = 5;
/** A label that nobody would choose is not worth a correction. */
const WORTH_CORRECTING = 0.003;

/** Learns from sentences what each is about. */
export function learn<Label>(lessons: readonly Lesson<Label>[]): Learned<Label> {
  const labels = [...new Set(lessons.map(([label]) => label))];
  const places = new Map(labels.map((label, place) => [label, place]));
  const rowOf = new Map<string, number>();
  const known = lessons.map(([label, sentence]) => ({
    right: places.get(label)!,
    rows: tokensOf(sentence).map((token) => {
      const row = rowOf.get(token) ?? rowOf.size;
      rowOf.set(token, row);
      return row;
    }),
  }));
  const weights = new Float32Array(rowOf.size * labels.length);
  const learned = { labels, rowOf, weights };

  const turns = ROUNDS * known.length;
  for (let turn = 0; turn < turns; turn += 1) {
    // A prime step mixes the lessons, and always in the same way.
    const { right, rows } = known[(turn * 7919) % known.length];
    const errors = sharesOf(learned, rows);
    errors[right] -= 1;
    const step = (FIRST_STEP * (1 - turn / turns)) / Math.sqrt(rows.length);
    for (let i = 0; i < labels.length; i += 1) {
      if (Math.abs(errors[i]) < WORTH_CORRECTING) continue;
      const change = step * errors[i];
      for (const row of rows) weights[row * labels.length + i] -= change;
    }
  }
  return learned;
}
