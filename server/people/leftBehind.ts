import { familyOf } from '../archive/family';
import type { RecordStore } from '../core/records';
import { LEFT_BEHIND } from './ties';

/** Mother and son go on reaching one another after grandmother, by whose code they had joined, is gone. */
export function keepTogether(records: RecordStore, hostId: string) {
  const members = familyOf(records.of(hostId))
    .list()
    .flatMap(({ userId }) => userId ?? []);
  for (const one of members) {
    const others = records.of(one).many<object>(LEFT_BEHIND);
    for (const other of members) if (other !== one) others.put({}, { id: other });
  }
}
