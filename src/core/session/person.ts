/** Whoever uses the app, from their login to their leaving; a guest has no id. */
export interface Person {
  id: string | null;
  /** Aborts when another one takes their place: what was asked in their name is then nobody's any more. */
  left: AbortSignal;
}

type Present = Person & { leaving: AbortController; tokens: Set<string> };

function arrive(id: string | null): Present {
  const leaving = new AbortController();
  return { id, leaving, left: leaving.signal, tokens: new Set() };
}

let present = arrive(null);

export const currentPerson = (): Person => present;

/** Says who is there. Everything that still runs for somebody else ends with this. */
export function noteCurrentPerson(id: string | null) {
  if (id === present.id) return;
  const last = present;
  present = arrive(id);
  last.leaving.abort(new PersonLeftError());
}

/** A token of theirs: a refusal of it can be answered with a new one. */
export const noteToken = (token: string) => void present.tokens.add(token);

/** The person to whom this token was given, while they are there. */
export const personOf = (token: string | undefined): Person | undefined =>
  token && present.tokens.has(token) ? present : undefined;

/** Whoever asked has signed out. Nobody is there to be told. */
export class PersonLeftError extends Error {
  override name = 'AbortError';

  constructor() {
    super('The person who asked has left.');
  }
}
