import { useState } from 'react';

import { textOfFailure } from './textOfFailure';

export type Desk = ReturnType<typeof useDesk>;

/** One thing at a time, and what came of it in one line. */
export function useDesk() {
  const [isBusy, setIsBusy] = useState(false);
  const [word, setWord] = useState<{ tone: 'green' | 'gold' | 'red'; text: string } | null>(null);

  /** What the work returns is told. */
  const attempt = async (work: () => Promise<string | undefined>) => {
    setWord(null);
    setIsBusy(true);
    try {
      const notice = await work();
      if (notice) setWord({ tone: 'green', text: notice });
    } catch (error) {
      setWord({ tone: 'red', text: textOfFailure(error) });
    }
    setIsBusy(false);
  };
  return {
    isBusy,
    word,
    attempt,
    warn: (text: string) => setWord({ tone: 'gold', text }),
    hush: () => setWord(null),
  };
}
