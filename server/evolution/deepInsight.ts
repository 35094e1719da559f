import { entryIn } from '@/almanac/entryIn';
import type { Say } from '../core/speaker';
import type { Portrait } from './portrait';
import { changeInWords, skyPatterns, type Snapshot } from './snapshots';

type Finding = { title: string; detail: string };

/** Two traits that go together in one person, with what there is to say of it. */
const TOGETHER: readonly (Finding & { traits: readonly [string, string] })[] = [
  {
    traits: ['思虑多', '睡不踏实'],
    title: '心不静，觉就浅',
    detail: '你问睡眠的那几天，也多半提到心里有事。先把事写下来再上床，比多躺半小时管用。',
  },
  {
    traits: ['久坐', '肩颈发紧'],
    title: '紧的不是脖子，是姿势',
    detail: '肩颈不舒服总跟着久坐出现。每坐一小时起来走两分钟，比周末按一次更见效。',
  },
  {
    traits: ['晚睡', '容易疲乏'],
    title: '下午的困，是昨晚欠的',
    detail: '你说没精神的日子，前后常有晚睡。把入睡提早二十分钟，先试三天。',
  },
  {
    traits: ['爱喝咖啡', '睡不踏实'],
    title: '咖啡借走的，夜里要还',
    detail: '两样你都提过不止一次。把最后一杯放到午后两点以前，看看夜里醒几回。',
  },
  {
    traits: ['肠胃敏感', '思虑多'],
    title: '思虑先到的是脾胃',
    detail: '心事重的时候，你的胃口也跟着变。吃饭时不谈工作，七分饱就放下筷子。',
  },
  {
    traits: ['食疗', '愿意排进日程'],
    title: '能吃进去的建议，你做得最好',
    detail: '关于吃的安排，你更愿意排进日程。以后的方案，会先从一餐饭说起。',
  },
];

const FOCUS: Record<string, string> = {
  睡不踏实: '接下来两周，先陪你把入睡时间定下来',
  容易疲乏: '接下来两周，先看午后那阵困意能不能退一点',
  肠胃敏感: '接下来两周，先把三餐的钟点理顺',
  肩颈发紧: '接下来两周，先把久坐拆成几段',
  腰膝怕冷: '接下来两周，先把脚和腰暖起来',
  换季咳嗽: '接下来两周，留意早晚温差和室内的干燥',
};

const FEWEST_SIGNALS = 20;

const first = (tags: Portrait[keyof Portrait]) => tags.at(0)?.tag;

/** What the portrait says when it is read as a whole; nothing while there is too little of it. */
export function deepInsightOf(
  portrait: Portrait,
  snapshots: readonly Snapshot[],
  { count, say }: { count: number; say: Say },
) {
  if (count < FEWEST_SIGNALS) return undefined;
  const traits = new Set(
    Object.values(portrait)
      .flat()
      .map(({ tag }) => tag),
  );
  const { symptoms, preferences, habits, constitution, emotions } = portrait;
  const [care, liking, habit] = [first(symptoms), first(preferences), first(habits)];
  const about = (sentence: string, tag?: string) => (tag ? say(sentence, { it: say(tag) }) : '');
  return {
    summary: [
      about('你的底子偏{it}。', first(constitution)),
      about('近来最挂心的是「{it}」。', care),
      about('心里的底色是「{it}」。', first(emotions)),
      about('你愿意从{it}这样的小办法做起。', liking),
    ]
      .join('')
      .trim(),
    nextFocus: say((care && entryIn(FOCUS, care)) ?? ''),
    patterns: TOGETHER.filter((one) => one.traits.every((trait) => traits.has(trait))).map(
      ({ title, detail }) => ({ title: say(title), detail: say(detail) }),
    ),
    beyond: [
      ...skyPatterns(snapshots, say)
        .slice(0, 2)
        .map(({ when, change }) => ({
          title: say(change > 0 ? '{when}，你更舒展' : '{when}，你要多歇一歇', { when }),
          detail: say('{change}。这件事你没有说过，是一天天的记录自己显出来的。', {
            change: changeInWords(change, say),
          }),
        })),
      ...(habit
        ? [
            {
              title: say('{hour}，是你想起自己的时候', { hour: say(habit.slice(0, 2)) }),
              detail: say('你来得最多的就是这个时辰。'),
            },
          ]
        : []),
    ],
  };
}
