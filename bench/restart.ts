// How soon the assistant answers after the service was started, on an empty data folder and on one that has been used, and
// what a hundred answers cost.
//   node --import ./server/register.mjs bench/restart.ts
import { spawn } from 'node:child_process';
import { randomUUID } from 'node:crypto';
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';

import { freePort } from '../scripts/freePort';
import { learnTexts } from '../scripts/learnTexts';

const ANSWERS = 100;
/** As `npm start` does it: what is young and soon gone needs little room. */
const AS_STARTED = ['--max-semi-space-size=8', '--import', './server/register.mjs'];
const COMPLAINTS = ['腰疼怎么办', '孩子咳嗽三天了', '睡不着', '胃胀，能喝咖啡吗', '血压150/95，头晕'];

/** Until its first words: the rest comes at the pace of somebody who reads. */
async function ask(url: string, content: string): Promise<void> {
  const answer = await fetch(`${url}/api/v1/chat`, {
    method: 'POST',
    headers: { 'content-type': 'application/json', 'x-anon-id': `bench-${randomUUID()}` },
    body: JSON.stringify({ messages: [{ role: 'user', content }] }),
  });
  let heard = '';
  for await (const piece of answer.body!.pipeThrough(new TextDecoderStream())) {
    heard += piece;
    if (heard.includes('"content"')) return;
  }
  throw new Error(heard);
}

/** As soon as it can be reached at all. */
async function untilAnswered(url: string): Promise<void> {
  while (!(await fetch(url).catch(() => undefined))) await wait(20);
  await ask(url, COMPLAINTS[0]);
}

/** Of a process: seconds of work, and megabytes that it holds. */
function usedBy(pid: number) {
  const [user, system] = readFileSync(`/proc/${pid}/stat`, 'utf8').split(') ')[1].split(' ').slice(11, 13);
  const [, held] = /VmRSS:\s+(\d+)/.exec(readFileSync(`/proc/${pid}/status`, 'utf8'))!;
  return { work: (Number(user) + Number(system)) / 100, held: Math.round(Number(held) / 1024) };
}

await learnTexts();
const dataDir = mkdtempSync(path.join(tmpdir(), 'restart-'));
for (const folder of ['empty folder', 'used folder']) {
  const port = await freePort(18_200);
  const startedAt = performance.now();
  const service = spawn(process.execPath, [...AS_STARTED, 'server/main.ts'], {
    env: { ...process.env, PORT: String(port), DATA_DIR: dataDir },
    stdio: 'ignore',
  });
  const url = `http://127.0.0.1:${port}`;
  await untilAnswered(url);
  const seconds = ((performance.now() - startedAt) / 1000).toFixed(1);
  const { work } = usedBy(service.pid!);
  for (let at = 0; at < ANSWERS; at += 1)
    await ask(url, COMPLAINTS[at % COMPLAINTS.length] + '？'.repeat(at / COMPLAINTS.length));
  console.log(
    `${folder}: first answer after ${seconds} s and ${work} s of work; ${usedBy(service.pid!).held} MB after ${ANSWERS} answers`,
  );
  service.kill();
  await new Promise((resolve) => service.once('exit', resolve));
}
rmSync(dataDir, { recursive: true });
