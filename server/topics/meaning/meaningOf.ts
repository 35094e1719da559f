import { kept } from '../../learning/kept';
import {
  DIMENSIONS,
  dot,
  learnMeanings,
  meaningIn,
  partsOf,
  type Learned,
  type Lessons,
} from './learnMeanings';
import type { Topic } from '../topic';
import { answersWritten, writtenTexts } from './writtenTexts';

type Course = { name: string; lessons: () => Lessons; by?: readonly string[] };

/** What words are like, learned from texts and from what people say to hear them. */
export function meaningsFrom({ name, lessons, by = [] }: Course) {
  const learned = kept({
    name,
    texts: () => lessons().texts,
    by: ['server/topics/meaning/*.ts', ...by],
    learn: () => learnMeanings(lessons()),
    open: ({ parts, ...stored }: Learned) => ({
      ...stored,
      placeOf: new Map(parts.split(' ').map((part, place) => [part, place])),
    }),
  });
  function meaningOf(text: string): Float32Array {
    const { placeOf, ...words } = learned();
    const meaning = new Float32Array(DIMENSIONS);
    meaningIn(
      words,
      partsOf(text).flatMap((part) => placeOf.get(part) ?? []),
      meaning,
    );
    return meaning;
  }
  /** How much of what words tell one text has in common with another, of all that it tells. */
  function inCommon(text: string, other: string): number {
    const { placeOf, weights } = learned();
    const theirs = new Set(partsOf(other));
    const weighed = partsOf(text).map((part) => ({ part, weight: weights[placeOf.get(part) ?? -1] ?? 0 }));
    const sum = (those: typeof weighed) => those.reduce((all, { weight }) => all + weight, 0);
    return sum(weighed.filter(({ part }) => theirs.has(part))) / (sum(weighed) || 1);
  }
  return { learned, meaningOf, inCommon };
}

/** What was measured by another one is not alike. */
export const {
  learned: learnedMeanings,
  meaningOf,
  inCommon,
} = meaningsFrom({
  name: 'answering',
  lessons: () => ({ texts: writtenTexts(), answers: answersWritten() }),
});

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
