import { addDays, fmtDate } from '@/almanac/calendarDays';
import { isFit } from '@/hearing/unfit/unfitFor';
import { isUnderWay } from '@/cultivation/plan/cultivationPlan';
import { DEFAULT_PLAN_BASIS } from '@/cultivation/plan/planOptions';
import { personOf, unfitOf } from '../person/person';
import type { OwnRecords } from '../core/records';
import { customTasksOf } from './customTasks';
import { marksOn } from './marks';
import { activePlans, currentPlan, dayOfPlan, planAsOf, plansOf, planTaskId } from './plans';
import { readWish } from './planWish';
import { keptFit } from './reviewPlan';
import { readSettings } from './settings';

/**
 * Writes down what somebody tells of themselves. What they must not eat or do any more leaves their calendar from today
 * on; what they have done stays.
 */
export function tellAndKeepFit(own: OwnRecords, tell: () => void): void {
  const before = ruledOut(own);
  tell();
  const after = ruledOut(own);
  if (String(after) === String(before)) return;
  keepPlansFit(own);
  const added = after.filter((pattern) => !before.includes(pattern));
  restUnfitTasks(own, { added, after });
}

function ruledOut(own: OwnRecords): readonly string[] {
  const { foods, strains } = unfitOf(personOf(own));
  return [...foods, ...strains];
}

/** Puts something else where a plan that is on the calendar, or waits for it, has what its owner must not have. */
export function keepPlansFit(own: OwnRecords): void {
  const now = new Date();
  const today = fmtDate(now);
  const done = doneOn(own, today);
  const plans = new Map(
    [...activePlans(own), currentPlan(own)].flatMap((plan) => (plan ? [[plan.id, plan]] : [])),
  );
  for (const { id, created_at: _, updated_at, ...stored } of plans.values()) {
    const { asked = [], basis = DEFAULT_PLAN_BASIS, days = 0, startDate, changes = [] } = stored;
    const wish = readWish(
      { own },
      {
        instruction: asked.at(-1) ?? '',
        before: asked.slice(0, -1),
        schedule: readSettings(own),
        days,
        basis,
        now,
        readsChinese: true,
      },
    );
    const begun = startDate && isUnderWay(stored, now) ? dayOfPlan(startDate, now) : 0;
    const isToCome = (day: number, index: number) =>
      day > begun || (day === begun && !done.has(planTaskId(id, day, index)));
    const held = planAsOf(stored, today);
    // What was forbidden for a while comes back, but not on days that are over.
    const dayList = stored.plan.dayList?.map((day, at) => {
      const heldDay = held.dayList?.[at] ?? day;
      const tasks = day.tasks.map((task, index) => (isToCome(day.day, index) ? task : heldDay.tasks[index]));
      return day.day < begun ? heldDay : { ...day, tasks };
    });
    const plan = keptFit({ ...stored.plan, dayList }, wish, isToCome);
    if (JSON.stringify(plan) === JSON.stringify(held)) continue;
    const earlier = changes.filter(({ since }) => since !== today);
    // Its time says when it was applied.
    plansOf(own).put(
      { ...stored, changes: [...earlier, { since: today, plan }] },
      { id, at: Date.parse(updated_at) },
    );
  }
}

/** Whoever put a task there although it was not for them has chosen it: only what was told since counts. */
function restUnfitTasks(own: OwnRecords, { added, after }: Record<'added' | 'after', readonly string[]>) {
  const today = fmtDate(new Date());
  const done = doneOn(own, today);
  const tasks = customTasksOf(own);
  for (const { id, restsSince, taskName, taskBrief, steps, materials } of tasks.list()) {
    const text = [taskName, taskBrief, ...steps, materials].join('；');
    if (restsSince && isFit(text, after)) tasks.patch(id, { restsSince: undefined });
    if (!restsSince && !isFit(text, added)) {
      tasks.patch(id, { restsSince: done.has(id) ? addDays(today, 1) : today });
    }
  }
}

const doneOn = (own: OwnRecords, date: string) => new Set(marksOn(own, date).map(({ taskId }) => taskId));
