/**
 * What somebody with an illness hears to what people ask every day, by the names in `asked.txt`. What has no row is for them
 * as for everybody (`generally.ts`).
 */
export type EverydayRow = {
  /** How people and records speak of the illness, or of what only such people take, apart by blanks. */
  told: string;
  /** They must not, or have to be seen today. */
  not: Readonly<Record<string, string>>;
  /** They may, if they heed something. */
  withCare: Readonly<Record<string, string>>;
  says: Readonly<Record<string, string>>;
};

export type Everyday = Readonly<Record<string, EverydayRow>>;
