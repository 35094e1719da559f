import { fieldsOf } from '@/core/requests/replyFields';
import { KNOWN } from '@/social/people/ties';
import type { People, Way } from './people';

const MOST_DECLINED = 3;
const REST_MS = 600_000;

type Declined = { count: number; at: number };

/** Which signals of calls get through. */
export function openCallDoor(people: Pick<People, 'tieOf' | 'isSilenced' | 'nameOf'>) {
  const isKnown = (way: Way) => KNOWN.includes(people.tieOf(way));
  const declined = new Map<string, Declined>();
  const keyOf = ({ from, to }: Way) => `${from} ${to}`;
  const isFresh = ({ at }: Declined) => Date.now() - at < REST_MS;

  /** Whoever has said no three times is left alone for a while; relatives may have to be reached. */
  const isAtRest = (way: Way) => {
    const known = declined.get(keyOf(way));
    return !!known && known.count >= MOST_DECLINED && isFresh(known) && people.tieOf(way) !== 'relative';
  };

  function noteDeclined(way: Way) {
    for (const [key, one] of declined) if (!isFresh(one)) declined.delete(key);
    declined.set(keyOf(way), { count: (declined.get(keyOf(way))?.count ?? 0) + 1, at: Date.now() });
  }

  return {
    /** Strangers are told that they cannot call. Whoever was called may answer, even if they never wrote. */
    mayTalk: (way: Way, payload: unknown) =>
      isKnown(way) || (fieldsOf(payload).type !== 'invite' && isKnown({ from: way.to, to: way.from })),

    /** What the other hears of a signal; nothing where they have had enough, which the caller takes for nobody at home. */
    heardOf(way: Way, payload: unknown): unknown {
      const signal = fieldsOf(payload);
      const back = { from: way.to, to: way.from };
      const isNo = signal.type === 'reject' || (signal.type === 'end' && signal.reason === 'reject');
      if (isNo) noteDeclined(back);
      if (signal.type === 'accept') declined.delete(keyOf(back));
      if (people.isSilenced(way)) return undefined;
      if (signal.type !== 'invite') return payload;
      return isAtRest(way) ? undefined : { ...signal, fromName: people.nameOf(way.from) };
    },
  };
}
