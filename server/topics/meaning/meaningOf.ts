import { kept } from '../../learning/kept';
import { DIMENSIONS, dot, learnMeanings, meaningIn, partsOf, type Learned } from './learnMeanings';
import type { Topic } from '../topic';
import { writtenTexts } from './writtenTexts';

/** What was measured by another one is not alike. */
export const learnedMeanings = kept({
  name: 'answering',
  texts: writtenTexts,
  by: ['server/topics/meaning/*.ts'],
  learn: learnMeanings,
  open: ({ parts, ...learned }: Learned) => ({
    ...learned,
    placeOf: new Map(parts.split(' ').map((part, place) => [part, place])),
  }),
});

export function meaningOf(text: string): Float32Array {
  const { placeOf, ...words } = learnedMeanings();
  const meaning = new Float32Array(DIMENSIONS);
  meaningIn(
    words,
    partsOf(text).flatMap((part) => placeOf.get(part) ?? []),
    meaning,
  );
  return meaning;
}

/** How well a text answers what somebody says, or how alike two are: 1 for the same, about 0 for what has nothing in common. */
export const likeness = dot;

/** What is reckoned of each topic from what was learned, once: until it is learned anew. */
export function ofEachTopic<Value>(): (topic: Topic, reckon: () => Value) => Value {
  const known = new WeakMap<object, Map<Topic, Value>>();
  return (topic, reckon) => {
    const learned = learnedMeanings();
    const all = known.get(learned) ?? new Map<Topic, Value>();
    known.set(learned, all);
    const value = all.get(topic) ?? reckon();
    all.set(topic, value);
    return value;
  };
}
