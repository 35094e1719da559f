import { randomUUID } from 'node:crypto';
import { DatabaseSync } from 'node:sqlite';
import { isYoung } from './isYoung';
import { refuse } from './refuse';
import { keepRooms } from './room';

/** A record of a list as it is given back. Its times are ISO 8601 texts. */
export type Kept<T> = T & { id: string; created_at: string; updated_at: string };

/** A field of `SOUGHT` and the value that it has. */
type Sought = Readonly<Record<string, string | boolean>>;

/** Which records of a list are meant. */
type Chosen = {
  with?: Sought;
  /** Those in which one of these words stands, in whatever field. */
  holding?: readonly string[];
  /** Those made from this moment on, in milliseconds. */
  since?: number;
  /** Those made before this moment. */
  before?: number;
  /** Of what is `DATED`, those that have something of this span: days or moments as the records themselves write them. */
  within?: { from?: string; until?: string };
};

export type ListOptions = Chosen & {
  /** By `date` goes what is `DATED`. */
  sortedBy?: 'created_at' | 'updated_at' | 'id' | 'date';
  oldestFirst?: boolean;
  limit?: number;
  /** How many of the first to leave out. */
  offset?: number;
  /** For the next page: the time or the id of the last record seen, by which the list is sorted. */
  after?: string;
};

/**
 * The fields by which records are sought, also among those of everybody. Each has its index. "/*" stands for the lists that
 * belong to a record.
 */
const SOUGHT: Readonly<Record<string, readonly string[]>> = {
  'blessing-codes': ['userId'],
  'chenglan-ids': ['userId'],
  customers: ['local_id'],
  'alert-recipients': ['userId'],
  family: ['userId'],
  'family-requests': ['guestId', 'hostId'],
  favorites: ['type', 'conversationId'],
  fubao: ['earning'],
  'fubao-balance': ['total'],
  'heart-bonds': ['code', 'from', 'to'],
  'heart-matches': ['$.users[0]', 'untoldTo'],
  'id-cards': ['userId'],
  intakes: ['date'],
  lookings: ['part'],
  marks: ['date', 'taskId'],
  'match-sessions': ['userId'],
  'messages/*': ['role'],
  notices: ['read'],
  plans: ['status', 'revises'],
  preferences: ['appMode'],
  profile: ['current_region', 'birth_time'],
  'published-reports': ['of'],
  'shop-orders': ['orderNo', 'status'],
  'skill-memories': ['skill_id'],
  'skill-runs': ['skill_id'],
  'store-devices': ['store_id'],
  'store-invites': ['storeId'],
  'store-logins': ['deviceId'],
  'store-memberships': ['storeId'],
  stores: ['phone'],
  'visit-photos': ['of', 'isKept'],
  'wen-diagnoses': ['type'],
};

const at = (moment: string) => ({ first: moment, last: moment });
const itself = (field: string) => at(`body ->> '${field}'`);

/**
 * What tells by itself when it was, however late it was written down: SQL of its first and its last day or moment. Each
 * owner's are found by it without reading the others.
 */
const DATED: Readonly<Record<string, { first: string; last: string }>> = {
  'body-records': itself('date'),
  'heart-moments': itself('endedAt'),
  'menstrual-records': itself('dayDate'),
  workouts: itself('startedAt'),
  // Shorter ones have no report: nobody asks when they were.
  checkups: at("iif(body ->> 'durationSec' >= 120, body ->> 'measuredAt', NULL)"),
  // Those that were on the calendar several times are few: whoever reads them looks when.
  plans: {
    first: "iif(body ->> '$.earlier[0]' IS NULL, body ->> 'startDate', '')",
    last: `iif(body ->> '$.earlier[0]' IS NULL,
      date(body ->> 'startDate', '+' || (body ->> 'days' - 1) || ' days'), '9999')`,
  },
};

export type RecordStore = {
  of(owner: string): OwnRecords;
  /** Everybody who has a record of a kind with this value. */
  ownersWith(kind: string, sought: Sought): string[];
};

/** The records of one owner: nothing here reaches another's. */
export type OwnRecords = ReturnType<ReturnType<typeof openTable>> & {
  /** Those of somebody whom this owner looks after, such as a child. */
  under(name: string): OwnRecords;
  /** Nobody who is signed in. All customers of a store's mirror are one guest. */
  isGuest: boolean;
  /** The id of the account, or what stands for one. */
  owner: string;
};

/** Whose records those of an installation are, as long as nobody signs in there. */
export const guestOf = (installation: string): string => `${GUEST}${installation}`;
const GUEST = 'guest:';

/** A record with its kind and whose it is. */
export type Filed = { of: string; kind: string; record: Kept<Record<string, unknown>> };

/** A day of readings is a long record. */
const PORTION = 40;
/** No list of people is as long. */
const LONG = 300;

