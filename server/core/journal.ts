import { appendFileSync, renameSync, statSync } from 'node:fs';
import { join } from 'node:path';

export type Journal = ReturnType<typeof openJournal>;

const LARGEST = 20 * 1024 * 1024;

/**
 * What nobody reads in the app: one JSON line an entry, in `<name>.log` of the data folder. A full one makes way for the
 * next and is kept beside it until that is full too.
 */
export function openJournal(dataDir: string) {
  return (name: 'outbox' | 'crashes' | 'analytics', entry: object) => {
    const file = join(dataDir, `${name}.log`);
    const line = JSON.stringify({ at: new Date().toISOString(), ...entry });
    if ((statSync(file, { throwIfNoEntry: false })?.size ?? 0) > LARGEST) renameSync(file, `${file}.old`);
    appendFileSync(file, `${line}\n`, { mode: 0o600 });
  };
}
