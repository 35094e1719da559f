import type { DatabaseSync } from 'node:sqlite';

type Post = {
  content: string;
  kind: string;
  topic?: string;
  images?: string[];
  tags?: string[];
  constitution?: string;
  isPrivate?: boolean;
  /** Something to be heard. */
  voice?: { url: string; durationMs: number };
};

/** A post that the service makes for a user, such as a finished story. Gives its id. */
export function publishPost(db: DatabaseSync, userId: string, post: Post): string {
  const { content, kind, topic = null, images = [], tags = [], constitution = null, isPrivate, voice } = post;
  bringIn(db, userId, constitution);
  const row = db
    .prepare(
      `INSERT INTO zoderer_posts
         (author_id, content, images, kind, topic, tags, constitution, visibility, voice_url, voice_duration_ms)
       VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?, ?) RETURNING id`,
    )
    .get(
      userId,
      content,
      JSON.stringify(images),
      kind,
      topic,
      JSON.stringify(tags),
      constitution,
      isPrivate ? 'private' : 'public',
      voice?.url ?? null,
      voice?.durationMs ?? null,
    );
  return String(row!.id);
}

/** Shows a post that the service made to all, or to its author alone. False when it is no longer there. */
export const changePostVisibility = (db: DatabaseSync, userId: string, postId: string, isPrivate: boolean) =>
  db
    .prepare('UPDATE zoderer_posts SET visibility = ? WHERE id = ? AND author_id = ?')
    .run(isPrivate ? 'private' : 'public', postId, userId).changes > 0;

/** The posts that a user has published since a moment, in milliseconds, the earliest first. */
export const postsSince = (db: DatabaseSync, userId: string, since: number): string[] =>
  db
    .prepare('SELECT id FROM zoderer_posts WHERE author_id = ? AND created_at >= ? ORDER BY created_at')
    .all(userId, since)
    .map(({ id }) => String(id));

/** Whoever comes from elsewhere in the app may not have seen the community yet. */
export function bringIn(db: DatabaseSync, userId: string, constitution: string | null = null) {
  db.prepare(
    'INSERT OR IGNORE INTO zoderer_profiles (id, user_id, constitution, updated_at) VALUES (?, ?, ?, ?)',
  ).run(userId, userId, constitution, Date.now());
}
