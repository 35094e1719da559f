import { AsyncLocalStorage } from 'node:async_hooks';
import { getConnInfo } from '@hono/node-server/conninfo';
import type { Context, MiddlewareHandler } from 'hono';

const callers = new AsyncLocalStorage<string>();

/**
 * For whom this piece of work is: the id of somebody who is signed in, else the network address from which it was asked
 * for; empty for the service's own.
 */
export const presentCaller = (): string => callers.getStore() ?? '';

/** Whoever is signed in counts for themselves, not with all who call from the same address. */
export const asCaller = <T>(userId: string | undefined, work: () => T): T =>
  callers.run(userId ?? presentCaller(), work);

export const noteCaller: MiddlewareHandler = (c, next) => callers.run(addressOf(c), next);

/** What stands before us on this machine says for whom it asks. */
function addressOf(c: Context): string {
  const { address = '' } = getConnInfo(c).remote;
  const isHere = /^(::ffff:)?127\.|^::1$/.test(address);
  return (isHere && c.req.header('x-forwarded-for')?.split(',').at(-1)?.trim()) || address;
}
