import { isExpecting } from '@/core/emergency/isExpecting';
import { isFit, unfitFor } from '@/core/unfit/unfitFor';
import { pointsNamedIn } from '../acupoints';
import { SHELVES } from './allTopics';
import type { Group } from '../../person/person';
import type { Area, Topic } from './topic';
import { PREGNANCY, PREGNANCY_FOOD } from './women';

/** Food, not medicine. */
const ASKS_TO_EAT = /^(?!.*([药芬酚孢]|西林|匹林|胶囊|冲剂)).*((能|可以|想|少|多)[吃喝]|[吃喝]什么|忌口)/s;

const IN_PREGNANCY = '怀孕';
const { strains: NOT_FOR_HER } = unfitFor({ words: [IN_PREGNANCY] });

/** What she asks about being with child, or about something that is not for her then. Everything else has its topic. */
function topicInPregnancy(question: string): Topic | undefined {
  if (ASKS_TO_EAT.test(question)) return PREGNANCY_FOOD;
  const isHers = isExpecting(question) || pointsNamedIn(question).length > 0 || !isFit(question, NOT_FOR_HER);
  return isHers ? PREGNANCY : undefined;
}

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
  const forHer = group === 'expecting' && topicInPregnancy(question);
  if (forHer) return { topic: forHer, area: 'body', isSameForAll: true, word: IN_PREGNANCY, rank: 0 };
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
    .filter((word) => holds(asked, word.toLowerCase()))
    .sort((a, b) => b.length - a.length);

/** A word in Latin letters stands by itself: there is no "emo" in "memory". */
const holds = (asked: string, word: string) =>
  asked.includes(word) &&
  (!/^[a-z]+$/.test(word) ||
    new RegExp(`(?<!\\p{Script=Latin})${word}(?!\\p{Script=Latin})`, 'u').test(asked));
