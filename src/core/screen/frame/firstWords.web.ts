import { pause } from '@/core/requests/pause';

const PATIENCE_MS = 1500;
const LOOK_EVERY_MS = 30;

/** Resolves once words stand on the page, so that what is not needed for them does not hold them up. */
export async function firstWords(): Promise<void> {
  const until = Date.now() + PATIENCE_MS;
  do await pause(LOOK_EVERY_MS);
  while (!document.getElementById('root')?.innerText.trim() && Date.now() < until);
}
