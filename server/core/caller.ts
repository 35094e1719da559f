import { AsyncLocalStorage } from 'node:async_hooks';
import { isIPv6 } from 'node:net';
import type { HttpBindings } from '@hono/node-server';
import type { Context, MiddlewareHandler } from 'hono';

type Caller = {
  id: string;
  network: string;
  /** What the app calls itself there, which nobody else knows. */
  installation?: string;
  isStranger?: boolean;
  /** Of an account that has just been made. */
  isNew?: boolean;
};

const callers = new AsyncLocalStorage<Caller>();

/**
 * For whom this piece of work is: the id of somebody who is signed in, or of the store whose mirror asks, else the network
 * address from which it was asked for; empty for the service's own.
 */
export const presentCaller = (): string => callers.getStore()?.id ?? '';

/** From where it was asked for. Accounts cost nothing: whoever guesses could call each time as somebody else. */
export const presentNetwork = (): string => callers.getStore()?.network ?? '';

export const presentInstallation = (): string | undefined => callers.getStore()?.installation;

/** Neither somebody who is signed in nor the mirror of a store; our own work is no stranger's. */
export const isPresentStranger = (): boolean => !!callers.getStore()?.isStranger;

/** Whoever is known counts for themselves, not with all who call from the same address. */
export const asCaller = <T>(id: string | undefined, work: () => T, { isNew = false } = {}): T =>
  id ? callers.run({ network: '', ...callers.getStore(), id, isStranger: false, isNew }, work) : work();

/** Our own work, that of nobody who happens to call meanwhile. */
export const asService = <T>(work: () => T): T => callers.run({ id: '', network: '' }, work);

/**
 * With whom they share their turns: strangers and new accounts with all others of their house or company, since nobody else
 * should wait for as many as somebody there likes to make.
 */
export function presentHouse(): string {
  const { id, network, isNew } = callers.getStore() ?? { id: '', network: '' };
  return widerNetworkOf(isNew ? network : id);
}

/** A stranger's work, at an address. */
export function calledFrom<T>(address: string, work: () => T, installation?: string): T {
  const network = networkOf(address);
  return callers.run({ id: network, network, installation, isStranger: true }, work);
}

export const noteCaller: MiddlewareHandler = (c, next) => {
  tellOfUnnamedProxy(c);
  const name = c.req.header('x-anon-id');
  return calledFrom(addressOf(c), next, isInstallation(name) ? name : undefined);
};

const isInstallation = (name = '') => /^[0-9a-f]{8}(-[0-9a-f]{4}){3}-[0-9a-f]{12}$/i.test(name);

/** Whoever calls by the newer kind of address has countless ones, which begin alike. */
export function networkOf(told = ''): string {
  const address = plain(told);
  if (!isIPv6(address) || address.includes('.')) return address;
  const [start, end] = address.split('::').map((part) => part.split(':').filter(Boolean));
  const zeros = end ? Array<string>(8 - start.length - end.length).fill('0') : [];
  return [...start, ...zeros, ...(end ?? [])].slice(0, 4).join(':');
}

/** The larger network that a provider gives a whole house or company, which may divide it as it likes. */
export const widerNetworkOf = (caller: string): string =>
  isIPv6(`${caller}::`) ? caller.split(':').slice(0, 3).join(':') : caller;

const remoteOf = ({ env }: Context<{ Bindings?: HttpBindings }>): string =>
  plain(env?.incoming?.socket.remoteAddress ?? '');

/** An address of the older kind, as those of the newer kind write it. */
const plain = (address: string) => address.replace(/^::ffff:/, '');

/** PROXY names what stands before us, by its addresses. Of anybody else we believe nothing about where they come from. */
const isBehindProxy = (c: Context): boolean =>
  (process.env.PROXY ?? '').split(/[\s,]+/).includes(remoteOf(c) || 'nobody');

/** What a proxy adds stands last; all before it is what it was told. */
const toldByProxy = (c: Context, name: string): string | undefined =>
  isBehindProxy(c) ? c.req.header(name)?.split(',').at(-1)?.trim() : undefined;

let isToldOfProxy = false;

/** Else nobody would know why people have to wait for each other. */
function tellOfUnnamedProxy(c: Context) {
  if (isToldOfProxy || isBehindProxy(c) || !c.req.header('x-forwarded-for')) return;
  isToldOfProxy = true;
  console.error(
    `[proxy] ${remoteOf(c)} passes requests on. All of them count as one caller until PROXY names it.`,
  );
}

const addressOf = (c: Context): string => toldByProxy(c, 'x-forwarded-for') || remoteOf(c);

/** Scheme and host under which the caller reached us. */
export function originOf(c: Context): string {
  const { protocol, host } = new URL(c.req.url);
  return `${toldByProxy(c, 'x-forwarded-proto') === 'https' ? 'https:' : protocol}//${host}`;
}
