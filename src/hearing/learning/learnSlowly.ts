import { rowsOf, type LearnedRows } from './guess';

type Lesson<Label> = readonly [label: Label, tokens: readonly string[]];

const ROUNDS = 6;
const STEP = 0.3;
/** What is not needed to tell the labels apart fades. */
const FADING = 1e-4;
const CLOSE = 1e-3;
/** Before anything was corrected, steps are large. */
const UNCORRECTED = 1e-3;
/** Steps of a prime above their number lead through all lessons, mixed and always in the same way. */
const MIXING = 15_485_863;

/**
 * Learns what `learn` does, more surely and for longer: each token is corrected by steps that shorten the more often it
 * was. `loudnessOf` tells how much a token may say, of 1.
 */
export function learnSlowly<Label>(
  lessons: readonly Lesson<Label>[],
  loudnessOf: (token: string) => number,
): LearnedRows<Label> {
  const labels = [...new Set(lessons.map(([label]) => label))];
  const tokens = [...new Set(lessons.flatMap(([, told]) => told))];
  const rowOf = new Map(tokens.map((token, row) => [token, row]));
  const loudness = Float32Array.from(tokens, loudnessOf);
  const known = lessons.map(([label, told]) => ({
    right: labels.indexOf(label),
    rows: told.map((token) => rowOf.get(token)!),
  }));
  const weights = new Float32Array(tokens.length * labels.length);
  const corrected = new Float32Array(weights.length).fill(UNCORRECTED);
  const shares = new Float64Array(labels.length);

  for (let turn = 0; turn < ROUNDS * known.length; turn += 1) {
    const { right, rows } = known[(turn * MIXING) % known.length];
    const scale = 1 / Math.sqrt(rows.length || 1);
    shares.fill(0);
    for (const row of rows) {
      for (let i = 0; i < shares.length; i += 1)
        shares[i] += weights[row * shares.length + i] * loudness[row];
    }
    const all = shares.reduce((sum, share) => sum + Math.exp(share * scale), 0);
    for (let i = 0; i < shares.length; i += 1) {
      const error = Math.exp(shares[i] * scale) / all - (i === right ? 1 : 0);
      if (Math.abs(error) < CLOSE) continue;
      for (const row of rows) {
        const at = row * shares.length + i;
        const change = error * scale * loudness[row] + FADING * weights[at];
        corrected[at] += change * change;
        weights[at] -= (STEP * change) / Math.sqrt(corrected[at]);
      }
    }
  }
  for (let at = 0; at < weights.length; at += 1) weights[at] *= loudness[Math.floor(at / labels.length)];
  return { labels, rowOf: rowsOf(tokens, weights) };
}
