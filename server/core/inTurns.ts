import { presentCaller } from './caller';
import { fairQueue } from './fairQueue';
import { refuse } from './refuse';

type Options = {
  /** So much is done at a time. */
  places?: number;
  /** So much of it for one caller: all but a place that is left for others, unless told. */
  placesEach?: number;
  /** So much one caller may have going on and waiting. */
  mostEach?: number;
  /** What they read who want more. */
  refusal?: string;
};

/** For work that takes much of the machine: whoever asks for much waits for themselves, and nobody else does. */
export function inTurns({
  places = Infinity,
  placesEach = places - 1,
  mostEach = Infinity,
  refusal = '请求过于频繁，请稍后再试',
}: Options) {
  const running: string[] = [];
  const queue = fairQueue();
  const countOf = (caller: string) => running.filter((one) => one === caller).length;
  const hasPlace = (caller: string) => running.length < places && countOf(caller) < placesEach;

  function beginNext() {
    const caller = queue.next(hasPlace);
    if (caller !== undefined) running.push(caller);
  }

  return async <T>(work: () => Promise<T>): Promise<T> => {
    const caller = presentCaller();
    if (countOf(caller) + queue.countOf(caller) >= mostEach) refuse(429, refusal);
    if (hasPlace(caller)) running.push(caller);
    else await queue.wait(caller);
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
