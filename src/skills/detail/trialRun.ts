import { readPermission } from '@/core/notices/systemNotices';
import { tpl } from '@/i18n/tpl';

import type { Skill, SkillTraceEntry } from '../skillRecords';
import { parseSkillSchedule } from '../skillTimes';
import { finishRun, startRun } from '../skillsApi';

/** What a run goes through: each thought, with the step at its place. */
export function traceOf(
  { thought_chain = [], steps = [] }: Skill,
  t: (text: string) => string,
): SkillTraceEntry[] {
  return thought_chain.map(({ step, thought = '', action, args }, index) => {
    const done = steps.at(index);
    const given = args ?? done?.args;
    return {
      step: step ?? index + 1,
      thought,
      action: action ?? done?.ref ?? '',
      ...(given !== undefined && given !== null && { args: given }),
      observation: done ? tpl(t, '将会 {type} · {ref}', { type: done.type, ref: done.ref }) : '',
    };
  });
}

/**
 * Goes through a skill once and leaves that with the service. False where it would come to nothing: its reminders could
 * not ring.
 */
export async function tryOnce(token: string, skill: Skill, t: (text: string) => string): Promise<boolean> {
  const startedAt = Date.now();
  const isReady = !parseSkillSchedule(skill).length || (await readPermission()).granted;
  const { runId } = await startRun(token, skill.id, '');
  await finishRun(token, runId, {
    status: isReady ? 'success' : 'failed',
    trace: traceOf(skill, t),
    result: { executed: skill.steps?.length ?? 0, at: new Date().toISOString() },
    latency_ms: Date.now() - startedAt,
  });
  return isReady;
}
