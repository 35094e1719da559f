import { pause } from '@/core/requests/pause';
import { currentPerson } from '@/core/session/person';
import { randomUuid } from '@/core/storage/randomUuid';
import { zh } from '@/i18n/zh';

import type { CultivationPlan, PlanId } from './cultivationPlan';
import { deletePlan } from './planApi';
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
  /** The connection was lost: the plan may be made all the same. */
  isLost?: boolean;
  plan?: CultivationPlan;
  /** What the server calls the plan, once it keeps it. */
  planId?: PlanId;
  /** Ends the run; there is one only while it goes on. */
  stop?: () => void;
};

/** A line of an agent's reasoning. */
export type PlanLog = { stageId: string; text: string };

/** How long to wait before each further attempt to hear of a plan whose connection was lost. */
const WAITS_MS = [1000, 3000, 9000];

/**
 * Has a plan made and shows every step of it, the first at once. Resolves to the finished run; one that failed or
 * was stopped says so in its `error`. Whoever asks again under the same key hears of the same plan.
 */
export async function makePlan(
  request: PlanGenerateRequest,
  show: (run: PlanRun) => void,
  key = randomUuid(),
): Promise<PlanRun> {
  const connection = new AbortController();
  const { left } = currentPerson();
  const { signal } = connection;
  const stop = () => {
    connection.abort();
    advance(ended(run));
    // The service would go on, and keep a plan that nobody wants. It may not have begun, or not be reached.
    deletePlan(key).catch(() => {});
  };
  const begun: PlanRun = { stages: [], logs: [], percent: 0, stop };
  let run = begun;
  const advance = (next: PlanRun) => {
    run = next;
    show(run);
  };

  advance(begun);
  let lost: Error | undefined;
  for (const waitMs of [0, ...WAITS_MS]) {
    await pause(waitMs, signal);
    if (signal.aborted || left.aborted) break;
    let isFirst = true;
    lost = await runPlanGenerate(request, {
      key,
      signal,
      onEvent(event) {
        // The service tells all of it from the beginning.
        advance(runAfter(isFirst ? begun : run, event));
        isFirst = false;
      },
    });
    // What is kept is whole, however the connection ended.
    if (run.planId !== undefined) lost = undefined;
    if (!lost) break;
  }
  if (!signal.aborted) advance(ended(lost ? { ...run, error: lost.message, isLost: true } : run));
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
