import type { Server } from 'node:http';
import { presentCaller } from './caller';
import { fairQueue } from './fairQueue';

/** So many may come in before the next request begins. */
const MOST_GUESTS = 50;
/** Whoever has held all others up for longer leaves them three times as long before their next turn. */
const LONG_MS = 20;
const REST = 3;
/** So long nobody begins where all who wait are at rest. */
const PAUSE_MS = 5;

const queue = fairQueue();
const restsUntil = new Map<string, number>();
let isGoing = false;
let isComing = false;
let guests = 0;

/** The runtime lets one connection in between two requests, so those that wait at the door come first. */
export const watchDoor = (server: Server) => void server.on('connection', () => (isComing = true));

const isRested = (caller: string) => (restsUntil.get(caller) ?? 0) <= performance.now();

function noteWork(caller: string, begunAt: number) {
  const now = performance.now();
  if (now - begunAt < LONG_MS) return;
  for (const [one, until] of restsUntil) if (until <= now) restsUntil.delete(one);
  restsUntil.set(caller, now + REST * (now - begunAt));
}

function goOn() {
  isGoing = true;
  let isLettingIn = false;
  let caller: string | undefined;
  let begunAt = 0;

  setImmediate(() => {
    isLettingIn = isComing && guests < MOST_GUESTS;
    isComing = false;
    guests = isLettingIn ? guests + 1 : 0;
    begunAt = performance.now();
    if (!isLettingIn) caller = queue.next(isRested);
  });

  // The runtime calls both in a row: between them the request does all that it does before it waits for anything.
  setImmediate(() => {
    if (caller !== undefined) noteWork(caller, begunAt);
    isGoing = !queue.isEmpty();
    if (!isGoing) return;
    if (isLettingIn || caller !== undefined) goOn();
    else setTimeout(goOn, PAUSE_MS);
  });
}

/**
 * Requests begin one after the other, in turn for each caller: whoever sends hundreds at once, or such as take long, waits
 * for themselves alone.
 */
export async function takeTurn() {
  if (!isGoing) goOn();
  await queue.wait(presentCaller());
}
