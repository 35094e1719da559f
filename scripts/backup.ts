// Copies the whole folder of data while the service runs:  npm run backup -- FOLDER
// DATA_DIR names the folder that the service uses, where it is not .data. The copy is started like any other.
import { constants, copyFileSync, existsSync, mkdirSync, readdirSync, statSync, utimesSync } from 'node:fs';
import path from 'node:path';

import { copyDatabase, databaseIn } from '../server/core/database';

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
if (!path.relative(from, to).startsWith('..')) {
  console.error(
    `${to} lies in ${from}, and each backup would hold those before it: name a folder elsewhere.`,
  );
  process.exit(2);
}

// Who else works on this machine must not read it, wherever the copy lies.
process.umask(0o077);
const finish = copyDatabase(from, to);
copyFiles();
finish();
console.log(`${to} holds all data as of now. To go on with it: DATA_DIR=${to} npm start`);

function copyFiles(folder = '') {
  mkdirSync(path.join(to, folder), { recursive: true });
  for (const name of readdirSync(path.join(from, folder))) {
    const file = path.join(folder, name);
    if (file.startsWith(databaseIn(''))) continue;
    if (statSync(path.join(from, file), { throwIfNoEntry: false })?.isDirectory()) copyFiles(file);
    else copyFile(path.join(from, file), path.join(to, file));
  }
}

function copyFile(file: string, copy: string) {
  try {
    copyFileSync(file, copy, constants.COPYFILE_FICLONE);
    const { atime, mtime } = statSync(file);
    utimesSync(copy, atime, mtime);
  } catch (error) {
    // Its owner has deleted it meanwhile.
    if ((error as NodeJS.ErrnoException).code !== 'ENOENT') throw error;
  }
}
