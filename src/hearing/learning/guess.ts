import { tokensOf } from './tokensOf';

/** How much a token speaks for each label, or just for those at these places, beside what it says for all by `unheard`. */
export type TokenRow = { weights: number[] | Float32Array; places?: number[] | Uint16Array };

/** What was learned from sentences, by their tokens. */
export type Learned<Label> = {
  labels: readonly Label[];
  rowOf: Pick<ReadonlyMap<string, TokenRow>, 'get'>;
  /** How much a token speaks for a label with which it was never heard. */
  unheard?: ArrayLike<number>;
};

/** The same while it is learned: all its tokens are at hand. */
export type LearnedRows<Label> = Learned<Label> & { rowOf: ReadonlyMap<string, TokenRow> };

/** What a sentence may be about, with its share of 1. */
export type Guess<Label> = { label: Label; share: number };

/** The rows of a table that has a weight for every token and every label. */
export const rowsOf = (tokens: readonly string[], weights: Float32Array): ReadonlyMap<string, TokenRow> => {
  const width = weights.length / tokens.length;
  return new Map(
    tokens.map((token, at) => [token, { weights: weights.subarray(at * width, (at + 1) * width) }]),
  );
};

export const weightIn = (
  { unheard = [] }: Learned<unknown>,
  { weights, places }: TokenRow,
  place: number,
): number => (places ? unheard[place] + (weights[places.indexOf(place)] ?? 0) : weights[place]);

const { exp } = Math;

export function sharesOf(
  { labels, unheard = [] }: Omit<Learned<unknown>, 'rowOf'>,
  rows: readonly TokenRow[],
): Float32Array {
  const shares = new Float32Array(labels.length);
  let inPart = 0;
  for (const { weights, places } of rows) {
    if (places) {
      inPart += 1;
      for (let i = 0; i < places.length; i += 1) shares[places[i]] += weights[i];
    } else for (let i = 0; i < shares.length; i += 1) shares[i] += weights[i];
  }
  const scale = 1 / Math.sqrt(rows.length || 1);
  let all = 0;
  for (let i = 0; i < shares.length; i += 1)
    all += shares[i] = exp((shares[i] + (inPart && inPart * unheard[i])) * scale);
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
