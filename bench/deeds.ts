// How long others wait while one person does what goes through all that they have: takes their data along, deletes them, closes
// the account; or a store forgets a customer.
//   node --import ./server/register.mjs bench/deeds.ts FOLDER [part of a deed's name]
// FOLDER holds the data of a service that many have used for long. Each deed is done in a copy of it.
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { constants, cpSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';

import { freePort } from '../scripts/freePort';
import { closeDatabase, openDatabase } from '../server/core/database';
import { openRecords, SERVICE } from '../server/core/records';
import { PEOPLE } from '../server/household/people';
import { SAMPLE_USER } from '../server/sampleUser';
import { startStoreSession } from '../server/stores/storeSessions';

const EVERY_MS = 10;
const QUIET_MS = 3000;
const DUE_MS = 12_000;
/** Whoever taps something notices it. */
const HOLDS_UP_MS = 200;

type Service = { url: string; headers: Record<string, string>; customer: string };

const safety = (deed: string, body = {}) => ({
  run: ({ url, headers }: Service) =>
    fetch(`${url}/api/v1/safety/${deed}`, { method: 'POST', headers, body: JSON.stringify(body) }),
});

/** It goes on after the answer. */
async function beginDue({ url }: Service): Promise<Response> {
  const reply = await fetch(`${url}/api/v1/app/config`);
  await wait(DUE_MS);
  return reply;
}

/** What is `due` is done as soon as anybody asks for anything. */
const DEEDS: Record<string, { run: (service: Service) => Promise<Response>; due?: string }> = {
  'takes their data along as JSON': safety('export-data', { format: 'json' }),
  'takes their data along as a table': safety('export-data', { format: 'csv' }),
  'takes a summary along': safety('export-data', { format: 'pdf' }),
  'deletes all data': safety('delete-data'),
  'closes the account': { due: SAMPLE_USER.id, run: beginDue },
  'closes the account of somebody else': { due: PEOPLE.shenChuan.id, run: beginDue },
  'a store forgets a customer': {
    run: ({ url, headers, customer }) =>
      fetch(`${url}/api/v1/store-customers/${customer}`, { method: 'DELETE', headers }),
  },
};

const [, , folder, part = ''] = process.argv;
for (const [name, deed] of Object.entries(DEEDS)) if (name.includes(part)) await measure(name, deed);

async function measure(name: string, { run, due }: (typeof DEEDS)[string]) {
  const copies = mkdtempSync(path.join(tmpdir(), 'deeds-'));
  const dataDir = path.join(copies, 'data');
  cpSync(folder, dataDir, { recursive: true, mode: constants.COPYFILE_FICLONE });
  const db = openDatabase(dataDir);
  const records = openRecords(db);
  const [store] = records.of(SERVICE).many('stores').list({ oldestFirst: true });
  const mirror = startStoreSession(records, { storeId: store.id, deviceId: 'mir_bench0000000000' });
  const customer = records.of(`store:${store.id}`).many('customers').newest()!.id;
  if (due) records.of(SERVICE).many('cancellations').put({ effectiveAt: Date.now() }, { id: due });
  closeDatabase(db);

  const port = await freePort(18_300);
  const url = `http://127.0.0.1:${port}`;
  const service = spawn(process.execPath, ['--import', './server/register.mjs', 'server/main.ts'], {
    env: { ...process.env, PORT: String(port), DATA_DIR: dataDir },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  try {
    // The first request would already carry out what is due.
    for (let told = ''; !told.includes('is ready');) told += (await once(service.stdout, 'data'))[0];
    // A service that stands still for long loses the lines that are open: whoever waits asks again.
    const page = async () => {
      while (!(await fetch(`${url}/api/v1/app/config`).catch(() => undefined))) await wait(EVERY_MS);
    };
    const headers: Record<string, string> = { 'x-store-session': mirror.session };
    if (!due) {
      const reply = await fetch(`${url}/auth/v1/token?grant_type=password`, {
        method: 'POST',
        body: JSON.stringify({ email: SAMPLE_USER.email, password: SAMPLE_USER.password }),
      });
      headers['x-session'] = ((await reply.json()) as { access_token: string }).access_token;
    }
    const quiet = due ? 0 : await longestWait(page, wait(QUIET_MS));
    const start = performance.now();
    const done = run({ url, headers, customer });
    await wait(1);
    const busy = await longestWait(page, done);
    const seconds = ((performance.now() - start) / 1000).toFixed(1);
    console.log(
      `${busy > HOLDS_UP_MS ? '!' : ' '} others wait up to ${Math.round(busy)} ms instead of ${Math.round(quiet)}: ` +
        `${name}, ${(await done).status} after ${seconds} s`,
    );
  } finally {
    service.kill('SIGKILL');
    rmSync(copies, { recursive: true, force: true });
  }
}

async function longestWait(ask: () => Promise<unknown>, until: Promise<unknown>): Promise<number> {
  let isOver = false;
  void until.finally(() => (isOver = true));
  let longest = 0;
  while (!isOver) {
    const start = performance.now();
    await ask();
    longest = Math.max(longest, performance.now() - start);
    await wait(EVERY_MS);
  }
  return longest;
}
