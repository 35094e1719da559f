import { addDays, fmtDate, parseDate } from '@/almanac/calendarDays';
import { isUnderWay } from '@/cultivation/plan/cultivationPlan';
import type { OwnRecords } from '../core/records';
import { marksOn } from './marks';
import { planDaysBy, planDaysOn, plansOf } from './plans';
import { AIMS, matterOf, type PlanWish } from './planWish';

/** Strength that was not used for so long has gone. */
const LASTS_DAYS = 30;

type Run = Pick<ReturnType<ReturnType<typeof plansOf>['list']>[number], 'id' | 'startDate' | 'days'>;

/** A plan that was applied again is listed for all days. */
const hasEndedSince = (day: string, { startDate = '', days = 0 }: Run) => addDays(startDate, days) > day;

const datesOf = ({ startDate = '', days = 0 }: Run) =>
  Array.from({ length: days }, (_, day) => addDays(startDate, day));

/** As `planTaskId` names them. */
const isOfPlan = (id: string) => (taskId: string) => taskId.startsWith(`${id}:`);

/** How many weeks somebody has done lately for the matter of a wish. */
export function weeksDone(own: OwnRecords, wish: PlanWish): number {
  const today = fmtDate(wish.now);
  const aim = AIMS[matterOf(wish).area];
  const last = plansOf(own)
    .list({ within: { from: addDays(today, -LASTS_DAYS), until: today }, sortedBy: 'updated_at' })
    .find(
      (plan) =>
        plan.title?.includes(aim) && !plan.isForToday && hasEndedSince(addDays(today, -LASTS_DAYS), plan),
    );
  if (!last) return 0;
  const isDone = isOfPlan(last.id);
  const days = datesOf(last).filter(
    (date) => date <= today && marksOn(own, date).some(({ taskId }) => isDone(taskId)),
  );
  // Four days of seven make a week.
  return (last.weeksBefore ?? 0) + Math.floor((days.length + 3) / 7);
}

/** So long after its last day a plan is still spoken of. */
const TOLD_DAYS = 3;

/** The plan that has just come to its end, and how much of it was done, unless another one goes on. */
export function planJustOver(own: OwnRecords, date: Date) {
  const today = fmtDate(date);
  if (date > new Date() || planDaysOn(own, date).length) return undefined;
  const last = plansOf(own)
    .list({ within: { from: addDays(today, -TOLD_DAYS), until: addDays(today, -1) }, sortedBy: 'updated_at' })
    .find(
      (plan) =>
        plan.status === 'active' &&
        !plan.isForToday &&
        !isUnderWay(plan, date) &&
        hasEndedSince(addDays(today, -TOLD_DAYS), plan),
    );
  if (!last) return undefined;
  const isDone = isOfPlan(last.id);
  const dates = datesOf(last);
  // It may have paused: then its first days lie further back.
  const longAgo = addDays(dates[0], -LASTS_DAYS);
  const begun = (last.earlier ?? []).flatMap(({ startDate = '' }) => (startDate > longAgo ? startDate : []));
  for (let first = dates[0]; begun.some((day) => day < first);) dates.unshift((first = addDays(first, -1)));
  const planDaysAt = planDaysBy(own, dates.map(parseDate));
  const count = (idsOn: (date: string) => string[]) => new Set(dates.flatMap(idsOn).filter(isDone)).size;
  return {
    title: last.title ?? '',
    total: count((date) =>
      planDaysAt(parseDate(date)).flatMap(({ tasks }) => tasks.map(({ id }) => String(id))),
    ),
    done: count((date) => marksOn(own, date).map(({ taskId }) => taskId)),
  };
}
