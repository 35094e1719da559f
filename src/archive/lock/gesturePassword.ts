import { CryptoDigestAlgorithm, digestStringAsync } from 'expo-crypto';

import { randomUuid } from '@/core/storage/randomUuid';
import { secretKv } from '@/core/storage/secretKv';

/** The dots of a drawn figure, 0 to 8, in the order in which the finger met them. */
export type Gesture = readonly number[];

export const SHORTEST_GESTURE = 4;

/** The figure itself is kept nowhere. */
type Kept = { salt: string; hash: string; failures: number; waitUntil: number };

export type Verdict = { isRight: boolean; waitMs: number };

const FAILURES_IN_A_ROW = 5;
const FIRST_WAIT_MS = 30_000;
const LONGEST_WAIT_MS = 3_600_000;

const keyOf = (user: string) => `life_archive_gesture.${user}`;

const hashOf = (salt: string, gesture: Gesture) =>
  digestStringAsync(CryptoDigestAlgorithm.SHA256, `${salt}:${gesture.join('-')}`);

export async function setGesture(user: string, gesture: Gesture): Promise<void> {
  const salt = randomUuid();
  const kept: Kept = { salt, hash: await hashOf(salt, gesture), failures: 0, waitUntil: 0 };
  await secretKv.set(keyOf(user), JSON.stringify(kept));
}

export const forgetGesture = (user: string): Promise<void> => secretKv.remove(keyOf(user));

/** After each fifth wrong figure the next one has to wait, twice as long each time. */
export async function checkGesture(user: string, gesture: Gesture, now: number): Promise<Verdict> {
  const text = await secretKv.get(keyOf(user));
  const kept = text ? (JSON.parse(text) as Kept) : undefined;
  if (!kept) return { isRight: false, waitMs: 0 };
  if (now < kept.waitUntil) return { isRight: false, waitMs: kept.waitUntil - now };

  const isRight = (await hashOf(kept.salt, gesture)) === kept.hash;
  const failures = isRight ? 0 : kept.failures + 1;
  const waitMs = waitAfter(failures);
  await secretKv.set(keyOf(user), JSON.stringify({ ...kept, failures, waitUntil: now + waitMs }));
  return { isRight, waitMs };
}

const waitAfter = (failures: number) =>
  failures > 0 && failures % FAILURES_IN_A_ROW === 0
    ? Math.min(FIRST_WAIT_MS * 2 ** (failures / FAILURES_IN_A_ROW - 1), LONGEST_WAIT_MS)
    : 0;
