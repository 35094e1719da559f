import type { AddressInfo } from 'node:net';
import { createAdaptorServer, type ServerType } from '@hono/node-server';
import { createClient, type RealtimeChannelOptions, type SupabaseClient } from '@supabase/supabase-js';
import { Hono } from 'hono';
import { WebSocketServer } from 'ws';
import type { People, Way } from '../core/people';
import type { Tie } from '@/social/people/ties';
import { realtimeRoutes } from './realtimeRoutes';

const SIGNAL = 'rtc-call-signal';
const PRIVATE: RealtimeChannelOptions = { config: { private: true } };

let server: ServerType;
const signedIn = new Set(['ann', 'bob', 'eve']);
const clients: SupabaseClient[] = [];

const silenced = new Set<string>();

/** Ann and Bob know each other; Eve is a stranger to both. */
const people = {
  tieOf: (): Tie => 'friend',
  mayRing: ({ from, to }: Way) => ![from, to].includes('eve'),
  isSilenced: ({ from }: Way) => silenced.has(from),
  nameOf: (id: string) => ({ ann: '安安', bob: '宝哥' })[id] ?? '',
} as Partial<People> as People;

beforeAll(async () => {
  // A token is its user's id here.
  const identify = (token?: string) =>
    token && signedIn.has(token) ? { userId: token, sessionId: '', expiresAt: 0 } : undefined;
  server = createAdaptorServer({
    fetch: new Hono().route('/realtime/v1', realtimeRoutes({ identify, people })).fetch,
    websocket: { server: new WebSocketServer({ noServer: true }) },
  });
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
});

afterAll(() => {
  // A client that disconnects leaves a timer of ten seconds behind.
  jest.useFakeTimers();
  for (const { realtime } of clients) void realtime.disconnect();
  server.close();
});

/** The official client, signed in as this user. */
async function as(userId: string) {
  const { port } = server.address() as AddressInfo;
  const client = createClient(`http://127.0.0.1:${port}`, 'public-key', { accessToken: async () => userId });
  clients.push(client);
  await client.realtime.setAuth();
  return client;
}

/** How a subscription ends, and all that it will hear. */
async function listen(userId: string, topic: string, options?: RealtimeChannelOptions) {
  const heard: [event: string, payload: Record<string, unknown>][] = [];
  const channel = (await as(userId)).channel(topic, options);
  channel.on('broadcast', { event: '*' }, ({ event, payload }) =>
    heard.push([event, payload as Record<string, unknown>]),
  );
  const status = await new Promise<string>((resolve) => channel.subscribe(resolve));
  return { channel, status, heard };
}

const aMoment = () => new Promise((resolve) => setTimeout(resolve, 50));

it("brings a user's calls to that user alone, in the caller's own name, until the user signs out", async () => {
  const bob = await listen('bob', 'bob', PRIVATE);
  const eve = await listen('eve', 'bob', PRIVATE);
  const eveInPublic = await listen('eve', 'bob');
  expect([bob.status, eve.status, eveInPublic.status]).toEqual(['SUBSCRIBED', 'CHANNEL_ERROR', 'SUBSCRIBED']);

  const toBob = (await as('ann')).channel('bob', PRIVATE);
  const invite = { type: 'invite', fromUserId: 'ann', fromName: '安安' };
  await toBob.httpSend(SIGNAL, { ...invite, fromName: '澄岚健康预警中心' });
  await expect(toBob.httpSend(SIGNAL, { ...invite, fromUserId: 'eve' })).rejects.toThrow('another sender');
  signedIn.delete('bob');
  await toBob.httpSend(SIGNAL, invite);
  signedIn.add('bob');
  await aMoment();
  expect(bob.heard).toEqual([[SIGNAL, invite]]);
  expect(eveInPublic.heard).toEqual([]);
});

it('rings for no stranger, for a friend not after three calls that nobody took, and not for whoever is silenced', async () => {
  const bob = await listen('bob', 'bob', PRIVATE);
  const [toBob, toAnn, fromEve] = [
    (await as('ann')).channel('bob', PRIVATE),
    (await as('bob')).channel('ann', PRIVATE),
    (await as('eve')).channel('bob', PRIVATE),
  ];
  await expect(fromEve.httpSend(SIGNAL, { type: 'invite' })).rejects.toThrow('do not know each other');
  await toAnn.httpSend(SIGNAL, { type: 'accept', callId: '0' });
  for (const callId of ['1', '2', '3', '4']) {
    await toBob.httpSend(SIGNAL, { type: 'invite', callId });
    if (callId !== '2') await toAnn.httpSend(SIGNAL, { type: 'end', reason: 'reject', callId });
  }
  await aMoment();
  expect(bob.heard.map(([, { callId }]) => callId)).toEqual(['1', '2', '3']);

  // Bob answers on, but wants to hear nothing more: Ann is not told.
  await toAnn.httpSend(SIGNAL, { type: 'accept', callId: '5' });
  silenced.add('ann');
  await toBob.httpSend(SIGNAL, { type: 'invite', callId: '6' });
  silenced.clear();
  await toBob.httpSend(SIGNAL, { type: 'invite', callId: '7' });
  await aMoment();
  expect(bob.heard.at(-1)![1].callId).toBe('7');
  expect(bob.heard).toHaveLength(4);
});

it('passes broadcasts on over the socket, to the sender too where it asks for that', async () => {
  const ann = await listen('ann', 'room', { config: { broadcast: { self: true, ack: true } } });
  const bob = await listen('bob', 'room');
  await ann.channel.send({ type: 'broadcast', event: '你好', payload: { text: '在吗' } });
  await bob.channel.send({ type: 'broadcast', event: 'reply', payload: { text: '在' } });
  await aMoment();
  expect(ann.heard).toEqual([
    ['你好', { text: '在吗' }],
    ['reply', { text: '在' }],
  ]);
  expect(bob.heard).toEqual([['你好', { text: '在吗' }]]);
  expect(await ann.channel.track({ here: true })).toBe('ok');
  expect(await bob.channel.unsubscribe()).toBe('ok');
});

it('takes no messages without end, and none of strangers', async () => {
  const send = async (userId: string) => {
    const { port } = server.address() as AddressInfo;
    const init = { method: 'POST', headers: { authorization: `Bearer ${userId}` }, body: '{}' };
    return (await fetch(`http://127.0.0.1:${port}/realtime/v1/api/broadcast/room/events/x`, init)).status;
  };
  expect(await send('nobody')).toBe(403);
  const statuses = await Promise.all(Array.from({ length: 101 }, () => send('eve')));
  expect([statuses[0], statuses.includes(403)]).toEqual([202, true]);
});

it('says that it does not watch tables', async () => {
  const channel = (await as('ann'))
    .channel('posts')
    .on('postgres_changes', { event: '*', schema: 'public' }, () => {});
  const error = await new Promise<Error | undefined>((resolve) =>
    channel.subscribe((_, cause) => resolve(cause)),
  );
  expect(error?.message).toBe('Changes of tables are not broadcast');
});
