import type { FreeSlot, WorkSchedule } from '@/cultivation/cultivationSettings';
import type { CultivationTask } from '@/cultivation/cultivationTask';
import { practiceHourOf } from '@/cultivation/practiceHours';
import type { CultivationPlan, PlanDay } from '@/cultivation/plan/cultivationPlan';
import type { PlanGenerateRequest } from '@/cultivation/plan/planStream';
import { parseHHMM, parseStartHour } from '@/cultivation/taskTime';
import type { NineType } from '@/almanac/nineTypes';
import { currentTerm } from '@/almanac/solarTerms';
import { ACUPOINTS, pointsNamedIn } from '../assistant/acupoints';
import { seasonOf } from '../assistant/answers/personalNote';
import type { Person } from '../assistant/person';
import type { Season } from '../assistant/topics/notes';
import { findTopic } from '../assistant/topics/findTopic';
import type { Area, CareKind, Topic } from '../assistant/topics/topic';
import { CARE } from '../inquiry/care';
import { EIGHT_BROCADES, FIRST_WEEKS, MEALS, type DayStep } from './planDays';
import { timeIn } from './timeIn';

export type PlanWish = {
  instruction: string;
  days: number;
  basis: NonNullable<PlanGenerateRequest['planBasis']>;
  schedule: Pick<WorkSchedule, 'freeSlots'>;
  person: Person;
  now: Date;
};

/** Finds what the wish is about. */
export const matterOf = ({ instruction, person }: Pick<PlanWish, 'instruction' | 'person'>) =>
  findTopic(instruction, person.group) ?? { area: 'body' as const, topic: undefined };

export const AIMS: Record<Area, string> = {
  sleep: '安睡',
  food: '脾胃',
  mood: '舒心',
  movement: '强身',
  body: '调养',
};

/** The six kinds under which the calendar shows a practice. */
const TASK_TYPES: Record<CareKind, string> = {
  diet: '饮食搭配',
  lifestyle: '生活起居',
  emotion: '情志修养',
  acupoint: '外治调理',
  exercise: '武术导引',
  breath: '呼吸吐纳',
};

/** The hour at which a free part of the day begins. */
const SLOT_HOURS: Record<FreeSlot, number> = {
  morning: 6.5,
  forenoon: 10,
  noon: 12.5,
  afternoon: 15.5,
  evening: 19,
  night: 21.5,
};

/** How long after that each kind begins, so that they do not meet. */
const AFTER: Record<CareKind, number> = {
  diet: 0,
  lifestyle: 0,
  emotion: 0,
  exercise: 0.25,
  breath: 0.75,
  acupoint: 0.75,
};

/** When each kind is best done, the best first. */
const BEST_SLOTS: Record<CareKind, readonly FreeSlot[]> = {
  diet: ['morning', 'noon', 'evening', 'forenoon', 'afternoon', 'night'],
  lifestyle: ['night', 'evening', 'noon', 'morning', 'afternoon', 'forenoon'],
  emotion: ['evening', 'night', 'noon', 'afternoon', 'forenoon', 'morning'],
  acupoint: ['night', 'evening', 'noon', 'afternoon', 'forenoon', 'morning'],
  exercise: ['morning', 'evening', 'afternoon', 'forenoon', 'noon', 'night'],
  breath: ['noon', 'night', 'evening', 'forenoon', 'afternoon', 'morning'],
};

const TABOOS: Record<CareKind, string> = {
  diet: '有糖尿病、肾病或痛风的人，份量以医嘱为准',
  lifestyle: '夜里要照护家人或上夜班的人，先保住总的睡眠时间',
  emotion: '情绪低落超过两周，请去看精神心理科，不要独自硬撑',
  acupoint: '皮肤破损、发热和怀孕时不按',
  exercise: '头晕、胸闷或关节疼就停下，不勉强做完',
  breath: '不憋气；头晕就恢复自然呼吸',
};

const WEEK = 7;