/** So much of a long list that others need not wait for it. */
export function* inPortions<T>(all: readonly T[], portion = PORTION): IteratorObject<T[], undefined> {
  for (let first = 0; first < all.length; first += portion) yield all.slice(first, first + portion);
}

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
    isGuest: owner.startsWith(GUEST),
    owner,
  });
  return {
    of,
    ownersWith(kind, sought) {
      const { from, values } = seek(kind, sought);
      return db
        .prepare(`SELECT DISTINCT owner ${from}`)
        .all(...values)
        .map(({ owner }) => String(owner));
    },
  };
}

const indexOf = (kind: string, field: string) => `"records ${kind} ${field}"`;
const isList = (kind: string) => kind.endsWith('/*');
const isOf = (kind: string) => `kind ${isList(kind) ? 'GLOB' : '='} '${kind}'`;

/**
 * SQL of the records of a kind with one value, itself SQL, read by the index of its field. The plus makes a column a mere
 * value: compared with a column, a field's index would not be used.
 */
export function recordsWith(kind: string, field: string, value: string): string {
  if (!SOUGHT[kind]?.includes(field)) throw new Error(`${kind} are not sought by ${field}`);
  return `FROM records INDEXED BY ${indexOf(kind, field)} WHERE ${isOf(kind)} AND body ->> '${field}' = +${value}`;
}

/** The first field is sought by its index, the others among what has it. */
function seek(kind: string, sought: Sought) {
  const [[first], ...others] = Object.entries(sought);
  return {
    from: [recordsWith(kind, first, '?'), ...others.map(([field]) => `body ->> '${field}' = ?`)].join(
      ' AND ',
    ),
    values: Object.values(sought).map((value) => (typeof value === 'boolean' ? Number(value) : value)),
  };
}

/** SQL of those that tell when they were, read by the index of it. */
const datedOf = (kind: string) => `FROM records INDEXED BY ${indexOf(kind, 'date')} WHERE ${isOf(kind)}`;

/** SQL of those meant, with the values of its places. */
function choose(owner: string, kind: string, { with: sought, holding, since, before, within }: Chosen) {
  const found = sought && seek(kind.replace(/\/.*/s, '/*'), sought);
  const { from, until } = within ?? {};
  const conditions = [
    found?.from ?? (within ? datedOf(kind) : 'FROM records WHERE TRUE'),
    'owner = ? AND kind = ?',
    until === undefined ? 'TRUE' : `${DATED[kind].first} <= ?`,
    from === undefined ? 'TRUE' : `${DATED[kind].last} >= ?`,
    since === undefined ? 'TRUE' : 'created_at >= ?',
    before === undefined ? 'TRUE' : 'created_at < ?',
    holding ? `(${holding.map(() => 'instr(body, ?)').join(' OR ') || 'FALSE'})` : 'TRUE',
  ];
  const values = [...(found?.values ?? []), owner, kind, until, from, since, before, ...(holding ?? [])];
  return { from: conditions.join(' AND '), values: values.filter((value) => value !== undefined) };
}

