// What long use and many others cost: each endpoint on a new household's data and on years of them, side by side.
//   node --import ./server/register.mjs bench/years.ts FOLDER [part of an endpoint's name]
// FOLDER holds the data of a service that has been used for long; it is copied and stays as it is.
import { constants, cpSync, mkdtempSync, readdirSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

import type { Area } from '../server/core/area';
import { PEOPLE } from '../server/household/people';
import { SAMPLE_USER } from '../server/sampleUser';
import { startServer } from '../server/start/startServer';

const RUNS = 9;
/** What grows more than this is too slow one day. */
const MOST_TIMES = 5;
/** Below this a difference is the machine's, not ours. */
const LEAST_MS = 2;

const PERSON = '(id,nickname,avatar_url,constitution,chenglan_id)';
const ME = SAMPLE_USER.id;
const FRIEND = PEOPLE.shenChuan.id;
/** What the community's screens ask for. */
const ROWS = [
  `zoderer_posts?select=*,author:zoderer_profiles!zoderer_posts_author_id_fkey${PERSON}&status=eq.active&order=created_at.desc&offset=0&limit=20`,
  `zoderer_posts?select=*&author_id=eq.${ME}&order=created_at.desc&offset=0&limit=20`,
  `zoderer_conversations?select=*,peer:zoderer_profiles!zoderer_conversations_peer_id_fkey${PERSON}&order=created_at.desc`,
  `zoderer_messages?select=*&receiver_id=eq.${ME}&msg_type=eq.system&read=eq.false&order=created_at.desc&limit=20`,
  `zoderer_messages?select=*&or=(and(sender_id.eq.${ME},receiver_id.eq.${FRIEND}),and(sender_id.eq.${FRIEND},receiver_id.eq.${ME}))&order=created_at.desc&limit=300`,
  `zoderer_notifications?select=*&user_id=eq.${ME}&order=created_at.desc&limit=50`,
  'zoderer_topics?select=*',
];

const [, , folder, part = ''] = process.argv;
const copies = mkdtempSync(path.join(tmpdir(), 'bench-'));
const small = await open(path.join(copies, 'small'));
cpSync(folder, path.join(copies, 'large'), { recursive: true, mode: constants.COPYFILE_FICLONE });
const large = await open(path.join(copies, 'large'));

let slow = 0;
for (const endpoint of (await endpoints()).filter((name) => name.includes(part))) {
  const times: Record<'small' | 'large', number[]> = { small: [], large: [] };
  let seen = { status: 0, size: 0 };
  for (let run = 0; run < RUNS; run++) {
    // In turn, so that whatever else the machine does falls on both.
    times.small.push((await small.ask(endpoint)).ms);
    const { ms, ...reply } = await large.ask(endpoint);
    times.large.push(ms);
    seen = reply;
  }
  const [before, after] = [median(times.small), median(times.large)];
  const ratio = after / Math.max(before, LEAST_MS);
  if (ratio > MOST_TIMES) slow += 1;
  console.log(
    `${ratio > MOST_TIMES ? '!' : ' '} ${ratio.toFixed(1).padStart(6)} times  ${before.toFixed(1)} → ${after.toFixed(1)} ms  ` +
      `${seen.status}  ${Math.ceil(seen.size / 1024)} KB  ${endpoint}`,
  );
}
console.log(`${slow} grow by more than ${MOST_TIMES} times`);
await Promise.all([small.close(), large.close()]);
rmSync(copies, { recursive: true });

async function open(dataDir: string) {
  const server = await startServer({ dataDir });
  const signIn = await fetch(`${server.url}/auth/v1/token?grant_type=password`, {
    method: 'POST',
    body: JSON.stringify({ email: SAMPLE_USER.email, password: SAMPLE_USER.password }),
  });
  const { access_token: token } = (await signIn.json()) as { access_token: string };
  const headers = { 'x-session': token, authorization: `Bearer ${token}`, 'accept-language': 'zh-CN' };
  return {
    close: server.close,
    async ask(endpoint: string) {
      const start = performance.now();
      const reply = await fetch(server.url + endpoint, { headers });
      const { length } = await reply.text();
      return { ms: performance.now() - start, status: reply.status, size: length };
    },
  };
}

async function endpoints(): Promise<string[]> {
  const folder = path.join(import.meta.dirname, '../server/api');
  const files = readdirSync(folder, { recursive: true, encoding: 'utf8' }).filter((file) =>
    /^[^.]+\.ts$/.test(file),
  );
  const areas = await Promise.all(
    files.sort().map(async (file) => {
      const { default: area } = (await import(path.join(folder, file))) as { default: Area };
      return Object.keys(area)
        .filter((endpoint) => /^GET [^:]*$/.test(endpoint))
        .map((endpoint) => `/api/v1/${file.slice(0, -'.ts'.length)}${endpoint.slice(4)}`.replace(/\/$/, ''));
    }),
  );
  return [...areas.flat(), ...ROWS.map((rows) => `/rest/v1/${rows}`)];
}

function median(values: number[]) {
  return values.toSorted((a, b) => a - b)[values.length >> 1];
}
