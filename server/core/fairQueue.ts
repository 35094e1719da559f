/** What callers wait for. Whoever had a turn waits for the next one behind all others. */
export function fairQueue() {
  const lines = new Map<string, (() => void)[]>();
  return {
    isEmpty: () => lines.size === 0,
    countOf: (caller: string) => lines.get(caller)?.length ?? 0,

    /** Until it is the caller's turn. */
    wait: (caller: string) =>
      new Promise<void>((begin) => {
        const line = lines.get(caller);
        if (line) line.push(begin);
        else lines.set(caller, [begin]);
      }),

    /** Gives the turn to the next of those who may, and their name back. */
    next(may: (caller: string) => boolean = () => true): string | undefined {
      const caller = lines.keys().find(may);
      if (caller === undefined) return undefined;
      const line = lines.get(caller)!;
      lines.delete(caller);
      line.shift()!();
      if (line.length) lines.set(caller, line);
      return caller;
    },
  };
}
