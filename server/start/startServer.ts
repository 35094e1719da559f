import type { Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { join } from 'node:path';
import type { DatabaseSync } from 'node:sqlite';
import { createAdaptorServer } from '@hono/node-server';
import { Hono } from 'hono';
import { compress } from 'hono/compress';
import { cors } from 'hono/cors';
import { secureHeaders } from 'hono/secure-headers';
import { WebSocketServer } from 'ws';
import { loadOpinion } from '@/hearing/danger/opinion';
import { openAccounts } from '../core/accounts';
import { authRoutes } from '../accounts/authRoutes';
import { openProofs } from '../accounts/proofs';
import { apiRoutes } from './apiRoutes';
import { appLinks } from './appLinks';
import { asCaller, noteCaller } from '../core/caller';
import { noteConnection, watchConnections } from '../core/connections';
import { closeDatabase, holdFolder, openDatabase } from '../core/database';
import { shortenIdCards } from '../accounts/idCards';
import { keepOnTheWay } from '../shop/orders';
import { openSessions } from '../core/identity';
import { openJournal } from '../core/journal';
import { ownAddresses } from '../core/ownAddress';
import { watchDoor } from '../core/fairTurns';
import { refuseEndedLinks } from './refuseEndedLinks';
import { inFairTurns, receiveTexts } from './receive';
import { endAllTalks } from '../mirrorTalks/talks';
import { mayRead } from '../accounts/ownPages';
import { openPeople } from '../core/people';
import { dropMisheard } from '../person/dropMisheard';
import { openRecords } from '../core/records';
import { reckonBalances } from '../points/pointsBook';
import { realtimeRoutes } from '../realtime/realtimeRoutes';
import { releaseRoutes } from '../releases/releaseRoutes';
import { reportPages } from '../reports/reportPages';
import { seasonRoutes } from '../seasons/seasonRoutes';
import { carryOutDue } from '../ownData/carryOutDue';
import { closeSampleDoor } from '../household/closeSampleDoor';
import { fillSamples } from '../household/fillSamples';
import { serveFolder } from '../core/serveFolder';
import { tidyStores } from '../stores/tidyStores';
import { tablesRoutes } from '../tables/tablesRoutes';
import { openUploads } from '../core/uploads';
import { onlyAt, webApp } from './webApp';

const PICTURES = join(import.meta.dirname, '../pictures');
const FACES = join(import.meta.dirname, '../../assets/avatars3d/portraits');

/** In bytes. What goes over a socket are broadcasts, the largest of them the description of a call. */
const LONGEST_MESSAGE = 256 * 1024;

/** So many connections wait at the door. Whoever finds no room there tries again after a second. */
const ROOM_AT_DOOR = 4096;

/** Whoever wants to hold others up with many accounts has to make them so long before. */
const NEW_MS = 7 * 86_400_000;

export type ServerOptions = {
  dataDir: string;
  /** The exported web app; without it only the service answers. */
  webDir?: string;
  /** Another edition on the same data, for those who come by its address. */
  mirror?: { url: string; webDir: string };
  /** 0 takes a free one. */
  port?: number;
  host?: string;
  /** The address that mails and manifests name, where it is not the one we listen on. */
  publicUrl?: string;
  accessSeconds?: number;
  /** A household to try the app with. */
  hasSamples?: boolean;
};

export type RunningServer = { url: string; close(): Promise<void> };

export async function startServer({
  dataDir,
  webDir,
  mirror,
  port = 0,
  host = '127.0.0.1',
  publicUrl,
  accessSeconds,
  hasSamples = true,
}: ServerOptions): Promise<RunningServer> {
  await loadOpinion();
  const app = Promise.withResolvers<Hono>();
  const sockets = new WebSocketServer({ noServer: true, maxPayload: LONGEST_MESSAGE });
  const server = createAdaptorServer({
    fetch: async (request, bindings) => (await app.promise).fetch(request, bindings),
    websocket: { server: sockets },
    // It would cut the line of whoever is still sending when they are refused; Node itself ends those who never stop.
    autoCleanupIncoming: false,
    // Table queries carry long lists of ids in their address.
    serverOptions: { maxHeaderSize: 65536 },
  }) as Server;
  watchConnections(server);
  await new Promise<void>((resolve, reject) =>
    server.once('error', reject).listen(port, host, ROOM_AT_DOOR, resolve),
  );
  const url = `http://${host === '0.0.0.0' ? '127.0.0.1' : host}:${(server.address() as AddressInfo).port}`;

  const letGo = holdFolder(dataDir);
  const db = openDatabase(dataDir);
  app.resolve(
    await buildApp({
      server,
      db,
      dataDir,
      webDir,
      mirror,
      accessSeconds,
      hasSamples,
      address: url,
      publicUrl: publicUrl ?? url,
    }),
  );

  return {
    url,
    async close() {
      await endAllTalks();
      const closed = new Promise((resolve) => server.close(resolve));
      server.closeAllConnections();
      for (const socket of sockets.clients) socket.terminate();
      await closed;
      closeDatabase(db);
      letGo();
    },
  };
}

type Setup = Pick<ServerOptions, 'dataDir' | 'webDir' | 'mirror' | 'accessSeconds' | 'hasSamples'> & {
  server: Server;
  db: DatabaseSync;
  address: string;
  publicUrl: string;
};

async function buildApp({
  server,
  db,
  dataDir,
  webDir,
  mirror,
  accessSeconds,
  hasSamples,
  address,
  publicUrl,
}: Setup): Promise<Hono> {
  const records = openRecords(db);
  shortenIdCards(records);
  keepOnTheWay(records);
  const sessions = openSessions({ db, dataDir, accessSeconds });
  const accounts = openAccounts(db);
  const people = openPeople(db);
  const journal = openJournal(dataDir);
  const proofs = openProofs({ records, journal, accounts });
  const uploads = openUploads(dataDir);
  const { identify } = sessions;

  watchDoor(server);
  const app = new Hono();
  app.use(noteCaller, noteConnection);
  app.use((c, next) => {
    const token = c.req.header('x-session') ?? c.req.header('authorization')?.replace(/^Bearer /i, '');
    const account = accounts.byId(identify(token)?.userId ?? '');
    const isNew = !!account && Date.now() - Date.parse(account.created_at) < NEW_MS;
    return asCaller(account?.id, next, { isNew });
  });
  app.use(inFairTurns);
  // A report is shown in a frame without an origin, with our pictures in it.
  app.use(secureHeaders({ strictTransportSecurity: false, crossOriginResourcePolicy: 'cross-origin' }));
  app.use(
    cors({
      origin: (origin) => (mayRead(origin, publicUrl) ? origin : null),
      exposeHeaders: ['content-range'],
      maxAge: 600,
    }),
  );
  // Endpoints say themselves what they take.
  app.use((c, next) => (c.req.path.startsWith('/api/v1/') ? next() : receiveTexts(c, next)));
  app.use(carryOutDue({ db, records, uploads, accounts, sessions }));
  const headersOf = () => ({ 'cache-control': 'max-age=3600' });
  app.use('/api/v1/assets/faces/*', serveFolder(FACES, { under: '/api/v1/assets/faces', headersOf }));
  app.use('/api/v1/assets/*', serveFolder(PICTURES, { under: '/api/v1/assets', headersOf }));
  for (const protocol of ['api', 'rest']) app.use(`/${protocol}/v1/*`, compress());
  app.use('/api/v1/*', ownAddresses);
  app.use('/rest/v1/*', ownAddresses);
  app.use('/auth/v1/*', ownAddresses);
  app.route(
    '/api/v1',
    await apiRoutes({ db, records, accounts, people, uploads, journal, address }, sessions),
  );
  app.route('/auth/v1', authRoutes({ accounts, sessions, proofs, records, publicUrl }));
  app.route('/rest/v1', tablesRoutes({ db, identify }));
  app.route('/realtime/v1', realtimeRoutes({ identify, people }));
  app.use('/uploads/*', refuseEndedLinks(uploads), uploads.serve);
  app.route('/r', reportPages({ records, uploads }));
  // What people share of their own archives: no store's reports, which the app can keep.
  app.route('/s', reportPages({ records, uploads }));
  app.route('/season', seasonRoutes({ records }));
  app.route('/', appLinks());
  app.route('/', releaseRoutes({ dataDir, publicUrl }));
  if (mirror) app.use(onlyAt(mirror.url, webApp(mirror.webDir)));
  if (webDir) app.route('/', webApp(webDir));
  reckonBalances(db, records);
  await tidyStores({ db, records, uploads });
  dropMisheard({ db, records });
  if (hasSamples) await fillSamples({ db, accounts, records, uploads, sessions });
  else await closeSampleDoor({ accounts, sessions });
  return app;
}
