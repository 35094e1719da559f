import { randomUUID } from 'node:crypto';
import { DatabaseSync } from 'node:sqlite';
import { refuse } from './refuse';

/** A record of a list as it is given back. Its times are ISO 8601 texts. */
export type Kept<T> = T & { id: string; created_at: string; updated_at: string };

type ListOptions = {
  sortedBy?: 'created_at' | 'updated_at';
  oldestFirst?: boolean;
  limit?: number;
  /** For the next page: the time of the last record seen, by which the list is sorted. */
  after?: string;
};

export type RecordStore = {
  of(owner: string): OwnRecords;
  /** Everybody who has records of a kind. */
  ownersOf(kind: string): string[];
};

/** The records of one owner: nothing here reaches another's. */
export type OwnRecords = ReturnType<ReturnType<typeof openTable>> & {
  /** Those of somebody whom this owner looks after, such as a child. */
  under(name: string): OwnRecords;
};

/** What the service keeps for all: invite codes, share links. */
export const SERVICE = 'service';

/**
 * All that the areas of the API keep, by owner and kind. `one` is a single record, such as a user's
 * preferences; `many` is a list, such as notices. A list that belongs to a record has the record's id
 * in its kind: `many('messages/' + conversation.id)`.
 */
export function openRecords(db: DatabaseSync): RecordStore {
  const recordsOf = openTable(db);
  const of = (owner: string): OwnRecords => ({
    ...recordsOf(owner),
    under: (name) => of(`${owner}/${name}`),
  });
  const owners = db.prepare('SELECT DISTINCT owner FROM records WHERE kind = ?');
  return { of, ownersOf: (kind) => owners.all(kind).map(({ owner }) => String(owner)) };
}

function openTable(db: DatabaseSync) {
  db.exec(`CREATE TABLE IF NOT EXISTS records (
    owner TEXT NOT NULL,
    kind TEXT NOT NULL,
    id TEXT NOT NULL,
    created_at INTEGER NOT NULL,
    updated_at INTEGER NOT NULL,
    body TEXT NOT NULL,
    UNIQUE (owner, kind, id)
  ) STRICT`);
  const select = db.prepare('SELECT * FROM records WHERE owner = ? AND kind = ? AND id = ?');
  const upsert = db.prepare(`INSERT INTO records (owner, kind, id, created_at, updated_at, body)
    VALUES (?, ?, ?, ?, ?, ?)
    ON CONFLICT DO UPDATE SET updated_at = excluded.updated_at, body = excluded.body`);
  const erase = db.prepare('DELETE FROM records WHERE owner = ? AND kind = ? AND id = ?');
  const eraseAll = db.prepare(
    "DELETE FROM records WHERE owner = ?1 OR substr(owner, 1, length(?1) + 1) = ?1 || '/'",
  );
  const selectAll = db.prepare(
    `SELECT * FROM records WHERE owner = ?1 OR substr(owner, 1, length(?1) + 1) = ?1 || '/'
     ORDER BY owner, kind, created_at`,
  );
  const count = db.prepare('SELECT count(*) AS total FROM records WHERE owner = ? AND kind = ?');

  const read = (owner: string, kind: string, id: string) => select.get(owner, kind, id) as Row | undefined;
  let latest = 0;
  /** No two records have the same time, so that time alone puts them in order. */
  const nextMoment = () => (latest = Math.max(Date.now(), latest + 1));
  const write = (owner: string, kind: string, id: string, body: object, at = nextMoment()) => {
    upsert.run(owner, kind, id, at, at, JSON.stringify(body));
  };

  return (owner: string) => ({
    one<T extends object>(kind: string) {
      const find = (): T | undefined => {
        const row = read(owner, kind, '');
        return row && JSON.parse(row.body);
      };
      return {
        read: find,
        write: (record: T) => write(owner, kind, '', record),
        /** Sets these fields and keeps the others. */
        merge(changes: Partial<T>): T {
          const record = { ...find(), ...changes } as T;
          write(owner, kind, '', record);
          return record;
        },
        remove: () => void erase.run(owner, kind, ''),
      };
    },

    many<T extends object>(kind: string) {
      const find = (id: string): Kept<T> | undefined => {
        const row = read(owner, kind, id);
        return row && kept<T>(row);
      };
      const get = (id: string) => find(id) ?? refuse(404, '没有找到这条记录');
      return {
        find,
        /** Like `find`, but ends the request when this owner has no such record. */
        get,
        list({ sortedBy = 'created_at', oldestFirst = false, limit = -1, after }: ListOptions = {}) {
          const [beyond, direction, end] = oldestFirst ? ['>', 'ASC', 0] : ['<', 'DESC', Infinity];
          const rows = db
            .prepare(
              `SELECT * FROM records WHERE owner = ? AND kind = ? AND ${sortedBy} ${beyond} ?
               ORDER BY ${sortedBy} ${direction} LIMIT ?`,
            )
            .all(owner, kind, after ? Date.parse(after) : end, limit);
          return (rows as Row[]).map((row) => kept<T>(row));
        },
        count: () => (count.get(owner, kind) as { total: number }).total,
        /** Adds the record, or replaces the one of this id. */
        put(record: T, { id = randomUUID() as string, at }: { id?: string; at?: number } = {}): Kept<T> {
          write(owner, kind, id, record, at);
          return get(id);
        },
        /** Sets these fields and keeps the others. */
        patch(id: string, changes: Partial<T>): Kept<T> {
          const { id: _, created_at, updated_at, ...record } = get(id);
          write(owner, kind, id, { ...record, ...changes });
          return get(id);
        },
        remove(id: string) {
          if (!erase.run(owner, kind, id).changes) refuse(404, '没有找到这条记录');
        },
      };
    },

    /** All that is kept of the owner and of those under them, whose names stand in `of`. */
    everything: () =>
      (selectAll.all(owner) as (Row & { owner: string; kind: string })[]).map((row) => ({
        of: row.owner.slice(owner.length + 1),
        kind: row.kind,
        record: kept<Record<string, unknown>>(row),
      })),

    /** With those of everybody whom the owner looks after. */
    removeAll: () => void eraseAll.run(owner),
  });
}

/** Records that nobody finds again. */
export const forgottenRecords = (): OwnRecords => openRecords(new DatabaseSync(':memory:')).of('');

type Row = { id: string; created_at: number; updated_at: number; body: string };

function kept<T extends object>({ id, created_at, updated_at, body }: Row): Kept<T> {
  return {
    ...JSON.parse(body),
    id,
    created_at: new Date(created_at).toISOString(),
    updated_at: new Date(updated_at).toISOString(),
  };
}
