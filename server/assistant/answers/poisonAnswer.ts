import type { Speaker } from '../../core/speaker';
import { ifEaten, POISONS_ABROAD } from '../../english/poisons';
import { poisonAdvice } from '../../topics/poisons';
import type { Answerer } from './answer';
import { numbersFor } from './numbersFor';

/** A poison is asked about like food: it goes before all topics, which know only what is nearest to it. */
export const poisonAnswer: Answerer = ({ text }) => {
  const advice = poisonAdvice(text);
  return advice ? { text: advice, isRefusal: true, isForAll: true } : undefined;
};

/** The same for those who read no Chinese. */
export function poisonAnswerAbroad(text: string, say: Speaker['say'], lang: string): string | undefined {
  const says = POISONS_ABROAD.find(([words]) => words.test(text))?.[1];
  const eaten = says && ifEaten(says);
  return eaten
    ? `${say(says)}\n\n${say(eaten, { ambulance: numbersFor(lang).ambulance })}`
    : says && say(says);
}
