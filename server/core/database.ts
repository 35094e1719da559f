import { existsSync, mkdirSync, renameSync } from 'node:fs';
import { join } from 'node:path';
import { DatabaseSync } from 'node:sqlite';

/** Where the folder of data has its one file. */
export const databaseIn = (dataDir: string) => join(dataDir, 'data.sqlite');

/** Opens the one file of data. Each part of the server creates the tables that it owns. */
export function openDatabase(dataDir: string): DatabaseSync {
  mkdirSync(dataDir, { recursive: true, mode: 0o700 });
  const file = databaseIn(dataDir);
  const hasNewest = existsSync(`${file}-wal`);
  const db = new DatabaseSync(file, { timeout: 5000 });
  const state = stateOf(db);
  const isIncomplete = state === 'in use' && !hasNewest && process.env.START_ANYWAY !== '1';
  if (isIncomplete || state === 'half copied') {
    db.close();
    throw isIncomplete ? new IncompleteData(file) : new HalfCopy(dataDir);
  }
  db.exec('PRAGMA journal_mode = WAL; PRAGMA synchronous = NORMAL; PRAGMA foreign_keys = ON');
  // The usual 2 MB do not hold what a single list of conversations touches once thousands write to each other.
  db.exec('PRAGMA cache_size = -64000');
  note(db, 'in use');
  return db;
}

/**
 * One service at a time goes on with a folder: a second one would take away files that are just arriving, and know nothing of
 * who is online. The machine lets go of it when the process ends, however it ends.
 */
export function holdFolder(dataDir: string, patienceMs = 5000): () => void {
  mkdirSync(dataDir, { recursive: true, mode: 0o700 });
  // The one before may still be ending.
  const lock = new DatabaseSync(`${databaseIn(dataDir)}-lock`, { timeout: patienceMs });
  try {
    lock.exec('BEGIN EXCLUSIVE');
  } catch (error) {
    lock.close();
    throw (error as { errcode?: number }).errcode === BUSY ? new FolderInUse(dataDir) : error;
  }
  return () => lock.close();
}

const BUSY = 5;

/** Nothing is left beside the file that a copy of it would lack. */
export function closeDatabase(db: DatabaseSync): void {
  note(db, 'closed');
  db.close();
}

/**
 * Copies the records as they are at one moment, while others go on writing. Until what it gives is called, once all that
 * belongs to them is there too, nobody can start the copy.
 */
export function copyDatabase(from: string, to: string): () => void {
  mkdirSync(to, { recursive: true, mode: 0o700 });
  const [file, arriving] = [databaseIn(to), `${databaseIn(to)}-arriving`];
  const sign = new DatabaseSync(file);
  note(sign, 'half copied');
  sign.close();
  const source = new DatabaseSync(databaseIn(from), { readOnly: true, timeout: 5000 });
  // Unlike a copy page by page it neither begins anew with each change nor takes along what was deleted.
  source.prepare('VACUUM INTO ?').run(arriving);
  source.close();
  closeDatabase(new DatabaseSync(arriving));
  return () => renameSync(arriving, file);
}

const STATES = ['closed', 'in use', 'half copied'] as const;

/**
 * As long as the service runs, its newest records lie beside the file: whoever copies the file alone copies this note
 * along, and we find it without them.
 */
function note(db: DatabaseSync, state: (typeof STATES)[number]) {
  db.exec(`PRAGMA user_version = ${STATES.indexOf(state)}; PRAGMA wal_checkpoint(TRUNCATE)`);
}

const stateOf = (db: DatabaseSync) =>
  STATES[Number(Object.values(db.prepare('PRAGMA user_version').get() ?? {})[0])];

export class FolderInUse extends Error {
  override name = 'FolderInUse';

  constructor(dataDir: string) {
    super(
      `Another service works with ${dataDir}. Stop it, or give this one a folder of its own: DATA_DIR=… npm start`,
    );
  }
}

export class IncompleteData extends Error {
  override name = 'IncompleteData';

  constructor(file: string) {
    super(
      `${file} was copied while the service ran, without its newest records: they lie in ${file}-wal. ` +
        'Copy that too, or a folder made by `npm run backup`. START_ANYWAY=1 goes on without them.',
    );
  }
}

export class HalfCopy extends Error {
  override name = 'HalfCopy';

  constructor(dataDir: string) {
    super(`${dataDir} is a backup that broke off before it was whole: take another one.`);
  }
}
