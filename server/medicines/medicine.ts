/** What differs for whoever has an illness or takes a medicine of some kind. The words are patterns, apart by blanks. */
export type Minding = {
  /** How people and records speak of it, where its names don't do. */
  told?: string;
  /** Only whoever has or takes one of these, too. */
  besides?: string;
  /** Only what stands here is against it: all else is as for everybody. */
  isLight?: true;
  /** Who knows, where it is not the doctor who prescribes. */
  whom?: string;
  /** What they must not have or do, and what would happen. */
  not?: Readonly<Record<string, string>>;
  /** What they may have or do, and how. */
  may?: Readonly<Record<string, string>>;
  /** What is forbidden to all of a ground, and `may` says how much of it they can have: groups of food, apart by blanks. */
  eased?: Readonly<Record<string, string>>;
  /** Complaints that mean something else for them than for others, and what to do. */
  signs?: Readonly<Record<string, string>>;
  /** The same where it sounds like something else from others: it is said before anything is guessed, and stands by itself. */
  first?: Readonly<Record<string, string>>;
  /** What it means for those who live with them. */
  ofKin?: Readonly<Record<string, string>>;
};

/** One of these words, and behind a colon what goes with it. */
type Verdict<Word extends string> = Word | `${Word}：${string}`;

/**
 * What holds of a medicine, as a physician would note it. "；" parts what stands in one field; whatever ends with "先问" is
 * for the doctor to decide.
 */
export type Medicine = {
  kind: string;
  for: string;
  most: string;
  /** How much of it a child may have, where people give it on their own. */
  child?: string;
  /** In milligrams: how much of it a child may have of each kilogram, and how much a millilitre holds of the syrup and of the drops. */
  measure?: { ofKilogram: readonly [least: number, most: number]; syrup: number; drops: number };
  /** Who must not have it. */
  notIf: string;
  /** Medicines and foods that must not meet it. */
  notWith: string;
  pregnant: Verdict<'可以' | '先问' | '不能' | '不适用'>;
  nursing: Verdict<'可以' | '先问' | '不能' | '不适用'>;
  driving: Verdict<'可以' | '看反应' | '不能'>;
  /** How it may end. */
  stop: string;
  missed: string;
  tooMuch: string;
  /** Signs for which nobody waits, by how soon they need a doctor. */
  danger: string;
};

/** By all names under which people know it, apart by blanks, the usual first. */
export type Medicines = Readonly<Record<string, Medicine>>;
