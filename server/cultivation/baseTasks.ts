import { computeAdaptNote, type CultivationSettings } from '@/cultivation/cultivationSettings';
import type { CultivationTask } from '@/cultivation/cultivationTask';
import { PRACTICE_HOURS } from '@/cultivation/practiceHours';
import { taskStartMinutes } from '@/cultivation/taskTime';
import { tabooOfType } from '@/cultivation/taskTypes';
import { dayNumberOf } from '@/almanac/calendarDays';
import { isFit, type Unfit } from '@/hearing/unfit/unfitFor';
import type { Say } from '../core/speaker';
import { seasonOf } from '../topics/personalNote';
import type { Season } from '../topics/notes';

type Practice = {
  name: string;
  brief: string;
  /** Why it belongs to this hour. */
  why: string;
  /** For those who want to go on. */
  further: string;
};

type Slot = {
  id: string;
  shichen: (typeof PRACTICE_HOURS)[number]['name'];
  taskType: string;
  practiceTime: string;
  /** By turns, a day each; or one for each season. */
  practices: readonly Practice[] | Record<Season, Practice>;
};

const SLOTS: readonly Slot[] = [
  {
    id: 'base-morning-tea',
    shichen: '卯时',
    taskType: '养生茶饮',
    practiceTime: '晨起 6:30',
    practices: [
      {
        name: '陈皮温水',
        brief: '陈皮 2 克泡 300 毫升温水，小口喝完',
        why: '夜里肺经刚交班，大肠经接手，一杯温的正好把肠子叫醒',
        further: '喝完坐五分钟马桶，不急不催，让身体记住这个时间',
      },
      {
        name: '桂圆红枣茶',
        brief: '桂圆 3 颗、红枣 2 颗，热水闷 10 分钟',
        why: '肺经歇下，大肠经当令，肚子先暖起来，传送才有力气',
        further: '口干、长痘的日子换成白开水',
      },
      {
        name: '淡竹温水',
        brief: '白开水 300 毫升，加两片鲜薄荷或一小撮淡竹叶',
        why: '肺经歇下，大肠经当令，水到了，浊气才有路可走',
        further: '水温到手腕不烫就好，别空腹喝冰的',
      },
    ],
  },
  {
    id: 'base-clothes',
    shichen: '辰时',
    taskType: '穿搭指南',
    practiceTime: '出门前 7:30',
    practices: {
      spring: {
        name: '上薄下厚',
        brief: '上身减一件，裤子和袜子晚两周再换薄',
        why: '胃经从脸走到脚，腿脚暖了，早饭也更容易化开',
        further: '绿色和米色都衬这个季节的气色',
      },
      summer: {
        name: '棉麻透气',
        brief: '穿浅色棉麻，包里放一件薄外套对付空调',
        why: '辰时阳气升得快，衣服透气，汗才出得匀',
        further: '后颈和肚脐别对着冷风',
      },
      autumn: {
        name: '围巾先上',
        brief: '出门围一条薄围巾，进屋就摘',
        why: '早晚温差大，先护住脖子，胃口和嗓子都安稳',
        further: '浅灰、米白和燕麦色都很耐看',
      },
      winter: {
        name: '护住腰腹',
        brief: '贴身加一件背心，帽子和手套带上',
        why: '胃喜暖，腰腹不凉，早饭才化得动',
        further: '外套选深色，里面配一点暖红，人显精神',
      },
    },
  },
  {
    id: 'base-breath',
    shichen: '午时',
    taskType: '呼吸导引',
    practiceTime: '饭后 12:40',
    practices: [
      {
        name: '吸四呼六',
        brief: '坐稳，吸气数 4，呼气数 6，做 10 次',
        why: '心经当令，呼气拉长，心跳会自己慢下来',
        further: '做完闭目歇 15 分钟，别超过半小时',
      },
      {
        name: '听息小憩',
        brief: '闭上眼，只听自己的呼吸，10 分钟',
        why: '心经当令，心静一静，下午的精神就有了底',
        further: '走神很正常，轻轻回到下一次呼吸就好',
      },
      {
        name: '呵字诀',
        brief: '站着轻轻吐“呵”，6 次为一组',
        why: '六字诀里“呵”对应心，吐出去的是一上午的燥',
        further: '声音自己听得见就够，不用大声',
      },
    ],
  },
  {
    id: 'base-stretch',
    shichen: '申时',
    taskType: '运动节律',
    practiceTime: '工间 15:30',
    practices: [
      {
        name: '肩背拉伸',
        brief: '双手背后扣住，挺胸停 10 秒，做 3 次',
        why: '膀胱经走在背上，背一松，人就不沉了',
        further: '顺便喝两百毫升水，正是补水的时候',
      },
      {
        name: '前屈拉伸',
        brief: '扶着椅背慢慢弯腰，停 15 秒，做 3 次',
        why: '从后腰到小腿都是膀胱经，拉开它比揉肩更解乏',
        further: '膝盖微弯就好，不追求碰到脚尖',
      },
      {
        name: '侧弯拉伸',
        brief: '一手举过头向另一侧弯，左右各 8 次',
        why: '胆经走在身体两侧，拉一拉，心里的闷也散些',
        further: '做完看一会儿远处，眼睛也歇歇',
      },
    ],
  },
  {
    id: 'base-acupoint',
    shichen: '亥时',
    taskType: '穴位按揉',
    practiceTime: '睡前 21:40',
    practices: [
      {
        name: '按揉神门',
        brief: '腕横纹小指一侧的凹陷，每侧按 1 分钟',
        why: '三焦经当令，神门一按，心先收工',
        further: '放一段慢的音乐，音量比翻书声大一点就够；子时胆经当令前睡着最好',
      },
      {
        name: '搓热涌泉',
        brief: '脚底前三分之一的凹陷，每侧搓 100 下',
        why: '脚热了，浮在上头的热才肯往下走',
        further: '配一段轻音乐，搓完穿上袜子，接着就是子时胆经当令，该睡了',
      },
      {
        name: '按揉太冲',
        brief: '脚背一二趾骨之间，每侧按 2 分钟',
        why: '把白天的急气放一放，肝经在后半夜才好干活',
        further: '配着慢音乐呼气，按到不那么疼就停，子时胆经当令前合眼',
      },
    ],
  },
];

