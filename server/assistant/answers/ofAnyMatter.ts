/*
 * Chooses general sentences for a question once its topic and the kind of thing asked are known.
 * The answer begins with what is said of a thing the text names, looked up in the topic's own list
 * before the common one, and goes on with the lines WANTED holds for that kind. A line whose
 * condition fails comes out undefined or empty and is filtered at the end, so the result can be an
 * empty array.
 */
import { isShort } from './matterOfTalk';
import { asks } from '../../topics/askedFor';
import { COMMON_THINGS, thingNamed } from '../../topics/commonThings';
import type { FoundTopic } from '../../topics/findTopic';
import type { AskedFor, Topic } from '../../topics/topic';

const DEPARTMENT =
  /(?:消化|呼吸|心|神经|内分泌|肾|肝病|风湿|血液|感染|骨|皮肤|耳鼻喉|口腔|眼|妇|产|儿|泌尿|肛肠|乳腺|精神心理|心理|康复|疼痛|血管)[内外]?科/;

/** "要拍片吗" */
const IS_TEST = /[拍做查照验抽].{0,4}(?:片|镜|CT|核磁|超声|血|检查)/i;

/** Nobody tries a little of a medicine: "家里有左氧能吃吗" */
const IS_MEDICINE =
  /药|沙星|霉素|西林|头孢|洛芬|匹林|他定|拉唑|左氧|阿莫|胶囊|颗粒|冲剂|[丸片](?:能|可以|行)/;

/** "明天还要坐飞机" asks whether that will do. */
const PLANS = /^[^，。]{0,3}(?:明[天早晚]|后天|下周|周末|过两天|马上)[^，。]{0,3}[要得去有]/;

const MOVES = /运动|[跑走爬游骑跳练]|健身|打球|瑜伽|太极|操/;

/** Whatever somebody wants to know, in the order in which it is said. */
const WANTED: Readonly<Record<AskedFor, (topic: Topic, text: string) => readonly (string | undefined)[]>> = {
  have: (_, text) => [
    IS_MEDICINE.test(text)
      ? '家里的药先别自己吃：对不上病，还会让医生查不清。把药名和现在吃的药说给药师，对上了再吃。'
      : undefined,
    /[吃喝]/.test(text)
      ? '少量试一次，吃完不更难受，就可以。酒先停；医生让你忌过的，照医生的来。'
      : undefined,
  ],
  do: (_, text) => [
    MOVES.test(text)
      ? '先做一点试试，当时和第二天都不更难受，就可以。发着烧、胸口不舒服，就先不做。'
      : undefined,
  ],
  food: ({ care }) => [
    care?.diet && `吃的上，先做${care.diet.length > 1 ? '这几' : '这一'}件：${care.diet.join('')}`,
    '三餐准点、热着吃、七分饱，菜和蛋白每顿都有。酒、太油和太辣的先停几天。',
  ],
  point: ({ care }) => [care?.acupoint?.join(''), '这件事上，穴位帮不了多少，力气用在别处更值。'],
  medicine: () => [
    '药让医生或药师来定：把正在吃的药和对什么过敏说给他听。已经在吃的，别自己停，也别自己加。',
  ],
  // Time words are tried before words of doing, so "早上走多少步" is answered with when and not with how
  // much. A text with neither adds nothing.
  howMuch: (_, text) => [
    /什么时候|几点|早上|晚上|[饭睡][前后]/.test(text)
      ? '每天固定一个时间就好：饭后过一小时，或睡前半小时，挑你做得到的那个。'
      : /[做练走跑揉按泡敷拉]/.test(text)
        ? '先少一点、轻一点，连着做三天。第二天觉得舒服，再慢慢加。'
        : undefined,
  ],
  howLong: () => [
    '照着做，一般两周能看出方向，一个月才算数。中间有反复很正常；要是越来越重，就别等了，去看医生。',
  ],
  why: () => [
    '多半不是一个原因：睡少了、动少了、吃得不合适，再加上心里有事，攒到一起就出来了。想想它开始前的那一周换了什么，常常就在那里。',
  ],
  doctor: ({ doctor = '' }, text) => {
    // The first department in the topic's doctor line is lifted out to be named in the new
    // sentence: a line with 心内科 gives 心内科. Without a line, or with none that fits DEPARTMENT, it
    // is 全科.
    const department = DEPARTMENT.exec(doctor)?.[0] ?? '全科';
    if (IS_TEST.test(text))
      return [
        `先不急着查，让${department}的医生问过、摸过再定。越来越重、两周没好，或夜里难受得醒，就别拖。`,
      ];
    return [
      doctor,
      `要不要去，看三样：越来越重，两周没好，或夜里难受得醒。有一样就去，先挂${department}；做哪项检查，让医生问过、摸过再定。`,
    ];
  },
  inVain: ({ doctor }) => [
    `试过了还不行，不是你做得不够，是该换个人来帮你了。${doctor ?? '带上这几天的记录，去看一次医生。'}`,
    '那就先停下来，别再加新的。把试过什么、做了几天、哪一样轻过一点写下来，带去给医生看。',
  ],
};

/** What holds of any matter, the nearest to the question first. */
export const ofAnyMatter = (
  text: string,
  to: AskedFor | undefined,
  { topic, ofAll }: Pick<FoundTopic, 'topic' | 'ofAll'>,
): string[] =>
  [
    asks(text) || PLANS.test(text) || (isShort(text) && !/[过了没不都费老总]/.test(text))
      ? (thingNamed(text, ofAll?.things) ?? thingNamed(text, COMMON_THINGS))?.text
      : undefined,
    ...(to ? WANTED[to](topic, text) : []),
  ].filter((said) => said !== undefined && said !== '') as string[];
