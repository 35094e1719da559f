import { useRef, useState } from 'react';

import { makePlan, type PlanRun } from './planRun';
import type { PlanGenerateRequest } from './planStream';

/** The newest plan run of a screen; there is none before the first start. */
export function usePlanRunner() {
  const [run, setRun] = useState<PlanRun>();
  const newest = useRef(0);
  const start = (request: PlanGenerateRequest): Promise<PlanRun> => {
    const own = (newest.current += 1);
    // A plan is there before the server has named it: the next run may begin in between.
    return makePlan(request, (run) => own === newest.current && setRun(run));
  };
  return { run, start };
}