/** A plan in which each day adds one thing to the same quiet frame: a meal, a movement, an evening. */
export function makePlan(wish: PlanWish): CultivationPlan & { dayList: PlanDay[] } {
  const { days, person, basis, now } = wish;
  const { area, topic } = matterOf(wish);
  const constitution: NineType = (basis !== 'solar' && person.constitution) || '平和质';
  const { reason, ji, avoid } = CARE[constitution];
  const meals = MEALS.filter(({ recipe }) => !recipe.some((item) => ji.some((one) => item.startsWith(one))));
  const steps = firstWeekOf(wish);
  return {
    title: `${days}天${AIMS[area]}计划`,
    days,
    intensity: area === 'movement' ? 3 : 2,
    principles: [
      constitution === '平和质' ? '顺时而养' : `照顾${constitution}`,
      `顺应${currentTerm(now).name}`,
      '每天只加一件',
    ],
    summary: `${topic ? firstWordsOf(topic) : '先睡够、吃热、动一动。'}${days} 天里每天只多一件新事，其余照旧${constitution === '平和质' ? '' : `；${reason}，量都留了三分`}。`,
    taboos: avoid,
    reviewNotes: [
      meals.length < MEALS.length
        ? `有 ${MEALS.length - meals.length} 道菜和你的体质不合，已经换下`
        : '七道家常菜都核对过，没有和你的体质相冲的',
      '每天总共不超过一小时，漏了一天不用补，接着往下做',
      ...(topic?.doctor ? [`该去看医生的时候：${topic.doctor}`] : []),
    ],
    dayList: Array.from({ length: days }, (_, index) => planDay(index, { wish, steps, meals, constitution })),
  };
}

/** A first sentence alone can be a mere fact. */
const firstWordsOf = ({ says }: Topic) =>
  says
    .match(/[^。！]+[。！]/g)!
    .slice(0, 2)
    .join('');

/** The advice for the matter itself comes first; what is missing to a week comes from its kind. */
function firstWeekOf(wish: PlanWish): readonly DayStep[] {
  const { area, topic } = matterOf(wish);
  const week = FIRST_WEEKS[area];
  const own = Object.entries(topic?.care ?? {})
    .flatMap(([kind, items]) => items.map((task) => ({ kind: kind as CareKind, task })))
    .slice(0, WEEK - 2);
  // The last day looks back.
  return week.map((day, index) =>
    index > 0 && index < WEEK - 1 && own[index - 1] ? { ...day, ...named(own[index - 1]) } : day,
  );
}

const named = ({ kind, task }: Pick<DayStep, 'kind' | 'task'>) => ({
  kind,
  task,
  theme: task.split('：')[0],
  focus: task.split('：')[1],
});

type Frame = {
  wish: PlanWish;
  steps: readonly DayStep[];
  meals: readonly (typeof MEALS)[number][];
  constitution: NineType;
};

function planDay(index: number, { wish, steps, meals, constitution }: Frame): PlanDay {
  const week = Math.floor(index / WEEK);
  const isLast = index === wish.days - 1;
  const step = steps[isLast ? WEEK - 1 : index % WEEK];
  const isRepeated = week > 0 && !isLast;
  // Points, and much of the movements, are not for those who are expecting.
  const isGentle = wish.person.group === 'expecting';
  const isForBreath = step.kind === 'acupoint' || (index % 2 === 1 && step.kind !== 'breath');
  const isForClothes = index % 3 === 2;
  return {
    day: index + 1,
    theme: isRepeated ? `第${week + 1}周 · ${step.theme}` : step.theme,
    focus: isRepeated ? `做过一遍的，这周让它变成习惯：${step.focus}` : step.focus,
    ...(isLast && { note: '做完了。挑两件最顺手的留下，别的可以放下。' }),
    tasks: [
      isLast ? reviewTask(step, wish) : stepTask(step, wish),
      mealTask(meals[index % meals.length], wish),
      isGentle ? looseningTask(wish) : movesTask(index, wish),
      isForClothes
        ? clothesTask(wish)
        : isForBreath || isGentle
          ? breathTask(week, wish)
          : pointTask(index, constitution, wish),
    ],
  };
}

type PlanTask = Partial<CultivationTask>;

