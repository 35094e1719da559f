/** A record as its user found it, and as they have left it. */
export type Edits<Values> = { before: Partial<Values>; after: Partial<Values> };

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

/** Whether something was told that was not there before. Whoever only empties fields and takes entries away tells nothing. */
export function tellsMore<Values extends object>({ before, after }: Edits<Values>): boolean {
  return (Object.keys(after) as (keyof Values)[]).some((field) => {
    const [found, left]: unknown[] = [before[field], after[field]];
    if (!Array.isArray(left)) return !!left && !isSame(found, left);
    return left.some((entry) => !Array.isArray(found) || !found.some((other) => isSame(entry, other)));
  });
}

/**
 * The newest state of a record with what a user has changed of it, and nothing else: another device may have written
 * since they found it. Of a list only those entries change that came or went.
 */
export function withEdits<Values extends object>(newest: Values, { before, after }: Edits<Values>): Values {
  const fields = [...new Set([...Object.keys(before), ...Object.keys(after)])] as (keyof Values)[];
  const edited = fields
    .filter((field) => !isSame(before[field], after[field]))
    .map((field) => [field, withEditedEntries(newest[field], before[field], after[field])]);
  return { ...newest, ...Object.fromEntries(edited) };
}

function withEditedEntries(newest: unknown, before: unknown, after: unknown): unknown {
  if (![newest, before, after].every(Array.isArray) || isSame(newest, before)) return after;
  const [now, found, left] = [newest, before, after] as unknown[][];
  const isIn = (list: unknown[]) => (entry: unknown) => list.some((other) => isSame(entry, other));
  const isGone = (entry: unknown) => isIn(found)(entry) && !isIn(left)(entry);
  const isNew = (entry: unknown) => !isIn(found)(entry) && !isIn(now)(entry);
  return [...now.filter((entry) => !isGone(entry)), ...left.filter(isNew)];
}

/**
 * Saves what was changed, laid over what the service holds now. `write` sends both states: the service can then do the
 * same with whatever is written in the meantime.
 */
export async function saveEdits<Values extends object>(
  edits: Edits<Values>,
  load: () => Promise<Values>,
  write: (states: { before: Values; after: Values }) => Promise<unknown>,
): Promise<void> {
  const before = await load();
  await write({ before, after: withEdits(before, edits) });
}
