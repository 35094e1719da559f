import type { MiddlewareHandler } from 'hono';
import { originOf } from './caller';

/** Stands for our scheme and host in what is kept: each device reaches us under another address. */
export const HERE = 'https://here.invalid';

/** Whether a picture or a sound loads from here, or travels in its address. */
export const isKeptHere = (address: unknown): boolean =>
  typeof address === 'string' && (address.startsWith(`${HERE}/`) || address.startsWith('data:image/'));

/** Puts the address in place under which the caller reached us. */
export const reachable = <T>(kept: T, origin: string): T =>
  JSON.parse(JSON.stringify(kept).replaceAll(HERE, origin));

/** Does the same for every reply, so that no endpoint has to. */
export const ownAddresses: MiddlewareHandler = async (c, next) => {
  await next();
  if (!c.res.headers.get('content-type')?.startsWith('application/json')) return;
  const sent = Buffer.from(await c.res.arrayBuffer());
  // An address has one byte a character: a long reply need not be decoded for it.
  const reply = sent.includes(HERE)
    ? Buffer.from(sent.toString('latin1').replaceAll(HERE, originOf(c)), 'latin1')
    : sent;
  c.res = new Response(reply, c.res);
  // Short replies are not worth compressing.
  c.header('content-length', String(reply.length));
};
