import type { DatabaseSync } from 'node:sqlite';
import { bringIn } from './feedPosts';

/** A line of the service in the conversation of two members. */
export function sendNotice(db: DatabaseSync, { from, to, text }: { from: string; to: string; text: string }) {
  for (const id of [from, to]) bringIn(db, id);
  db.prepare(
    "INSERT INTO zoderer_messages (sender_id, receiver_id, content, msg_type) VALUES (?, ?, ?, 'system')",
  ).run(from, to, text);
}
