// What long use and many others cost: each endpoint on a new household's data and on years of them, side by side.
//   node --import ./server/register.mjs bench/years.ts FOLDER [part of an endpoint's name]
// FOLDER holds the data of a service, best of one that many have used for long. It is copied and stays as it is; in the copy
// the sample person has also lived ten years.
import { randomUUID } from 'node:crypto';
import { constants, cpSync, mkdtempSync, readdirSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { monitorEventLoopDelay } from 'node:perf_hooks';
import { DatabaseSync } from 'node:sqlite';

import { fmtDate } from '@/almanac/calendarDays';
import { latestSaid } from '@/chat/stream/latestSaid';

import { PACE } from '../server/core/pace';
import type { Area } from '../server/core/area';
import { openRecords, SERVICE } from '../server/core/records';
import { PEOPLE } from '../server/household/people';
import { SAMPLE_USER } from '../server/sampleUser';
import { startServer } from '../server/start/startServer';
import { startStoreSession } from '../server/stores/storeSessions';
import { liveTenYears } from './livedYears';

const RUNS = 9;
/** What grows more than this is too slow one day. */
const MOST_TIMES = 5;
/** Whoever asks for something else meanwhile notices it. */
const HOLDS_UP_MS = 50;
/** Below this a difference is the machine's, not ours. */
const LEAST_MS = 2;

const PERSON = '(id,nickname,avatar_url,constitution,chenglan_id)';
const ME = SAMPLE_USER.id;
const FRIEND = PEOPLE.shenChuan.id;
const TODAY = fmtDate(new Date());
const [YEAR, MONTH] = TODAY.split('-');

/** Stands for the conversation that somebody has gone on with last. */
const TALK = ':talk';

/** What screens ask with a value in the address. */
const ASKED = [
  `cultivation/month?year=${YEAR}&month=${MONTH}`,
  'cultivation/plan/list?status=active',
  'cultivation/search?q=茶',
  `conversations/${TALK}/messages?limit=100`,
  'favorites?limit=30',
  `menstrual/records?from=${YEAR}-${MONTH}-01&to=${YEAR}-${MONTH}-31`,
  `store-customers?limit=300&since=${new Date(Date.now() - 86_400_000).toISOString()}`,
  'life-archive/metric/heartRate',
  'life-archive/metric/sleep',
  'life-archive/metric/lifeIndex',
  'life-archive/module/bazi',
  'life-archive/metric/basalTemp',
  'life-archive/wwq/qise',
  'life-archive/wwq/maixiang',
  'vital-checkups/metric-history?metric=heartRate',
  'fubao/rank?scope=region',
  `people/${FRIEND}`,
];

/** What people write every day. */
const WRITTEN: Record<string, Body> = {
  '/rest/v1/zoderer_messages': () => ({
    id: randomUUID(),
    sender_id: ME,
    receiver_id: FRIEND,
    content: '晚上煮粥',
    msg_type: 'text',
  }),
  '/rest/v1/zoderer_posts': () => ({
    id: randomUUID(),
    author_id: ME,
    content: '今天走了四千步',
    kind: 'checkin',
    tags: ['散步'],
  }),
  '/api/v1/cultivation/marks': () => ({ taskId: 'base-morning-tea', date: TODAY, note: '手心热了' }),
  '/api/v1/vital-checkups/single': () => ({ metric: 'heartRate', observed: { heartRate: 66 } }),
  '/api/v1/ring-steps': () => ({ steps: 4000 }),
  // The app sends with each question what was said last.
  '/api/v1/chat': ({ talk, said }) => ({
    conversationId: talk,
    messages: [...latestSaid(said), { role: 'user', content: '睡前能喝茶吗' }],
  }),
};
/** What the community's screens ask for. */
const ROWS = [
  `zoderer_posts?select=*,author:zoderer_profiles!zoderer_posts_author_id_fkey${PERSON}&status=eq.active&order=created_at.desc&offset=0&limit=20`,
  `zoderer_posts?select=*&author_id=eq.${ME}&order=created_at.desc&offset=0&limit=20`,
  `zoderer_conversations?select=content,msg_type,file_name,created_at,unread,peer:zoderer_profiles!zoderer_conversations_peer_id_fkey${PERSON}&order=created_at.desc`,
  `zoderer_messages?select=*&receiver_id=eq.${ME}&msg_type=eq.system&read=eq.false&order=created_at.desc&limit=20`,
  `zoderer_messages?select=*&or=(and(sender_id.eq.${ME},receiver_id.eq.${FRIEND}),and(sender_id.eq.${FRIEND},receiver_id.eq.${ME}))&order=created_at.desc&limit=300`,
  `zoderer_notifications?select=*&user_id=eq.${ME}&order=created_at.desc&limit=50`,
  'zoderer_topics?select=*',
];

const [, , folder, part = ''] = process.argv;
Object.assign(PACE, { thinkMs: 0, pieceMs: 0, blocksMs: 0 });
const copies = mkdtempSync(path.join(tmpdir(), 'bench-'));
const small = await open(path.join(copies, 'small'));
cpSync(folder, path.join(copies, 'large'), { recursive: true, mode: constants.COPYFILE_FICLONE });
const lived = new DatabaseSync(path.join(copies, 'large', 'data.sqlite'));
liveTenYears(lived, ME);
lived.close();
const large = await open(path.join(copies, 'large'));

let slow = 0;
let holding = 0;
for (const request of (await requests()).filter(({ name }) => name.includes(part))) {
  const times: Record<'small' | 'large', number[]> = { small: [], large: [] };
  const held: number[] = [];
  let seen = { status: 0, size: 0 };
  for (let run = 0; run < RUNS; run++) {
    // In turn, so that whatever else the machine does falls on both.
    times.small.push((await small.ask(request)).ms);
    const delay = monitorEventLoopDelay({ resolution: 1 });
    delay.enable();
    const { ms, ...reply } = await large.ask(request);
    delay.disable();
    held.push(delay.max / 1e6);
    times.large.push(ms);
    seen = reply;
  }
  // Whatever else the machine does can only add to it.
  const [before, after] = [Math.min(...times.small), Math.min(...times.large)];
  const ratio = after / Math.max(before, LEAST_MS);
  const others = Math.min(...held);
  if (ratio > MOST_TIMES) slow += 1;
  if (others > HOLDS_UP_MS) holding += 1;
  console.log(
    `${ratio > MOST_TIMES ? '!' : ' '} ${ratio.toFixed(1).padStart(6)} times  ${before.toFixed(1)} → ${after.toFixed(1)} ms  ` +
      `${seen.status}  ${Math.ceil(seen.size / 1024)} KB  ${request.name}` +
      (others > HOLDS_UP_MS ? `  and everybody else waits ${Math.round(others)} ms` : ''),
  );
}
console.log(`${slow} grow by more than ${MOST_TIMES} times, ${holding} make everybody wait`);
await Promise.all([small.close(), large.close()]);
rmSync(copies, { recursive: true });

/** Its name is the method and the path. */
type Request = { name: string; body?: Body };
type Body = (known: { talk: string; said: readonly { content: string }[] }) => object;

async function open(dataDir: string) {
  const server = await startServer({ dataDir });
  const records = openRecords(new DatabaseSync(path.join(dataDir, 'data.sqlite')));
  const [{ id: storeId }] = records.of(SERVICE).many('stores').list({ oldestFirst: true });
  const mirror = startStoreSession(records, { storeId, deviceId: 'mir_bench0000000000' });
  const signIn = await fetch(`${server.url}/auth/v1/token?grant_type=password`, {
    method: 'POST',
    body: JSON.stringify({ email: SAMPLE_USER.email, password: SAMPLE_USER.password }),
  });
  const { access_token: token } = (await signIn.json()) as { access_token: string };
  const headers = {
    'x-session': token,
    'x-store-session': mirror.session,
    authorization: `Bearer ${token}`,
    'accept-language': 'zh-CN',
  };
  const read = async <Data>(address: string) => {
    const reply = await fetch(`${server.url}/api/v1/conversations${address}`, { headers });
    return ((await reply.json()) as { data: Data }).data;
  };
  const [{ id: talk }] = await read<[{ id: string }]>('?limit=1');
  const { messages: said } = await read<{ messages: { content: string }[] }>(`/${talk}/messages`);
  return {
    close: server.close,
    async ask({ name, body }: Request) {
      const [method, address] = name.replace(TALK, talk).split(' ');
      const sent = body && JSON.stringify(body({ talk, said }));
      const start = performance.now();
      const reply = await fetch(server.url + address, { method, headers, body: sent });
      const { length } = await reply.text();
      return { ms: performance.now() - start, status: reply.status, size: length };
    },
  };
}

async function requests(): Promise<Request[]> {
  const read = [
    // What comes in pages no screen asks for as a whole.
    ...(await endpoints()).filter(
      (address) => !ASKED.some((asked) => `/api/v1/${asked}`.startsWith(`${address}?limit=`)),
    ),
    ...ASKED.map((asked) => `/api/v1/${asked}`),
    ...ROWS.map((rows) => `/rest/v1/${rows}`),
  ];
  return [
    ...read.map((address) => ({ name: `GET ${address}` })),
    ...Object.entries(WRITTEN).map(([address, body]) => ({ name: `POST ${address}`, body })),
  ];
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
  return areas.flat();
}
