import type { SQLInputValue } from 'node:sqlite';
import { isKeptHere } from '../core/ownAddress';
import { RequestError } from './requestError';
import type { Column, Table } from './tableDefinition';

/** The names in a request reach SQL only as those found here. */
export function columnOf(table: Table, name: string): Column {
  if (readable(table).includes(name)) return table.columns[name];
  throw new RequestError(400, '42703', `There is no column ${name}`);
}

/** The columns that requests know. */
export const readable = ({ columns }: Table) => Object.keys(columns).filter((name) => !columns[name].isInner);

/** What to read for a column. */
export function columnSql(table: Table, name: string): string {
  const { type, derived, overruledBy, isOfFiles } = columnOf(table, name);
  if (derived) return `CAST((${derived}) AS ${type})`;
  if (overruledBy) return `coalesce((${overruledBy}), "${name}")`;
  if (isOfFiles) return keptHereSql(`"${name}"`, type);
  return `"${name}"`;
}

/** Older rows have addresses that would not be taken any more: those stay here. */
const keptHereSql = (value: string, type: Column['type']) =>
  type === 'list'
    ? `(SELECT json_group_array(value) FROM json_each(${value}) WHERE is_kept_here(value))`
    : `CASE WHEN is_kept_here(${value}) THEN ${value} END`;

const YES_OR_NO = new Map([
  ['true', 1],
  ['false', 0],
]);

/** What a filter's text stands for in a column. */
export const soughtValue = (table: Table, name: string, text: string): SQLInputValue =>
  columnOf(table, name).type === 'boolean' ? (YES_OR_NO.get(text) ?? text) : text;

export function storedValue(table: Table, name: string, value: unknown): SQLInputValue {
  const { type, longest = 300, isOfFiles } = columnOf(table, name);
  const within = (text: string) => {
    if (text.length <= longest) return text;
    throw new RequestError(400, '22001', `${name} has more than ${longest} characters`);
  };
  if (value === null) return null;
  if (isOfFiles && ![value].flat().every(isKeptHere)) {
    throw new RequestError(403, '42501', `${name} takes files that were uploaded here`);
  }
  if (type === 'text' && typeof value === 'string') return within(value);
  if ((type === 'integer' || type === 'real') && typeof value === 'number') return value;
  if (type === 'boolean' && typeof value === 'boolean') return Number(value);
  if (type === 'list' && Array.isArray(value)) return within(JSON.stringify(value));
  throw new RequestError(400, '22P02', `${name} does not take a ${typeof value}`);
}

export const quoted = (names: string[]) => names.map((name) => `"${name}"`);
