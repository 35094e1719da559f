import { callServer } from '@/core/requests/callServer';
import { markStale } from '@/core/requests/resource';

import type { CultivationPlanRecord, PlanId, PlanTaskSelection } from './cultivationPlan';

const pathOf = (id: PlanId) => `/cultivation/plan/${encodeURIComponent(id)}`;

export const fetchCurrentPlan = (): Promise<CultivationPlanRecord | null> =>
  callServer('/cultivation/plan/current');

/** Those that the calendar follows. */
export const fetchPlanList = async (): Promise<readonly CultivationPlanRecord[]> =>
  (await callServer<readonly CultivationPlanRecord[] | null>('/cultivation/plan/list', {
    query: { status: 'active' },
  })) ?? [];

type Applying = {
  startDate?: string;
  /** The whole plan, unless some of its tasks are named. */
  selected?: readonly PlanTaskSelection[];
  /** Beside the tasks that are there, or in their place. */
  mode?: 'append' | 'replace';
};

/** Puts a plan's tasks into the calendar. */
export const applyPlan = (id: PlanId, how: Applying = {}): Promise<CultivationPlanRecord> =>
  changing(callServer(`${pathOf(id)}/apply`, { body: how }));

/** Takes a plan's tasks off the calendar. */
export const archivePlan = (id: PlanId): Promise<unknown> =>
  changing(callServer(`${pathOf(id)}/archive`, { body: {} }));

export const deletePlan = (id: PlanId): Promise<unknown> =>
  changing(callServer(pathOf(id), { method: 'DELETE' }));

async function changing<T>(write: Promise<T>): Promise<T> {
  const written = await write;
  void markStale(['cultivation']);
  return written;
}
