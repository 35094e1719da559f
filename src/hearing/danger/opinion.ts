import { inSimplified } from '../chinese/inSimplified';
import { isJapanese } from '../japanese/isJapanese';
import { guessBy, rowsOf, type Learned } from '../learning/guess';
import { tokensOf } from '../learning/tokensOf';
import { remembered } from '../remembered';

import type { EmergencyKind } from './emergencyKinds';
import { clausesOf, everydayHeard, wordsHeard } from './wordsHeard';

/** What was learned, as it stands in a file. */
export type LearnedFile = {
  /** These and the tokens stand apart by blanks; the first token, which all sentences have, is empty. */
  labels: string;
  tokens: string;
  /** Whole numbers of this part of 1. */
  unit: number;
  /** How much more than for the last label each token speaks for each other one, apart by blanks. */
  weights: string;
};

/**
 * What the build has learned from the cries for help and the calm sentences of all languages: how much they sound like
 * danger, and like which. Chinese is known by its own.
 */
type Course = 'danger' | 'abroad' | 'kinds' | 'kindsAbroad';
export type DangerWeights = Record<Course, LearnedFile> & {
  /** By which the build knows whether they have changed. */
  from: string;
};

function read(file: LearnedFile): Learned<string> {
  const [labels, tokens, units] = [file.labels, file.tokens, file.weights].map((list) => list.split(' '));
  const others = labels.length - 1;
  const weights = new Float32Array(tokens.length * labels.length);
  units.forEach((count, at) => {
    weights[Math.floor(at / others) * labels.length + (at % others)] = Number(count) / file.unit;
  });
  return { labels, rowOf: rowsOf(tokens, weights) };
}

/** Japanese has some of the same signs. */
export const isChinese = (text: string): boolean => /\p{Script=Han}/u.test(text) && !isJapanese(text);

let learned: Record<Course, Learned<string>> | undefined;

/** Without it no danger is heard. The app asks for it after its first screen. */
export async function loadOpinion(): Promise<void> {
  if (learned) return;
  const { default: files } = (await import('./weights.json')) as { default: DangerWeights };
  learned = {
    danger: read(files.danger),
    abroad: read(files.abroad),
    kinds: read(files.kinds),
    kindsAbroad: read(files.kindsAbroad),
  };
}

/** Until then a calm answer means nothing. */
export const hasOpinion = (): boolean => !!learned;

const pairsOf = (words: readonly string[]) =>
  words.flatMap((word, at) => words.slice(at + 1).map((other) => `${word}+${other}`));

const signsOf = (words: readonly string[]) => [...words, ...pairsOf(words)];

/**
 * By what danger is known: the letters of a sentence, the words of danger and of everyday life in it, and which of them
 * stand together, whatever marks are between them. Those of a part count by themselves where it tells of danger.
 */
export function signsIn(text: string) {
  const sentence = isJapanese(text) ? text : inSimplified(text);
  const named = (heard: readonly (readonly string[])[], mark: string) =>
    heard.map((words) => [...new Set(words)].sort().map((word) => mark + word));
  const danger = named(wordsHeard(sentence), '@');
  const everyday = named(everydayHeard(sentence), '~');
  const words = [...new Set(danger.flat())].sort();
  const all = [...tokensOf(sentence), ...signsOf([...words, ...new Set(everyday.flat())])];
  const clauses = clausesOf(sentence).flatMap((clause, at) =>
    danger.length > 1 && danger[at]?.length
      ? [[...tokensOf(clause), ...signsOf([...danger[at], ...(everyday[at] ?? [])])]]
      : [],
  );
  return { words, all, clauses };
}

const NEAR = 4;

/** In other languages letters say most, and which words stand near each other: "can't" tells little, "can't … breathe" all. */
export function signsAbroad(text: string): string[] {
  const words = text.toLowerCase().match(/[\p{L}\p{M}']+/gu) ?? [];
  const near = words.flatMap((word, at) =>
    words.slice(at + 1, at + 1 + NEAR).map((other) => `${word}+${other}`),
  );
  return [...new Set([...tokensOf(text), ...near])];
}

export type Opinion = {
  /** How much a sentence sounds like those of people in danger, of 1. */
  share: number;
  kind: EmergencyKind;
  isDespair: boolean;
  /** Whether it has a word of danger. */
  isTold: boolean;
};

const GROUPS: Partial<Record<string, HelpGroup>> = {
  violence: 'violence',
  selfHarm: 'despair',
  harmed: 'despair',
};
/** By whom to call. */
export type HelpGroup = 'danger' | 'despair' | 'violence';

/** These are told apart by all signs, for another number is to be called; the kinds within one by the words alone. */
export const groupOf = (kind: string): HelpGroup => GROUPS[kind] ?? 'danger';

export const opinionOn = (text: string): Opinion | undefined => (learned ? opinionBy(text) : undefined);

/** Each part of an answer asks again whether somebody is in danger. */
const opinionBy = remembered(reckonOpinion, { mostSigns: 10_000 });

function reckonOpinion(text: string): Opinion {
  const isOurs = isChinese(text);
  const by = learned!;
  const [danger, kinds] = isOurs ? [by.danger, by.kinds] : [by.abroad, by.kindsAbroad];
  const { words, all, clauses } = signsIn(text);
  // A cry is also heard among other words: what sounds most like one decides.
  const heard = (isOurs ? [all, ...clauses] : [signsAbroad(text)]).map((signs) => {
    const guesses = guessBy(danger, signs);
    const calm = guesses.find(({ label }) => label === 'calm')!;
    return { share: 1 - calm.share, group: guesses.find((guess) => guess !== calm)!.label };
  });
  const { share, group } = heard.reduce((most, other) => (other.share > most.share ? other : most));
  const { label } = guessBy(kinds, ['', ...words]).find((guess) => groupOf(guess.label) === group)!;
  return {
    share,
    kind: label as EmergencyKind,
    isDespair: group !== 'danger',
    isTold: words.length > 0,
  };
}
