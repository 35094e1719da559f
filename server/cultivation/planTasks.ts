/*
 * Turns the steps of a plan's days into draft tasks, with their wording, the data for their
 * picture and an hour. Each builder gathers what is particular to its task and hands it to one
 * shared function, which finds the hour and fills in the label, empty materials and the usual
 * caution for the kind. The builder's own fields are spread last, so they win over those defaults.
 * The minute is still open when a draft leaves here.
 */
import { POINTS_ARE_NOT_FOR } from '@/hearing/expecting/noPoints';
import type { CultivationTask } from '@/cultivation/cultivationTask';
import { parseStartHour } from '@/cultivation/taskTime';
import type { NineType } from '@/almanac/nineTypes';
import { ACUPOINTS, pointsNamedIn } from '../topics/acupoints';
import { seasonOf } from '../topics/personalNote';
import type { Season } from '../topics/notes';
import type { CareKind } from '../topics/topic';
import { CARE } from '../inquiry/care';
import { EIGHT_BROCADES, type DayStep, type MEALS } from './planDays';
import { hourFor, hourOfClock } from './planHours';
import { matterOf, type PlanWish } from './planWish';
import { timeIn } from './timeIn';

/** The six kinds under which the calendar shows a practice. */
export const TASK_TYPES: Record<CareKind, string> = {
  diet: '饮食搭配',
  lifestyle: '生活起居',
  emotion: '情志修养',
  acupoint: '外治调理',
  exercise: '武术导引',
  breath: '呼吸吐纳',
};

/**
 * Follows the order in which TASK_TYPES is written, so reordering that table reorders this list
 * too.
 */
export const KINDS = Object.keys(TASK_TYPES) as CareKind[];

/**
 * The caution a task gets unless its builder brings its own, as clothesTask does.
 */
const TABOOS: Record<CareKind, string> = {
  diet: '有糖尿病、肾病或痛风的人，份量以医嘱为准',
  lifestyle: '夜里要照护家人或上夜班的人，先保住总的睡眠时间',
  emotion: '情绪低落超过两周，请去看精神心理科，不要独自硬撑',
  acupoint: POINTS_ARE_NOT_FOR,
  exercise: '头晕、胸闷或关节疼就停下，不勉强做完',
  breath: '不憋气；头晕就恢复自然呼吸',
};

export type PlanTask = Partial<CultivationTask>;

/** A task that has an hour, but no minute of its own yet. */
export type Draft = PlanTask & { kind: CareKind; hour: number; taskName: string };

/** What a task is made from: it must not know whom the review keeps from what. */
type Making = Omit<PlanWish, 'gate'>;

/** `when` is for what has an hour of its own; all else goes where the user is free. */
const practice = (
  kind: CareKind,
  { schedule, basis, unwanted }: Making,
  task: PlanTask & { taskName: string },
  when?: string,
): Draft => ({
  kind,
  hour: when
    ? hourOf(when)
    : hourFor(kind, schedule, {
        byMeridian: basis === 'ziwu',
        not: unwanted.flatMap(({ isIn, slots }) =>
          isIn(`${TASK_TYPES[kind]}；${task.taskName}`) ? slots : [],
        ),
      }),
  taskType: TASK_TYPES[kind],
  materials: '',
  taboo: TABOOS[kind],
  ...task,
});

/** Of a clock time or a part of the day. */
const hourOf = (when: string): number =>
  when.includes(':') ? hourOfClock(when) : (parseStartHour(when) ?? 0);

/**
 * The text needs a full-width colon: what stands before it becomes the name, what follows the
 * brief, and splitting the brief at ； and 。 gives the steps. "甲：乙；丙。" has the name 甲 and the steps
 * 乙 and 丙; the empty piece after 。 is filtered out. An hour is looked for in the whole text, and
 * without one the task goes where the user is free.
 */
export function stepTask({ kind, task }: Pick<DayStep, 'kind' | 'task'>, wish: Making): Draft {
  const [taskName, how] = task.split('：');
  return practice(
    kind,
    wish,
    {
      taskName,
      taskBrief: how,
      steps: how.split(/[；。]/).filter(Boolean),
      ...(kind === 'lifestyle' &&
        matterOf(wish).area === 'sleep' && { viz: { type: 'sleepBar' }, detail: NIGHT }),
    },
    timeIn(task),
  );
}

/**
 * The schedule's 22:30 and 07:00 are the two ends of targetSleep, so they have to change together.
 */
const NIGHT = {
  targetSleep: '22:30-07:00',
  schedule: [
    { time: '21:30', action: '收手机，调暗灯' },
    { time: '22:00', action: '温水洗漱，不再想事' },
    { time: '22:30', action: '熄灯，什么也不补做' },
    { time: '07:00', action: '起床，拉开窗帘' },
  ],
};

/** The last day looks back on what the plan was made of. */
export function lookBackTask(step: DayStep, wish: Making): Draft {
  const { days } = wish;
  // Every third day's worth is counted as clothes and taken off breathing, so that the five rows
  // add up to days * 4. For 7 days: clothes 2, breathing 5, and 7 + 7 + 7 + 5 + 2 = 28.
  const clothes = Math.floor(days / 3);
  // The step's task is spread first, so the review picture and its detail replace any sleep bar
  // that stepTask set.
  return {
    ...stepTask(step, wish),
    viz: {
      type: 'review',
      title: `这 ${days} 天`,
      primary: { label: '一共', value: days * 4, unit: '件' },
      series: [
        { label: '新习惯', value: days, unit: '件' },
        { label: '好好吃饭', value: days, unit: '顿' },
        { label: '活动筋骨', value: days, unit: '回' },
        { label: '呼吸按揉', value: days - clothes, unit: '回' },
        { label: '穿对衣服', value: clothes, unit: '天' },
      ],
    },
    detail: { basis: '按计划里每天的四件小事算' },
  };
}

