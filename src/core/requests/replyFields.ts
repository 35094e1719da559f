/** Readers for the fields of a reply: what is missing or of another type reads as empty. */

export type Fields = Record<string, unknown>;

export const fieldsOf = (value: unknown): Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value) ? (value as Fields) : {};

export const textOf = (value: unknown): string => (typeof value === 'string' ? value : '');

export const numberOf = (value: unknown): number | null =>
  typeof value === 'number' && Number.isFinite(value) ? value : null;

export const textsOf = (value: unknown): string[] =>
  Array.isArray(value) ? value.filter((entry): entry is string => typeof entry === 'string') : [];

export const recordsOf = (value: unknown): Fields[] => (Array.isArray(value) ? value.map(fieldsOf) : []);

/** What a record does not have may come as null. */
export const withoutNulls = <Entry extends object>(entry: Entry) =>
  Object.fromEntries(Object.entries(entry).filter(([, value]) => value !== null)) as Entry;

/** No date is further away. */
const LAST_MOMENT = 8.64e15;

/** Times travel as milliseconds or as a date text; 0 when there is none. */
export function momentOf(value: unknown): number {
  const moment = typeof value === 'string' ? Date.parse(value) : numberOf(value);
  return moment && moment > 0 && moment <= LAST_MOMENT ? moment : 0;
}

/** When something that just arrived ends: the moment it names, else its lifetime from now on. */
export function endOf(moment: unknown, lifetimeMs: unknown): number | undefined {
  const lifetime = numberOf(lifetimeMs) ?? 0;
  return momentOf(moment) || (lifetime > 0 ? Date.now() + lifetime : undefined);
}
