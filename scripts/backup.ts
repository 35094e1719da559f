// Copies the whole folder of data while the service runs:  npm run backup -- FOLDER
// DATA_DIR names the folder that the service uses, where it is not .data. The copy is started like any other.
import { cpSync, existsSync, readdirSync } from 'node:fs';
import path from 'node:path';
import { backup, DatabaseSync } from 'node:sqlite';

import { closeDatabase, databaseIn } from '../server/core/database';

const from = process.env.DATA_DIR || '.data';
const [to] = process.argv.slice(2);
if (!to || !existsSync(databaseIn(from))) {
  console.error(
    to ? `There are no data in ${from}: DATA_DIR names their folder.` : 'npm run backup -- FOLDER',
  );
  process.exit(2);
}
if (existsSync(to) && readdirSync(to).length > 0) {
  console.error(`${to} holds something already: name a new folder.`);
  process.exit(2);
}

// Who else works on this machine must not read it, wherever the copy lies.
process.umask(0o077);
const isDatabase = (file: string) => path.basename(file).startsWith(path.basename(databaseIn(from)));
const copyFiles = () =>
  cpSync(from, to, {
    recursive: true,
    force: false,
    filter: (file) => !isDatabase(file),
    preserveTimestamps: true,
  });

// What users send while the records are copied is named in them: it is fetched afterwards.
copyFiles();
const source = new DatabaseSync(databaseIn(from), { readOnly: true });
await backup(source, databaseIn(to));
source.close();
copyFiles();
closeDatabase(new DatabaseSync(databaseIn(to)));
console.log(`${to} holds all data as of now. To go on with it: DATA_DIR=${to} npm start`);
