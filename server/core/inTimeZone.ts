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
  await enter(asked && isZone(asked) ? asked : HOME);
  try {
    return await work();
  } finally {
    leave();
  }
}

/** What takes long and asks for no day, within such work: others go on meanwhile, whatever their zone. */
export async function whileOthersGoOn<T>(work: () => Promise<T>): Promise<T> {
  if (running === 0) return work();
  const zone = present;
  leave();
  try {
    return await work();
  } finally {
    await enter(zone);
  }
}

async function enter(zone: string): Promise<void> {
  const mayBegin = running === 0 || (zone === present && waiting.length === 0);
  if (mayBegin) admit(zone);
  else await new Promise<void>((begin) => waiting.push({ zone, begin }));
}

function leave() {
  running -= 1;
  if (running === 0) admitNext();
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
