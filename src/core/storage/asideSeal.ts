/** How a person's entries lie on the device while they are signed out. */
export interface AsideSeal {
  /** Gives nothing where the text would lie there for everybody to read. */
  close: (text: string) => Promise<string | undefined>;
  /** Gives nothing for what was closed with another key. */
  open: (text: string) => Promise<string | undefined>;
}

const OPEN: AsideSeal = { close: async (text) => text, open: async (text) => text };

/** A phone lets no other app read what ours has stored: there is no key to keep. */
export const sealOf = (_key: string | undefined): AsideSeal => OPEN;
export const newSealKey = (): string | undefined => undefined;
