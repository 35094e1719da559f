/** Days, double-hours and solar terms are those of the people it serves, wherever it runs. */
const HOME = (process.env.TZ ||= 'Asia/Shanghai');

let present = HOME;
let running = 0;
/** Requests from elsewhere, in the order in which they came. */
const waiting: { zone: string; begin: () => void }[] = [];

/**
 * Does the work by the clock of whoever asks, so that "today" is their day. The process has one local time: people of one
 * zone are served side by side, and those of another wait until it is theirs.
 */
export async function inTimeZone<T>(asked: string | undefined, work: () => T | Promise<T>): Promise<T> {
  const zone = asked && isZone(asked) ? asked : HOME;
  if (running > 0 && (zone !== present || waiting.length > 0)) {
    await new Promise<void>((begin) => waiting.push({ zone, begin }));
  } else admit(zone);
  try {
    return await work();
  } finally {
    running -= 1;
    if (running === 0) admitNext();
  }
}

function admit(zone: string) {
  running += 1;
  setClock(zone);
}

function admitNext() {
  const zone = waiting[0]?.zone;
  // What runs by itself, such as a deletion that has become due, goes by the time at home.
  if (!zone) return setClock(HOME);
  while (waiting[0]?.zone === zone) {
    admit(zone);
    waiting.shift()!.begin();
  }
}

function setClock(zone: string) {
  if (zone !== present) process.env.TZ = zone;
  present = zone;
}

/** Finding out takes a while, and few names are ever asked for. */
const known = new Map<string, boolean>();
const MOST_KNOWN = 1000;

function isZone(name: string): boolean {
  if (!known.has(name)) {
    if (known.size === MOST_KNOWN) known.clear();
    known.set(name, canReckonIn(name));
  }
  return known.get(name)!;
}

function canReckonIn(timeZone: string): boolean {
  try {
    Intl.DateTimeFormat('en', { timeZone });
    return true;
  } catch {
    return false;
  }
}
