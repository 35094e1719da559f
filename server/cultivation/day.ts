/*
 * Gathers what the calendar shows for one day, and a shorter row for each day of a month. dayOf
 * reads settings, plan days, marks and temperature readings first, then passes base, custom and
 * plan tasks through one shared filter; tasksOf joins the three lists in that order. monthDaysOf
 * looks up the plan days for all its dates together and applies no fever filter, so a month's plan
 * counts can include exercises that dayOf leaves out.
 */
import { Lunar } from 'lunar-typescript';
import type { CultivationDay, CultivationMonthDay } from '@/cultivation/cultivationDay';
import { festivalsOf, lunarSub } from '@/cultivation/calendar/dayLabels';
import type { CultivationTask } from '@/cultivation/cultivationTask';
import { badFor, goodFor } from '../calendar/almanac';
import { elementOf } from '../archive/constitution';
import { readingsOn } from '../archive/readings';
import { personOf, unfitOf } from '../person/person';
import type { OwnRecords } from '../core/records';
import { inChinese } from '../core/speaker';
import { baseTasksOn } from './baseTasks';
import { customTasksOn } from './customTasks';
import { fmtDate } from '@/almanac/calendarDays';
import { marksOn, type Mark } from './marks';
import { pauseOf } from './pausePlan';
import { planDaysBy, planDaysOn } from './plans';
import { planJustOver } from './planSoFar';
import { chosenSettings, readSettings } from './settings';

/** In °C. Nobody exercises with that. */
const FEVER = 37.5;
const RESTS = '发烧的日子不练，先歇着';

export function dayOf(own: OwnRecords, date: Date, say = inChinese): CultivationDay {
  const { baseTasksHidden = false } = readSettings(own);
  const plans = planDaysOn(own, date);
  const lunar = Lunar.fromDate(date);
  const marks = marksOn(own, fmtDate(date));
  const person = personOf(own, date);
  // Keyed by task id, so several marks on one task leave one entry, holding the last one's name.
  const done = new Map(marks.map(({ taskId, taskName }) => [taskId, taskName]));
  // One reading is enough, and the limit itself counts: 37.5 is a fever, 37.4 is not.
  const hasFever = readingsOn(own, 'temperature', date).some(({ value }) => value >= FEVER);
  // With a fever, '运动节律' drops out while '饮食调理' or a task without a type stays. An exercise
  // already marked that day stays too, so that its mark still has a task to belong to.
  const isForToday = ({ id, taskType = '' }: CultivationTask) =>
    !hasFever || !/运动|武术/.test(taskType) || done.has(String(id));
  const over = planJustOver(own, date);
  // Looked up only when no plan covers the day, so planPause and planMeta never appear together.
  const pause = plans.length ? undefined : pauseOf(own, date);
  // Tasks come from all plans of the day, but planMeta from the first alone; a fever replaces just
  // its theme. Optional parts are left out entirely when there is nothing to tell.
  return {
    tasks: baseTasksHidden
      ? []
      : baseTasksOn(date, {
          constitution: elementOf(own),
          settings: chosenSettings(own),
          say,
          unfit: unfitOf(person, [person.constitution ?? '']),
          done,
        }).filter(isForToday),
    customTasks: customTasksOn(own, date).filter(isForToday),
    planTasks: plans.flatMap(({ tasks }) => tasks).filter(isForToday),
    marks: marks.map(({ taskId }) => ({ task_id: taskId })),
    lunar: {
      jieqi: lunar.getJieQi(),
      yi: goodFor(lunar),
      ji: badFor(lunar),
      festivals: festivalsOf(lunar),
    },
    ...(plans[0] && { planMeta: { ...plans[0].meta, ...(hasFever && { theme: RESTS }) } }),
    ...(over && { planOver: over }),
    ...(pause && { planPause: pause }),
    baseTasksHidden,
  };
}

export const tasksOf = ({ tasks, customTasks, planTasks }: CultivationDay): CultivationTask[] => [
  ...tasks,
  ...customTasks,
  ...planTasks,
];

/** These days, one after the other, as the calendar's month shows them. */
export function monthDaysOf(own: OwnRecords, dates: readonly Date[]): CultivationMonthDay[] {
  const planDaysAt = planDaysBy(own, dates);
  return dates.map((date) => monthDayOf(date, marksOn(own, fmtDate(date)), planDaysAt(date)));
}

function monthDayOf(
  date: Date,
  marks: readonly Mark[],
  plans: ReturnType<typeof planDaysOn>,
): CultivationMonthDay {
  const key = fmtDate(date);
  const planTasks = plans.flatMap(({ tasks }) => tasks);
  // Counts tasks, not marks: two marks on one plan task make markCount 2 but planDoneCount 1.
  const isDone = ({ id }: CultivationTask) => marks.some(({ taskId }) => taskId === id);
  return {
    date: key,
    sub: lunarSub(key),
    markCount: marks.length,
    briefs: marks.map(({ taskName }) => taskName),
    planBriefs: planTasks.map(({ taskName = '' }) => taskName),
    planTaskCount: planTasks.length,
    planDoneCount: planTasks.filter(isDone).length,
    planInRange: plans.length > 0,
  };
}
