import type { Server } from 'node:http';
import type { MiddlewareHandler } from 'hono';
import { presentCaller } from '../core/caller';

/** So many may come in before the next request begins. */
const MOST_GUESTS = 50;

/**
 * Requests begin one after the other, in turn for each caller: whoever sends hundreds at once waits for themselves alone.
 * The runtime lets one connection in between two of them, so those that wait at the door come first.
 */
export function fairTurns(server: Server): MiddlewareHandler {
  /** What each caller waits for, in the order in which it is their turn. */
  const lines = new Map<string, (() => void)[]>();
  let isComing = false;
  let guests = 0;
  server.on('connection', () => (isComing = true));

  function beginNext() {
    const isFirst = !isComing || guests === MOST_GUESTS;
    guests = isFirst ? 0 : guests + 1;
    isComing = false;
    if (!isFirst) return void setImmediate(beginNext);
    const [[caller, line]] = lines;
    const begin = line.shift()!;
    // Behind the others.
    lines.delete(caller);
    if (line.length) lines.set(caller, line);
    if (lines.size) setImmediate(beginNext);
    begin();
  }

  return async (_c, next) => {
    await new Promise<void>((begin) => {
      if (!lines.size) setImmediate(beginNext);
      const line = lines.get(presentCaller());
      if (line) line.push(begin);
      else lines.set(presentCaller(), [begin]);
    });
    await next();
  };
}
