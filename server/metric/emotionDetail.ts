import { ELEMENT_COLORS } from '@/core/theme/tokens';
import type { EmotionDetail } from '@/metric/metricCard';
import { emotionScores, emotionShares, type Emotion } from '../archive/scores/emotionScores';
import { lifeScores } from '../archive/scores/lifeScores';
import { readingsOn } from '../archive/readings';
import type { OwnRecords } from '../core/records';
import type { Say } from '../core/speaker';

/** How pleasant an emotion is, from -1 to 1, and how much it stirs, from 0 to 1. */
const PLACES: Record<Emotion, readonly [valence: number, arousal: number]> = {
  怒: [-0.5, 0.8],
  喜: [0.8, 0.65],
  思: [-0.1, 0.35],
  悲: [-0.65, 0.28],
  恐: [-0.75, 0.7],
};

const MEANS: Record<Emotion, string> = {
  怒: '容易急，先把气顺下来：慢慢呼气，揉一揉两胁。',
  喜: '心里是松的，把这份高兴分给身边的人。',
  思: '想得有些多，写下来，就不用一直记着。',
  悲: '有些低落，出门晒晒太阳，和人说说话。',
  恐: '心里不踏实，早些睡，脚暖了心就定。',
};

/** How the emotions shared a day, hour by hour where the ring was worn; undefined for whoever was never examined. */
export function emotionDetailOf(own: OwnRecords, day: Date, say: Say): EmotionDetail | undefined {
  const scores = lifeScores(own);
  const whole = emotionScores(scores, day);
  if (!whole) return undefined;
  const worn = new Set(readingsOn(own, 'stress', day).map(({ at }) => new Date(at).getHours()));
  const timeline = Array.from({ length: 24 }, (_, hour) => {
    const state =
      worn.has(hour) && scores.at(new Date(day.getFullYear(), day.getMonth(), day.getDate(), hour, 59));
    return {
      hour,
      segments: state ? emotionShares(state).map(({ emotion, value }) => ({ key: emotion, pct: value })) : [],
    };
  });
  const shares = whole.shares.map(({ emotion, element, value, delta }) => ({
    key: emotion,
    name: emotion,
    color: ELEMENT_COLORS[element],
    value,
    delta,
  }));
  // The usual mixture is not the same for all: what stands out is what there is more of than usual.
  const most = shares.reduce((a, b) => (b.delta > a.delta ? b : a));
  return {
    timeline,
    summary: shares.map(({ key, name, color, value }) => ({ key, name, color, pct: value })),
    stateText: say('「{emotion}」占 {pct}%，比平和时多 {delta}%。{advice}', {
      emotion: say(most.name),
      pct: most.value,
      delta: Math.max(0, most.delta),
      advice: say(MEANS[most.key]),
    }),
    valenceMap: shares.map(({ key, name, color, value }) => {
      const [valence, arousal] = PLACES[key];
      return { key, name, color, valence, arousal, intensity: Math.round(value / 2) };
    }),
    dominant: most.key,
  };
}
