import type { DatabaseSync } from 'node:sqlite';

/** Takes out of the community all that somebody wrote there. What others wrote to them stays those others'. */
export function forgetMember(db: DatabaseSync, userId: string) {
  // What hangs on a post or a comment goes with it.
  for (const rows of [
    'zoderer_posts WHERE author_id = :userId',
    'zoderer_comments WHERE author_id = :userId',
    'zoderer_messages WHERE sender_id = :userId',
    'zoderer_follows WHERE :userId IN (follower_id, followee_id)',
    'zoderer_likes WHERE user_id = :userId',
    'zoderer_reports WHERE reporter_id = :userId',
    'zoderer_notifications WHERE :userId IN (user_id, actor_id)',
    `zoderer_profiles WHERE id = :userId
       AND NOT EXISTS (SELECT 1 FROM zoderer_messages WHERE receiver_id = :userId)`,
  ]) {
    db.prepare(`DELETE FROM ${rows}`).run({ userId });
  }
  // Messages name their receiver, of whom nothing else is left.
  db.prepare('UPDATE zoderer_profiles SET nickname = NULL, constitution = NULL WHERE id = ?').run(userId);
}
