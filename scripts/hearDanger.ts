// Learns what cries for help sound like, for the phone, whose engine is slow at it. The build calls this; it writes
// only when the sentences or the words of danger have changed.
import { createHash } from 'node:crypto';
import { existsSync, globSync, readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';

import { groupOf, signsIn, type DangerWeights, type LearnedFile } from '@/hearing/danger/opinion';
import type { Learned } from '@/hearing/learning/guess';
import { learn } from '@/hearing/learning/learn';

import { headingsIn } from '../server/assistant/topics/askedAbout';

const root = path.dirname(import.meta.dirname);
const HEARING = path.join(root, 'src/hearing');
const WEIGHTS = path.join(HEARING, 'danger/weights.json');

const filesIn = (pattern: string, folder = HEARING) =>
  globSync(pattern, { cwd: folder })
    .sort()
    .map((file) => path.join(folder, file));

const present = (): string =>
  createHash('sha256')
    .update(
      filesIn('*/{danger.ts,cries.txt,calm.txt}')
        .map((file) => readFileSync(file, 'utf8'))
        .join(),
    )
    .digest('hex');

/** Whether what the phone hears is learned from the sentences as they are. */
export const isHeard = (): boolean =>
  existsSync(WEIGHTS) && (JSON.parse(readFileSync(WEIGHTS, 'utf8')) as DangerWeights).from === present();

export function hearDanger(): void {
  if (!isHeard()) writeFileSync(WEIGHTS, `${JSON.stringify(learned(), null, 2)}\n`);
}

function learned(): DangerWeights {
  const cries = filesIn('*/cries.txt')
    .flatMap(headingsIn)
    .flatMap(({ name, questions }) => questions.map((cry) => ({ kind: name, ...signsIn(cry) })));
  const calm = [...filesIn('*/calm.txt'), ...filesIn('asked*/*', path.join(root, 'server/assistant/topics'))]
    .flatMap((file) => readFileSync(file, 'utf8').split('\n'))
    .filter((line) => line && !line.startsWith('# '))
    .map(signsIn);
  const isShared = sharedAmong([...cries, ...calm].map(({ all }) => all));
  const danger = [
    ...cries.map(({ kind, all }) => [groupOf(kind), all] as const),
    ...calm.map(({ all }) => ['calm', all] as const),
  ];
  return {
    from: present(),
    danger: written(learn(danger.map(([label, signs]) => [label, signs.filter(isShared)]))),
    kinds: written(learn(cries.map(({ kind, words }) => [kind, words]))),
  };
}

/** What stands in one sentence alone tells nothing of others. */
function sharedAmong(sentences: readonly (readonly string[])[]): (sign: string) => boolean {
  const once = new Set<string>();
  const shared = new Set<string>();
  for (const sign of sentences.flat()) (once.has(sign) ? shared : once).add(sign);
  return (sign) => shared.has(sign);
}

/** Weights are kept as whole numbers of this part of 1. */
const UNIT = 4;
/** A token that speaks for all labels nearly alike decides nothing. */
const LEAST_APART = 6;

function written({ labels, rowOf, weights }: Learned<string>): LearnedFile {
  const tokens: string[] = [];
  const units: number[] = [];
  for (const [token, row] of rowOf) {
    const weightOf = (place: number) => weights[row * labels.length + place];
    const last = weightOf(labels.length - 1);
    const apart = labels.slice(0, -1).map((_, place) => Math.round((weightOf(place) - last) * UNIT));
    if (token && Math.max(0, ...apart) - Math.min(0, ...apart) < LEAST_APART) continue;
    tokens.push(token);
    units.push(...apart);
  }
  return { labels: labels.join(' '), tokens: tokens.join(' '), unit: UNIT, weights: units.join(' ') };
}
