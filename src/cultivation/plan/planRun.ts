import { zh } from '@/i18n/zh';

import type { CultivationPlan, PlanId } from './cultivationPlan';
import {
  runPlanGenerate,
  type PlanGenerateRequest,
  type PlanStage,
  type PlanStreamEvent,
} from './planStream';

/** One making of a plan, as far as it has come. */
export type PlanRun = {
  stages: readonly PlanStage[];
  logs: readonly PlanLog[];
  /** As the server says it: it may lie outside 0 to 100. */
  percent: number;
  error?: string;
  plan?: CultivationPlan;
  /** What the server calls the plan, once it keeps it. */
  planId?: PlanId;
  /** Ends the run; there is one only while it goes on. */
  stop?: () => void;
};

/** A line of an agent's reasoning. */
export type PlanLog = { stageId: string; text: string };

/**
 * Has a plan made and shows every step of it, the first at once. Resolves to the finished run; one that failed or
 * was stopped says so in its `error`.
 */
export async function makePlan(request: PlanGenerateRequest, show: (run: PlanRun) => void): Promise<PlanRun> {
  const connection = new AbortController();
  let run: PlanRun = { stages: [], logs: [], percent: 0 };
  const advance = (next: PlanRun) => {
    run = next;
    show(run);
  };
  const stop = () => {
    connection.abort();
    advance(ended(run));
  };

  advance({ ...run, stop });
  await runPlanGenerate(request, {
    signal: connection.signal,
    onEvent: (event) => advance(runAfter(run, event)),
  });
  if (!connection.signal.aborted) advance(ended(run));
  return run;
}

/** A run that brought no plan has failed, even if nobody said so. */
const ended = (run: PlanRun): PlanRun => ({
  ...run,
  stop: undefined,
  percent: 100,
  error: run.error ?? (run.plan ? undefined : zh('未拿到计划结果，请重试')),
});

/** What an event of the stream makes of a run. */
export function runAfter(run: PlanRun, event: PlanStreamEvent): PlanRun {
  switch (event.type) {
    case 'stages':
      return { ...run, stages: event.stages };
    case 'stage':
      return { ...run, stages: withStage(run.stages, event.stage) };
    case 'log':
      return { ...run, logs: [...run.logs, { stageId: event.stageId, text: event.text }] };
    case 'progress':
      return { ...run, percent: event.percent };
    case 'result': {
      const stages = event.stages?.length ? event.stages : run.stages;
      return { ...run, plan: event.plan, stages, percent: 100, stop: undefined };
    }
    case 'saved':
      return { ...run, planId: event.planId };
    case 'error':
      return { ...run, error: event.message };
    default:
      return run;
  }
}

function withStage(stages: readonly PlanStage[], stage: PlanStage): readonly PlanStage[] {
  return stages.some(({ id }) => id === stage.id)
    ? stages.map((held) => (held.id === stage.id ? stage : held))
    : [...stages, stage];
}
