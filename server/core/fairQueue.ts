import { presentHouse } from './caller';

type Line = (() => void)[];

/** What callers wait for. Whoever had a turn waits for the next one behind all others, and so does their house. */
export function fairQueue() {
  const houses = new Map<string, Map<string, Line>>();
  const linesOf = (caller: string) => [...houses.values()].flatMap((lines) => lines.get(caller) ?? []);
  return {
    isEmpty: () => houses.size === 0,
    countOf: (caller: string) => linesOf(caller).length,

    /** Until it is the caller's turn. */
    wait: (caller: string) =>
      new Promise<void>((begin) => {
        const house = presentHouse();
        const lines = houses.get(house) ?? new Map<string, Line>();
        const line = lines.get(caller) ?? [];
        line.push(begin);
        houses.set(house, lines.set(caller, line));
      }),

    /** Gives the turn to the next of those who may, and their name back. */
    next(may: (caller: string) => boolean = () => true): string | undefined {
      for (const [house, lines] of houses) {
        const caller = lines.keys().find(may);
        if (caller === undefined) continue;
        const line = lines.get(caller)!;
        line.shift()!();
        lines.delete(caller);
        if (line.length) lines.set(caller, line);
        houses.delete(house);
        if (lines.size) houses.set(house, lines);
        return caller;
      }
      return undefined;
    },
  };
}
