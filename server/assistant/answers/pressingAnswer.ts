import { pointsNamedIn } from '../../topics/acupoints';
import { findTopic } from '../../topics/findTopic';
import type { Answerer, Asked } from './answer';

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

export const pressingAnswer: Answerer = ({ text, person, earlier }) => {
  const wasTold = ({ text: asked, person: { group } }: Asked) =>
    pointsNamedIn(asked).length || findTopic(asked, group)?.topic.care?.acupoint;
  const answer =
    person.group !== 'expecting' &&
    /[按揉]/.test(text) &&
    earlier.some(wasTold) &&
    PRESSING.find(([asked]) => asked.test(text));
  return answer ? { text: answer[1] } : undefined;
};
