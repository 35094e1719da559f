import type { OwnRecords, RecordStore } from '../core/records';

/** Those with whom somebody has ended being relatives. One of the two has it. */
export const partedFrom = (own: OwnRecords) => own.many<object>('parted');

/** They have found each other again. */
export function reunite(records: RecordStore, one: string, other: string) {
  for (const [owner, id] of [
    [one, other],
    [other, one],
  ]) {
    const parted = partedFrom(records.of(owner));
    if (parted.find(id)) parted.remove(id);
  }
}
