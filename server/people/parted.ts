import type { Kept, OwnRecords, RecordStore } from '../core/records';

/** Why two are no relatives, and what they were. */
type Apart = {
  /** A child's relatives have said no. */
  isRefused?: boolean;
  /** Whoever has ended it: one of the two, or by whose family they had been relatives. */
  by?: string;
  /** They had been relatives for long enough to come back without a question. */
  hadSettled?: boolean;
};

/** What somebody has answered to whoever would tell them of health alerts. */
type Asked = { answer?: 'yes' | 'no'; isForRelative?: boolean };

/**
 * With whom somebody is no relative, also where both belong to one family: they have parted, or a child's relatives have not
 * agreed.
 */
const partedFrom = (own: OwnRecords) => own.many<Apart>('parted');

export function keepApart(records: RecordStore, one: string, other: string, why: Apart = {}) {
  for (const [owner, id] of [
    [one, other],
    [other, one],
  ]) {
    const rows = partedFrom(records.of(owner));
    if (rows.find(id)) rows.patch(id, why);
    else rows.put(why, { id });
  }
}

/** In older records one of the two has it. */
export const whyApart = (records: RecordStore, one: string, other: string): Kept<Apart> | undefined =>
  partedFrom(records.of(one)).find(other) ?? partedFrom(records.of(other)).find(one);

const WEEK_MS = 7 * 86_400_000;

/** Whether a child's relatives have said no to somebody, who may ask again after a week or when invited anew. */
export function hasHeardNo(records: RecordStore, childId: string, other: string, invitedAt = ''): boolean {
  const { isRefused, updated_at = '' } = whyApart(records, childId, other) ?? {};
  return !!isRefused && updated_at > invitedAt && Date.now() - Date.parse(updated_at) < WEEK_MS;
}

/** Who belonged to a child: not whoever its own phone has soon removed again. */
export const formerRelatives = (child: OwnRecords) =>
  partedFrom(child)
    .list()
    .filter(({ by, hadSettled }) => by && (hadSettled || by !== child.owner));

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
