import { asClock } from '@/almanac/clock';
import { practiceHourOf } from '@/cultivation/practiceHours';
import type { NineType } from '@/almanac/nineTypes';
import { currentTerm } from '@/almanac/solarTerms';
import { TERM_CARE } from '../archive/termCare';
import type { Advised } from '../advice/gate';
import { weakestOf } from '../topics/personalNote';
import type { CareKind, Topic } from '../topics/topic';
import { CARE } from '../inquiry/care';
import { BASE_MINUTES } from './baseTasks';
import { FIRST_WEEKS, MEALS, SECOND_WEEKS, type DayStep } from './planDays';
import { spaced } from './planHours';
import {
  breathTask,
  clothesTask,
  KINDS,
  lookBackTask,
  mealTask,
  movesOn,
  movesTask,
  pointTask,
  stepTask,
  TASK_TYPES,
  type Draft,
  type PlanTask,
} from './planTasks';
import { AIMS, matterOf, type PlanWish } from './planWish';
import { reviewed, type DayOf, type FitPlan } from './reviewPlan';

const WEEK = 7;

const constitutionOf = ({ basis, person }: PlanWish): NineType =>
  (basis === 'inquiry' && person.constitution) || '平和质';

/** A plan in which each day adds one thing to the same quiet frame: a meal, a movement, an evening. */
export function makePlan(wish: PlanWish): FitPlan {
  const { days, pace, gate } = wish;
  const { area, topic } = matterOf(wish);
  const constitution = constitutionOf(wish);
  const { reason, avoid } = CARE[constitution];
  const weeks = weeksOf(wish);
  const drafts = Array.from({ length: days }, (_, index) => draftDay(index, { wish, weeks, constitution }));
  const { dayList, notes } = reviewed(drafts, wish, {
    placed: (next, { hour }) => (next.viz?.type === 'mealCard' ? next : { ...next, hour }),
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
    notes,
    dayList: dayList.map((day) => ({ ...day, tasks: timed(day.tasks) })),
  };
}

/** A first sentence alone can be a mere fact. */
const firstWordsOf = ({ says }: Topic) =>
  says
    .match(/(?<![^。！])[^。！]+[。！]/g)!
    .slice(0, 2)
    .join('');

/**
 * Three weeks, each of which goes on from the one before; after them the last two take turns. What the plan rests on and the advice for the matter come first;
 * what is missing to a week comes from its kind.
 */
function weeksOf(wish: PlanWish): readonly (readonly DayStep[])[] {
  const { area, topic } = matterOf(wish);
  const first = FIRST_WEEKS[area];
  const own = [
    ...basisSteps(wish),
    ...Object.entries((wish.readsChinese && topic?.care) || {}).flatMap(([kind, items]) =>
      items.map((task) => ({ kind: kind as CareKind, task })),
    ),
  ];
  // The last day looks back.
  const [begin, further] = [first, [...SECOND_WEEKS[area], first[WEEK - 1]]].map((week, turn) => {
    const ofWeek = own.slice(turn * (WEEK - 2), (turn + 1) * (WEEK - 2));
    return week.map((day, index) =>
      index > 0 && index < WEEK - 1 && ofWeek[index - 1] ? { ...day, ...named(ofWeek[index - 1]) } : day,
    );
  });
  // The first week comes again without its easy beginnings.
  const moving = further.filter(isMoving);
  const again = begin.map((day) => (isMoving(day) ? (moving.shift() ?? day) : day));
  return [begin, further, again];
}

const WEAK_AREAS = { jing: 'sleep', qi: 'food', shen: 'mood' } as const;

const isMoving = ({ kind }: Pick<DayStep, 'kind'>) => kind === 'exercise' || kind === 'breath';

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

type Frame = { wish: PlanWish; weeks: readonly (readonly DayStep[])[]; constitution: NineType };

/** Whoever has done it for a week does more of what moves them. */
const furtherWith = (step: DayStep): DayStep =>
  isMoving(step) ? { ...step, task: `${step.task.replace(/。$/, '')}；觉得轻松，就多做四分之一` } : step;

function draftDay(index: number, { wish, weeks, constitution }: Frame): DayOf<Draft> {
  const { weeksBefore = 0, pace } = wish;
  const weekOfPlan = Math.floor(index / WEEK);
  const week = weeksBefore + weekOfPlan;
  const isLast = index === wish.days - 1;
  const planned = weeks[week < 2 ? week : 1 + ((week + 1) % 2)][isLast ? WEEK - 1 : index % WEEK];
  const isKnown = week >= 2 && !isLast;
  const step = isKnown && pace >= 0 ? furtherWith(planned) : planned;
  const isForBreath = step.kind === 'acupoint' || (index % 2 === 1 && step.kind !== 'breath');
  const isForClothes = index % 3 === 2;
  return {
    day: index + 1,
    theme: weekOfPlan > 0 && !isLast ? `第${weekOfPlan + 1}周 · ${step.theme}` : step.theme,
    focus: isKnown ? `做过一遍的，这周让它变成习惯：${step.focus}` : step.focus,
    ...(isLast && { note: '做完了。挑两件最顺手的留下，别的可以放下。' }),
    tasks: [
      isLast ? lookBackTask(step, wish) : stepTask(step, wish),
      mealTask(MEALS[index % MEALS.length], wish),
      movesTask(movesOn(index + weeksBefore * WEEK, wish), wish),
      isForClothes
        ? clothesTask(wish)
        : isForBreath
          ? breathTask(week, wish)
          : pointTask(index, constitution, wish),
    ],
  };
}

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
      practiceTime: `${hours.name} ${asClock(minutes[index])}`,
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
