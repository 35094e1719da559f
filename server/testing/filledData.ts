import { execFileSync } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

/** Fills the sample household's data folder once; every server under test starts with a copy of it. */
export default function fillData() {
  const folder = mkdtempSync(join(tmpdir(), 'filled-'));
  process.once('exit', () => rmSync(folder, { recursive: true, force: true }));
  const register = join(import.meta.dirname, '../register.mjs');
  execFileSync(process.execPath, ['--import', register, join(import.meta.dirname, 'fillData.ts')], {
    env: { ...process.env, DATA_DIR: folder },
    stdio: ['ignore', 'ignore', 'inherit'],
  });
  process.env.FILLED_DATA = folder;
}
