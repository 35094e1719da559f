import type { DatabaseSync } from 'node:sqlite';
import { GONE } from '@/social/feed/feedRecords';
import { IS_ALERT } from '../core/ties';

const IS_FOR_SOMEBODY = `EXISTS (SELECT 1 FROM zoderer_profiles
  WHERE id = zoderer_messages.receiver_id AND user_id IS NOT NULL)`;

/** A post takes its likes and comments along. */
const PORTION = 100;

/** The addresses of what somebody has sent to others who are still there. */
export const sentToOthers = (db: DatabaseSync, userId: string) =>
  db
    .prepare(
      `SELECT media_url FROM zoderer_messages
       WHERE sender_id = ? AND media_url IS NOT NULL AND ${IS_FOR_SOMEBODY}`,
    )
    .all(userId);

/** What those who are gone have left with somebody: nobody else has it any more. */
export const leftWith = (db: DatabaseSync, userId: string) =>
  db.prepare(`SELECT media_url FROM ${LEFT_WITH}`).all({ userId });

const LEFT_WITH = `zoderer_messages WHERE receiver_id = :userId
  AND sender_id IN (SELECT id FROM zoderer_profiles WHERE user_id IS NULL)`;

/**
 * Takes out of the community all that somebody wrote there. What others wrote to them stays those others', and so do their
 * own words to others where they are gone for good: a widow keeps what her husband wrote to her, but for his health. It goes
 * portion by portion, and between them others can be let in.
 */
export function* forgetMember(
  db: DatabaseSync,
  userId: string,
  { isGone = false } = {},
): IteratorObject<undefined, undefined> {
  // What hangs on a post or a comment goes with it.
  for (const rows of [
    'zoderer_posts WHERE author_id = :userId',
    'zoderer_comments WHERE author_id = :userId',
    `zoderer_messages WHERE sender_id = :userId${isGone ? ` AND (${IS_ALERT} OR NOT ${IS_FOR_SOMEBODY})` : ''}`,
    ...(isGone ? [LEFT_WITH] : []),
    'zoderer_follows WHERE follower_id = :userId OR followee_id = :userId',
    'zoderer_likes WHERE user_id = :userId',
    'zoderer_reports WHERE reporter_id = :userId',
    'zoderer_notifications WHERE user_id = :userId OR actor_id = :userId',
    `zoderer_profiles WHERE id = :userId
       AND NOT EXISTS (SELECT 1 FROM zoderer_messages WHERE sender_id = :userId OR receiver_id = :userId)`,
  ]) {
    const [table] = rows.split(' ', 1);
    const erase = db.prepare(
      `DELETE FROM ${table} WHERE rowid IN (SELECT rowid FROM ${rows} LIMIT ${PORTION})`,
    );
    while (erase.run({ userId }).changes) yield;
  }
  // Messages name those between whom they went, of whom nothing else is left.
  db.prepare('UPDATE zoderer_profiles SET nickname = ?, constitution = NULL WHERE id = ?').run(
    isGone ? GONE : null,
    userId,
  );
}
