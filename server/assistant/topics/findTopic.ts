import { SHELVES } from './allTopics';
import type { Area, Group, Topic } from './topic';

export type FoundTopic = { topic: Topic; area: Area };

/** The topic whose words cover most of a question. Those of the person's own group go before the others. */
export function findTopic(question: string, group?: Group): FoundTopic | undefined {
  let best: (FoundTopic & { covered: number }) | undefined;
  for (const { area, group: readers, topics } of SHELVES) {
    if (readers && readers !== group) continue;
    for (const topic of topics) {
      const covered = coverOf(question, topic) * (readers ? 2 : 1);
      if (covered > (best?.covered ?? 0)) best = { topic, area, covered };
    }
  }
  return best;
}

const coverOf = (question: string, { words }: Topic) =>
  words
    .split(' ')
    .filter((word) => question.includes(word))
    .reduce((sum, word) => sum + word.length, 0);
