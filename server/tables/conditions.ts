import type { SQLInputValue } from 'node:sqlite';
import type { Bind } from './bindings';
import { columnSql, soughtValue } from './columns';
import { RequestError } from './requestError';
import type { Table } from './tableDefinition';
import { listItems, unquoted } from './textLists';

type Operator = (column: string, operand: string, bind: Bind) => string;

const compare =
  (sign: string): Operator =>
  (column, operand, bind) =>
    `${column} ${sign} ${bind(operand)}`;

const valuesOf = (list: string, bind: Bind) =>
  `SELECT value FROM json_each(${bind(JSON.stringify(listItems(list).map(unquoted)))})`;

/** The search in the column's text comes first: it passes over most rows without taking their lists apart. */
const contains: Operator = (column, list, bind) =>
  [
    ...listItems(list).map((item) => `instr(${column}, ${bind(JSON.stringify(unquoted(item)))})`),
    `NOT EXISTS (${valuesOf(list, bind)} EXCEPT SELECT value FROM json_each(${column}))`,
  ].join(' AND ');

const OPERATORS = new Map<string, Operator>([
  ['eq', compare('=')],
  ['neq', compare('<>')],
  ['gt', compare('>')],
  ['gte', compare('>=')],
  ['lt', compare('<')],
  ['lte', compare('<=')],
  ['is', (column, operand, bind) => `${column} IS ${bind(operand === 'null' ? null : operand)}`],
  ['in', (column, list, bind) => `${column} IN (${valuesOf(list, bind)})`],
  ['cs', contains],
  ['ilike', compare('LIKE')],
  // Unlike LIKE, GLOB tells upper from lower case.
  ['like', (column, pattern, bind) => `${column} GLOB ${bind(globOf(pattern))}`],
]);

const globOf = (pattern: string) =>
  pattern.replace(/[*?[]/g, '[$&]').replaceAll('%', '*').replaceAll('_', '?');

/** Far more than anybody asks for. */
const MOST_BRACKETS = 100;

/** SQL of one `name=value` of an address: a filter of a column, or a group of filters. */
export function conditionSql(name: string, value: string, table: Table, bind: Bind): string {
  const [, isNotGroup, word] = /^(not\.)?(and|or)$/.exec(name) ?? [];
  if (word) {
    const isGroup = /^\(.+\)$/s.test(value) && value.split('(').length <= MOST_BRACKETS;
    if (!isGroup) throw new RequestError(400, '42601', 'This is no group of filters');
    const members = listItems(value).map((member) => memberSql(member, table, bind));
    return `${isNotGroup ? 'NOT ' : ''}(${members.join(` ${word} `)})`;
  }
  const [, isNot, operator, operand] = /^(not\.)?(\w+)\.(.*)$/s.exec(value) ?? [];
  const toSql = OPERATORS.get(operator);
  if (!toSql) throw new RequestError(400, '42601', `There is no filter ${value}`);
  const bindSought = (value: SQLInputValue) =>
    bind(typeof value === 'string' ? soughtValue(table, name, value) : value);
  return `${isNot ? 'NOT ' : ''}(${toSql(columnSql(table, name), operand, bindSought)})`;
}

/** Inside a group, brackets or a point stand where the address has its equals sign. */
function memberSql(member: string, table: Table, bind: Bind): string {
  const [, group, members] = /^((?:not\.)?(?:and|or))(\(.*\))$/s.exec(member) ?? [];
  if (group) return conditionSql(group, members, table, bind);
  const [, name, operator, operand] = /^(\w+)\.((?:not\.)?\w+)\.(.*)$/s.exec(member) ?? [];
  if (!name) throw new RequestError(400, '42601', `There is no filter ${member}`);
  return conditionSql(name, `${operator}.${unquoted(operand)}`, table, bind);
}