function openTable(db: DatabaseSync) {
  db.function('is_young', isYoung);
  db.exec(`CREATE TABLE IF NOT EXISTS records (
    owner TEXT NOT NULL,
    kind TEXT NOT NULL,
    id TEXT NOT NULL,
    created_at INTEGER NOT NULL,
    updated_at INTEGER NOT NULL,
    body TEXT NOT NULL,
    UNIQUE (owner, kind, id)
  ) STRICT;
  CREATE INDEX IF NOT EXISTS records_created ON records (owner, kind, created_at);
  CREATE INDEX IF NOT EXISTS records_updated ON records (owner, kind, updated_at)`);
  for (const [kind, fields] of Object.entries(SOUGHT))
    for (const field of fields)
      db.exec(`CREATE INDEX IF NOT EXISTS ${indexOf(kind, field)}
        ON records (body ->> '${field}', owner, ${isList(kind) ? 'kind, ' : ''}created_at) WHERE ${isOf(kind)}`);
  for (const [kind, { first, last }] of Object.entries(DATED))
    db.exec(`CREATE INDEX IF NOT EXISTS ${indexOf(kind, 'date')}
      ON records (owner, ${last}${first === last ? '' : `, ${first}`}) WHERE ${isOf(kind)}`);
  const roomBy = keepRooms(db);
  const select = db.prepare('SELECT * FROM records WHERE owner = ? AND kind = ? AND id = ?');
  const upsert = db.prepare(`INSERT INTO records (owner, kind, id, created_at, updated_at, body)
    VALUES (?, ?, ?, ?, ?, ?)
    ON CONFLICT DO UPDATE SET updated_at = excluded.updated_at, body = excluded.body`);
  const erase = db.prepare('DELETE FROM records WHERE owner = ? AND kind = ? AND id = ?');
  const eraseKind = db.prepare('DELETE FROM records WHERE owner = ? AND kind = ?');
  // Of all that somebody says and measures in years very little names a file.
  const namesFile = `kind <> 'uploads' AND kind NOT GLOB 'readings/*' AND body GLOB '*${'[0-9a-f]'.repeat(48)}.*'`;
  db.exec(`CREATE INDEX IF NOT EXISTS "records with files" ON records (owner) WHERE ${namesFile}`);
  const showing = db.prepare(
    `SELECT 1 FROM records WHERE owner = ? AND ${namesFile} AND instr(body, ?) LIMIT 1`,
  );
  // Behind "/" comes "0".
  const ofAll = "(owner = ?1 OR (owner > ?1 || '/' AND owner < ?1 || '0'))";
  const eraseAll = db.prepare(`DELETE FROM records WHERE ${ofAll}`);
  const longLists = db.prepare(
    `SELECT owner AS of, kind FROM records WHERE ${ofAll}
     GROUP BY owner, kind HAVING kind GLOB '*/*' OR count(*) > ${LONG}`,
  );
  const eraseSome = db.prepare(
    `DELETE FROM records WHERE rowid IN
       (SELECT rowid FROM records WHERE owner = ? AND kind = ? LIMIT ${PORTION})`,
  );
  // From where the last portion ended: to list all places first would take a second of everybody's time.
  const nextOfAll = db.prepare(
    `SELECT rowid AS place, * FROM records
     WHERE (owner, kind, created_at, rowid) > (?2, ?3, ?4, ?5) AND owner < ?1 || '0' AND ${ofAll}
     ORDER BY owner, kind, created_at, rowid LIMIT ${PORTION}`,
  );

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
      function* each(options: ListOptions = {}): IteratorObject<Kept<T>, undefined> {
        const { sortedBy = 'created_at', oldestFirst = false, limit = -1, offset = 0, after } = options;
        const isByDate = sortedBy === 'date';
        const { from, values } = choose(owner, kind, isByDate ? { within: {}, ...options } : options);
        const [beyond, direction] = oldestFirst ? ['>', 'ASC'] : ['<', 'DESC'];
        const place = isByDate ? DATED[kind].last : sortedBy;
        const next = after ? `AND ${place} ${beyond} ?` : '';
        const last = after ? [sortedBy.endsWith('_at') ? Date.parse(after) : after] : [];
        const rows = db
          .prepare(
            `SELECT id, created_at, updated_at, body ${from} ${next} ORDER BY ${place} ${direction} LIMIT ? OFFSET ?`,
          )
          .iterate(...values, ...last, limit, offset);
        for (const row of rows) yield kept<T>(row as Row);
      }
      return {
        find,
        /** Like `find`, but ends the request when this owner has no such record. */
        get,
        /** Reads no further than it is followed. Nothing may be written meanwhile. */
        each,
        list: (options?: ListOptions) => [...each(options)],
        newest: (options?: ListOptions): Kept<T> | undefined => [...each({ ...options, limit: 1 })][0],
        count(options: Chosen = {}): number {
          const { from, values } = choose(owner, kind, options);
          return Number(db.prepare(`SELECT count(*) AS total ${from}`).get(...values)!.total);
        },
        /** What the numbers of a field come to. */
        sum(field: keyof T & string, options: Chosen = {}): number {
          const { from, values } = choose(owner, kind, options);
          return Number(
            db.prepare(`SELECT total(body ->> '${field}') AS total ${from}`).get(...values)!.total,
          );
        },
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
        /** Removes all of them. */
        clear: () => void eraseKind.run(owner, kind),
        remove(id: string) {
          if (!erase.run(owner, kind, id).changes) refuse(404, '没有找到这条记录');
        },
      };
    },

    /** All that is kept of the owner and of those under them, whose names stand in `of`, in portions. */
    *everything(): IteratorObject<Filed[], undefined> {
      type Place = Row & { owner: string; kind: string; place: number };
      let last: Pick<Place, 'owner' | 'kind' | 'created_at' | 'place'> | undefined;
      last = { owner, kind: '', created_at: 0, place: 0 };
      while (last) {
        const { kind, created_at: made, place } = last;
        const rows = nextOfAll.all(owner, last.owner, kind, made, place) as Place[];
        if (rows.length) {
          yield rows.map((row) => ({
            of: row.owner.slice(owner.length + 1),
            kind: row.kind,
            record: kept<Record<string, unknown>>(row),
          }));
        }
        last = rows.at(-1);
      }
    },

    /** Whether a file is shown in anything that the owner keeps. The list of the files itself does not count. */
    shows: (file: string) => !!showing.get(owner, file),

    /** How many bytes all this takes, with the files and with those who are looked after. */
    room: () => roomBy(owner),

    /** With those of everybody whom the owner looks after. */
    removeAll: () => void eraseAll.run(owner),

    /** Removes what grows with the years portion by portion, so that little is left for `removeAll` to do at once. */
    *removeLongLists(): IteratorObject<undefined, undefined> {
      for (const { of, kind } of longLists.all(owner)) while (eraseSome.run(of, kind).changes) yield;
    },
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
