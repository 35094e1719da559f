import { familyOf } from '../archive/family';
import type { RecordStore } from '../core/records';
import { relativesSince } from './relativesSince';
import { LEFT_BEHIND } from '../core/ties';

/** Mother and son go on reaching one another after grandmother, by whose code they had joined, is gone. */
export function keepTogether(records: RecordStore, hostId: string) {
  const members = familyOf(records.of(hostId))
    .list()
    .flatMap(({ userId }) => userId ?? []);
  for (const one of members) {
    for (const other of members) if (other !== one) stayTogether(records, one, other);
  }
}

/** They go on being relatives without the family by which they have become it, as those who have long been some. */
export function stayTogether(
  records: RecordStore,
  one: string,
  other: string,
  at = relativesSince(records, one, other),
) {
  const since = Number.isFinite(at) ? at : undefined;
  records.of(one).many<object>(LEFT_BEHIND).put({}, { id: other, at: since });
  records.of(other).many<object>(LEFT_BEHIND).put({}, { id: one, at: since });
}

/** Whoever closes their own account, too, is nobody's relative: they could answer for no child any more. */
export function leaveOthers(records: RecordStore, userId: string) {
  for (const { id } of records.of(userId).many(LEFT_BEHIND).list()) {
    const theirs = records.of(id).many(LEFT_BEHIND);
    if (theirs.find(userId)) theirs.remove(userId);
  }
}
