import type { Server } from 'node:http';
import type { Socket } from 'node:net';
import type { HttpBindings } from '@hono/node-server';
import type { MiddlewareHandler } from 'hono';
import { networkOf, presentNetwork } from './caller';

/** Any system lets a service have as many, with some files beside them. */
const MOST_OPEN = 3000;
/** Nobody has to give one back before they have so many, however busy it is. */
const LEFT_TO_EACH = 100;

/** Those that are open by the network from which they come; the one that was asked by last stands last. */
const open = new Map<string, Set<Socket>>();
const networks = new Map<Socket, string>();

function forget(socket: Socket) {
  const network = networks.get(socket) ?? '';
  networks.delete(socket);
  open.get(network)?.delete(socket);
  if (!open.get(network)?.size) open.delete(network);
}

function note(socket: Socket, network: string) {
  forget(socket);
  networks.set(socket, network);
  open.set(network, (open.get(network) ?? new Set()).add(socket));
}

/** Whoever has most of them loses the one that has been quiet for longest: so nobody shuts the door to others. */
function makeRoom() {
  const [most] = [...open.values()].sort((a, b) => b.size - a.size);
  if (most.size > LEFT_TO_EACH) most.values().next().value?.destroy();
}

export const watchConnections = (server: Server) =>
  void server.on('connection', (socket: Socket) => {
    note(socket, networkOf(socket.remoteAddress));
    socket.once('close', () => forget(socket));
    if (networks.size > MOST_OPEN) makeRoom();
  });

/** Behind a proxy only a request tells from where a connection comes. */
export const noteConnection: MiddlewareHandler<{ Bindings: Partial<HttpBindings> }> = (c, next) => {
  const socket = c.env.incoming?.socket;
  if (socket && networks.has(socket)) note(socket, presentNetwork());
  return next();
};
