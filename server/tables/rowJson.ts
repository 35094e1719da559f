import type { Bind } from './bindings';
import { columnOf, columnSql, readable } from './columns';
import { RequestError } from './requestError';
import type { Table, Tables } from './tableDefinition';
import { listItems } from './textLists';

/** SQL of a row as JSON text. `id,author:people!hint(id,name)` puts the row that it refers to inside it. */
export function rowJson(select: string, tableName: string, tables: Tables, bind: Bind): string {
  const table = tables[tableName];
  const fields = listItems(`(${select})`).flatMap((item) => {
    if (item === '*') return readable(table).map((name) => [name, valueJson(table, name)]);
    const [, alias, name, hint, inner] = /^(?:(\w+):)?(\w+)(?:!(\w+))?(?:\((.*)\))?$/s.exec(item) ?? [];
    if (!name) throw new RequestError(400, '42601', `There is nothing to select by ${item}`);
    if (inner === undefined) return [[alias ?? name, valueJson(table, name)]];
    const reference = referenceTo(name, tableName, table, hint);
    const row = rowJson(inner, name, tables, bind);
    const embedded = `SELECT ${row} FROM (SELECT "${reference}" AS embedded_id) JOIN ${name} ON id = embedded_id`;
    return [[alias ?? name, `json((${embedded} WHERE ${tables[name].mayRead}))`]];
  });
  return `json_object(${fields.map(([name, value]) => `${bind(name)}, ${value}`)})`;
}

function valueJson(table: Table, name: string): string {
  const { type } = columnOf(table, name);
  const value = columnSql(table, name);
  if (type === 'boolean') return `json(CASE ${value} WHEN TRUE THEN 'true' WHEN FALSE THEN 'false' END)`;
  return type === 'list' ? `json(${value})` : value;
}

/** The column that refers to the other table; the hint names one where several do. */
function referenceTo(other: string, tableName: string, table: Table, hint?: string): string {
  const references = Object.keys(table.columns).filter(
    (name) => table.columns[name].references === other && (!hint || hint === `${tableName}_${name}_fkey`),
  );
  if (references.length === 1) return references[0];
  throw new RequestError(400, '42703', `${tableName} refers to ${other} in ${references.length} ways`);
}
