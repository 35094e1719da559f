import type { CultivationPlan, PlanDay } from '@/cultivation/plan/cultivationPlan';
import type { Matter } from '@/hearing/unfit/untold';
import type { Advised } from '../advice/gate';
import { EIGHT_BROCADES, GENTLE_STEPS, MEALS, OWN_FOOD, SPARE_MEALS } from './planDays';
import { mealTask, movesTask, stepTask, TASK_TYPES, type Draft, type PlanTask } from './planTasks';
import { matterOf, type PlanWish } from './planWish';

export type DayOf<Task> = Omit<PlanDay, 'tasks'> & { tasks: readonly Task[] };

/** A plan of which each task has passed. */
export type FitPlan = Omit<CultivationPlan, 'dayList'> & {
  dayList: readonly DayOf<Advised<PlanTask>>[];
  /** What its readers get as `reviewNotes`. Plans from before there were kinds have those alone. */
  notes?: PlanNotes;
};

/** What a review can have to say, in the order in which it is read. */
const NOTE_KINDS = [
  'forAdults',
  'untold',
  'unwanted',
  'unchecked',
  'unknown',
  'replaced',
  'compared',
  'pace',
  'doctor',
] as const;

/** One of each kind: what a later review finds takes the place of what an earlier one has found. */
type PlanNotes = Partial<Record<(typeof NOTE_KINDS)[number], string>>;

/** Of a plan in which something was replaced nobody says that there was nothing to replace. */
const notesToRead = (notes: PlanNotes): string[] =>
  NOTE_KINDS.filter((kind) => kind !== 'compared' || !notes.replaced).flatMap((kind) => notes[kind] ?? []);

/** A plan as its readers get it. */
export const planToRead = ({ notes, ...plan }: FitPlan): CultivationPlan =>
  notes ? { ...plan, reviewNotes: notesToRead(notes) } : plan;

type Replacing<Task> = {
  /** Puts what comes instead where the other task was. */
  placed: (next: Advised<Draft>, old: Task) => Advised<Task>;
  /** What has passed and was done. */
  stays?: (task: Task, at: { day: number; index: number }) => Advised<Task> | undefined;
};

/** Takes out of days what this person cannot eat or should not do, puts something else there, and tells of it. */
export function reviewed<Task extends PlanTask>(
  days: readonly DayOf<Task>[],
  wish: PlanWish,
  { placed, stays = () => undefined }: Replacing<Task>,
): { dayList: DayOf<Advised<Task>>[]; notes: PlanNotes } {
  const { fitting, isUnwanted, insteadOf } = choiceFor(wish);
  const removed = new Set<string>();
  const refused = new Set<string>();
  const dayList = days.map((day) => {
    const tasks = day.tasks.reduce<Advised<Task>[]>((passed, task, index) => {
      const kept = stays(task, { day: day.day, index }) ?? fitting([task]).at(0);
      if (kept) return [...passed, kept];
      (isUnwanted(task) ? refused : removed).add(task.taskName ?? '');
      return [...passed, placed(insteadOf(task, [...passed, ...day.tasks.slice(index)]), task)];
    }, []);
    const [first] = tasks;
    // A day is named after its first task.
    const about = first === day.tasks[0] ? {} : { theme: first?.taskName, focus: first?.taskBrief };
    return { ...day, ...about, tasks };
  });
  return { dayList, notes: notesOn(wish, { removed: [...removed], refused: [...refused] }) };
}

/** A plan that was made before its owner told of more. `isToCome` tells what may still change: a day's task, by its place. */
export function keptFit(
  plan: FitPlan,
  wish: PlanWish,
  isToCome: (day: number, index: number) => boolean,
): FitPlan {
  const { dayList, notes } = reviewed<Advised<PlanTask>>(plan.dayList, wish, {
    placed: ({ kind, hour, ...next }, { practiceTime, principle }) => ({ ...next, practiceTime, principle }),
    stays: (task, { day, index }) => (isToCome(day, index) ? undefined : task),
  });
  return { ...plan, dayList, notes: { ...plan.notes, ...notes } };
}

/** Warm hands on closed eyes press no point. */
const WITHOUT_POINTS = '自我按摩';

const wordsOfTask = ({
  taskType,
  microType,
  taskName,
  taskBrief = '',
  steps = [],
  materials = '',
}: PlanTask): string =>
  [
    taskType === TASK_TYPES.acupoint && microType !== WITHOUT_POINTS && '按穴',
    taskName,
    taskBrief,
    ...steps,
    materials,
  ].join('；');

/** What this person can have, and what takes the place of the rest. */
function choiceFor({ gate, ...wish }: PlanWish) {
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
    // Whoever is fed through a tube has no meal in it at all.
    const place = turn++;
    return free[place % free.length] ?? ownFood ?? gentle[place % gentle.length];
  }
  return { fitting, isUnwanted, insteadOf };
}

function untoldNote(untold: readonly Matter[]): string | undefined {
  if (untold.length > 1)
    return '没有听你说起忌口、疾病和用药，先只排人人都能吃、能做的；说一句有没有，我重新排';
  if (!untold.length) return undefined;
  return untold[0] === '过敏和忌口'
    ? '没有听你说起过敏和忌口，菜先只排人人都能吃的；说一句有没有，我重新排'
    : '没有听你说起疾病和用药，先只排人人都能吃、能做的；说一句有没有，我重新排';
}

const firstThree = (names: readonly string[]) => names.slice(0, 3).join('、');

function notesOn(
  wish: PlanWish,
  { removed, refused }: Record<'removed' | 'refused', readonly string[]>,
): PlanNotes {
  const { unchecked, unknown, ...unfit } = wish.gate.unfit;
  const { topic } = matterOf(wish);
  const grounds = unfit.grounds.map((ground) => `「${ground}」`).join('');
  const isAllKnown = !unchecked.length && !unknown.length && !wish.unwanted.length && !unfit.untold.length;
  return {
    forAdults: unfit.grounds.includes('是孩子')
      ? '这份计划按成人编写，孩子不能照搬：要睡得更早更久，按揉和动作都要减，请先问过儿科医生'
      : undefined,
    ...(refused.length && { unwanted: `按你说的换下了：${firstThree(refused)}` }),
    unchecked: unchecked.length
      ? `这些过敏没有认出来，没有对照，菜里有没有请自己看：${unchecked.join('、')}`
      : undefined,
    unknown: unknown.length
      ? `这些病和药没有对照过，吃什么、练什么先问医生：${unknown.join('、')}`
      : undefined,
    untold: untoldNote(unfit.untold),
    // What is only not for everybody went without knowing anything of this person.
    ...(removed.length > 0 &&
      (grounds || !unfit.untold.length) && {
        replaced: `照${grounds || '你说过的'}换下了 ${removed.length} 项：${firstThree(removed)}${removed.length > 3 ? '等' : ''}`,
      }),
    compared: grounds
      ? `照${grounds}对过菜和动作，没有要换的`
      : isAllKnown
        ? '照你说过的和档案里记的对过，没有要避开的菜和动作'
        : undefined,
    pace: '每天总共不超过一小时，漏了一天不用补，接着往下做',
    doctor: topic?.doctor && `该去看医生的时候：${topic.doctor}`,
  };
}
