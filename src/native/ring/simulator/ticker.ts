/** Something that happens again and again. Starting it anew counts from 1 again. */
export function createTicker(after: (ms: number, work: () => void) => ReturnType<typeof setTimeout>) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const stop = () => clearTimeout(timer);
  return {
    stop,
    start(everyMs: number, work: (round: number) => void, firstMs = everyMs) {
      stop();
      const next = (round: number, ms: number) => {
        timer = after(ms, () => {
          // The work may end the ticker.
          next(round + 1, everyMs);
          work(round);
        });
      };
      next(1, firstMs);
    },
  };
}
