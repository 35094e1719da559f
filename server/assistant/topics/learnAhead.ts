import { setImmediate as othersFirst } from 'node:timers/promises';
import type { Learned } from '@/hearing/learning/guess';
import { learning, type Lesson } from '@/hearing/learning/learn';

const courses: (() => boolean)[] = [];

/** Prepared by `learnAhead`, or when somebody needs it before that. */
export function preparedFrom<Whole>(course: () => Generator<void, Whole>): () => Whole {
  let going: Generator<void, Whole> | undefined;
  let whole: { is: Whole } | undefined;
  const goOn = () => {
    going ??= course();
    const step = going.next();
    if (step.done) whole ??= { is: step.value };
    return !whole;
  };
  courses.push(goOn);
  return () => {
    while (!whole) goOn();
    return whole.is;
  };
}

export const learnedFrom = <Label>(lessons: () => Iterable<Lesson<Label>>): (() => Learned<Label>) =>
  preparedFrom(() => learning(lessons()));

let ahead: Promise<void> | undefined;

/** Learns what people ask about while nobody asks yet, and lets everybody else go first. */
export const learnAhead = (): Promise<void> => (ahead ??= learnAll());

async function learnAll() {
  for (const goOn of courses) while (goOn()) await othersFirst();
}
