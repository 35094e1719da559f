import type { RichBlock } from '@/chat/conversation/chatMessage';
import { productFor } from '../../shop/products';
import { acupointCard } from '../acupoints';
import { moveBlocks } from '../moves';
import { findTopic, type FoundTopic } from '../topics/findTopic';
import type { Area } from '../topics/topic';
import { PREGNANCY } from '../topics/women';
import { adviceText } from './adviceText';
import type { Answer, Answerer, Question } from './answer';
import { personalNote } from './personalNote';

const EXPECTING = /(?<!想|没|备|要|是不是|会不会|有没有)怀孕|孕期|孕妇|孕早|孕中|孕晚|怀着|胎动/;

const QUOTES: Record<Area, string> = {
  sleep: '《灵枢·口问》说：“阳气尽，阴气盛，则目瞑。”白天动得够，夜里才睡得深。',
  food: '《素问·脏气法时论》说：“五谷为养，五果为助，五畜为益，五菜为充。”样样有一点，就是好饭。',
  mood: '《素问·上古天真论》说：“精神内守，病安从来。”',
  movement: '《三国志》记华佗的话：“人体欲得劳动，但不当使极尔。”动一动，别过头。',
  body: '《素问·四气调神大论》说：“不治已病治未病。”',
};

/** Comes before all advice, which is written for others. */
export const pregnancyAnswer: Answerer = (question) =>
  EXPECTING.test(question.text) ? answerWith({ topic: PREGNANCY, area: 'body' }, question) : undefined;

/** What people have written for everyday questions. */
export const topicAnswer: Answerer = (question) => {
  const found = findTopic(question.text, question.person.group);
  return found && answerWith(found, question);
};

export async function answerWith({ topic, area }: FoundTopic, question: Question): Promise<Answer> {
  const { says, more, care = {}, doctor } = topic;
  const { prefs, person, now } = question;
  const opening = prefs.aiAddress && !person.name ? `${prefs.aiAddress}，${says}` : says;
  if (prefs.aiDepth === 'brief' || prefs.aiStyle === 'concise') {
    return { text: [opening, doctor].filter(Boolean).join('\n\n') };
  }
  const isForAll = topic === PREGNANCY || !prefs.personalizedRecommend;
  return {
    text: adviceText({
      opening,
      more: [
        more,
        isForAll ? undefined : personalNote(person, area, now),
        prefs.aiClassicQuote ? QUOTES[area] : undefined,
      ],
      care,
      doctor,
    }),
    blocks: await blocksOf({ topic, area }, question),
  };
}

async function blocksOf({ topic }: FoundTopic, { text, prefs }: Question): Promise<RichBlock[]> {
  const { points = [], move, care = {} } = topic;
  const cards = await Promise.all(points.map((code) => acupointCard(code)));
  const product = prefs.productRecommend ? productFor(text, topic.words, Object.keys(care)) : undefined;
  return [
    ...cards.map((acupoint) => ({ type: 'acupoint' as const, category: 'acupoint', acupoint })),
    ...(move ? moveBlocks(move) : []),
    ...(product ? [product] : []),
  ];
}
