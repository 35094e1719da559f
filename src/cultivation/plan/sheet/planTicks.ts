import type { CultivationPlan, PlanTaskSelection } from '../cultivationPlan';

/** A task of a plan in short: its day and its place in it, such as "2:0". */
export type Tick = `${number}:${number}`;

export const tickOf = (day: number, taskIndex: number): Tick => `${day}:${taskIndex}`;

export const allTicksOf = ({ dayList = [] }: CultivationPlan): Tick[] =>
  dayList.flatMap(({ day, tasks }) => tasks.map((_, index) => tickOf(day, index)));

export function selectionOf(tick: Tick): PlanTaskSelection {
  const [day, taskIndex] = tick.split(':').map(Number);
  return { day, taskIndex };
}
