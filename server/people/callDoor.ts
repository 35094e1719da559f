import { fieldsOf, textOf } from '@/core/requests/replyFields';
import type { People, Way } from '../core/people';

const MOST_UNANSWERED = 3;
const REST_MS = 600_000;

/** Calls of one person to another that nobody has taken. */
type Unanswered = { calls: readonly string[]; at: number };

/** Which signals of calls get through. */
export function openCallDoor(people: Pick<People, 'tieOf' | 'mayRing' | 'isSilenced' | 'nameOf'>) {
  const unanswered = new Map<string, Unanswered>();
  const keyOf = ({ from, to }: Way) => `${from} ${to}`;
  const isFresh = ({ at }: Unanswered) => Date.now() - at < REST_MS;

  /** Whoever was not answered three times leaves the other alone for a while; relatives may have to be reached. */
  function rings(way: Way, callId: string): boolean {
    if (people.tieOf(way) === 'relative') return true;
    for (const [key, one] of unanswered) if (!isFresh(one)) unanswered.delete(key);
    const calls = unanswered.get(keyOf(way))?.calls ?? [];
    if (calls.includes(callId)) return true;
    if (calls.length >= MOST_UNANSWERED) return false;
    unanswered.set(keyOf(way), { calls: [...calls, callId], at: Date.now() });
    return true;
  }

  return {
    /** Others are told that they cannot call. */
    mayTalk: (way: Way) => people.mayRing(way),

    /** What the other hears of a signal; nothing where they have had enough, which the caller takes for nobody at home. */
    heardOf(way: Way, payload: unknown): unknown {
      const signal = fieldsOf(payload);
      if (signal.type === 'accept') unanswered.delete(keyOf({ from: way.to, to: way.from }));
      if (people.isSilenced(way)) return undefined;
      if (signal.type !== 'invite') return payload;
      return rings(way, textOf(signal.callId)) ? { ...signal, fromName: people.nameOf(way.from) } : undefined;
    },
  };
}
