import type { CultivationTask } from '@/cultivation/cultivationTask';
import { practiceHourOf } from '@/cultivation/practiceHours';
import type { CultivationPlan, PlanDay } from '@/cultivation/plan/cultivationPlan';
import { parseStartHour } from '@/cultivation/taskTime';
import type { NineType } from '@/almanac/nineTypes';
import { currentTerm } from '@/almanac/solarTerms';
import { TERM_CARE } from '../archive/sections/termCare';
import type { Advised } from '../advice/gate';
import { ACUPOINTS, pointsNamedIn } from '../assistant/acupoints';
import { seasonOf, weakestOf } from '../assistant/answers/personalNote';
import type { Season } from '../assistant/topics/notes';
import type { Area, CareKind, Topic } from '../assistant/topics/topic';
import { CARE } from '../inquiry/care';
import { BASE_MINUTES } from './baseTasks';
import {
  EIGHT_BROCADES,
  FIRST_WEEKS,
  GENTLE_STEPS,
  MEALS,
  OWN_FOOD,
  SPARE_MEALS,
  type DayStep,
} from './planDays';
import { hourFor, hourOfClock, spaced } from './planHours';
import { matterOf, type PlanWish } from './planWish';
import { timeIn } from './timeIn';

export const AIMS: Record<Area, string> = {
  sleep: '安睡',
  food: '脾胃',
  mood: '舒心',
  movement: '强身',
  body: '健康',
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

const KINDS = Object.keys(TASK_TYPES) as CareKind[];

const TABOOS: Record<CareKind, string> = {
  diet: '有糖尿病、肾病或痛风的人，份量以医嘱为准',
  lifestyle: '夜里要照护家人或上夜班的人，先保住总的睡眠时间',
  emotion: '情绪低落超过两周，请去看精神心理科，不要独自硬撑',
  acupoint: '皮肤破损、发热和怀孕时不按',
  exercise: '头晕、胸闷或关节疼就停下，不勉强做完',
  breath: '不憋气；头晕就恢复自然呼吸',
};

const FOR_ADULTS = '这份计划按成人编写，孩子不能照搬：要睡得更早更久，按揉和动作都要减，请先问过儿科医生';

const WEEK = 7;

/** A plan of which each task has passed. */
export type FitPlan = Omit<CultivationPlan, 'dayList'> & {
  dayList: readonly (Omit<PlanDay, 'tasks'> & { tasks: readonly Advised<PlanTask>[] })[];
};

const constitutionOf = ({ basis, person }: PlanWish): NineType =>
  (basis === 'inquiry' && person.constitution) || '平和质';

/** A plan in which each day adds one thing to the same quiet frame: a meal, a movement, an evening. */
export function makePlan(wish: PlanWish): FitPlan {
  const { days, pace, gate } = wish;
  const { area, topic } = matterOf(wish);
  const constitution = constitutionOf(wish);
  const { reason, avoid } = CARE[constitution];
  const steps = firstWeekOf(wish);
  const drafts = Array.from({ length: days }, (_, index) => draftDay(index, { wish, steps, constitution }));
  const review = reviewer(wish);
  const dayList = drafts.map((day) => {
    const tasks = review.passed(day.tasks, {
      placed: (next, { hour }) => (next.viz?.type === 'mealCard' ? next : { ...next, hour }),
    });
    return { ...day, ...aboutOf(tasks, day), tasks: timed(tasks) };
  });
  return {
    title: `${days}天${AIMS[area]}计划`,
    days,
    intensity: (area === 'movement' ? 3 : 2) + pace,
    principles: [
      constitution === '平和质' ? '顺时而养' : `照顾${constitution}`,
      `顺应${currentTerm(wish.now).name}`,
      '每天只加一件',
    ],
    summary: [
      topic && gate.allows(firstWordsOf(topic)) ? firstWordsOf(topic) : '先睡够、吃热、动一动。',
      `${days} 天里每天只多一件新事，其余照旧`,
      constitution !== '平和质' && `；${reason}，量都留了三分`,
      pace < 0 && '；比上一份温和，动作少一些',
      pace > 0 && '；比上一份多一点，累了就退回来',
      '。',
    ]
      .filter(Boolean)
      .join(''),
    taboos: avoid,
    reviewNotes: [
      ...(gate.unfit.grounds.includes('是孩子') ? [FOR_ADULTS] : []),
      ...review.found(),
      '每天总共不超过一小时，漏了一天不用补，接着往下做',
      ...(topic?.doctor ? [`该去看医生的时候：${topic.doctor}`] : []),
    ],
    dayList,
  };
}

/** A day is named after its first task. */
const aboutOf = ([first]: readonly PlanTask[], day: PlanDay) =>
  first === day.tasks[0] ? {} : { theme: first?.taskName, focus: first?.taskBrief };

/** A plan that was made before its owner told of more. `isToCome` tells what may still change: a day's task, by its place. */
export function keptFit(
  plan: FitPlan,
  wish: PlanWish,
  isToCome: (day: number, index: number) => boolean,
): FitPlan {
  const review = reviewer(wish);
  const dayList = plan.dayList.map((day) => {
    const tasks = review.passed<Advised<PlanTask>>(day.tasks, {
      placed: ({ kind, hour, ...next }, { practiceTime, principle }) => ({
        ...next,
        practiceTime,
        principle,
      }),
      stays: (task, index) => (isToCome(day.day, index) ? undefined : task),
    });
    return { ...day, ...aboutOf(tasks, day), tasks };
  });
  // What an earlier review has found is overtaken.
  const notes =
    plan.reviewNotes?.filter(
      (note) => note !== NOT_COMPARED && !note.startsWith('照「') && !note.startsWith(AS_YOU_SAID),
    ) ?? [];
  return review.hasRemoved()
    ? { ...plan, dayList, reviewNotes: [...new Set([...review.found(), ...notes])] }
    : plan;
}

const NOT_COMPARED = '没有听你说起忌口、疾病和用药，这次没有对照；有的话说一句，我重新排';

const AS_YOU_SAID = '按你说的换下了';

const NOTHING_FORBIDDEN = '照你说过的和档案里记的对过，没有要避开的菜和动作';

const wordsOfTask = ({ taskType, taskName, taskBrief = '', steps = [], materials = '' }: PlanTask): string =>
  [taskType === TASK_TYPES.acupoint && '按穴', taskName, taskBrief, ...steps, materials].join('；');

/** Takes out of a plan what this person cannot eat or should not do, puts something else there, and tells of it. */
function reviewer({ gate, ...wish }: PlanWish) {
  const { unfit } = gate;
  const removed = new Set<string>();
  const refused = new Set<string>();
  const isUnwanted = (task: PlanTask) =>
    wish.unwanted.some(({ isIn, slots }) => !slots.length && isIn(`${task.taskType}；${wordsOfTask(task)}`));
  const fitting = <Task extends PlanTask>(tasks: readonly Task[]) =>
    gate.fitting(
      tasks.filter((task) => !isUnwanted(task)),
      wordsOfTask,
    );
  const [ownFood] = fitting([stepTask({ kind: 'diet', task: OWN_FOOD }, wish)]);
  const meals = fitting([...SPARE_MEALS, ...MEALS].map((meal) => mealTask(meal, wish)));
  const gentle = fitting(GENTLE_STEPS.map((step) => stepTask(step, wish)));
  const moves = gate.fitting(EIGHT_BROCADES, String);
  let turn = 0;

  function insteadOf({ viz, steps = [] }: PlanTask, day: readonly PlanTask[]): Advised<Draft> {
    const [others] = moves.length > 1 ? fitting([movesTask(moves.slice(0, steps.length), wish)]) : [];
    if (viz?.type === 'moveDeck' && others) return others;
    const free = (viz?.type === 'mealCard' ? meals : gentle).filter(
      (one) => !day.some(({ taskName }) => taskName === one.taskName),
    );
    return free[turn++ % free.length] ?? ownFood;
  }

  return {
    /** `placed` puts what comes instead where the other task was; `stays` is what has passed and was done. */
    passed: <Task extends PlanTask>(
      tasks: readonly Task[],
      {
        placed,
        stays = () => undefined,
      }: {
        placed: (next: Advised<Draft>, old: Task) => Advised<Task>;
        stays?: (task: Task, index: number) => Advised<Task> | undefined;
      },
    ): Advised<Task>[] =>
      tasks.reduce<Advised<Task>[]>((day, task, index) => {
        const [kept] = stays(task, index) ? [stays(task, index)] : fitting([task]);
        if (kept) return [...day, kept];
        (isUnwanted(task) ? refused : removed).add(task.taskName ?? '');
        return [...day, placed(insteadOf(task, [...day, ...tasks.slice(index)]), task)];
      }, []),
    hasRemoved: () => removed.size + refused.size > 0,
    found(): string[] {
      const { unchecked, unknown, bans } = unfit;
      const isTold = !!wish.person.health || bans.length > 0;
      const grounds = unfit.grounds.map((ground) => `「${ground}」`).join('');
      const names = [...removed];
      return [
        ...(refused.size ? [`${AS_YOU_SAID}：${[...refused].slice(0, 3).join('、')}`] : []),
        ...(unchecked.length
          ? [`这些过敏没有认出来，没有对照，菜里有没有请自己看：${unchecked.join('、')}`]
          : []),
        ...(unknown.length ? [`这些病和药没有对照过，吃什么、练什么先问医生：${unknown.join('、')}`] : []),
        ...(grounds && names.length
          ? [
              `照${grounds}换下了 ${names.length} 项：${names.slice(0, 3).join('、')}${names.length > 3 ? '等' : ''}`,
            ]
          : []),
        ...(grounds && !names.length ? [`照${grounds}对过菜和动作，没有要换的`] : []),
        ...(!grounds && isTold && !unknown.length ? [NOTHING_FORBIDDEN] : []),
        ...(isTold || unchecked.length || unknown.length ? [] : [NOT_COMPARED]),
      ];
    },
  };
}

/** A first sentence alone can be a mere fact. */
const firstWordsOf = ({ says }: Topic) =>
  says
    .match(/[^。！]+[。！]/g)!
    .slice(0, 2)
    .join('');

/** What the plan rests on and the advice for the matter come first; what is missing to a week comes from its kind. */
function firstWeekOf(wish: PlanWish): readonly DayStep[] {
  const { area, topic } = matterOf(wish);
  const week = FIRST_WEEKS[area];
  const own = [
    ...basisSteps(wish),
    ...Object.entries((wish.readsChinese && topic?.care) || {}).flatMap(([kind, items]) =>
      items.map((task) => ({ kind: kind as CareKind, task })),
    ),
  ].slice(0, WEEK - 2);
  // The last day looks back.
  return week.map((day, index) =>
    index > 0 && index < WEEK - 1 && own[index - 1] ? { ...day, ...named(own[index - 1]) } : day,
  );
}

const WEAK_AREAS = { jing: 'sleep', qi: 'food', shen: 'mood' } as const;

/** What each ground of a plan has to say itself. */
function basisSteps(wish: PlanWish): Pick<DayStep, 'kind' | 'task'>[] {
  const { basis, person, now } = wish;
  if (basis === 'solar') {
    const { name } = currentTerm(now);
    const { advice, foods } = TERM_CARE[name];
    const fit = wish.gate.fitting(foods, String);
    return [
      { kind: 'lifestyle', task: `${name}这样过：${advice}` },
      ...(fit.length ? [{ kind: 'diet' as const, task: `${name}添一样菜：${fit.join('、')}里选一样` }] : []),
    ];
  }
  if (basis === 'state') return person.state ? [FIRST_WEEKS[WEAK_AREAS[weakestOf(person.state)]][0]] : [];
  const constitution = constitutionOf(wish);
  return constitution === '平和质' || !wish.readsChinese
    ? []
    : [{ kind: 'lifestyle', task: `${CARE[constitution].living[0]}：${CARE[constitution].reason}` }];
}

const named = ({ kind, task }: Pick<DayStep, 'kind' | 'task'>) => ({
  kind,
  task,
  theme: task.split('：')[0],
  focus: task.split('：')[1],
});

type Frame = { wish: PlanWish; steps: readonly DayStep[]; constitution: NineType };

type DraftDay = Omit<PlanDay, 'tasks'> & { tasks: Draft[] };

function draftDay(index: number, { wish, steps, constitution }: Frame): DraftDay {
  const week = Math.floor(index / WEEK);
  const isLast = index === wish.days - 1;
  const step = steps[isLast ? WEEK - 1 : index % WEEK];
  const isRepeated = week > 0 && !isLast;
  const isForBreath = step.kind === 'acupoint' || (index % 2 === 1 && step.kind !== 'breath');
  const isForClothes = index % 3 === 2;
  return {
    day: index + 1,
    theme: isRepeated ? `第${week + 1}周 · ${step.theme}` : step.theme,
    focus: isRepeated ? `做过一遍的，这周让它变成习惯：${step.focus}` : step.focus,
    ...(isLast && { note: '做完了。挑两件最顺手的留下，别的可以放下。' }),
    tasks: [
      isLast ? reviewTask(step, wish) : stepTask(step, wish),
      mealTask(MEALS[index % MEALS.length], wish),
      movesTask(movesOn(index, wish), wish),
      isForClothes
        ? clothesTask(wish)
        : isForBreath
          ? breathTask(week, wish)
          : pointTask(index, constitution, wish),
    ],
  };
}

type PlanTask = Partial<CultivationTask>;

/** A task that has an hour, but no minute of its own yet. */
type Draft = PlanTask & { kind: CareKind; hour: number; taskName: string };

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

/** The tasks of a day, each at a time of its own. */
function timed(drafts: readonly Advised<Draft>[]): Advised<PlanTask>[] {
  const minutes = spaced(
    drafts.map(({ hour }) => hour),
    BASE_MINUTES,
  );
  return drafts.map(({ kind, hour, ...task }, index) => {
    const hours = practiceHourOf(Math.floor(minutes[index] / 60));
    return {
      ...task,
      practiceTime: `${hours.name} ${clockOf(minutes[index])}`,
      principle: `${hours.meridian}当令：${hours.about}`,
    };
  });
}

/** Tasks that have passed, at other hours. */
export const arranged = (
  tasks: readonly Advised<PlanTask>[],
  hourOfTask: (kind: CareKind, task: PlanTask) => number,
): Advised<PlanTask>[] =>
  timed(
    tasks.map((task) => {
      const kind = KINDS.find((one) => TASK_TYPES[one] === task.taskType) ?? 'lifestyle';
      return { ...task, taskName: task.taskName ?? '', kind, hour: hourOfTask(kind, task) };
    }),
  );

/** Of a clock time or a part of the day. */
const hourOf = (when: string): number =>
  when.includes(':') ? hourOfClock(when) : (parseStartHour(when) ?? 0);

const clockOf = (minutes: number) =>
  [Math.floor(minutes / 60), minutes % 60].map((part) => String(part).padStart(2, '0')).join(':');

function stepTask({ kind, task }: Pick<DayStep, 'kind' | 'task'>, wish: Making): Draft {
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
  targetSleep: '22:30-07:00',
  schedule: [
    { time: '21:30', action: '收手机，调暗灯' },
    { time: '22:00', action: '温水洗漱，不再想事' },
    { time: '22:30', action: '熄灯，什么也不补做' },
    { time: '07:00', action: '起床，拉开窗帘' },
  ],
};

/** The last day looks back on what the plan was made of. */
function reviewTask(step: DayStep, wish: Making): Draft {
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

function clothesTask(wish: Making): Draft {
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

function mealTask({ menuName, recipe, cooking, meal }: (typeof MEALS)[number], wish: Making): Draft {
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

/** One more movement every other day, until the set is whole; a gentler plan stays with two. */
const movesOn = (index: number, { pace }: Making) =>
  EIGHT_BROCADES.slice(0, pace < 0 ? 2 : 2 + 2 * pace + Math.floor(index / 2));

function movesTask(moves: readonly string[], wish: Making): Draft {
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

const breathTask = (week: number, wish: Making): Draft =>
  practice('breath', wish, {
    taskName: '吸四呼六',
    taskBrief: `坐稳，做 ${10 + week * 2} 次`,
    steps: ['一手放在肚脐上', '吸气数 4，呼气数 6', `做 ${10 + week * 2} 次，走神了就从头数`],
    viz: { type: 'breathWave' },
    detail: {
      breathSpec: { pattern: '4-6', rate: '每分钟 6 次', duration: '3 分钟', posture: '坐着或躺着' },
    },
  });

function pointTask(turn: number, constitution: NineType, wish: Making): Draft {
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
