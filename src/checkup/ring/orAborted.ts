/** The work's end, or the signal's if that comes first: a call that hangs then holds nobody up. */
export const orAborted = (work: Promise<unknown>, signal: AbortSignal): Promise<void> =>
  new Promise((resolve, reject) => {
    if (signal.aborted) return resolve();
    signal.addEventListener('abort', () => resolve());
    work.then(() => resolve(), reject);
  });
