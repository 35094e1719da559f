import { execFileSync } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';

/** All that fills it starts in the project's folder; each has another way to tell where a file lies. */
const SERVER = resolve('server');

/** Fills the sample household's data folder once; every server under test starts with a copy of it. */
export default function fillData() {
  const folder = mkdtempSync(join(tmpdir(), 'filled-'));
  process.once('exit', () => rmSync(folder, { recursive: true, force: true }));
  const register = join(SERVER, 'register.mjs');
  execFileSync(process.execPath, ['--import', register, join(SERVER, 'testing/fillData.ts')], {
    env: { ...process.env, DATA_DIR: folder },
    stdio: ['ignore', 'ignore', 'inherit'],
  });
  process.env.FILLED_DATA = folder;
  // What is proved are our own answers, whichever model somebody has set for the app.
  delete process.env.MODEL_URL;
}
