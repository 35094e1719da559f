import { SERVICE, type RecordStore } from '../core/records';

/** An invitation until somebody has accepted it. */
export type Bond = { from: string; to?: string; code: string; expiresAt: number };

export const bondsOf = (records: RecordStore) => records.of(SERVICE).many<Bond>('heart-bonds');

export const bondsOfPerson = (records: RecordStore, userId: string) => [
  ...bondsOf(records).list({ with: { from: userId } }),
  ...bondsOf(records).list({ with: { to: userId } }),
];

/** Whoever is left can bond again: all that somebody has, or those with this one alone. */
export function endBonds(records: RecordStore, one: string, other?: string) {
  for (const { id, from, to } of bondsOfPerson(records, one)) {
    if (!other || from === other || to === other) bondsOf(records).remove(id);
  }
}
