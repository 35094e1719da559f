import { addDays, parseDate } from '@/almanac/calendarDays';
import type { CultivationTask } from '../cultivationTask';

/** A plan of several days, as it was made. Whatever the makers left out may be missing. */
export type CultivationPlan = {
  title?: string;
  /** How many days it lasts. */
  days?: number;
  /** From 1 to 5. */
  intensity?: number;
  principles?: readonly string[];
  summary?: string;
  taboos?: readonly string[];
  /** What the reviewing agent had to say. */
  reviewNotes?: readonly string[];
  dayList?: readonly PlanDay[];
};

export type PlanDay = {
  /** Counted from 1 within the plan. */
  day: number;
  theme?: string;
  focus?: string;
  note?: string;
  tasks: readonly Partial<CultivationTask>[];
};

export type PlanId = string | number;

/** A plan as the server keeps it. */
export type CultivationPlanRecord = {
  id: PlanId;
  /** "active" while the calendar follows it, "archived" once it was taken off. */
  status: 'active' | 'archived' | (string & {});
  title?: string;
  days?: number;
  /** The calendar day that is the plan's first. */
  startDate?: string;
  plan: CultivationPlan;
};

/** Whether the calendar still has days of the plan to come. */
export function isUnderWay(
  { status, startDate = '', days = 0 }: Omit<CultivationPlanRecord, 'id' | 'plan'>,
  now: Date,
): boolean {
  return status === 'active' && now < parseDate(addDays(startDate, days));
}

/** One task of a plan: the day's number and the task's place in that day, from 0. */
export type PlanTaskSelection = { day: number; taskIndex: number };