type Outfit = { element: string; main: string; sub: string; accent: string; brief: string };

/** What the season lacks is worn. */
const OUTFITS: Record<Season, Outfit> = {
  spring: {
    element: '金',
    main: '#E9E4DA',
    sub: '#A9B8A0',
    accent: '#C9A45C',
    brief: '米白配灰绿，点一笔浅金',
  },
  summer: {
    element: '水',
    main: '#5E7FA8',
    sub: '#DCE6EE',
    accent: '#2F3E5C',
    brief: '雾蓝配浅灰，点一笔藏青',
  },
  autumn: {
    element: '土',
    main: '#C79A5B',
    sub: '#F0E4CC',
    accent: '#8A4B32',
    brief: '驼色配燕麦，点一笔赭红',
  },
  winter: {
    element: '火',
    main: '#A8433D',
    sub: '#E6CDB0',
    accent: '#F4EBDD',
    brief: '暖红配驼色，点一笔米白',
  },
};

export function clothesTask(wish: Making): Draft {
  // What is left after element and brief goes out whole as `auto`: the three colours. A field
  // added to Outfit would land there too.
  const { element, brief, ...auto } = OUTFITS[seasonOf(wish.now)];
  // The fixed 7:30 bypasses the search for a free hour, and with it the slots the user does not
  // want.
  return practice(
    'lifestyle',
    wish,
    {
      taskName: '今天这样穿',
      taskBrief: brief,
      steps: ['先选占六成的外衣或裙裤', '里衣和围巾占三成', '鞋包或首饰点一笔就够'],
      taboo: '先看气温再看颜色，出汗了就减一件',
      viz: { type: 'colorRatio' },
      detail: { outfitSpec: { material: '贴身穿棉，外面穿毛或棉麻', auto, favorable: { element } } },
    },
    '7:30',
  );
}

export function mealTask({ menuName, recipe, cooking, meal }: (typeof MEALS)[number], wish: Making): Draft {
  const materials = recipe.join('、');
  const detail = { menuName, recipe, cooking, ratio: '1:1:2' };
  const task = {
    taskName: menuName,
    taskBrief: materials,
    steps: cooking,
    materials,
    viz: { type: 'mealCard' },
    detail,
  };
  // The meal itself gives the hour, so free hours play no part here.
  return practice('diet', wish, task, meal);
}

/** One more movement every other day, until the set is whole; a gentler plan stays with two. */
export const movesOn = (index: number, { pace }: Making) =>
  EIGHT_BROCADES.slice(0, pace < 0 ? 2 : 2 + 2 * pace + Math.floor(index / 2));

/**
 * Takes one to eight moves, since the name picks its numeral by their count: three moves give 三.
 * The brief names the last move only, while the steps list them all. Two minutes are reckoned for
 * each, so three moves take 6.
 */
export function movesTask(moves: readonly string[], wish: Making): Draft {
  // Pace -1, 0 and 1 give 4, 6 and 8 times.
  const times = 6 + 2 * wish.pace;
  return practice('exercise', wish, {
    taskName: `八段锦${'一二三四五六七八'[moves.length - 1]}式`,
    taskBrief: `${moves.at(-1)}，每式 ${times} 次`,
    steps: moves.map((move) => `${move}：${times} 次，慢一点`),
    durationMin: moves.length * 2,
    viz: { type: 'moveDeck' },
    detail: {
      formSpec: { form: '八段锦', moves, rounds: 1, duration: moves.length * 2, space: '平地约 2 平方米' },
    },
  });
}

/**
 * Two more breaths are asked for with each week: 10 in week 0, 14 in week 2. In by 4 and out by 6
 * makes ten counts a breath, which at a count a second is the six a minute of the rate.
 */
export const breathTask = (week: number, wish: Making): Draft =>
  practice('breath', wish, {
    taskName: '吸四呼六',
    taskBrief: `坐稳，做 ${10 + week * 2} 次`,
    steps: ['一手放在肚脐上', '吸气数 4，呼气数 6', `做 ${10 + week * 2} 次，走神了就从头数`],
    viz: { type: 'breathWave' },
    detail: {
      breathSpec: { pattern: '4-6', rate: '每分钟 6 次', duration: '3 分钟', posture: '坐着或躺着' },
    },
  });

/**
 * Turns wrap around the points advised for the constitution: with two of them, turn 3 takes the
 * second again.
 */
export function pointTask(turn: number, constitution: NineType, wish: Making): Draft {
  const { acupoint } = CARE[constitution];
  const { name, effect, duration } = acupoint[turn % acupoint.length];
  const [code] = pointsNamedIn(name);
  // A name in which no known point is found gets an empty location, which is dropped from the
  // steps but stays empty in the detail.
  const location = code ? ACUPOINTS[code].location : '';
  return practice('acupoint', wish, {
    taskName: `按${name}`,
    taskBrief: `${duration}，${effect}`,
    steps: [location, `按到酸胀就好，${duration}`].filter(Boolean),
    viz: { type: 'acupointMap' },
    detail: { acuSpec: { points: [{ name, location, technique: '指腹按揉', duration }], rounds: 1 } },
  });
}
