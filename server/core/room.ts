import type { DatabaseSync } from 'node:sqlite';

/** What somebody's files and texts may have together, in bytes. */
const MOST_KEPT = 5 * 1024 ** 3;
const SMALLEST = 50_000;

/** However small a file is, it takes room, and somebody's time to be found among many. */
export const roomOf = ({ size }: { size: number }): number => Math.max(size, SMALLEST);

export const hasRoomFor = (bytes: number, { room }: { room: () => number }): boolean =>
  room() + bytes <= MOST_KEPT;

const sizeOf = (row: string) =>
  `iif(${row}.kind = 'uploads', max(ifnull(${row}.body ->> 'size', 0), ${SMALLEST}), octet_length(${row}.body))`;
/** Those whom somebody looks after stand below them, behind "/". */
const personOf = (owner: string) => `substr(${owner}, 1, instr(${owner} || '/', '/') - 1)`;

/** The room that all records and files of each person take, kept so that nobody has to go through them for one more. */
export function keepRooms(db: DatabaseSync) {
  const isNew = !db.prepare("SELECT 1 FROM sqlite_schema WHERE name = 'rooms'").get();
  if (isNew)
    db.exec(`BEGIN;
    CREATE TABLE rooms (person TEXT PRIMARY KEY, bytes INTEGER NOT NULL) STRICT, WITHOUT ROWID;
    DELETE FROM records WHERE kind = 'uploads-room';
    INSERT INTO rooms SELECT ${personOf('owner')}, sum(${sizeOf('records')}) FROM records GROUP BY 1;
    CREATE TRIGGER room_added AFTER INSERT ON records BEGIN
      INSERT INTO rooms VALUES (${personOf('new.owner')}, ${sizeOf('new')})
        ON CONFLICT DO UPDATE SET bytes = bytes + excluded.bytes;
    END;
    CREATE TRIGGER room_changed AFTER UPDATE OF body ON records BEGIN
      UPDATE rooms SET bytes = bytes + ${sizeOf('new')} - ${sizeOf('old')} WHERE person = ${personOf('new.owner')};
    END;
    CREATE TRIGGER room_given_back AFTER DELETE ON records BEGIN
      UPDATE rooms SET bytes = bytes - ${sizeOf('old')} WHERE person = ${personOf('old.owner')};
    END;
    COMMIT`);
  const find = db.prepare(`SELECT bytes FROM rooms WHERE person = ${personOf('?1')}`);
  return (owner: string): number => Number(find.get(owner)?.bytes ?? 0);
}
