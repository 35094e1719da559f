import { asClock } from '@/almanac/clock';

/** How long a call has lasted, such as "01:05". */
export const fmtDuration = (ms: number): string => asClock(Math.max(0, Math.floor(ms / 1000)));
