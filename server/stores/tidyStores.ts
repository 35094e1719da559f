import type { DatabaseSync } from 'node:sqlite';
import type { RecordStore } from '../core/records';
import { SERVICE } from '../core/records';
import type { Uploads } from '../core/uploads';
import { adoptPhoto } from './visitPhotos';

type Services = { db: DatabaseSync; records: RecordStore; uploads: Uploads };

/** Brings what stores have left here before, once, to where it is found and ends. */
export async function tidyStores({ db, records, uploads }: Services) {
  const tidied = records.of(SERVICE).one<{ at: number }>('stores-tidied');
  if (tidied.read()) return;
  db.exec(`UPDATE records SET body = json_set(body, '$.storeId', id) WHERE kind = 'store-memberships';
    DELETE FROM records WHERE kind = 'reports' AND owner GLOB 'store:*'`);
  await adoptOwnerless({ db, records, uploads });
  tidied.write({ at: Date.now() });
}

/** Mirrors have sent photos that nobody owns: no record, message or post names them, at most a published report does. */
async function adoptOwnerless({ db, records, uploads }: Services) {
  const files = await uploads.openPictures();
  if (!files.length) return;
  const named = keysNamedIn(db);
  for (const { key, savedAt } of files) if (!named.has(key)) adoptPhoto(records, key, savedAt);
}

const KEY = /[0-9a-f]{48}\.[a-z0-9]+/g;

function keysNamedIn(db: DatabaseSync): Set<string> {
  const tables = db
    .prepare("SELECT name FROM sqlite_schema WHERE type = 'table' AND name <> 'answers'")
    .all();
  const named = new Set<string>();
  for (const { name } of tables) {
    const apart = name === 'records' ? " WHERE kind NOT GLOB 'published-*'" : '';
    for (const row of db.prepare(`SELECT * FROM "${name}"${apart}`).iterate()) {
      for (const value of Object.values(row)) {
        if (typeof value === 'string') for (const [key] of value.matchAll(KEY)) named.add(key);
      }
    }
  }
  return named;
}