/** `when` is for what has an hour of its own; all else goes where the user is free. */
function practice(
  kind: CareKind,
  wish: PlanWish,
  task: PlanTask & { taskName: string },
  when?: string,
): PlanTask {
  const slots = BEST_SLOTS[kind];
  const slot = slots.find((one) => wish.schedule.freeSlots.includes(one)) ?? slots[0];
  const hour = when ? hourOf(when) : SLOT_HOURS[slot] + AFTER[kind];
  const hours = practiceHourOf(Math.floor(hour));
  return {
    taskType: TASK_TYPES[kind],
    practiceTime: `${hours.name} ${clockOf(hour)}`,
    materials: '',
    principle: `${hours.meridian}当令：${hours.about}`,
    taboo: TABOOS[kind],
    ...task,
  };
}

/** Of a clock time or a part of the day. */
function hourOf(when: string): number {
  const { h, m } = parseHHMM(when);
  return when.includes(':') ? h + m / 60 : parseStartHour(when, 0);
}

const clockOf = (hour: number) =>
  [Math.floor(hour), Math.round((hour % 1) * 60)].map((part) => String(part).padStart(2, '0')).join(':');

function stepTask({ kind, task }: Pick<DayStep, 'kind' | 'task'>, wish: PlanWish): PlanTask {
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

const NIGHT = {
  targetSleep: '22:30-06:30',
  schedule: [
    { time: '21:30', action: '收手机，调暗灯' },
    { time: '22:00', action: '泡脚或热水澡' },
    { time: '22:30', action: '熄灯，什么也不补做' },
    { time: '06:30', action: '起床，拉开窗帘' },
  ],
};

/** The last day looks back on what the plan was made of. */
function reviewTask(step: DayStep, wish: PlanWish): PlanTask {
  const { days } = wish;
  const clothes = Math.floor(days / 3);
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

function clothesTask(wish: PlanWish): PlanTask {
  const { element, brief, ...auto } = OUTFITS[seasonOf(wish.now)];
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

function mealTask({ menuName, recipe, cooking, meal }: (typeof MEALS)[number], wish: PlanWish): PlanTask {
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
  return practice('diet', wish, task, meal);
}

/** One more movement every other day, until the set is whole. */
function movesTask(index: number, wish: PlanWish): PlanTask {
  const moves = EIGHT_BROCADES.slice(0, Math.min(EIGHT_BROCADES.length, 2 + Math.floor(index / 2)));
  return practice('exercise', wish, {
    taskName: `八段锦前${'二三四五六七八'[moves.length - 2]}式`,
    taskBrief: `${moves.at(-1)}，每式 6 次`,
    steps: moves.map((move) => `${move}：6 次，慢一点`),
    durationMin: moves.length * 2,
    viz: { type: 'moveDeck' },
    detail: {
      formSpec: { form: '八段锦', moves, rounds: 1, duration: moves.length * 2, space: '平地约 2 平方米' },
    },
  });
}

const looseningTask = (wish: PlanWish): PlanTask =>
  practice('exercise', wish, {
    taskName: '坐着松一松',
    taskBrief: '肩和脚踝各转 10 圈，肚子发紧就停',
    steps: ['坐稳，后腰垫个枕头', '两肩慢慢往后转 10 圈', '脚尖画圈，每侧 10 圈'],
  });

const breathTask = (week: number, wish: PlanWish): PlanTask =>
  practice('breath', wish, {
    taskName: '吸四呼六',
    taskBrief: `坐稳，做 ${10 + week * 2} 次`,
    steps: ['一手放在肚脐上', '吸气数 4，呼气数 6', `做 ${10 + week * 2} 次，走神了就从头数`],
    viz: { type: 'breathWave' },
    detail: {
      breathSpec: { pattern: '4-6', rate: '每分钟 6 次', duration: '3 分钟', posture: '坐着或躺着' },
    },
  });

function pointTask(turn: number, constitution: NineType, wish: PlanWish): PlanTask {
  const { acupoint } = CARE[constitution];
  const { name, effect, duration } = acupoint[turn % acupoint.length];
  const [code] = pointsNamedIn(name);
  const location = code ? ACUPOINTS[code].location : '';
  return practice('acupoint', wish, {
    taskName: `按${name}`,
    taskBrief: `${duration}，${effect}`,
    steps: [location, `按到酸胀就好，${duration}`].filter(Boolean),
    viz: { type: 'acupointMap' },
    detail: { acuSpec: { points: [{ name, location, technique: '指腹按揉', duration }], rounds: 1 } },
  });
}
