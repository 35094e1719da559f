import { fmtHMS } from '@/almanac/clock';

/** What is left of a moment's local day: "07:05:09". */
export function untilMidnight(now: Date): string {
  const midnight = new Date(now.getFullYear(), now.getMonth(), now.getDate() + 1);
  return fmtHMS(Math.max(0, Math.floor((+midnight - +now) / 1000)));
}
