import { isServiceThere } from '@/core/requests/isServiceThere';
import { pause } from '@/core/requests/pause';

const LOOK_EVERY_MS = 3000;
/** One lost request is no dead line. */
const MISSES = 2;

/** Tells once when the line is dead. Returns what ends the watch. */
export function watchLine(onDead: () => void): () => void {
  let misses = 0;
  const look = async () => {
    misses = (await isServiceThere()) ? 0 : misses + 1;
    if (misses === MISSES) onDead();
  };
  const looks = setInterval(look, LOOK_EVERY_MS);
  return () => {
    clearInterval(looks);
    misses = -Infinity;
  };
}

/** Resolves when there is a line, at once or later, or when nobody wants it any more. */
export async function lineThere(signal: AbortSignal): Promise<void> {
  while (!signal.aborted && !(await isServiceThere())) {
    await pause(LOOK_EVERY_MS, signal);
  }
}
