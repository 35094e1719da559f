/** What a table has under a name that came from outside. Every object has a "constructor", which is in no table. */
export const entryIn = <T>(
  table: Readonly<Partial<Record<string, T>>> | undefined,
  name: string | null | undefined,
): T | undefined =>
  table && typeof name === 'string' && Object.hasOwn(table, name) ? table[name] : undefined;
