import { appendFileSync } from 'node:fs';
import { join } from 'node:path';

export type Journal = ReturnType<typeof openJournal>;

/** What nobody reads in the app: one JSON line an entry, in `<name>.log` of the data folder. */
export function openJournal(dataDir: string) {
  return (name: 'outbox' | 'crashes' | 'analytics', entry: object) => {
    const line = JSON.stringify({ at: new Date().toISOString(), ...entry });
    appendFileSync(join(dataDir, `${name}.log`), `${line}\n`, { mode: 0o600 });
  };
}
