/*
 * Builds the HTTP routes from the files below api/ and answers every request in the same way. A
 * request is identified by its session header, turned into a Call, completed with what takeIn
 * returns, and then answered in the caller's language and time zone. Results are wrapped in one
 * JSON envelope, and errors end in tellRefusal.
 */
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import type { HttpBindings } from '@hono/node-server';
import { Hono, type Context } from 'hono';
import { HTTPException } from 'hono/http-exception';
import { loadLanguage } from '@/i18n/dictionaries/localeDicts';
import type { Area, Backend, Call } from '../core/area';
import type { Identity, Sessions } from '../core/identity';
import { openAnswers } from '../core/answers';
import { asCaller, originOf } from '../core/caller';
import { inTimeZone } from '../core/inTimeZone';
import { storeOf } from '../stores/storeSessions';
import { tellRefusal } from './receive';
import { takeIn } from './takeIn';
import { forgottenRecords, guestOf } from '../core/records';
import { refuse } from '../core/refuse';
import { languageOf } from '../core/speaker';

/** Every file of api/ is an area: the endpoints of `api/home.ts` are below "/home". */
export async function apiRoutes(backend: Backend, sessions: Sessions) {
  const routes = new Hono<{ Bindings: HttpBindings }>();
  const answerOnce = openAnswers(backend.db);
  for (const { method, path, answer } of await readEndpoints()) {
    routes.on(method, path, (c) => {
      const identity = sessions.identify(c.req.header('x-session'));
      const call = callOf(c, { backend, sessions, identity });
      return asCaller(identity ? undefined : storeCalling(call), async () => {
        Object.assign(call, await takeIn(c, call, answer.intake));
        await loadLanguage(languageOf(call));
        // A GET carries no key; for other methods it is whatever the caller sent, and "what" holds
        // the path as requested, not its pattern.
        const asked = {
          owner: identity?.userId ?? `guest:${call.header('x-anon-id')}`,
          key: method === 'GET' ? undefined : call.header('idempotency-key'),
          what: `${method} ${c.req.path}`,
        };
        const result = await answerOnce(asked, () =>
          inTimeZone(call.header('x-time-zone'), () => answer(call)),
        );
        // An endpoint may return a finished Response of its own, which goes out unwrapped. JSON
        // drops undefined, so null keeps "data" in the answer.
        return result instanceof Response ? result : c.json({ code: 0, success: true, data: result ?? null });
      });
    });
  }
  // Has to come after the endpoints, since it matches any path.
  routes.all('*', () => refuse(404, '没有这个接口'));

  // Refusals reach the caller as they were thrown. Anything else is logged here and answered with
  // a general 500, so its details stay on the server.
  routes.onError((error, c) => {
    if (error instanceof HTTPException) return tellRefusal(c, error);
    console.error(error);
    return tellRefusal(c, new HTTPException(500, { message: '服务开小差了，请稍后再试' }));
  });
  return routes;
}

async function readEndpoints() {
  const files = readdirSync(join(import.meta.dirname, '../api'), { recursive: true, encoding: 'utf8' });
  // Names with a second dot, such as "home.test.ts", are passed over; files in subfolders count,
  // with the folder as part of the path.
  const names = files.filter((file) => /^[^.]+\.ts$/.test(file)).map((file) => file.slice(0, -'.ts'.length));
  const areas = await Promise.all(
    names.map(async (name) => {
      const { default: area } = (await import(`../api/${name}`)) as { default: Area };
      return Object.entries(area).map(([endpoint, answer]) => {
        // Keys of an area read like "GET /:id": method, one space, path.
        const [method, path] = endpoint.split(' ') as [string, string];
        // "GET /" in home would become "/home/", so the last slash is cut to give "/home".
        return { method, path: `/${name}${path}`.replace(/\/$/, ''), answer };
      });
    }),
  );
  // A fixed path comes before one with a parameter in its place: "~" sorts behind every letter.
  const order = (path: string) => path.replaceAll(':', '~');
  // Hono tries handlers in the order of registration: "/x/:id" placed before "/x/new" would answer
  // for "new".
  return areas.flat().sort((a, b) => (order(a.path) < order(b.path) ? -1 : 1));
}

/** All mirrors of a store count as one caller, wherever its customers' phones call from. */
function storeCalling(call: Call): string | undefined {
  // Without this header the caller is no store, and storeOf is not asked.
  if (!call.header('x-store-session')) return undefined;
  try {
    return `store:${storeOf(call).id}`;
  } catch {
    // The endpoint says so where it matters.
    return undefined;
  }
}

type Asked = { backend: Backend; sessions: Sessions; identity: Identity | undefined };

/**
 * The getters refuse only when they are read, so an endpoint that needs no account also works for
 * guests. Don't copy a Call by spreading it, as that would read them all. They have no setters
 * either: assigning a field of the same name, as Object.assign would, throws a TypeError.
 */
function callOf(c: Context, { backend, sessions, identity }: Asked): Call {
  const token = c.req.header('x-session');
  const guest = c.req.header('x-anon-id');
  // Kept for the length of one call, so that reading "own" twice gives the same records.
  let forgotten: Call['own'] | undefined;
  const signedIn = () => identity ?? refuse(401, '登录已过期，请重新登录');
  return {
    ...backend,
    get userId() {
      return signedIn().userId;
    },
    get sessionId() {
      return signedIn().sessionId;
    },
    get sessions() {
      return sessions.of(signedIn());
    },
    get mine() {
      return backend.records.of(this.userId);
    },
    // Records for people with or without an account. A session token leads to "mine", which
    // answers 401 if the session is no longer known; otherwise a guest id of 8 to 64 letters,
    // digits or hyphens is required.
    get visitor() {
      // An expired session is no guest: what they leave would lie where they cannot find it again.
      if (token) return this.mine;
      if (!/^[a-z0-9-]{8,64}$/i.test(guest ?? '')) refuse(401, '请先登录');
      // Only requests that may write are turned away for lack of room; guests can still read with
      // GET.
      const isFull = c.req.method !== 'GET' && !backend.uploads.hasRoomForGuests();
      if (isFull) refuse(507, '现在只有登录后才能保存，请先登录');
      return backend.records.of(guestOf(guest!));
    },
    // Unlike "visitor", this asks for no guest id: without a token it gives records made for this
    // call.
    get own() {
      return token ? this.mine : (forgotten ??= forgottenRecords());
    },
    get signal() {
      return c.req.raw.signal;
    },
    header: (name) => c.req.header(name),
    params: c.req.param() as Call['params'],
    query: c.req.query(),
    body: {},
    origin: originOf(c),
  };
}
