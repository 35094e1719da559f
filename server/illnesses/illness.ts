import type { Minding } from '../medicines/medicine';

/**
 * What differs for somebody with a grave illness, as a physician would note it. "；" parts what stands in one field; behind
 * "误忌：" stands what people forbid them wrongly.
 */
export type IllnessFacts = {
  /** Which they must not take on their own. */
  medicines: string;
  eat: string;
  move: string;
  /** Heat, cold, pressing, cupping and needles. */
  heat: string;
  travel: string;
  other: string;
  fever: string;
  /** What can't wait an hour, and what has until tonight: with these, their hearing is taught, too (`server/urgency/`). */
  now: string;
  today?: string;
  /** Who looks after it. */
  who: string;
  /** What is fine, though people ask. */
  fine: string;
};

export type Illness = IllnessFacts &
  Minding & {
    /** As `hearing/unfit` calls it, with all who have something alike. */
    ground?: string;
  };
