import type { DatabaseSync } from 'node:sqlite';
import { refuse } from './refuse';

const KEY = /^[a-z0-9-]{16,64}$/i;
/** The same gift an hour later is a new gift. */
const KEPT_MS = 15 * 60_000;

/** What an endpoint gave: the `data` of a reply, or a whole reply of its own. */
type Answer = { data: unknown } | { reply: unknown; headers: Record<string, string> };

const told = (answer: Answer): unknown =>
  'data' in answer ? answer.data : Response.json(answer.reply, { headers: answer.headers });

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
  const running = new Map<string, Promise<Answer | Response>>();

  async function answerFirst(
    { owner, key, what }: Required<Asked>,
    answer: () => unknown,
  ): Promise<Answer | Response> {
    const result = await answer();
    const isReply = result instanceof Response;
    // Refusals are none to keep, and files come as they are.
    if (isReply && !(result.ok && result.headers.get('content-type')?.includes('json'))) return result;
    const given = isReply
      ? { reply: await result.json(), headers: Object.fromEntries(result.headers) }
      : { data: result ?? null };
    forget.run(Date.now() - KEPT_MS);
    insert.run(owner, key!, what, Date.now(), JSON.stringify(given));
    return given;
  }

  return async (asked: Asked, answer: () => unknown): Promise<unknown> => {
    const { owner, key, what } = asked;
    if (!key || !KEY.test(key)) return answer();
    const given = find.get(owner, key, Date.now() - KEPT_MS) as { what: string; answer: string } | undefined;
    if (given) return given.what === what ? told(JSON.parse(given.answer)) : refuse(422, '请求内容无法识别');
    const name = `${owner} ${key}`;
    const work =
      running.get(name) ?? answerFirst(asked as Required<Asked>, answer).finally(() => running.delete(name));
    running.set(name, work);
    const result = await work;
    return result instanceof Response ? result : told(result);
  };
}

/** What somebody was answered tells of them like their records. */
export const forgetAnswers = (db: DatabaseSync, owner: string) =>
  void db.prepare('DELETE FROM answers WHERE owner = ?').run(owner);
