import { addDays, dayNumberOf, fmtDate, parseDate } from '@/almanac/calendarDays';
import { recordsOf } from '@/core/requests/replyFields';
import type { CultivationTask } from '@/cultivation/cultivationTask';
import { practiceHourIn } from '@/cultivation/practiceHours';
import {
  isUnderWay,
  type CultivationPlanRecord,
  type PlanTaskSelection,
} from '@/cultivation/plan/cultivationPlan';
import { dayOfKey } from '../core/dayAsked';
import type { Kept, OwnRecords } from '../core/records';
import { marksOn } from './marks';
import type { PlanBasis } from './planWish';
import { planToRead, type FitPlan } from './reviewPlan';

type StoredPlan = Omit<CultivationPlanRecord, 'id' | 'plan'> & {
  plan: FitPlan;
  /** The whole plan, unless some of its tasks were chosen. */
  selected?: PlanTaskSelection[];
  /** What was said for it. */
  asked?: readonly string[];
  /** So many weeks were done for the same matter before it. */
  weeksBefore?: number;
  basis?: PlanBasis;
  /** How it went on from a day on, when its owner had told of something that forbids a part of it. */
  changes?: readonly { since: string; plan: FitPlan }[];
  /** It arranges one day: the plans that go on have only what is done of them on that day. */
  isForToday?: boolean;
  /** The plan whose place it takes on the calendar. */
  revises?: string;
  /** The day on which it went on after a pause. */
  onSince?: string;
  /** The day on which it was taken off the calendar. The days before keep what they had. */
  offSince?: string;
  /** When it was on the calendar before it was applied again. */
  earlier?: readonly Run[];
};

type Run = Pick<CultivationPlanRecord, 'startDate'> & {
  selected?: PlanTaskSelection[];
  offSince?: string;
};

export const plansOf = (own: OwnRecords) => own.many<StoredPlan>('plans');

/** A plan as it stood on a day. */
export const planAsOf = ({ plan, changes = [] }: StoredPlan, key: string): FitPlan =>
  changes.findLast(({ since }) => since <= key)?.plan ?? plan;

/** A plan whose last day has gone is in effect no more, without having been taken off. */
export function recordOf(stored: Kept<StoredPlan>): CultivationPlanRecord {
  const { id, status, title, days, startDate } = stored;
  const plan = planToRead(planAsOf(stored, fmtDate(new Date())));
  const isOver = status === 'active' && !isUnderWay(stored, new Date());
  return { id, status: isOver ? 'over' : status, title, days, startDate, plan };
}

export const activePlans = (own: OwnRecords, now = new Date()) =>
  plansOf(own)
    .list({ within: { from: fmtDate(now) }, sortedBy: 'updated_at' })
    .filter((plan) => isUnderWay(plan, now));

/** The one in effect that goes on after today. */
export const lastingPlan = (own: OwnRecords) => activePlans(own).find(({ isForToday }) => !isForToday);

/** The one in effect; without any the latest that was made. */
export function currentPlan(own: OwnRecords) {
  const active = activePlans(own);
  const inEffect = active.find(({ isForToday }) => !isForToday) ?? active.at(0);
  if (inEffect) return inEffect;
  const latest = plansOf(own).newest();
  return latest?.status === 'archived' ? undefined : latest;
}

export function applyPlan(own: OwnRecords, id: string, body: Record<string, unknown>): Kept<StoredPlan> {
  const plans = plansOf(own);
  const plan = plans.get(id);
  const now = new Date();
  const today = fmtDate(now);
  const { startDate: begun, selected: chosen, offSince = today, earlier = [] } = plan;
  // Choosing other tasks of a plan that is under way does not begin it anew.
  const isOn = isUnderWay(plan, now);
  const isTooLate = now.getHours() >= DAY_IS_OVER && !plan.isForToday;
  const start = body.startDate ?? (isOn ? begun : undefined);
  const startDate = start ? fmtDate(dayOfKey(start)) : isTooLate ? addDays(today, 1) : today;
  const since = startDate > today ? startDate : today;
  if (body.mode === 'replace') archivePlans(own, since);
  else for (const revised of revisedBy(own, plan)) archivePlan(own, revised, since);
  const selected = Array.isArray(body.selected)
    ? recordsOf(body.selected).map(({ day, taskIndex }) => ({
        day: Number(day),
        taskIndex: Number(taskIndex),
      }))
    : undefined;
  return plans.patch(id, {
    status: 'active',
    startDate,
    selected,
    offSince: undefined,
    ...(!isOn && { onSince: undefined }),
    earlier: begun && !isOn ? [...earlier, { startDate: begun, selected: chosen, offSince }] : earlier,
  });
}

/** From this hour on a plan begins on the next day. */
const DAY_IS_OVER = 22;

