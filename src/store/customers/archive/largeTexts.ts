/** Texts that change in one step. */
export type LargeTexts = {
  get: (key: string) => Promise<string | null>;
  /** The keys that begin so. */
  names: (beginning: string) => Promise<string[]>;
  set: (key: string, text: string) => void;
  remove: (key: string) => void;
};
