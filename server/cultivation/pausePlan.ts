import { addDays, fmtDate } from '@/almanac/calendarDays';
import { spokenNumber } from '@/skills/spokenTimes';
import type { OwnRecords } from '../core/records';
import { dayOfPlan, lastingPlan, plansOf } from './plans';

const LENGTH = '(\\d{1,2}|[一两二三四五六七八九十]{1,2}|几)\\s*个?(天|日|周|星期)';
const PAUSE = new RegExp(
  `(?:计划|打卡|锻炼|功课)[^，。？]{0,4}(?:暂停|停|歇)(?:一下|个)?${LENGTH}|(?:暂停|停|歇)${LENGTH}的?(?:计划|打卡|锻炼|功课)`,
);
const SOME_DAYS = 3;

/** "计划先停三天" asks for a pause of three days. */
export function pauseIn(said: string): number | undefined {
  const [, ...parts] = PAUSE.exec(said) ?? [];
  const [count, unit] = parts.filter(Boolean);
  if (!count || /[吗？?]$/.test(said)) return undefined;
  return (count === '几' ? SOME_DAYS : spokenNumber(count)) * (/天|日/.test(unit) ? 1 : 7);
}

/** Lets the plan in effect rest from today on, where that is asked for: it goes on with the day at which it stopped. */
export function pausePlan(own: OwnRecords, said: string): void {
  const days = pauseIn(said);
  const plan = days && !pauseOf(own) ? lastingPlan(own) : undefined;
  if (!days || !plan?.startDate) return;
  const { id, startDate, selected, earlier = [] } = plan;
  const today = fmtDate(new Date());
  plansOf(own).patch(id, {
    startDate: addDays(startDate, days),
    onSince: addDays(startDate > today ? startDate : today, days),
    ...(startDate < today && { earlier: [...earlier, { startDate, selected, offSince: today }] }),
  });
}

/** The pause in which the plan is: the day on which it goes on, and the number that this day has in it. */
export function pauseOf(own: OwnRecords, now = new Date()) {
  const { title = '', startDate = '', onSince: until } = lastingPlan(own) ?? {};
  if (!until || until <= fmtDate(now)) return undefined;
  const [year, month, day] = until.split('-').map(Number);
  return { title, until, day: dayOfPlan(startDate, new Date(year, month - 1, day)) };
}
