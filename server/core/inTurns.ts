import { presentCaller } from './caller';
import { refuse } from './refuse';

type Options = {
  /** So much is done at a time. One place is always left for another caller. */
  places: number;
  /** So much one caller may have going on and waiting. */
  mostEach?: number;
  /** What they read who want more. */
  refusal?: string;
};

/** For work that takes much of the machine: whoever asks for much waits for themselves, and nobody else does. */
export function inTurns({ places, mostEach = Infinity, refusal = '请求过于频繁，请稍后再试' }: Options) {
  const running: string[] = [];
  const waiting: { caller: string; begin: () => void }[] = [];
  const countOf = (caller: string) => running.filter((one) => one === caller).length;
  const hasPlace = (caller: string) => running.length < places && countOf(caller) < places - 1;

  function beginNext() {
    const next = waiting.findIndex(({ caller }) => hasPlace(caller));
    if (next < 0) return;
    const [{ caller, begin }] = waiting.splice(next, 1);
    running.push(caller);
    begin();
  }

  return async <T>(work: () => Promise<T>): Promise<T> => {
    const caller = presentCaller();
    const count = countOf(caller) + waiting.filter((one) => one.caller === caller).length;
    if (count >= mostEach) refuse(429, refusal);
    if (hasPlace(caller)) running.push(caller);
    else await new Promise<void>((begin) => waiting.push({ caller, begin }));
    try {
      return await work();
    } finally {
      running.splice(running.indexOf(caller), 1);
      beginNext();
    }
  };
}

/**
 * The runtime has four threads for reading files, for passwords and for pictures. One stays free for files, so that pages
 * come while somebody sends many of the others.
 */
export const onThreads = inTurns({ places: 3 });
