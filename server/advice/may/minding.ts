/** What one complaint, illness or state minds, for whoever asks whether they may have or do something. */
export type Minding = {
  /** How people speak of it: patterns, apart by blanks. */
  told: string;
  /**
   * By traits of `whatThingsAre.ts`, or by the name of a thing, what follows on its name: whether they may, then how much,
   * or why not. The first row that a thing has speaks. 吃 becomes 喝 by itself.
   */
  minds: Readonly<Record<string, string>>;
  /** It cannot wait: nothing else that somebody has is looked at. */
  isUrgent?: true;
  /** What differs for a child. */
  ofChild?: Readonly<Record<string, string>>;
  /** All other food, what is drunk, and all else that people do. */
  food: string;
  drink?: string;
  doing?: string;
};
