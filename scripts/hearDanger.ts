// Learns what cries for help sound like, for the phone, whose engine is slow at it. It writes only when the sentences or
// the words of danger have changed.
import { createHash } from 'node:crypto';
import { existsSync, globSync, readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';

import {
  groupOf,
  isChinese,
  signsAbroad,
  signsIn,
  type DangerWeights,
  type LearnedFile,
} from '@/hearing/danger/opinion';
import { weightIn, type LearnedRows } from '@/hearing/learning/guess';
import { learn } from '@/hearing/learning/learn';
import { learnSlowly } from '@/hearing/learning/learnSlowly';

import { headingsIn } from '../server/learning/headingsIn';
import { askedPlainly, soonOf, told } from '../server/urgency/heard';
import { spokenWays } from '../server/urgency/spokenWays';

const root = path.dirname(import.meta.dirname);
const HEARING = path.join(root, 'src/hearing');
const URGENCY = path.join(root, 'server/urgency');
const WEIGHTS = path.join(HEARING, 'danger/weights.json');

const filesIn = (pattern: string, folder = HEARING) =>
  globSync(pattern, { cwd: folder })
    .sort()
    .map((file) => path.join(folder, file));

/** The languages with the whole app, and the others. */
const EACH = '{*,others/*}';

const present = (): string =>
  createHash('sha256')
    .update(
      [
        import.meta.filename,
        ...filesIn(
          `{${EACH}/{danger.ts,everyday.ts,cries.txt,calm.txt},learning/*.ts,others/*.ts,likeliestOf.ts}`,
        ),
        ...filesIn('{told,signs}/*', URGENCY),
        ...filesIn('everyday/plain/*', path.join(root, 'server')),
      ]
        .map((file) => readFileSync(file, 'utf8'))
        .join(),
    )
    .digest('hex');

/** Whether what the phone hears is learned from the sentences as they are. */
const isHeard = (): boolean =>
  existsSync(WEIGHTS) && (JSON.parse(readFileSync(WEIGHTS, 'utf8')) as DangerWeights).from === present();

export function hearDanger(): void {
  if (!isHeard()) writeFileSync(WEIGHTS, `${JSON.stringify(learned(), null, 2)}\n`);
}

/** What people ask about their health outnumbers these lessons, and tells less of danger. */
const TIMES = 4;

function learned(): DangerWeights {
  const cries = filesIn(`${EACH}/cries.txt`)
    .flatMap(headingsIn)
    .flatMap(({ name, questions }) => questions.map((cry) => ({ kind: name, cry, ...signsIn(cry) })));
  const calmIn = (files: string[]) =>
    files
      .flatMap((file) => readFileSync(file, 'utf8').split('\n'))
      .filter((line) => line && !line.startsWith('#'))
      .map((line) => lessonOf('calm', line));
  const lessons = [
    ...cries.map(({ kind, cry }) => lessonOf(groupOf(kind), cry)),
    ...calmIn(filesIn(`${EACH}/calm.txt`)),
  ];
  const told = toldInChinese();
  const cried = lessons.filter((one) => one.isChinese && one.label !== 'calm');
  // There are fewer cries than calm sentences, and none must be missed.
  const own = [...lessons.filter((one) => one.isChinese), ...cried, ...cried, ...told];
  const asked = [
    ...calmIn(filesIn('asked*/*', path.join(root, 'server/topics'))),
    ...askedPlainly().flatMap(([soon, text]) => (CAN_WAIT.has(soon) ? lessonOf('calm', text) : [])),
  ];
  return {
    from: present(),
    danger: heardBy(
      [...asked.filter((one) => one.isChinese), ...Array.from({ length: TIMES }, () => own).flat()],
      loudnessOf,
    ),
    abroad: heardAbroad([...asked, ...lessons].filter((one) => !one.isChinese)),
    kinds: kindsIn(cries.filter(({ cry }) => isChinese(cry))),
    kindsAbroad: kindsIn(cries),
  };
}

type Cry = { kind: string; words: readonly string[] };
const kindsIn = (cries: readonly Cry[]): LearnedFile =>
  written(learn(cries.map(({ kind, words }) => [kind, ['', ...words]] as const)));

type Lesson = { label: string; signs: readonly string[]; isChinese: boolean };

const lessonOf = (label: string, text: string): Lesson => ({
  label,
  signs: isChinese(text) ? signsIn(text).all : signsAbroad(text),
  isChinese: isChinese(text),
});

function heardBy(lessons: readonly Lesson[], loudness: (sign: string) => number): LearnedFile {
  const heard = timesHeard(lessons);
  return written(learnSlowly(ofCommon(lessons, heard), loudness));
}

/** So many of all that is heard in other languages have room on a phone. */
const ROOM = 150_000;

/** In other languages there are far more calm sentences, too, and far more that tells little. */
function heardAbroad(lessons: readonly Lesson[]): LearnedFile {
  const heard = timesHeard(lessons);
  const common = ofCommon(lessons, heard);
  const cried = common.filter(([label]) => label !== 'calm');
  const learned = learnSlowly([...common, ...cried], () => 1);
  const tells = (token: string) => apartIn(learned, token) * heard.get(token)! ** 0.25;
  const most = [...learned.rowOf]
    .filter(([token]) => token)
    .map((row) => ({ row, tells: tells(row[0]) }))
    .sort((one, other) => other.tells - one.tells)
    .slice(0, ROOM);
  return written({
    ...learned,
    rowOf: new Map([['', learned.rowOf.get('')!], ...most.map(({ row }) => row)]),
  });
}

const toldInChinese = (): Lesson[] =>
  told().flatMap(([sign, line]) => {
    const soon = soonOf(sign);
    if (OF_MIND.test(line) && !CAN_WAIT.has(soon)) return [];
    if (!CAN_WAIT.has(soon) && !IN_DANGER.has(soon)) return [];
    const label = CAN_WAIT.has(soon) ? 'calm' : 'danger';
    return spokenWays(line)
      .slice(0, FEW)
      .map((text) => lessonOf(label, text));
  });

/** Of the signs that the assistant knows some need nobody within the day, and some an ambulance. */
const CAN_WAIT = new Set(['calm', 'days', 'week']);
/** Of the ways to say a line: the cries and the calm sentences of all languages count as much. */
const FEW = 4;
const IN_DANGER = new Set(['120']);
/** Who may not want to live, or is hurt by somebody, has other numbers to call. */
const OF_MIND = /死|活着|全[吃吞]|[一整]瓶|一大把|十片|打我|杀|割|跳[楼桥下]|掐|强[奸暴]|侵犯|遗书|消失|解脱/;

/** Letters alone say less than the words that are known by their meaning. */
function loudnessOf(sign: string): number {
  if (sign === '') return 2;
  return /^[@~][^+]+$/.test(sign) ? 1 : /^[@~]/.test(sign) ? 0.5 : 0.3;
}

const LEAST_SENTENCES = 3;

/** In how many sentences each sign stands. */
function timesHeard(lessons: readonly Lesson[]): ReadonlyMap<string, number> {
  const heard = new Map<string, number>();
  for (const { signs } of lessons)
    for (const sign of new Set(signs)) heard.set(sign, (heard.get(sign) ?? 0) + 1);
  return heard;
}

/** What stands in one sentence or two tells nothing of others. */
const ofCommon = (lessons: readonly Lesson[], heard: ReadonlyMap<string, number>) =>
  lessons.map(
    ({ label, signs }) => [label, signs.filter((sign) => heard.get(sign)! >= LEAST_SENTENCES)] as const,
  );

/** Weights are kept as whole numbers of this part of 1. */
const UNIT = 8;
/** A token that speaks for all labels nearly alike decides nothing. */
const LEAST_APART = 7;

/** How much more a token speaks for each label than for the last one. */
function weightsIn(learned: LearnedRows<string>, token: string): number[] {
  const row = learned.rowOf.get(token)!;
  const weights = learned.labels.map((_, place) => weightIn(learned, row, place));
  const last = weights.pop()!;
  return weights.map((weight) => weight - last);
}
const spread = (weights: readonly number[]) => Math.max(0, ...weights) - Math.min(0, ...weights);
const apartIn = (learned: LearnedRows<string>, token: string) => spread(weightsIn(learned, token));

function written(learned: LearnedRows<string>): LearnedFile {
  const tokens: string[] = [];
  const units: number[] = [];
  for (const token of learned.rowOf.keys()) {
    const apart = weightsIn(learned, token).map((weight) => Math.round(weight * UNIT));
    if (token && spread(apart) < LEAST_APART) continue;
    tokens.push(token);
    units.push(...apart);
  }
  return { labels: learned.labels.join(' '), tokens: tokens.join(' '), unit: UNIT, weights: units.join(' ') };
}
