import type { RichBlock } from '@/chat/conversation/chatMessage';
import { productFor } from '../../shop/products';
import { acupointCard } from '../acupoints';
import { moveBlocks } from '../moves';
import { findTopic, type FoundTopic } from '../topics/findTopic';
import type { Area, Topic } from '../topics/topic';
import { isExpecting } from '../topics/women';
import { adviceText } from './adviceText';
import type { Answer, Answerer, Question } from './answer';
import { personalNote } from './personalNote';

const QUOTES: Record<Area, string> = {
  sleep: '《灵枢·口问》说：“阳气尽，阴气盛，则目瞑。”白天动得够，夜里才睡得深。',
  food: '《素问·脏气法时论》说：“五谷为养，五果为助，五畜为益，五菜为充。”样样有一点，就是好饭。',
  mood: '《素问·上古天真论》说：“精神内守，病安从来”。',
  movement: '《三国志》记华佗的话：“人体欲得劳动，但不当使极尔。”动一动，别过头。',
  body: '《素问·四气调神大论》说：“不治已病治未病”。',
};

/** Comes before all advice, which is written for others. */
export const pregnancyAnswer: Answerer = (question) =>
  isExpecting(question.text) ? topicAnswer(question) : undefined;

/** What people have written for everyday questions. */
export const topicAnswer: Answerer = (question) => {
  const found = findTopic(question.text, question.person.group);
  return found && answerWith(found, question);
};

async function answerWith(found: FoundTopic, question: Question): Promise<Answer> {
  const { topic, area, isSameForAll } = found;
  const { says, more, care = {}, doctor } = topic;
  const { prefs, person, now } = question;
  const opening = prefs.aiAddress && !person.name ? `${prefs.aiAddress}，${says}` : says;
  if (prefs.aiDepth === 'brief' || prefs.aiStyle === 'concise') {
    return { text: [opening, doctor].filter(Boolean).join('\n\n') };
  }
  return {
    text: adviceText({
      opening,
      more: [
        more,
        !isSameForAll && prefs.personalizedRecommend ? personalNote(person, area, now) : undefined,
        !isSameForAll && prefs.aiClassicQuote ? QUOTES[area] : undefined,
      ],
      care,
      doctor,
    }),
    blocks: await blocksOf(topic, question),
  };
}

async function blocksOf(topic: Topic, { text, prefs }: Question): Promise<RichBlock[]> {
  const { points = [], move, care = {} } = topic;
  const cards = await Promise.all(points.map((code) => acupointCard(code)));
  const product = prefs.productRecommend ? productFor(text, topic.words, Object.keys(care)) : undefined;
  return [
    ...cards.map((acupoint) => ({ type: 'acupoint' as const, category: 'acupoint', acupoint })),
    ...(move ? moveBlocks(move) : []),
    ...(product ? [product] : []),
  ];
}
