/** How soon somebody has to be seen by a doctor: by an ambulance, in the emergency room, within a day, some days, a week. */
export const SOON = ['120', 'now', 'today', 'days', 'week'] as const;
export type Soon = (typeof SOON)[number];

/**
 * What people tell of. Where it cannot wait as long with some as with others, their row says behind the mark "·" of whom it
 * speaks (`whom.ts`).
 */
export type Sign = {
  soon: Soon;
  /** Stands by itself: it is all that is said on the phone. */
  say: string;
  /** What to do, and what not, until then. */
  until?: string;
};

export const saidOf = ({ say, until = '' }: Sign): string => say + until;

export const isSoonerThan = (one: Sign, other: Sign): boolean =>
  SOON.indexOf(one.soon) < SOON.indexOf(other.soon);
