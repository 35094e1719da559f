import { fmtDate } from '@/almanac/calendarDays';
import type { CultivationTask } from '@/cultivation/cultivationTask';
import { isUnderWay } from '@/cultivation/plan/cultivationPlan';
import type { OwnRecords } from '../core/records';
import { arranged, makePlan } from './makePlan';
import { marksOn } from './marks';
import { hourLeft, hourOfClock } from './planHours';
import { dayOfPlan, lastingPlan, planAsOf, planTaskId } from './plans';
import type { PlanWish } from './planWish';
import type { FitPlan } from './reviewPlan';
import { timeIn } from './timeIn';

/** "帮我安排今天的空闲时间", "今天要加班，帮我调整计划"; "今天起" begins something longer. */
const TODAY =
  /今[天晚日](?!开始|起)[^，。]{0,6}(?:空闲|有空|时间|安排|计划|任务|怎么过|加班|出差|开会|忙|休息|放假|请假|聚餐|应酬)/;
const TODAY_ABROAD =
  /\b(?:today|tonight|heute|aujourd['’]hui|hoy|hoje|oggi|vandaag|hari ini)\b|hôm nay|сегодня|اليوم|今日|오늘|วันนี้/iu;
const BUSY =
  /加班|出差|开会|忙|没时间|没空|应酬|overtime|busy|late|überstunden|heures sup|horas extra|сверхурочн|إضافي|残業|야근|ล่วงเวลา|lembur|tăng ca/iu;

/** Whether a wish is for this one day, whatever goes on after it. `days` is how long a plan it names. */
export const isForToday = (said: string, days = 1): boolean =>
  days === 1 && (TODAY.test(said) || TODAY_ABROAD.test(said));

/** Soon, but not at once. */
const AHEAD = 0.25;

/** What the running plan has for today and is not done yet, in the hours that are left; without one, a first day. */
export function planForToday(own: OwnRecords, wish: PlanWish): FitPlan {
  const { now, asked, schedule } = wish;
  const isBusy = BUSY.test(asked.at(-1) ?? '');
  const from = now.getHours() + now.getMinutes() / 60 + AHEAD;
  const first = makePlan({ ...wish, days: 7 });
  const isToCome = (task: FitTask) => (ownHour(task) ?? from) >= from;
  const isQuick = ({ viz, taskType }: FitTask) =>
    !isBusy || (viz?.type !== 'moveDeck' && taskType !== '武术导引');

  const [left = []] = [openTasks(own, now), first.dayList[0].tasks]
    .map((tasks) => tasks.filter((task) => isToCome(task) && isQuick(task)))
    .filter((tasks) => tasks.length);
  const hours = isBusy ? { freeSlots: ['night' as const], freeRanges: [] } : schedule;
  const tasks = arranged(left, (kind, task) => ownHour(task) ?? hourLeft(kind, hours, from));
  const focus = isBusy ? '今天忙，只留几件不费时间的' : '都放进你今天有空的时候';
  return {
    ...first,
    title: '今天的安排',
    days: 1,
    principles: first.principles?.slice(0, 2),
    summary: `${focus}；明天起照旧。`,
    dayList: [{ day: 1, theme: '今天的安排', focus, tasks }],
  };
}

type FitTask = FitPlan['dayList'][number]['tasks'][number];

/** Meals, clothes and what names a time of its own are not for any other hour. */
function ownHour({ viz, taskName, taskBrief, practiceTime = '' }: Partial<CultivationTask>) {
  const isBound = /mealCard|colorRatio/.test(viz?.type ?? '') || timeIn(`${taskName}；${taskBrief}`);
  return isBound ? hourOfClock(practiceTime.split(' ').at(-1) ?? '') : undefined;
}

/** What the running plan still has for today. */
function openTasks(own: OwnRecords, now: Date): readonly FitTask[] {
  const plan = lastingPlan(own);
  if (!plan?.startDate || !isUnderWay(plan, now)) return [];
  const date = fmtDate(now);
  const number = dayOfPlan(plan.startDate, now);
  const done = new Set(marksOn(own, date).map(({ taskId }) => taskId));
  if ((plan.onSince ?? '') > date) return [];
  const isChosen = (index: number) =>
    !plan.selected || plan.selected.some(({ day, taskIndex }) => day === number && taskIndex === index);
  return (planAsOf(plan, date).dayList.find(({ day }) => day === number)?.tasks ?? []).filter(
    (_, index) => isChosen(index) && !done.has(planTaskId(plan.id, number, index)),
  );
}
