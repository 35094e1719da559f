import { fieldsOf, numberOf, textOf } from '@/core/requests/replyFields';
import type { Say } from '../core/speaker';
import type { SeenSignal } from './portrait';

export type Snapshot = {
  lifeIndex: number;
  jing?: number;
  qi?: number;
  shen?: number;
  jieqi: string;
  weatherKey: string;
  moonPhase: string;
};

/** The states of life among the signals, the newest first. */
export const snapshotsOf = (signals: readonly SeenSignal[]): Snapshot[] =>
  signals.flatMap(({ type, payload }) => {
    const { lifeIndex, jing, qi, shen, jieqi, weatherKey, moonPhase } = fieldsOf(payload);
    const index = numberOf(lifeIndex);
    if (type !== 'life_state' || index === null) return [];
    return {
      lifeIndex: index,
      jing: numberOf(jing) ?? undefined,
      qi: numberOf(qi) ?? undefined,
      shen: numberOf(shen) ?? undefined,
      jieqi: textOf(jieqi),
      weatherKey: textOf(weatherKey),
      moonPhase: textOf(moonPhase),
    };
  });

const mean = (values: readonly number[]) => values.reduce((sum, value) => sum + value, 0) / values.length;
const indexOf = (snapshots: readonly Snapshot[]) => mean(snapshots.map(({ lifeIndex }) => lifeIndex));

/** How many of the newest are held against as many before them. */
const SPAN = 5;
/** Fewer alike say nothing. */
const FEWEST = 3;
/** What is nearer than this is the same. */
const NOTABLE = 1;

function trendOf(snapshots: readonly Snapshot[]): 'up' | 'down' | 'steady' {
  const [recent, before] = [snapshots.slice(0, SPAN), snapshots.slice(SPAN, 2 * SPAN)];
  if (before.length < FEWEST) return 'steady';
  const change = indexOf(recent) - indexOf(before);
  return Math.abs(change) < NOTABLE ? 'steady' : change > 0 ? 'up' : 'down';
}

type Sky = { key: 'weatherKey' | 'moonPhase' | 'jieqi'; words: string };

const SKIES: readonly Sky[] = [
  { key: 'weatherKey', words: '「{sky}」的日子' },
  { key: 'moonPhase', words: '「{sky}」前后' },
  { key: 'jieqi', words: '「{sky}」这个节气里' },
];

/** Under which skies the life index was notably higher or lower than usual. */
export function skyPatterns(snapshots: readonly Snapshot[], say: Say, only?: Snapshot) {
  const usual = indexOf(snapshots);
  return SKIES.flatMap(({ key, words }) =>
    [...new Set((only ? [only] : snapshots).map((snapshot) => snapshot[key]))].flatMap((sky) => {
      const alike = snapshots.filter((snapshot) => snapshot[key] === sky);
      const change = indexOf(alike) - usual;
      if (!sky || alike.length < FEWEST || Math.abs(change) < NOTABLE) return [];
      return { when: say(words, { sky: say(sky) }), change: Math.round(change) };
    }),
  ).sort((a, b) => Math.abs(b.change) - Math.abs(a.change));
}

export const changeInWords = (change: number, say: Say) =>
  say(change > 0 ? '生命指数比平常高约 {n} 分' : '生命指数比平常低约 {n} 分', { n: Math.abs(change) });

export function lifeInsightOf(snapshots: readonly Snapshot[], say: Say) {
  const latest = snapshots.at(0);
  if (!latest) return undefined;
  return {
    latest: {
      ...latest,
      jieqi: say(latest.jieqi),
      weatherKey: say(latest.weatherKey),
      moonPhase: say(latest.moonPhase),
    },
    trend: trendOf(snapshots),
    count: snapshots.length,
    avgIndex: indexOf(snapshots),
    coPatterns: skyPatterns(snapshots, say, latest).map(({ when, change }) =>
      say('{when}，你的{change}', { when, change: changeInWords(change, say) }),
    ),
  };
}
