/** Texts that change in one step. */
export type LargeTexts = {
  get: (key: string) => Promise<string | null>;
  set: (key: string, text: string) => void;
  remove: (key: string) => void;
};
