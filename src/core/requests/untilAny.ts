/**
 * Runs what ends as soon as one of these signals does. Nothing of it stays with them: the phone's own `AbortSignal.any`
 * would listen to a person's leaving for as long as they are there.
 */
export async function untilAny<T>(
  ends: readonly (AbortSignal | undefined)[],
  run: (signal: AbortSignal) => Promise<T>,
): Promise<T> {
  const ended = new AbortController();
  const end = () => ended.abort(ends.find((each) => each?.aborted)?.reason);
  if (ends.some((each) => each?.aborted)) end();
  for (const each of ends) each?.addEventListener('abort', end);
  try {
    return await run(ended.signal);
  } finally {
    for (const each of ends) each?.removeEventListener('abort', end);
  }
}
