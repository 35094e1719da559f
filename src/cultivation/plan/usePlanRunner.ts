import { create } from 'zustand';

import { onPersonChange } from '@/core/storage/personalKv';

import type { CultivationPlan, PlanId } from './cultivationPlan';
import { makePlan, type PlanRun } from './planRun';
import type { PlanGenerateRequest } from './planStream';

/** A plan with the name under which the server keeps it. */
export type KeptPlan = { plan: CultivationPlan; planId: PlanId };

type PlanRunner = {
  /** The newest run; there is none before the first start. */
  run?: PlanRun;
  /** What the last run that came to its end has made. */
  made?: KeptPlan;
  /** The words of a run that failed or was stopped: nobody types them twice. */
  unheard?: string;
  /** `words` are the user's own, without the settings that the request adds. */
  start: (request: PlanGenerateRequest, words: string) => Promise<void>;
};

/** The making of plans goes on while its screen is hidden or gone. */
export const usePlanRunner = create<PlanRunner>((set, get) => ({
  async start(request, words) {
    if (get().run?.stop) return;
    set({ unheard: undefined });
    let newest: PlanRun | undefined;
    const { plan, planId } = await makePlan(request, (run) => {
      // The person may have changed in between.
      if (newest && get().run !== newest) return;
      newest = run;
      set({ run });
    });
    if (get().run !== newest) return;
    if (plan && planId !== undefined) set({ made: { plan, planId } });
    if (!plan) set({ unheard: words });
  },
}));

onPersonChange(() => {
  usePlanRunner.getState().run?.stop?.();
  usePlanRunner.setState({ run: undefined, made: undefined, unheard: undefined });
});
