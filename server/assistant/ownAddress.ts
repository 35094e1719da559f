/** Stands for our scheme and host in what is kept: each device reaches us under another address. */
export const HERE = 'https://here.invalid';

/** Puts the address in place under which the caller reached us. */
export const reachable = <T>(kept: T, origin: string): T =>
  JSON.parse(JSON.stringify(kept).replaceAll(HERE, origin));
