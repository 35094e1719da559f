import { setImmediate as othersFirst } from 'node:timers/promises';
import type { Learned } from '@/hearing/learning/guess';
import { learning, type Lesson } from '@/hearing/learning/learn';

const courses: (() => boolean)[] = [];

/** Learned by `learnAhead`, or when somebody needs it before that. */
export function learnedFrom<Label>(lessons: () => Iterable<Lesson<Label>>): () => Learned<Label> {
  let course: ReturnType<typeof learning<Label>> | undefined;
  let learned: Learned<Label> | undefined;
  const goOn = () => {
    course ??= learning(lessons());
    learned ??= course.next().value ?? undefined;
    return !learned;
  };
  courses.push(goOn);
  return () => {
    while (!learned) goOn();
    return learned;
  };
}

let ahead: Promise<void> | undefined;

/** Learns what people ask about while nobody asks yet, and lets everybody else go first. */
export const learnAhead = (): Promise<void> => (ahead ??= learnAll());

async function learnAll() {
  for (const goOn of courses) while (goOn()) await othersFirst();
}
