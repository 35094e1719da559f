import { tokensOf } from './tokensOf';

/** What was learned from sentences: how much each token speaks for each label, one row a token. */
export type Learned<Label> = {
  labels: readonly Label[];
  rowOf: ReadonlyMap<string, number>;
  weights: ArrayLike<number>;
};

/** What a sentence may be about, with its share of 1. */
export type Guess<Label> = { label: Label; share: number };

const { exp } = Math;

export function sharesOf<Label>({ labels, weights }: Learned<Label>, rows: readonly number[]): Float32Array {
  const shares = new Float32Array(labels.length);
  for (const row of rows) {
    const from = row * shares.length;
    for (let i = 0; i < shares.length; i += 1) shares[i] += weights[from + i];
  }
  const scale = 1 / Math.sqrt(rows.length || 1);
  let all = 0;
  for (let i = 0; i < shares.length; i += 1) all += shares[i] = exp(shares[i] * scale);
  for (let i = 0; i < shares.length; i += 1) shares[i] /= all;
  return shares;
}

/** Every label with its share, the surest first. */
export function guessBy<Label>(learned: Learned<Label>, tokens: readonly string[]): Guess<Label>[] {
  const shares = sharesOf(
    learned,
    tokens.flatMap((token) => learned.rowOf.get(token) ?? []),
  );
  return learned.labels
    .map((label, place) => ({ label, share: shares[place] }))
    .sort((a, b) => b.share - a.share);
}

export const guess = <Label>(learned: Learned<Label>, sentence: string): Guess<Label>[] =>
  guessBy(learned, tokensOf(sentence));
