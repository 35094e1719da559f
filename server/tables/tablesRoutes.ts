import type { DatabaseSync } from 'node:sqlite';
import { Hono, type Context } from 'hono';
import type { Identify } from '../core/identity';
import { originOf } from '../core/caller';
import { HERE } from '../core/ownAddress';
import { feedTables } from './feedTables';
import { inTransaction } from './inTransaction';
import { openTables, type TableRequest } from './openTables';
import { RequestError, tooMuch } from './requestError';

/** Rows that come at once. */
const MOST_WRITTEN = 100;

/** The tables as the official client asks for them. */
export function tablesRoutes({ db, identify }: { db: DatabaseSync; identify: Identify }) {
  const tables = openTables(db, feedTables);
  const routes = new Hono();

  const requestOf = (c: Context): TableRequest => ({
    table: c.req.param('table')!,
    query: new URL(c.req.url).searchParams,
    userId: userIdOf(c, identify),
  });

  routes.get('/:table', (c) => {
    const request = requestOf(c);
    const rows = c.req.method === 'HEAD' ? [] : tables.read(request);
    if (prefers(c, 'count=exact')) {
      const first = Number(request.query.get('offset') ?? 0);
      const range = rows.length ? `${first}-${first + rows.length - 1}` : '*';
      c.header('content-range', `${range}/${tables.count(request)}`);
    }
    return sendRows(c, rows, 200);
  });

  routes.post('/:table', async (c) => {
    const request = requestOf(c);
    const rows = await readRows(c);
    return inTransaction(db, () => {
      const written = tables.insert(request, rows, { isMerged: prefers(c, 'resolution=merge-duplicates') });
      return prefers(c, 'return=representation')
        ? sendRows(c, tables.readWritten(request, written), 201)
        : c.body(null, 201);
    });
  });

  routes.patch('/:table', async (c) => {
    const request = requestOf(c);
    const [changes] = await readRows(c);
    return inTransaction(db, () => {
      const written = tables.update(request, changes);
      return prefers(c, 'return=representation')
        ? sendRows(c, tables.readWritten(request, written), 200)
        : c.body(null, 204);
    });
  });

  routes.delete('/:table', (c) => {
    tables.remove(requestOf(c));
    return c.body(null, 204);
  });

  routes.onError((error, c) => {
    if (error instanceof SyntaxError) return c.json(failure('22P02', 'The body is not JSON'), 400);
    if (!(error instanceof RequestError)) throw error;
    return c.json(failure(error.code, error.message), error.status);
  });

  return routes;
}

const failure = (code: string, message: string) => ({ code, message, details: null, hint: null });

/** Signed out, the client sends its public key in both places. */
function userIdOf(c: Context, identify: Identify): string | null {
  const token = c.req.header('authorization')?.replace(/^Bearer /, '');
  if (!token || token === c.req.header('apikey')) return null;
  const user = identify(token);
  if (!user) throw new RequestError(401, '28000', 'The session has ended');
  return user.userId;
}

async function readRows(c: Context): Promise<Record<string, unknown>[]> {
  // The address by which the writer reaches us may lead nobody else here.
  const text = (await c.req.text()).replaceAll(originOf(c), HERE);
  const body: unknown = JSON.parse(text);
  const rows = Array.isArray(body) ? body : [body];
  if (rows.length > MOST_WRITTEN) throw tooMuch();
  if (rows.length && rows.every((row) => Object.keys(row ?? {}).length)) return rows;
  throw new RequestError(400, '22P02', 'The body holds no rows');
}

const prefers = (c: Context, preference: string) => !!c.req.header('prefer')?.includes(preference);

function sendRows(c: Context, rows: string[], status: 200 | 201) {
  const type = { 'content-type': 'application/json; charset=utf-8' };
  if (!c.req.header('accept')?.includes('vnd.pgrst.object')) return c.body(`[${rows}]`, status, type);
  if (rows.length !== 1) throw new RequestError(406, '21000', `There are ${rows.length} rows instead of one`);
  return c.body(rows[0], status, type);
}
