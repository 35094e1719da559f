import { existsSync } from 'node:fs';
import { DatabaseSync } from 'node:sqlite';

import { databaseIn } from '../server/core/database';
import { openRecords, type RecordStore } from '../server/core/records';

/**
 * Does what whoever runs the service asks for, also while it runs: `npm run NAME -- WORD`. DATA_DIR names the folder that the
 * service uses, where it is not .data. `change` gives back what to say of it.
 */
export function changeRecords(usage: string, change: (records: RecordStore, word: string) => string) {
  const file = databaseIn(process.env.DATA_DIR || '.data');
  const [word] = process.argv.slice(2);
  if (!word || !existsSync(file)) {
    console.error(word ? `There are no data in ${file}: DATA_DIR names their folder.` : usage);
    process.exit(2);
  }
  const db = new DatabaseSync(file, { timeout: 5000 });
  try {
    console.log(change(openRecords(db), word));
  } catch (error) {
    console.error((error as Error).message);
    process.exitCode = 1;
  } finally {
    db.close();
  }
}
