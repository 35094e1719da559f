import { appendFileSync, existsSync, readFileSync, renameSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';

export type Journal = ReturnType<typeof openJournal>;

const LARGEST = 20 * 1024 * 1024;

/**
 * What nobody reads in the app: one JSON line an entry, in `<name>.log` of the data folder. A full one makes way for the
 * next and is kept beside it until that is full too. An entry with `until` is gone from that moment on.
 */
export function openJournal(dataDir: string) {
  const fileOf = (name: string) => join(dataDir, `${name}.log`);
  dropOver(fileOf('outbox'));
  return (name: 'outbox' | 'crashes' | 'analytics', entry: { until?: number }) => {
    const file = fileOf(name);
    const line = JSON.stringify({ at: new Date().toISOString(), ...entry });
    if ((statSync(file, { throwIfNoEntry: false })?.size ?? 0) > LARGEST) renameSync(file, `${file}.old`);
    appendFileSync(file, `${line}\n`, { mode: 0o600 });
    if (entry.until)
      void wait(entry.until - Date.now() + 1, undefined, { ref: false }).then(() => dropOver(file));
  };
}

function dropOver(file: string) {
  if (!existsSync(file)) return;
  const lines = readFileSync(file, 'utf8').split('\n');
  writeFileSync(
    file,
    lines
      .filter((line) => (untilIn(line) ?? 0) > Date.now())
      .join('\n')
      .replace(/.$/, '$&\n'),
  );
}

function untilIn(line: string): number | undefined {
  try {
    return (JSON.parse(line) as { until?: number }).until;
  } catch {
    // It was cut when the machine stopped.
    return undefined;
  }
}
