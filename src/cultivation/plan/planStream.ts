import { API } from '@/core/config/deployment';
import { openSseStream } from '@/core/requests/eventStream';
import { NoReplyError } from '@/core/requests/exchange';
import { identityHeaders } from '@/core/session/identityHeaders';
import { zh } from '@/i18n/zh';

import type { FreeSlot } from '../cultivationSettings';

import type { CultivationPlan, PlanId } from './cultivationPlan';

export type PlanGenerateRequest = {
  /** What the user asked for, in words. */
  instruction: string;
  /** The language of the answer. */
  lang: string;
  /** From 1 to 90. */
  days?: number;
  planBasis?: 'state' | 'inquiry' | 'ziwu' | 'solar';
  /** null follows the schedule in the user's settings. */
  schedule?: { freeSlots: readonly FreeSlot[]; workStart: string; workEnd: string } | null;
  /** The earlier plan that this one revises. */
  planId?: PlanId;
};

/** The part of one agent in the making of a plan. Name and title are source texts. */
export type PlanStage = {
  id: string;
  agent: string;
  title: string;
  /** What it is at right now. */
  detail?: string;
  status: 'pending' | 'running' | 'done' | 'failed' | 'skipped';
};

export type PlanStreamEvent =
  | { type: 'stages'; stages: readonly PlanStage[] }
  | { type: 'stage'; stage: PlanStage }
  | { type: 'log'; stageId: string; text: string }
  | { type: 'progress'; percent: number }
  | { type: 'result'; plan: CultivationPlan; stages?: readonly PlanStage[] }
  | { type: 'saved'; planId: PlanId }
  | { type: 'error'; message: string };

type Listening = {
  /** By it the service knows a request again, and tells once more what became of it. */
  key: string;
  signal: AbortSignal;
  onEvent: (event: PlanStreamEvent) => void;
};

/**
 * Has the server's agents make a plan. Resolves when nothing more will come and never rejects: a failure arrives as
 * an event, an abort as silence. Resolves to the error where the connection was lost, without an event.
 */
export async function runPlanGenerate(
  request: PlanGenerateRequest,
  { key, signal, onEvent }: Listening,
): Promise<NoReplyError | undefined> {
  let lost: NoReplyError | undefined;
  const onError = (error: Error) => {
    if (error instanceof NoReplyError) lost = error;
    else onEvent({ type: 'error', message: error.message || zh('计划生成失败') });
  };
  try {
    const headers = {
      'Content-Type': 'application/json',
      'idempotency-key': key,
      ...(await identityHeaders()),
    };
    await openSseStream(
      `${API}/cultivation/plan/generate`,
      { headers, body: JSON.stringify(request), signal },
      { onMessage: (data) => readEvent(data, onEvent), onError },
    );
  } catch (error) {
    if (!signal.aborted) onError(error as Error);
  }
  return lost;
}

function readEvent(data: string, onEvent: Listening['onEvent']) {
  let event: PlanStreamEvent | null;
  try {
    event = JSON.parse(data);
  } catch {
    // A closing mark, no event.
    return;
  }
  if (event) onEvent(event);
}
