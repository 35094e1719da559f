export interface LegalDoc {
  title: string;
  updated: string;
  intro: string;
  sections: readonly { h: string; p: string }[];
}

/** Clauses stand one below the other, each with its own number. */
export const lines = (...clauses: string[]) => clauses.join('\n');
