import { compareTaskByTime } from '@/cultivation/taskTime';
import type { ReportedPractice } from '../reports/reportFacts';
import type { PlanTask } from './planTasks';
import type { PlanWish } from './planWish';
import { reviewed, type FitPlan } from './reviewPlan';

const WEEK = 7;

/** A week out of what a store's report advises: of each kind one practice a day, at the report's hours. */
export function planOfReport(practices: readonly ReportedPractice[], wish: PlanWish): FitPlan {
  const days = Array.from({ length: WEEK }, (_, index) => {
    const tasks = practicesOn(index, practices);
    return { day: index + 1, theme: tasks[0]?.taskName, focus: tasks[0]?.taskBrief, tasks };
  });
  const { dayList, notes } = reviewed<PlanTask>(days, wish, {
    placed: ({ kind: _, hour: __, ...next }, { practiceTime }) => ({ ...next, practiceTime }),
  });
  return {
    title: '门店报告的一周',
    days: WEEK,
    intensity: 2,
    principles: ['照报告的时辰', '每类每天一件'],
    summary: '门店报告里的六类调养，排成一周，每类每天只做一件。',
    dayList,
    notes,
  };
}

function practicesOn(index: number, practices: readonly ReportedPractice[]): PlanTask[] {
  const kinds = [...new Set(practices.map(({ taskType }) => taskType))];
  return kinds
    .flatMap((kind) => {
      const ofKind = practices.filter(({ taskType }) => taskType === kind);
      // Those of a kind take turns on its days.
      const turn = daysOf(ofKind[0].daysPerWeek).indexOf(index);
      return turn < 0 ? [] : ofKind[turn % ofKind.length];
    })
    .sort((one, other) => compareTaskByTime({ id: '', ...one }, { id: '', ...other }))
    .map(({ daysPerWeek: _, ...task }) => task);
}

/** Spread evenly over the week, from 0. */
const daysOf = (perWeek: number): number[] =>
  Array.from({ length: perWeek }, (_, turn) => Math.floor(((turn + 0.5) * WEEK) / perWeek));
