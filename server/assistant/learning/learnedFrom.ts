import type { Learned } from '@/hearing/learning/guess';
import { learn, type Lesson } from '@/hearing/learning/learn';
import { opened, packed } from '@/hearing/learning/packed';
import { kept } from './kept';

type Course<Label> = {
  name: string;
  texts: () => readonly string[];
  by?: readonly string[];
  /** Each with the name of its label. */
  lessons: () => Iterable<Lesson<string>>;
  labelOf: (name: string) => Label;
};

/** By what sentences say, which of some labels a new one has. */
export const learnedFrom = <Label>({ by = [], lessons, labelOf, ...course }: Course<Label>) =>
  kept({
    ...course,
    by: ['src/hearing/learning/*.ts', ...by],
    learn: () => packed(learn(lessons())),
    open: (stored): Learned<Label> => {
      const { labels, ...learned } = opened(stored);
      return { ...learned, labels: labels.map(labelOf) };
    },
  });
