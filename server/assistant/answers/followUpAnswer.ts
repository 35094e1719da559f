import { findTopic } from '../topics/findTopic';
import { CARE_TITLES, type CareKind } from '../topics/topic';
import type { Answerer } from './answer';

/** What may be asked further about a matter. */
const ASPECTS: readonly (readonly [RegExp, CareKind])[] = [
  [/吃|喝|饮食|忌口|水果|汤|茶/, 'diet'],
  [/穴|按哪|按摩|经络/, 'acupoint'],
  [/运动|锻炼|动一动|练/, 'exercise'],
  [/呼吸/, 'breath'],
  [/心情|情绪|心态/, 'emotion'],
  [/平时|注意|作息|习惯|生活/, 'lifestyle'],
];

const HOW_LONG = /多久|几天|多长时间|什么时候(能|会)?(好|见效)/;
const SEE_DOCTOR = /看医生|去医院|挂什么科|哪个科|严重吗|要紧吗/;

/** "那吃什么好" after a question about sleep is about sleep. */
export const followUpAnswer: Answerer = ({ text, earlier }) => {
  const topic = earlier.map((asked) => findTopic(asked.text, asked.person.group)).find(Boolean)?.topic;
  if (!topic) return undefined;
  if (SEE_DOCTOR.test(text) && topic.doctor) return { text: `刚才说的这件事，${topic.doctor}` };
  if (HOW_LONG.test(text)) {
    return {
      text: '照着做，一般两周能看出方向，一个月才算数。中间有反复很正常；要是越来越重，就别等了，去看医生。',
    };
  }
  const kind = ASPECTS.find(([asked]) => asked.test(text))?.[1];
  if (!kind) return undefined;
  const items = topic.care?.[kind];
  if (!items) {
    const [best] = Object.values(topic.care ?? {}).flat();
    return {
      text: `${CARE_TITLES[kind]}上没有特别的讲究，照平常来就好。${best ? `最管用的还是这一件：${best}` : ''}`,
    };
  }
  return {
    text: [
      `接着刚才的说，${CARE_TITLES[kind]}上先做这${items.length > 1 ? '几' : '一'}件：`,
      items.map((item) => `- ${item}`).join('\n'),
    ].join('\n\n'),
  };
};
