import type { Context } from 'hono';
import { bodyLimit } from 'hono/body-limit';
import { refusalFor } from '../core/refusalFor';

/** For what is asked by protocols of their own: rows of a table, a login, a message to somebody who listens. */
export const limitBodies = bodyLimit({ maxSize: 1024 * 1024, onError: refuseBody });

async function refuseBody(c: Context) {
  // The rest of the body stays unread, so nothing else can come over this connection.
  return c.json(await refusalFor({ header: (name) => c.req.header(name) }, '内容太大，无法上传'), 413, {
    connection: 'close',
  });
}
