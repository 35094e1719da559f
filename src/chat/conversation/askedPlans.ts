import { readPersonal, writePersonal } from '@/core/storage/personalKv';
import { randomUuid } from '@/core/storage/randomUuid';

/** A plan that was asked for and has not come. */
type AskedPlan = { instruction: string; key: string; at: number };

const KEPT = 'chat_plans_asked_v1';
const KEPT_FOR_MS = 24 * 60 * 60_000;

const readAsked = async (): Promise<AskedPlan[]> => {
  const asked = await readPersonal(KEPT, (value) =>
    Array.isArray(value) ? (value as AskedPlan[]) : undefined,
  );
  return (asked ?? []).filter(({ at }) => Date.now() - at < KEPT_FOR_MS);
};

/** What is asked once more is the same plan, also after the app was closed: the service has gone on making it. */
export async function planKeyFor(instruction: string): Promise<string> {
  const asked = await readAsked();
  const known = asked.find((plan) => plan.instruction === instruction);
  if (known) return known.key;
  const key = randomUuid();
  await writePersonal(KEPT, [...asked, { instruction, key, at: Date.now() }]);
  return key;
}

/** It has come, or will not. */
export async function settlePlan(settled: string): Promise<void> {
  await writePersonal(
    KEPT,
    (await readAsked()).filter(({ key }) => key !== settled),
  );
}
