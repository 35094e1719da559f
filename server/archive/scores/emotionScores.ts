import { ELEMENTS, FIVE_ELEMENTS } from '@/almanac/fiveElements';
import type { LifeState } from '../lifeState';
import type { LifeScores } from './lifeScores';

export type Emotion = (typeof FIVE_ELEMENTS)[keyof typeof FIVE_ELEMENTS]['emotion'];

/** Shares in percent: much joy, measured anger and thought, little grief and fear. */
const IDEAL: Record<Emotion, number> = { 怒: 16, 喜: 36, 思: 24, 悲: 12, 恐: 12 };

/** How the five emotions share somebody in a state of life. */
export function emotionShares(state: LifeState) {
  // Each part of life that is low feeds the emotions that go with its want.
  const want = { jing: 100 - state.jing, qi: 100 - state.qi, shen: 100 - state.shen };
  const felt: Record<Emotion, number> = {
    怒: 10 + want.shen * 0.3,
    喜: 20 + state.shen * 0.25,
    思: 16 + want.qi * 0.4,
    悲: 6 + want.qi * 0.25,
    恐: 4 + want.jing * 0.35,
  };
  const total = Object.values(felt).reduce((sum, value) => sum + value, 0);
  return ELEMENTS.map((element) => {
    const { emotion, organ } = FIVE_ELEMENTS[element];
    const value = Math.round((felt[emotion] / total) * 100);
    return { emotion, organ, element, value, ideal: IDEAL[emotion], delta: value - IDEAL[emotion] };
  });
}

/** With how near they are to the ideal, from 0 to 100. */
export function emotionBalance(state: LifeState) {
  const shares = emotionShares(state);
  const apart = shares.reduce((sum, { delta }) => sum + Math.abs(delta), 0);
  return { shares, balance: Math.max(0, 100 - apart) };
}

/** How the five emotions of a day share a person; undefined for whoever was never examined. */
export function emotionScores(scores: LifeScores, day: Date) {
  const state = scores.on(day);
  return state && emotionBalance(state);
}
