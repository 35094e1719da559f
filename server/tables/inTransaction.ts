import type { DatabaseSync } from 'node:sqlite';

/** All of the work is kept or none of it; one may run inside another. */
export function inTransaction<Result>(db: DatabaseSync, work: () => Result): Result {
  db.exec('SAVEPOINT work');
  try {
    const result = work();
    db.exec('RELEASE work');
    return result;
  } catch (error) {
    db.exec('ROLLBACK TO work; RELEASE work');
    throw error;
  }
}
