import type { Learned, LearnedRows } from '@/hearing/learning/guess';
import { opened, packed } from '@/hearing/learning/packed';
import { kept } from './kept';

type Course<Label> = {
  name: string;
  texts: () => readonly string[];
  by?: readonly string[];
  after?: string;
  /** Labels by their names. */
  learn: () => LearnedRows<string>;
  labelOf: (name: string) => Label;
};

/** By what sentences say, which of some labels a new one has. */
export const learnedFrom = <Label>({ by = [], learn, labelOf, ...course }: Course<Label>) =>
  kept({
    ...course,
    by: ['src/hearing/learning/*.ts', ...by],
    learn: () => packed(learn()),
    open: (stored): Learned<Label> => {
      const { labels, ...learned } = opened(stored);
      return { ...learned, labels: labels.map(labelOf) };
    },
  });
