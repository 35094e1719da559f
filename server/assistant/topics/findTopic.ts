import { SHELVES } from './allTopics';
import type { Area, Group, Topic } from './topic';
import { PREGNANCY, PREGNANCY_FOOD } from './women';

/** Food, not medicine. */
const ASKS_TO_EAT = /^(?!.*([药芬酚孢]|西林|匹林|胶囊|冲剂)).*((能|可以|想|少|多)[吃喝]|[吃喝]什么|忌口)/s;

export type FoundTopic = {
  topic: Topic;
  area: Area;
  /** Neither the person nor the season changes anything in it. */
  isSameForAll?: boolean;
  /** Something that troubles people, rather than something that they do or take. */
  isComplaint?: boolean;
  /** The longest of its words in the question. */
  word: string;
  /** The lower, the less it can wait. */
  rank: number;
};

/** The topic whose words cover most of a question. Those of the person's own group go before the others. */
export function findTopic(question: string, group?: Group): FoundTopic | undefined {
  if (group === 'expecting') {
    const topic = ASKS_TO_EAT.test(question) ? PREGNANCY_FOOD : PREGNANCY;
    return { topic, area: 'body', isSameForAll: true, word: '怀孕', rank: 0 };
  }
  const asked = question.toLowerCase();
  let best: FoundTopic | undefined;
  let most = 0;
  let rank = 0;
  for (const { group: readers, topics, ...shelf } of SHELVES) {
    if (readers && readers !== group) continue;
    for (const topic of topics) {
      rank += 1;
      const words = wordsIn(asked, topic);
      const covered = words.join('').length * (readers ? 2 : 1);
      if (covered <= most) continue;
      best = { topic, ...shelf, word: words[0], rank };
      most = covered;
    }
  }
  return best;
}

/** The longest first. People write "hpv" as well as "HPV". */
const wordsIn = (asked: string, { words }: Topic) =>
  words
    .split(' ')
    .filter((word) => asked.includes(word.toLowerCase()))
    .sort((a, b) => b.length - a.length);
