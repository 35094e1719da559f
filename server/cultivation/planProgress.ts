/*
 * Counts tasks against check-ins with one tally function, used once for the whole run of a plan
 * and once for the week around now. The plan is chosen first, because that choice decides whether
 * a day's tasks come from the plan's parts or from the calendar's own day.
 */
import { fmtDate, parseDate } from '@/almanac/calendarDays';
import { dayAfter, daysFrom } from '../metric/periods';
import type { OwnRecords } from '../core/records';
import { dayOf, tasksOf } from './day';
import { marksOn } from './marks';
import { activePlans, currentPlan, planDaysBy } from './plans';

type Tally = { total: number; done: number };

/** How much of the plan in effect is done, on the whole and in this week. Without one the calendar's own tasks count. */
export function planProgress(
  own: OwnRecords,
  now: Date,
): Tally & { name: string; percent: number; week: Tally } {
  const plan = activePlans(own).length ? currentPlan(own) : undefined;
  const tally = (days: readonly Date[]): Tally => {
    const planDaysAt = planDaysBy(own, days);
    const all = days.map((day): Tally => {
      const tasks = plan ? planDaysAt(day).flatMap((part) => part.tasks) : tasksOf(dayOf(own, day));
      // A set of ids counts a task once however often it was marked that day.
      const marked = new Set(marksOn(own, fmtDate(day)).map(({ taskId }) => taskId));
      return { total: tasks.length, done: tasks.filter(({ id }) => marked.has(String(id))).length };
    });
    const sum = (name: keyof Tally) => all.reduce((total, day) => total + day[name], 0);
    return { total: sum('total'), done: sum('done') };
  };
  const [start, length] = plan?.startDate ? [parseDate(plan.startDate), plan.days ?? 1] : [now, 1];
  const { total, done } = tally(daysFrom(start, dayAfter(start, length - 1)));
  // Sunday is 0 in getDay(), so (0 + 6) % 7 goes six days back to its Monday; Wednesday goes back
  // (3 + 6) % 7 = 2.
  const monday = dayAfter(now, -((now.getDay() + 6) % 7));
  return {
    name: plan?.title ?? '',
    total,
    done,
    percent: total ? Math.round((done / total) * 100) : 0,
    week: tally(daysFrom(monday, dayAfter(monday, 6))),
  };
}
