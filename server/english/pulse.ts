import { entryIn } from '@/almanac/entryIn';
import type { Pulse } from '../inquiry/pulseReading';
import { pulseNamed } from '../examinations/pulseNames';
import { syndromeNamed } from '../examinations/syndromes';

type Words = { conclusion: string; advice: readonly string[] };

/** As `MEANINGS` says it in Chinese. */
const MEANINGS: Readonly<Record<string, Words>> = {
  平: {
    conclusion: 'Calm and even, four to five beats a breath, with good stomach Qi: a balanced pulse.',
    advice: [
      'Eat at regular hours and stop before you are full',
      'Sleep before eleven and walk for half an hour by day',
    ],
  },
  缓: {
    conclusion: 'A little quick but still gentle, as after a meal or a walk.',
    advice: ['Sit quietly for a quarter of an hour and measure again', 'Little strong tea and coffee today'],
  },
  数: {
    conclusion: 'Quick: heat in the heart, or you have just been active or have something on your mind.',
    advice: [
      'Drink some warm water, breathe out slowly ten times, and measure again in a quarter of an hour',
      'Little spicy or fried food for two days, and a light dinner',
    ],
  },
  迟: {
    conclusion: 'Slow: Yang pushes too little, and hands and feet grow cold. In athletes it is usual.',
    advice: [
      'Soak your feet in warm water for fifteen minutes',
      'Little raw or cold food, and warm porridge for breakfast',
    ],
  },
};

const ORGANS: Readonly<Record<string, string>> = {
  平和: 'Balanced',
  胃气充盈: 'Good stomach Qi',
  心: 'Heart',
  有热: 'Heat',
  '肾/心': 'Kidney and heart',
  阳虚寒象: 'Cold from weak Yang',
};

const TENSE = {
  syndrome: 'Slightly wiry',
  detail: 'the liver Qi is held back, often by tension or little sleep',
};
const TENSE_ADVICE = 'Breathe out slowly and press the point Taichong on each foot for a minute';
const DISCLAIMER = 'For reference only, not a medical diagnosis. See a doctor if discomfort persists';

/** A pulse for those who read no Chinese. Its character stays what it is. */
export function pulseInEnglish<P extends Pulse>(pulse: P): P {
  const { primaryPulse, syndrome, combinedSyndrome, zangfu } = pulse;
  const { conclusion, advice } = entryIn(MEANINGS, primaryPulse) ?? MEANINGS.平;
  const organ = (name: string) => entryIn(ORGANS, name) ?? name;
  return {
    ...pulse,
    syndrome: syndromeNamed(syndrome).statement.en,
    conclusion,
    combinedSyndrome: combinedSyndrome && TENSE,
    zangfu: zangfu && {
      primary: organ(zangfu.primary),
      secondary: organ(zangfu.secondary),
      pulseRelated: zangfu.pulseRelated?.map((name) => pulseNamed(name.slice(0, -1))),
    },
    recommendations: [...advice, ...(combinedSyndrome ? [TENSE_ADVICE] : []), DISCLAIMER],
  };
}
