import { familyOf } from '../archive/family';
import type { RecordStore } from '../core/records';
import { LEFT_BEHIND } from '../core/ties';

const SETTLED_AFTER_MS = 7 * 86_400_000;

/** Whoever has just come by a code that was passed on has not settled yet. */
export const hasSettled = (since: number) => Date.now() - since > SETTLED_AFTER_MS;

/** Since when two have what makes them relatives, in milliseconds. */
export function relativesSince(records: RecordStore, one: string, other: string): number {
  const [ofOne, ofOther] = [one, other].map((id) => joinedBy(records, id));
  const shared = [...ofOne].flatMap(([host, at]) => {
    const otherAt = ofOther.get(host);
    return otherAt === undefined ? [] : Math.max(at, otherAt);
  });
  const leftAt = records.of(one).many<object>(LEFT_BEHIND).find(other)?.created_at;
  return Math.min(
    ofOne.get(other) ?? Infinity,
    ofOther.get(one) ?? Infinity,
    leftAt ? Date.parse(leftAt) : Infinity,
    ...shared,
  );
}

/** Whose families somebody has joined, and when. Who was written down by hand before joined when that was changed. */
const joinedBy = (records: RecordStore, userId: string) =>
  new Map(
    records.ownersWith('family', { userId }).flatMap((host) =>
      familyOf(records.of(host))
        .list({ with: { userId } })
        .map(
          ({ enteredAs, created_at, updated_at }) =>
            [host, Date.parse(enteredAs ? updated_at : created_at)] as const,
        ),
    ),
  );
