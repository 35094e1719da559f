import type { Server } from 'node:http';
import { presentCaller } from './caller';
import { fairQueue } from './fairQueue';

/** So many may come in before the next request begins. */
const MOST_GUESTS = 50;

const queue = fairQueue();
let isComing = false;
let guests = 0;

/** The runtime lets one connection in between two requests, so those that wait at the door come first. */
export const watchDoor = (server: Server) => void server.on('connection', () => (isComing = true));

function beginNext() {
  const waits = isComing && guests < MOST_GUESTS;
  isComing = false;
  guests = waits ? guests + 1 : 0;
  if (!waits) queue.next();
  if (!queue.isEmpty()) setImmediate(beginNext);
}

/**
 * Requests begin one after the other, in turn for each caller: whoever sends hundreds at once waits for themselves alone.
 */
export async function takeTurn() {
  if (queue.isEmpty()) setImmediate(beginNext);
  await queue.wait(presentCaller());
}
