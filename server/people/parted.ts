import type { OwnRecords, RecordStore } from '../core/records';

/** Why two are no relatives, and what they were. */
type Apart = {
  /** A child's relatives have said no. */
  isRefused?: boolean;
  /** They had been relatives for long enough to come back without a question. */
  hadSettled?: boolean;
};

/** What somebody has answered to whoever would tell them of health alerts. */
type Asked = { answer?: 'yes' | 'no'; isForRelative?: boolean };

/**
 * With whom somebody is no relative, also where both belong to one family: they have parted, or a child's relatives have not
 * agreed. One of the two has it.
 */
const partedFrom = (own: OwnRecords) => own.many<Apart>('parted');

export function keepApart(records: RecordStore, one: string, other: string, why: Apart = {}) {
  const rows = partedFrom(records.of(one));
  if (rows.find(other)) rows.patch(other, why);
  else rows.put(why, { id: other });
}

export const whyApart = (records: RecordStore, one: string, other: string): Apart | undefined =>
  partedFrom(records.of(one)).find(other) ?? partedFrom(records.of(other)).find(one);

/** They have found each other again, and so have their alerts, which ended when they parted. */
export function reunite(records: RecordStore, one: string, other: string) {
  for (const [owner, id] of [
    [one, other],
    [other, one],
  ]) {
    const parted = partedFrom(records.of(owner));
    if (parted.find(id)) parted.remove(id);
    const senders = records.of(owner).many<Asked>('alert-senders');
    const asked = senders.find(id);
    if (asked?.answer === 'no' && !asked.isForRelative) senders.remove(id);
  }
}
