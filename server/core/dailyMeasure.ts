import { presentCaller } from './caller';
import { refuse } from './refuse';

/** How much of something each caller may take in a day. */
export function dailyMeasure(most: number, refusal: string) {
  const taken = { day: 0, by: new Map<string, number>() };
  return (amount: number) => {
    const day = Math.floor(Date.now() / 86_400_000);
    if (day !== taken.day) Object.assign(taken, { day, by: new Map() });
    const all = (taken.by.get(presentCaller()) ?? 0) + amount;
    if (all > most) refuse(429, refusal);
    taken.by.set(presentCaller(), all);
  };
}