/** The plans in effect that a plan changes, also by way of others that were never applied. */
function revisedBy(own: OwnRecords, { revises }: StoredPlan): string[] {
  const line = new Set<string>();
  for (let id = revises; id && !line.has(id); id = plansOf(own).find(id)?.revises) line.add(id);
  return [...line].filter((id) => plansOf(own).find(id)?.status === 'active');
}

/** Whatever revised it now revises what it had revised itself. */
export function dropPlan(own: OwnRecords, id: string) {
  const plans = plansOf(own);
  const { revises } = plans.get(id);
  for (const { id: later, created_at: _, updated_at, ...plan } of plans.list({ with: { revises: id } }))
    // Its time says when it was applied.
    plans.put({ ...plan, revises }, { id: later, at: Date.parse(updated_at) });
  plans.remove(id);
}

/** Takes a plan off the calendar, from today on unless it has days until another begins. */
export function archivePlan(own: OwnRecords, id: string, since = fmtDate(new Date())): Kept<StoredPlan> {
  const { status, offSince } = plansOf(own).get(id);
  return plansOf(own).patch(id, { status: 'archived', offSince: status === 'active' ? since : offSince });
}

/** Takes all plans off the calendar and gives them back. */
export function archivePlans(own: OwnRecords, since?: string): Kept<StoredPlan>[] {
  const active = activePlans(own);
  for (const { id } of active) archivePlan(own, id, since);
  return active;
}

/** What a plan had put on the calendar. */
export const tasksInPlan = ({ plan, selected }: StoredPlan): object[] =>
  selected ?? (plan.dayList ?? []).flatMap(({ tasks }) => tasks);

/** The number that a date has within a plan. */
export const dayOfPlan = (startDate: string, date: Date): number =>
  dayNumberOf(date) - dayNumberOf(parseDate(startDate)) + 1;

export const planTaskId = (planId: string, day: number, index: number) => `${planId}:${day}:${index}`;

/** What the plans that were in effect have for a day, the one applied last first. */
export const planDaysOn = (own: OwnRecords, date: Date) => planDaysBy(own, [date])(date);

/** Tells the same of any of these days, of which the first and the last come first and last. The plans are read once. */
export function planDaysBy(own: OwnRecords, days: readonly Date[]) {
  const [from, until] = [days[0], days[days.length - 1]].map(fmtDate);
  const plans = plansOf(own).list({ within: { from, until }, sortedBy: 'updated_at' });
  return (date: Date) => planDaysAmong(own, plans, date);
}

function planDaysAmong(own: OwnRecords, plans: readonly Kept<StoredPlan>[], date: Date) {
  const key = fmtDate(date);
  const inEffect = plans
    .flatMap((plan) => [
      plan,
      ...(plan.earlier ?? []).map((run) => ({ ...plan, status: 'over', onSince: undefined, ...run })),
    ])
    .filter(
      ({ status, onSince = '', offSince = '' }) => (status === 'active' || key < offSince) && key >= onSince,
    );
  const days = inEffect.flatMap((record) => {
    const { startDate = '', title = '', selected } = record;
    const plan = planAsOf(record, key);
    const number = dayOfPlan(startDate, date);
    const day = plan.dayList?.find((one) => one.day === number);
    if (!day) return [];
    const isChosen = (taskIndex: number) =>
      !selected || selected.some((one) => one.day === number && one.taskIndex === taskIndex);
    const tasks = day.tasks.flatMap((task, index) =>
      // The first task is what the day is about; the others stand for themselves.
      isChosen(index) ? [shown(task, planTaskId(record.id, number, index), index ? '' : day.focus)] : [],
    );
    const meta = { day: number, totalDays: plan.days ?? 0, theme: day.theme ?? '', title };
    return [{ tasks, meta, isForToday: !!record.isForToday }];
  });
  const arranged = days.find(({ isForToday }) => isForToday);
  if (!arranged) return days;
  const done = new Set(marksOn(own, key).map(({ taskId }) => taskId));
  const others = days.flatMap(({ tasks, ...day }) =>
    day.isForToday ? [] : [{ ...day, tasks: tasks.filter(({ id }) => done.has(String(id))) }],
  );
  return [...others, arranged];
}

/** A task of a plan as a day of the calendar shows it. */
function shown(task: Partial<CultivationTask>, id: string, focus = ''): CultivationTask {
  const { practiceTime = '', taboo = '', principle = '' } = task;
  const hours = practiceHourIn(practiceTime);
  return {
    ...task,
    id,
    ...(hours && {
      shichen: hours.name,
      meridian: hours.meridian,
      timeRange: hours.range,
      meridianDesc: hours.about,
    }),
    sections: [],
    standard: { practiceTime, related: focus && `当日调养重点：${focus}`, taboo, extended: principle },
    effect: { label: '调理' },
  };
}
