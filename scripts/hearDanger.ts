// Learns what cries for help sound like, for the phone, whose engine is slow at it. The build calls this; it writes
// only when one of the two lists has changed.
import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';

import { learn, type Lesson } from '@/hearing/learning/learn';
import { emergencyIn } from '@/hearing/danger/emergencyIn';
import type { DangerWeights } from '@/hearing/danger/secondOpinion';

import { headingsIn } from '../server/assistant/topics/askedAbout';

const root = path.dirname(import.meta.dirname);
const HEARD = path.join(root, 'src/hearing/danger/heard');
const WEIGHTS = path.join(HEARD, 'weights.json');
const TOPICS = path.join(root, 'server/assistant/topics');

/** Weights are kept as whole numbers of this part of 1. */
const UNIT = 4;
/** All everyday questions would drown the cries; of other languages fewer have been written. */
const OF_EVERYDAY = 800;
const OF_EVERYDAY_ABROAD = 5000;
/** A token that speaks for all labels nearly alike decides nothing. */
const LEAST_APART = 4;

const LISTS = ['cries.txt', 'calm.txt'].map((name) => path.join(HEARD, name));

const present = (): string =>
  createHash('sha256')
    .update(LISTS.map((file) => readFileSync(file, 'utf8')).join())
    .digest('hex');

/** Whether what the phone hears is learned from the lists as they are. */
export const isHeard = (): boolean =>
  existsSync(WEIGHTS) && (JSON.parse(readFileSync(WEIGHTS, 'utf8')) as DangerWeights).from === present();

export function hearDanger(): void {
  if (!isHeard()) writeFileSync(WEIGHTS, `${JSON.stringify(weightsFrom(LISTS, present()), null, 2)}\n`);
}

const linesIn = (file: string): string[] =>
  readFileSync(file, 'utf8')
    .split('\n')
    .filter((line) => line && !line.startsWith('# '));

const askedIn = (folder: string): string[] =>
  readdirSync(path.join(TOPICS, folder)).flatMap((file) => linesIn(path.join(TOPICS, folder, file)));

/** So many of them at the most, from beginning to end. */
const someOf = (lines: readonly string[], most: number): string[] =>
  Array.from(
    { length: Math.min(most, lines.length) },
    (_, at) => lines[Math.floor((at * lines.length) / Math.min(most, lines.length))],
  );

function weightsFrom([cries, calm]: readonly string[], from: string): DangerWeights {
  const everyday = askedIn('asked');
  const calmly = [
    ...linesIn(calm),
    // What tells most is how people use words of danger every day.
    ...someOf(
      everyday.filter((question) => emergencyIn(question)),
      OF_EVERYDAY,
    ),
    ...someOf(everyday, OF_EVERYDAY),
    ...someOf(askedIn('askedAbroad'), OF_EVERYDAY_ABROAD),
  ];
  const lessons: Lesson<string>[] = [
    ...headingsIn(cries).flatMap(({ name, questions }) => questions.map((cry) => [name, cry] as const)),
    ...calmly.map((sentence) => ['calm', sentence] as const),
  ];
  const { labels, rowOf, weights } = learn(lessons);
  const tokens: string[] = [];
  const units: number[] = [];
  for (const [token, row] of rowOf) {
    const own = labels.map((_, place) => Math.round(weights[row * labels.length + place] * UNIT));
    if (token && Math.max(...own) - Math.min(...own) < LEAST_APART) continue;
    tokens.push(token);
    units.push(...own);
  }
  return { from, labels: labels.join(' '), unit: UNIT, tokens: tokens.join(' '), weights: units.join(' ') };
}
