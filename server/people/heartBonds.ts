import { SERVICE, type RecordStore } from '../core/records';

/** An invitation until somebody has accepted it. */
export type Bond = { from: string; to?: string; code: string; expiresAt: number };

export const bondsOf = (records: RecordStore) => records.of(SERVICE).many<Bond>('heart-bonds');

/** Whoever is left can bond again: those that somebody has, or has with this one alone. */
export function endBonds(records: RecordStore, one: string, other?: string) {
  for (const { id, from, to } of bondsOf(records).list()) {
    const isBetween = [from, to].includes(one) && (!other || [from, to].includes(other));
    if (isBetween) bondsOf(records).remove(id);
  }
}
