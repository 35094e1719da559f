import { AsyncLocalStorage, createHook } from 'node:async_hooks';

/** Days, double-hours and solar terms are those of the people it serves, wherever it runs. */
const HOME = (process.env.TZ ||= 'Asia/Shanghai');

const zones = new AsyncLocalStorage<string>();
let shown = HOME;

/** The process has one local time, and code runs one piece after the other: each piece finds the time of its own zone. */
function setClock() {
  const zone = presentZone();
  if (zone !== shown) process.env.TZ = shown = zone;
}
const beforeEachPiece = createHook({ before: setClock });

/** The zone by whose clock this piece of work reckons. */
const presentZone = (): string => zones.getStore() || HOME;

/** The same, where whoever asks has told it: it also tells where they are. */
export const toldZone = (): string | undefined => zones.getStore() || undefined;

/** Does the work by the clock of whoever asks, so that "today" is their day, also after each `await` in it. */
export function inTimeZone<T>(asked: string | undefined, work: () => T): T {
  const zone = (asked && nameOf(asked)) || '';
  if (zone && zone !== HOME) beforeEachPiece.enable();
  try {
    return zones.run(zone, () => {
      setClock();
      return work();
    });
  } finally {
    setClock();
  }
}

/** Finding out takes a while, and few names are ever asked for. */
const known = new Map<string, string | undefined>();
const MOST_KNOWN = 1000;

function nameOf(asked: string): string | undefined {
  if (!known.has(asked)) {
    if (known.size === MOST_KNOWN) known.clear();
    known.set(asked, findName(asked));
  }
  return known.get(asked);
}

/** The name by which the clock knows a zone. It knows none that is a mere distance, such as "+08:00". */
function findName(timeZone: string): string | undefined {
  try {
    const name = Intl.DateTimeFormat('en', { timeZone }).resolvedOptions().timeZone;
    return /^[+-]/.test(name) ? undefined : name;
  } catch {
    return undefined;
  }
}
