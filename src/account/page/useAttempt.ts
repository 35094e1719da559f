import { useState } from 'react';

/** Runs what a form asks for, one at a time, and keeps what is to be said about the last one. */
export function useAttempt() {
  const [message, setMessage] = useState<string>();
  const [isBusy, setBusy] = useState(false);

  /** The attempt resolves to its message, or to nothing when there is none. */
  const run = async (attempt: () => Promise<string | undefined>) => {
    if (isBusy) return;
    setBusy(true);
    setMessage(undefined);
    setMessage(await attempt().finally(() => setBusy(false)));
  };

  return { message, isBusy, run, clearMessage: () => setMessage(undefined) };
}
