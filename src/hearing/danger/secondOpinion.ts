import { guess, type Learned } from '../learning/guess';

/** What the build has learned from the lists beside it. */
export type DangerWeights = {
  /** By which the build knows whether the lists have changed. */
  from: string;
  /** "despair", "danger" and "calm", apart by blanks. */
  labels: string;
  /** The weights are whole numbers of this part of 1. */
  unit: number;
  /** Apart by blanks; the first, which all sentences have, is empty. */
  tokens: string;
  /** One for each label of each token, apart by blanks. */
  weights: string;
};

let learned: Learned<string> | undefined;

/** Once it is there, words of danger alone raise no alarm. The app asks for it after its first screen. */
export async function loadSecondOpinion(): Promise<void> {
  if (learned) return;
  const file = (await import('./heard/weights.json')) as { default: DangerWeights };
  const { labels, unit, tokens, weights } = file.default;
  learned = {
    labels: labels.split(' '),
    rowOf: new Map(tokens.split(' ').map((token, row) => [token, row])),
    weights: Float32Array.from(weights.split(' '), (weight) => Number(weight) / unit),
  };
}

export type Opinion = Readonly<Record<'despair' | 'danger', number>>;

/** How much a sentence sounds like those of people who do not want to live or are hurt, and of others in danger. */
export function opinionOn(sentence: string): Opinion | undefined {
  if (!learned) return undefined;
  const shares = Object.fromEntries(guess(learned, sentence).map(({ label, share }) => [label, share]));
  return { despair: shares.despair, danger: shares.danger };
}
