import { asLength } from '@/almanac/clock';

/** A length such as "1:05". */
export const fmtDur = (ms: number): string => asLength(Math.round(ms / 1000));
