/*
 * Checks what a plan leaves behind once days have passed: the weeks credited to the next plan, the
 * closing count, the pause and the effect of a fever. Each test starts from records of its own, in
 * which one task was ticked off on every past day of the plan. Dates are reckoned from the real
 * today, so the distance in days is what decides each case.
 */
import { addDays, fmtDate, parseDate } from '@/almanac/calendarDays';
import { addReadings } from '../archive/readings';
import { forgottenRecords, type OwnRecords } from '../core/records';
import { dayOf, tasksOf } from './day';
import { makePlan } from './makePlan';
import { marksOf } from './marks';
import { pausePlan, pauseIn, pauseOf } from './pausePlan';
import { applyPlan, plansOf, planTaskId } from './plans';
import { weeksDone } from './planSoFar';
import { readWish } from './planWish';

const today = fmtDate(new Date());
const wishOf = (own: OwnRecords, days = 7) =>
  readWish(
    { own },
    {
      instruction: '帮我制定强身计划',
      days,
      basis: 'solar',
      schedule: { freeSlots: [], freeRanges: [] },
      now: new Date(),
      readsChinese: true,
    },
  );

/** A plan that began so many days ago, with a check-in on each of its days until yesterday. */
function withPlan(daysAgo: number, days = 7) {
  const own = forgottenRecords();
  const plan = makePlan(wishOf(own, days));
  const { id } = plansOf(own).put({ status: 'draft', title: plan.title, days, plan });
  const startDate = addDays(today, -daysAgo);
  applyPlan(own, id, { startDate });
  for (let day = 1; day <= Math.min(days, daysAgo); day += 1) {
    const taskId = planTaskId(id, day, 0);
    const date = addDays(startDate, day - 1);
    marksOf(own).put({ taskId, taskName: '', meridian: '', timeRange: '', date, note: '', imageKeys: [] });
  }
  return own;
}

test('no week repeats the one before, and the next plan goes on from the strength reached', () => {
  const own = withPlan(8);
  // It began eight days ago and lasted seven, so it has seven check-ins: floor((7 + 3) / 7) = 1.
  expect(weeksDone(own, wishOf(own))).toBe(1);
  const firstTasks = (weeksBefore?: number) =>
    makePlan({ ...wishOf(own, 21), weeksBefore }).dayList.map(({ tasks }) => tasks[0].taskBrief);
  const [fresh, further] = [firstTasks(), firstTasks(1)];
  expect(fresh.slice(7, 9)).toEqual(['走完还能说笑，就是刚好', '顺逆都做，慢一点']);
  expect(fresh[14]).toBe('走完还能说笑，就是刚好；觉得轻松，就多做四分之一');
  // One week done before shifts the new plan by a week: its first day matches day 8 of a fresh
  // one.
  expect(further[0]).toBe(fresh[7]);
});

test('the day after its last one tells what was done of a plan', () => {
  // Seven days of four tasks make 28, with one ticked off a day. Begun six days ago, the plan has
  // its last day today and is not over; begun twelve days ago, it ended six days back, beyond the
  // three in which it is still told.
  expect(dayOf(withPlan(7), new Date()).planOver).toMatchObject({ total: 28, done: 7 });
  expect(dayOf(withPlan(6), new Date()).planOver).toBeUndefined();
  expect(dayOf(withPlan(12), new Date()).planOver).toBeUndefined();
});

test('a plan that rests goes on with the day at which it stopped', () => {
  const own = withPlan(2);
  const dayOn = (date: string) => dayOf(own, parseDate(date)).planMeta?.day;
  expect(dayOn(today)).toBe(3);
  pausePlan(own, '计划先停三天');
  // Whoever says it twice means the same pause.
  pausePlan(own, '计划先停三天');
  // Yesterday was day 2. The pause takes today and the next two days, so day 3 falls on the third
  // day from now.
  expect([-1, 0, 2, 3, 4].map((day) => dayOn(addDays(today, day)))).toEqual([2, undefined, undefined, 3, 4]);
  expect(dayOf(own, new Date())).toMatchObject({ planPause: { day: 3 } });
  expect(dayOf(own, new Date()).planOver).toBeUndefined();
  expect(pauseOf(own)).toMatchObject({ until: addDays(today, 3), day: 3 });
  // Stopping a medicine is no pause of the plan, and neither is a question; 一周 counts as 7.
  expect(['停药三天', '计划停三天可以吗', '把打卡暂停一周'].map(pauseIn)).toEqual([undefined, undefined, 7]);
});

test('nobody exercises with a fever', () => {
  const own = withPlan(2);
  const exercises = () =>
    tasksOf(dayOf(own, new Date())).filter(({ taskType = '' }) => /运动|武术/.test(taskType)).length;
  // Without this check, the zero after the fever would prove nothing.
  expect(exercises()).toBeGreaterThan(0);
  addReadings(own, 'temperature', [{ at: Date.now(), value: 38.4, source: 'manual' }]);
  expect(exercises()).toBe(0);
});
