import type { DatabaseSync } from 'node:sqlite';
import { refuse } from './refuse';

const KEY = /^[a-z0-9-]{16,64}$/i;
/** The same gift an hour later is a new gift. */
const KEPT_MS = 15 * 60_000;

type Asked = { owner: string; key: string | undefined; /** Method and path. */ what: string };

/**
 * A request that changes something must not happen twice. One whose answer got lost comes again under the same key, and
 * gets the answer that it missed; one that comes while the first still runs waits for it. What was refused may be tried
 * again.
 */
export function openAnswers(db: DatabaseSync) {
  db.exec(`CREATE TABLE IF NOT EXISTS answers (
    owner TEXT NOT NULL,
    key TEXT NOT NULL,
    what TEXT NOT NULL,
    at INTEGER NOT NULL,
    answer TEXT NOT NULL,
    PRIMARY KEY (owner, key)
  ) STRICT`);
  const find = db.prepare('SELECT what, answer FROM answers WHERE owner = ? AND key = ? AND at > ?');
  const insert = db.prepare(
    'INSERT OR REPLACE INTO answers (owner, key, what, at, answer) VALUES (?, ?, ?, ?, ?)',
  );
  const forget = db.prepare('DELETE FROM answers WHERE at <= ?');
  const running = new Map<string, Promise<unknown>>();

  async function answerFirst({ owner, key, what }: Required<Asked>, answer: () => unknown): Promise<unknown> {
    const result = await answer();
    if (result instanceof Response) return result;
    forget.run(Date.now() - KEPT_MS);
    insert.run(owner, key!, what, Date.now(), JSON.stringify(result ?? null));
    return result;
  }

  return async (asked: Asked, answer: () => unknown): Promise<unknown> => {
    const { owner, key, what } = asked;
    if (!key || !KEY.test(key)) return answer();
    const given = find.get(owner, key, Date.now() - KEPT_MS) as { what: string; answer: string } | undefined;
    if (given) return given.what === what ? JSON.parse(given.answer) : refuse(422, '请求内容无法识别');
    const name = `${owner} ${key}`;
    const first = running.get(name);
    if (first) return first;
    const work = answerFirst(asked as Required<Asked>, answer).finally(() => running.delete(name));
    running.set(name, work);
    return work;
  };
}
