import type { Learned, LearnedRows, TokenRow } from './guess';

/** What was learned, as it lies in a file: the rows of all tokens one after the other. */
export type Packed = {
  labels: readonly string[];
  /** Apart by line breaks. */
  tokens: string;
  /** Where the row of each token begins, and where the last one ends. */
  starts: Uint32Array;
  weights: Float32Array;
  /** Nothing in the rows that have a weight for every label. */
  places: Uint16Array;
  isWhole: Uint8Array;
  unheard: Float32Array;
};

export function packed({ labels, rowOf, unheard = [] }: LearnedRows<string>): Packed {
  const rows = [...rowOf.values()];
  const starts = new Uint32Array(rows.length + 1);
  for (const [at, { weights }] of rows.entries()) starts[at + 1] = starts[at] + weights.length;
  const weights = new Float32Array(starts[rows.length]);
  const places = new Uint16Array(weights.length);
  for (const [at, row] of rows.entries()) {
    weights.set(row.weights, starts[at]);
    places.set(row.places ?? [], starts[at]);
  }
  return {
    labels,
    tokens: [...rowOf.keys()].join('\n'),
    starts,
    weights,
    places,
    isWhole: Uint8Array.from(rows, (row) => (row.places ? 0 : 1)),
    unheard: Float32Array.from(unheard),
  };
}

/** Rows are cut out of the whole when a sentence has their token. */
export function opened({
  labels,
  tokens,
  starts,
  weights,
  places,
  isWhole,
  unheard,
}: Packed): Learned<string> {
  const rowAt = new Map(tokens.split('\n').map((token, at) => [token, at]));
  return { labels, unheard, rowOf: { get: rowOf } };

  function rowOf(token: string): TokenRow | undefined {
    const at = rowAt.get(token);
    if (at === undefined) return undefined;
    const [from, to] = [starts[at], starts[at + 1]];
    return {
      weights: weights.subarray(from, to),
      places: isWhole[at] ? undefined : places.subarray(from, to),
    };
  }
}
