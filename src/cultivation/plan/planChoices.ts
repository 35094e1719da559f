import { markStale, openResource } from '@/core/requests/resource';
import { personalKv } from '@/core/storage/personalKv';

import {
  DEFAULT_PLAN_BASIS,
  DEFAULT_PLAN_SCHEDULE,
  isPlanBasis,
  isPlanCycle,
  isPlanScheduleKey,
  planDaysOf,
  type PlanBasis,
  type PlanCycle,
  type PlanScheduleKey,
} from './planOptions';

export type PlanChoices = {
  basis: PlanBasis;
  schedule: PlanScheduleKey;
  cycle: PlanCycle;
  customDays: number;
};

export const PLAN_CHOICE_DEFAULTS: PlanChoices = {
  basis: DEFAULT_PLAN_BASIS,
  schedule: DEFAULT_PLAN_SCHEDULE,
  cycle: '7',
  customDays: 14,
};

const PLAN_BASIS_KEY = 'cultivation_plan_basis_v1';
const PLAN_SCHEDULE_KEY = 'cultivation_plan_schedule_v1';
const KEYS: Record<keyof PlanChoices, string> = {
  basis: PLAN_BASIS_KEY,
  schedule: PLAN_SCHEDULE_KEY,
  cycle: 'cultivation_plan_cycle_v1',
  customDays: 'cultivation_plan_custom_days_v1',
};

/** What was chosen for the last plan. */
export const PLAN_CHOICES = openResource<PlanChoices>(['plan-choices'], async () => {
  // An entry that cannot be read is as good as none.
  const read = (key: keyof PlanChoices) => personalKv.get(KEYS[key]).catch(() => null);
  const [basis, schedule, cycle, days] = await Promise.all([
    read('basis'),
    read('schedule'),
    read('cycle'),
    read('customDays'),
  ]);
  const own = PLAN_CHOICE_DEFAULTS;
  return {
    basis: isPlanBasis(basis) ? basis : own.basis,
    schedule: isPlanScheduleKey(schedule) ? schedule : own.schedule,
    cycle: isPlanCycle(cycle) ? cycle : own.cycle,
    customDays: Number(days) ? planDaysOf('custom', Number(days)) : own.customDays,
  };
});

export async function keepPlanChoices(choices: Partial<PlanChoices>): Promise<void> {
  const entries = Object.entries(choices) as [keyof PlanChoices, string | number][];
  // The choice holds for this plan all the same.
  await Promise.all(entries.map(([key, value]) => personalKv.set(KEYS[key], String(value)).catch(() => {})));
  await markStale(PLAN_CHOICES);
}
