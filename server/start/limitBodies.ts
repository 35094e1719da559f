import type { Context, MiddlewareHandler } from 'hono';
import { bodyLimit } from 'hono/body-limit';
import { refusalFor } from '../core/refusalFor';

const MB = 1024 * 1024;

const limitOf = (maxSize: number) => bodyLimit({ maxSize, onError: refuseBody });
/** A conversation travels whole with each question. */
const texts = limitOf(8 * MB);
const forms = limitOf(64 * MB);

/** Only forms carry files. */
export const limitBodies: MiddlewareHandler = (c, next) => (sendsForm(c) ? forms : texts)(c, next);

export const sendsForm = (c: Context) => !!c.req.header('content-type')?.startsWith('multipart/form-data');

async function refuseBody(c: Context) {
  // The rest of the body stays unread, so nothing else can come over this connection.
  return c.json(await refusalFor({ header: (name) => c.req.header(name) }, '内容太大，无法上传'), 413, {
    connection: 'close',
  });
}
