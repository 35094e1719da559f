import { AsyncLocalStorage } from 'node:async_hooks';
import { isIPv6 } from 'node:net';
import { getConnInfo } from '@hono/node-server/conninfo';
import type { Context, MiddlewareHandler } from 'hono';

type Caller = {
  id: string;
  /** What the app calls itself there, which nobody else knows; whoever is signed in needs none. */
  installation?: string;
};

const callers = new AsyncLocalStorage<Caller>();

/**
 * For whom this piece of work is: the id of somebody who is signed in, else the network address from which it was asked
 * for; empty for the service's own.
 */
export const presentCaller = (): string => callers.getStore()?.id ?? '';

export const presentInstallation = (): string | undefined => callers.getStore()?.installation;

/** Whoever is signed in counts for themselves, not with all who call from the same address. */
export const asCaller = <T>(userId: string | undefined, work: () => T): T =>
  userId ? callers.run({ id: userId }, work) : work();

export const noteCaller: MiddlewareHandler = (c, next) => {
  const name = c.req.header('x-anon-id');
  return callers.run(
    { id: networkOf(addressOf(c)), installation: isInstallation(name) ? name : undefined },
    next,
  );
};

const isInstallation = (name = '') => /^[0-9a-f]{8}(-[0-9a-f]{4}){3}-[0-9a-f]{12}$/i.test(name);

/** Whoever calls by the newer kind of address has countless ones, which begin alike. */
function networkOf(address: string): string {
  if (!isIPv6(address) || address.includes('.')) return address;
  const [start, end] = address.split('::').map((part) => part.split(':').filter(Boolean));
  const zeros = end ? Array<string>(8 - start.length - end.length).fill('0') : [];
  return [...start, ...zeros, ...(end ?? [])].slice(0, 4).join(':');
}

/** What stands before us on this machine says for whom it asks. */
function addressOf(c: Context): string {
  const { address = '' } = getConnInfo(c).remote;
  const isHere = /^(::ffff:)?127\.|^::1$/.test(address);
  return (isHere && c.req.header('x-forwarded-for')?.split(',').at(-1)?.trim()) || address;
}
