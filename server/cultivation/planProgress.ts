import { fmtDate, parseDate } from '@/almanac/calendarDays';
import { dayAfter, daysFrom } from '../metric/periods';
import type { OwnRecords } from '../core/records';
import { dayOf, tasksOf } from './day';
import { marksOf } from './marks';
import { activePlans, currentPlan, planDaysOn } from './plans';

type Tally = { total: number; done: number };

/** How much of the plan in effect is done, on the whole and in this week. Without one the calendar's own tasks count. */
export function planProgress(
  own: OwnRecords,
  now: Date,
): Tally & { name: string; percent: number; week: Tally } {
  const plan = activePlans(own).length ? currentPlan(own) : undefined;
  const marked = new Set(
    marksOf(own)
      .list()
      .map(({ date, taskId }) => `${date} ${taskId}`),
  );
  const tasksOn = (day: Date) =>
    plan ? planDaysOn(own, day).flatMap(({ tasks }) => tasks) : tasksOf(dayOf(own, day));
  const tally = (days: readonly Date[]): Tally => {
    const tasks = days.flatMap((day) => tasksOn(day).map(({ id }) => `${fmtDate(day)} ${id}`));
    return { total: tasks.length, done: tasks.filter((task) => marked.has(task)).length };
  };
  const [start, length] = plan?.startDate ? [parseDate(plan.startDate), plan.days ?? 1] : [now, 1];
  const { total, done } = tally(daysFrom(start, dayAfter(start, length - 1)));
  const monday = dayAfter(now, -((now.getDay() + 6) % 7));
  return {
    name: plan?.title ?? '',
    total,
    done,
    percent: total ? Math.round((done / total) * 100) : 0,
    week: tally(daysFrom(monday, dayAfter(monday, 6))),
  };
}
