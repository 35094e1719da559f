import { SHELVES } from './allTopics';
import type { Area, Group, Topic } from './topic';
import { isExpecting, PREGNANCY } from './women';

export type FoundTopic = {
  topic: Topic;
  area: Area;
  /** Neither the person nor the season changes anything in it. */
  isSameForAll?: boolean;
};

/** The topic whose words cover most of a question. Those of the person's own group go before the others. */
export function findTopic(question: string, group?: Group): FoundTopic | undefined {
  if (isExpecting(question)) return { topic: PREGNANCY, area: 'body', isSameForAll: true };
  let best: FoundTopic | undefined;
  let most = 0;
  for (const { group: readers, topics, ...shelf } of SHELVES) {
    if (readers && readers !== group) continue;
    for (const topic of topics) {
      const covered = coverOf(question, topic) * (readers ? 2 : 1);
      if (covered <= most) continue;
      best = { topic, ...shelf };
      most = covered;
    }
  }
  return best;
}

const coverOf = (question: string, { words }: Topic) =>
  words
    .split(' ')
    .filter((word) => question.includes(word))
    .reduce((sum, word) => sum + word.length, 0);
