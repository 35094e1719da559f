import { pointsNamedIn } from '../acupoints';
import { groupNamed } from '../../person/person';
import { findTopic, nameOf, nearestTopics } from '../topics/findTopic';
import { CARE_TITLES, type CareKind } from '../topics/topic';
import { listOf } from './adviceText';
import type { Draft } from '../../advice/gate';
import type { Answerer, Asked } from './answer';
import { topicAnswer } from './topicAnswer';

/** What may be asked further about a matter. */
const ASPECTS: readonly (readonly [RegExp, CareKind])[] = [
  [/吃|喝|饮食|忌口|水果|汤|茶/, 'diet'],
  [/穴|按哪|按摩|经络/, 'acupoint'],
  [/运动|锻炼|动一动|练/, 'exercise'],
  [/呼吸/, 'breath'],
  [/心情|情绪|心态/, 'emotion'],
  [/平时|注意|作息|习惯|生活/, 'lifestyle'],
];

/** How to press a point, for somebody who was told of one. */
const PRESSING: readonly (readonly [RegExp, string])[] = [
  [
    /天天|每天|经常|长期|几次/,
    '可以天天按，一天一两次就够，每个穴位一到三分钟。按青了或者越按越疼，就歇两天。',
  ],
  [/多久|多长|几分钟/, '每个穴位一到三分钟，按到酸胀就停，不用使劲。觉得舒服，一天再来一次。'],
  [/两边|哪边|左|右/, '两边都按，先按哪边都行；时间紧，就先按更酸的那一边。长在正中间的穴位只有一个。'],
  [
    /没感觉|没反应|不[酸胀]/,
    '没感觉，多半是偏了一点。用指腹在附近慢慢找，最酸的那一点就是，找到了再轻轻揉。',
  ],
  [
    /什么时候|[饭睡][前后]|早上|晚上/,
    '饭后过一小时再按，睡前按最容易放松。发着烧、很累或空着肚子的时候先不按。',
  ],
];

/** "今晚吃什么好" asks about an evening, not about the knee that was talked of before. */
const ASKS_ANEW = /^(?!那).*(今[天晚早]|明[天早晚]|后天|周末|假期|[早午晚]上?[饭餐])/;

const OTHERS = /呢[？?]?$/;
const MORE = /还有|别的|继续|然后|详细|具体|多说/;
const WHY = /为什么|怎么会|什么原因/;
const IN_VAIN = /没用|没效|不管用|不见好|试过|还是不行|做了[^。？?]{0,4}还是/;
const HOW_LONG = /多久|几天|多长时间|什么时候(能|会)?(好|见效)/;
const SEE_DOCTOR = /看医生|去医院|挂什么科|哪个科|严重吗|要紧吗/;

function pressingAnswer(text: string, before: Asked): Draft | undefined {
  const wasTold =
    pointsNamedIn(before.text).length || findTopic(before.text, before.person.group)?.topic.care?.acupoint;
  const answer = /[按揉]/.test(text) && wasTold && PRESSING.find(([asked]) => asked.test(text));
  return answer ? { text: answer[1] } : undefined;
}

const CHOICE = /^第?([一二三123])个?[吧。.!！]*$/;

/** "第二个", where several matters were offered. */
export const choiceAnswer: Answerer = (question) => {
  const [before] = question.earlier;
  const [, place] = CHOICE.exec(question.text.trim()) ?? [];
  if (!before || !place || findTopic(before.text, before.person.group)) return undefined;
  const chosen = nearestTopics(before.text, before.person.group)['123一二三'.indexOf(place) % 3];
  if (!chosen) return undefined;
  const { topic, group = before.person.group } = chosen;
  return topicAnswer({ ...question, text: nameOf(topic), person: { ...before.person, group } });
};

const GOES_ON = /^那|^[需要用不去]*(?:看医生|医院|严重|紧)[吗么嘛]?[？?]?$/;

/** "那喝什么茶" and "要看医生吗" name no matter of their own. */
export const goingOnAnswer: Answerer = (question) => {
  const { text, person } = question;
  const found = GOES_ON.test(text) && findTopic(text, person.group);
  return found && !text.includes(found.word) ? followUpAnswer(question) : undefined;
};

/** "那吃什么好" after a question about sleep is about sleep. */
export const followUpAnswer: Answerer = (question) => {
  const { text, earlier, person } = question;
  const before = earlier.find(
    (asked) => pointsNamedIn(asked.text).length || findTopic(asked.text, asked.person.group),
  );
  if (!before || ASKS_ANEW.test(text)) return undefined;
  if (OTHERS.test(text) && groupNamed(text)) return topicAnswer({ ...question, text: before.text });
  const pressing = person.group === 'expecting' ? undefined : pressingAnswer(text, before);
  const topic = findTopic(before.text, before.person.group)?.topic;
  if (pressing || !topic) return pressing;
  if (SEE_DOCTOR.test(text) && topic.doctor) return { text: `刚才说的这件事，${topic.doctor}` };
  if (HOW_LONG.test(text)) {
    return {
      text: '照着做，一般两周能看出方向，一个月才算数。中间有反复很正常；要是越来越重，就别等了，去看医生。',
    };
  }
  if (IN_VAIN.test(text)) {
    return {
      text: `试过了还不行，不是你做得不够，是该换个人来帮你了。${topic.doctor ?? '带上这几天的记录，去看一次医生。'}`,
    };
  }
  if (WHY.test(text)) {
    return {
      text: '多半不是一个原因：睡少了、动少了、吃得不合适，再加上心里有事，攒到一起就出来了。想想它开始前的那一周换了什么，常常就在那里。',
    };
  }
  if (MORE.test(text)) {
    const items = Object.values(topic.care ?? {}).flat();
    if (items.length) return { text: `别贪多，从这里面挑一件你做得到的，先做三天：\n\n${listOf(items)}` };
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
      listOf(items),
    ].join('\n\n'),
  };
};