/** When they begin, in minutes after midnight. */
export const BASE_MINUTES = SLOTS.map((slot) =>
  taskStartMinutes({ id: slot.id, practiceTime: slot.practiceTime }),
);

/** Does nobody any harm, in place of what somebody should not drink or do. */
const REST: Practice = {
  name: '静坐听乐',
  brief: '坐稳，放一段慢的音乐，只听其中一样乐器，5 分钟',
  why: '这个时辰不必多做，静下来，气血自己会走',
  further: '想到别的事也没关系，听见音乐就回来',
};

type Person = {
  constitution?: string;
  settings: Partial<CultivationSettings>;
  unfit: Pick<Unfit, 'foods' | 'strains'>;
  /** What they have done on that day, by the ids of the tasks: it stays, whatever they tell later. */
  done?: ReadonlyMap<string, string>;
  say: Say;
};

/** The day's practice, else the next one that this person can have. */
function practiceOn(date: Date, { id, practices }: Slot, { unfit, done }: Person): Practice {
  if (!Array.isArray(practices)) return (practices as Record<Season, Practice>)[seasonOf(date)];
  const doneOne = [...practices, REST].find(({ name }) => name === done?.get(id));
  if (doneOne) return doneOne;
  const turn = dayNumberOf(date) % practices.length;
  const isFine = ({ name, brief }: Practice) =>
    isFit(`${name}；${brief}`, [...unfit.foods, ...unfit.strains]);
  return [...practices.slice(turn), ...practices.slice(0, turn)].find(isFine) ?? REST;
}

/** The tasks that the double-hours give to every day. */
export const baseTasksOn = (date: Date, person: Person): CultivationTask[] =>
  SLOTS.map((slot) => {
    const { id, shichen, taskType, practiceTime } = slot;
    const { name, brief, why, further } = practiceOn(date, slot, person);
    const { constitution, settings, say } = person;
    const { meridian, range, about } = PRACTICE_HOURS.find((hours) => hours.name === shichen)!;
    return {
      id,
      taskType,
      taskName: name,
      taskBrief: brief,
      practiceTime,
      shichen,
      meridian,
      timeRange: range,
      meridianDesc: about,
      adaptNote: computeAdaptNote(constitution, settings, say),
      sections: [{ label: '为什么是现在', value: why }],
      standard: { practiceTime, related: '', taboo: tabooOfType(taskType), extended: further },
      effect: { label: '调理' },
    };
  });
