import { useState } from 'react';

import { useWrite } from '@/core/requests/useWrite';

/** Runs what a form asks for, one at a time, and keeps what is to be said about the last one. */
export function useAttempt() {
  const [message, setMessage] = useState<string>();
  /** The attempt resolves to its message, or to nothing when there is none. */
  const { run, isBusy } = useWrite(
    async (attempt: () => Promise<string | undefined>) => {
      setMessage(undefined);
      setMessage(await attempt());
    },
    { onFailure: setMessage },
  );

  return { message, isBusy, run, clearMessage: () => setMessage(undefined) };
}
