import type { DatabaseSync } from 'node:sqlite';

/** Takes somebody out of the community with all that they wrote there. */
export function forgetMember(db: DatabaseSync, userId: string) {
  // What hangs on a profile or a post goes with it.
  for (const rows of [
    'zoderer_profiles WHERE id',
    'zoderer_likes WHERE user_id',
    'zoderer_reports WHERE reporter_id',
  ]) {
    db.prepare(`DELETE FROM ${rows} = ?`).run(userId);
  }
}
