import { fmtDate } from '@/almanac/calendarDays';
import { recordsOf, textOf, textsOf } from '@/core/requests/replyFields';
import type { CultivationTask } from '@/cultivation/cultivationTask';
import { practiceHourIn } from '@/cultivation/practiceHours';
import { isItsTurn, turnsFor, type TaskTurns } from '@/cultivation/taskTurns';
import type { Kept, OwnRecords } from '../core/records';
import { refuse } from '../core/refuse';
import { marksOf, type Mark } from './marks';
import { archivePlans, tasksInPlan } from './plans';

/** A task that the user or one of the app's screens put on the calendar. */
export type CustomTask = {
  taskName: string;
  taskBrief: string;
  taskType: string;
  practiceTime: string;
  effectLabel: string;
  steps: string[];
  materials: string;
  principle: string;
  taboo: string;
  /** The text that it was made from. */
  source: string;
  isFromTalk: boolean;
  /** The first day on which it is not shown: its owner has told of something that forbids it. */
  restsSince?: string;
  /** Without them it stands on every day. */
  turns?: TaskTurns;
};

const MODES = ['append', 'update', 'replace'] as const;
const GROWTH = 5;

export const customTasksOf = (own: OwnRecords) => own.many<CustomTask>('custom-tasks');

/**
 * Adds tasks beside those of the same name, over them, or in place of plans and all that came out of conversations. What
 * somebody did and wrote down of those stays in their marks.
 */
export function addCustomTasks(own: OwnRecords, body: Record<string, unknown>) {
  const tasks = customTasksOf(own);
  const mode = MODES.find((known) => known === (body.mode ?? 'append')) ?? refuse(400, '未知的添加方式');
  const wanted = recordsOf(body.tasks)
    .map((task) => readTask(task, { source: textOf(body.sourceExcerpt), isFromTalk: 'mode' in body }))
    .filter(({ taskName }) => taskName);
  if (!wanted.length) refuse(400, '没有要加入的任务');

  const outdated = mode === 'replace' ? tasks.list().filter(({ isFromTalk }) => isFromTalk) : [];
  for (const { id } of outdated) tasks.remove(id);
  const ended = mode === 'replace' ? archivePlans(own) : [];
  const counts = { added: 0, updated: 0, removed: outdated.length + ended.flatMap(tasksInPlan).length };
  const turns = turnsFor(
    wanted.map(({ taskName, practiceTime, taskBrief }) => ({
      name: taskName,
      often: `${practiceTime}；${taskBrief}`,
    })),
  );
  for (const [index, task] of wanted.entries()) {
    const held = tasks.list().find(({ taskName }) => taskName === task.taskName);
    if (!held) counts.added += 1;
    else if (mode === 'update') counts.updated += 1;
    else continue;
    tasks.put({ ...task, turns: turns[index] }, { id: held?.id });
  }
  return counts;
}

/** Its check-ins go with it, and are given back for the sake of their photos. */
export function removeCustomTask(own: OwnRecords, id: string): Mark[] {
  customTasksOf(own).remove(id);
  const marks = marksOf(own).list({ with: { taskId: id } });
  for (const mark of marks) marksOf(own).remove(mark.id);
  return marks;
}

function readTask(
  task: Record<string, unknown>,
  { source, isFromTalk }: Pick<CustomTask, 'source' | 'isFromTalk'>,
): CustomTask {
  return {
    taskName: textOf(task.taskName).trim() || textOf(task.taskBrief).trim(),
    taskBrief: textOf(task.taskBrief),
    taskType: textOf(task.taskType) || '日常养生',
    practiceTime: textOf(task.practiceTime),
    effectLabel: textOf(task.effectLabel) || '调理',
    steps: textsOf(task.steps),
    materials: textOf(task.materials),
    principle: textOf(task.principle),
    taboo: textOf(task.taboo),
    source,
    // Only conversations let choose how tasks join those that are there, and say what a task needs.
    isFromTalk: isFromTalk && typeof task.materials === 'string',
  };
}

/** The custom tasks of a day, from the one on which they were added: each on every day, or when it is its turn. */
export function customTasksOn(own: OwnRecords, date: Date): CultivationTask[] {
  const endOfDay = new Date(date).setHours(24);
  const key = fmtDate(date);
  return customTasksOf(own)
    .list({ oldestFirst: true })
    .filter(({ created_at, restsSince, turns }) => {
      const added = new Date(created_at);
      const isThere = +added < endOfDay && !(restsSince && restsSince <= key);
      return isThere && (!turns || isItsTurn(turns, { added, day: date }));
    })
    .map((task) => shown(task, marksOf(own).count({ with: { taskId: task.id } })));
}

function shown(task: Kept<CustomTask>, marks: number): CultivationTask {
  const { id, taskName, taskBrief, taskType, practiceTime, effectLabel, source } = task;
  const hours = practiceHourIn(practiceTime);
  const { steps, materials, principle, taboo } = task;
  return {
    id,
    dbId: id,
    custom: true,
    ...(!task.turns && !task.restsSince && { isDaily: true }),
    taskName,
    taskBrief,
    taskType,
    practiceTime,
    ...(hours && { shichen: hours.name, meridian: hours.meridian, timeRange: hours.range }),
    effect: { label: effectLabel, progress: Math.min(100, marks * GROWTH) },
    sections: source
      ? [{ label: '任务来源', value: source.split('\n')[0].slice(0, 40), fullText: source }]
      : [],
    ...(steps.length > 0 && { steps }),
    ...(materials && { materials }),
    ...(principle && { principle }),
    ...(taboo && { taboo }),
  };
}
