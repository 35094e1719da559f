import type { DatabaseSync } from 'node:sqlite';
import { constitution25, INNATE_KEY_BY_ELEMENT } from '@/almanac/constitutions25';
import { elementIn } from '@/almanac/fiveElements';
import type { ComicStory } from '@/persona/generation/personaApi';
import type { Profile } from '../archive/profile';
import type { Call } from '../core/area';
import type { OwnRecords, RecordStore } from '../core/records';
import { isSeenBy } from '../core/ties';

/** A finished story as it is kept: its pictures lie among the uploads. */
export type Story = Omit<ComicStory, 'id'> & { partnerName: string; pictureKeys: readonly string[] };

export const storiesOf = (own: OwnRecords) => own.many<Story>('comic-stories');

const MOST_FELLOWS = 10;

/** People of the community whose element is known there, those whom the user follows first. */
export function fellowsOf({ db, records }: { db: DatabaseSync; records: RecordStore }, userId: string) {
  const firstOf = (people: string, place: number) =>
    `SELECT * FROM (SELECT id, nickname, constitution, ${place} AS place FROM ${people}
      AND id <> ?1 AND constitution <> '' AND ${isSeenBy('?1', 'zoderer_profiles.id')} ORDER BY id LIMIT ?2)`;
  const followed = 'SELECT followee_id FROM zoderer_follows WHERE follower_id = ?1';
  const rows = db
    .prepare(
      `${firstOf(`zoderer_profiles WHERE id IN (${followed})`, 1)}
       UNION ALL ${firstOf(`zoderer_profiles WHERE id NOT IN (${followed})`, 2)}
       ORDER BY place, id LIMIT ?2`,
    )
    .all(userId, MOST_FELLOWS);
  return rows.flatMap((row) => fellowIn(records, row) ?? []);
}

export function fellowNamed({ db, records, people, userId }: Call, id: string) {
  if (!people.isSeen({ from: id, to: userId })) return undefined;
  const row = db.prepare('SELECT id, nickname, constitution FROM zoderer_profiles WHERE id = ?').get(id);
  return row && fellowIn(records, row);
}

/** What they say of themselves there is their element; nothing is read from their archive. */
function fellowIn(records: RecordStore, row: Record<string, unknown>) {
  const [id, constitution] = [String(row.id), String(row.constitution ?? '')];
  const element = elementIn(constitution);
  if (!element) return undefined;
  const nickname = records.of(id).one<Profile>('profile').read()?.nickname || String(row.nickname ?? '');
  return { id, nickname, constitution, type: constitution25(INNATE_KEY_BY_ELEMENT[element])! };
}
