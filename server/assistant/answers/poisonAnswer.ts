import { poisonAdvice } from '../topics/poisons';
import type { Answerer } from './answer';

/** A poison is asked about like food: it goes before all topics, which know only what is nearest to it. */
export const poisonAnswer: Answerer = ({ text }) => {
  const advice = poisonAdvice(text);
  return advice ? { text: advice, isRefusal: true } : undefined;
};
