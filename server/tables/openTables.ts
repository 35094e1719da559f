import type { DatabaseSync } from 'node:sqlite';
import { isKeptHere } from '../core/ownAddress';
import { openBindings } from './bindings';
import { columnOf, columnSql, quoted, storedValue } from './columns';
import { conditionSql } from './conditions';
import { createTables } from './createTables';
import { refusalOf, RequestError, tooMuch } from './requestError';
import { rowJson } from './rowJson';
import type { Column, Table, Tables } from './tableDefinition';

/** What is asked of which table, and for whom: `userId` is null when nobody is signed in. */
export type TableRequest = { table: string; query: URLSearchParams; userId: string | null };

type Body = Record<string, unknown>;

const NO_FILTERS = ['select', 'order', 'limit', 'offset', 'columns', 'on_conflict'];

/** Rows are read as JSON texts. Writing gives the numbers of the rows written, by which to read them. */
export function openTables(db: DatabaseSync, tables: Tables) {
  createTables(db, tables);
  db.function('is_kept_here', { deterministic: true }, (address) => Number(isKeptHere(address)));

  function open({ table: name, query, userId }: TableRequest) {
    if (!Object.hasOwn(tables, name)) throw new RequestError(404, '42P01', `There is no table ${name}`);
    const table = tables[name];
    const { bind, values } = openBindings(userId);
    return {
      name,
      table,
      bind,
      from: `FROM ${table.shows ? `(${table.shows}) AS ${name}` : name}`,
      json: () => `${rowJson(selectAsked(query), name, tables, bind)} AS json`,
      where(rule = 'FALSE') {
        const filters = [...query].filter(([key]) => !NO_FILTERS.includes(key));
        const boundBefore = Object.keys(values).length;
        const conditions = filters.map(([key, value]) => conditionSql(key, value, table, bind));
        const sought = Object.keys(values).length - boundBefore;
        const searches = conditions.join().match(TEXT_SEARCH)?.length ?? 0;
        if (sought > MOST_SOUGHT || searches > MOST_SEARCHES) throw tooMuch();
        return `WHERE ${[`(${rule})`, ...conditions].join(' AND ')}`;
      },
      run(sql: string) {
        try {
          const statement = db.prepare(sql);
          // Not every statement asks who is signed in.
          statement.setAllowUnknownNamedParameters(true);
          return statement.all(values);
        } catch (error) {
          throw refusalOf(error);
        }
      },
    };
  }

  function insertRow(request: TableRequest, body: Body, isMerged: boolean): number {
    const { name, table, bind, run } = open(request);
    const given = Object.keys(body).filter(
      (column) => columnOf(table, column) && table.insert?.columns.includes(column),
    );
    const row = {
      ...Object.fromEntries(given.map((column) => [column, bind(storedValue(table, column, body[column]))])),
      ...Object.fromEntries(
        arrivalsOf(table).map(([name, column]) => [name, bind(timeOf(column, body[name]))]),
      ),
      ...table.insert?.always,
    };
    const merge = isMerged ? mergeSql(table, request.query.get('on_conflict') ?? 'id', given) : '';
    const insert = `INSERT INTO ${name} (${quoted(Object.keys(row))}) VALUES (${Object.values(row)}) ${merge}`;
    const [written] = given.length ? run(`${insert} RETURNING rowid AS number`) : [];
    const isAllowed = () =>
      run(`SELECT 1 FROM ${name} WHERE rowid = ${bind(written.number)} AND (${table.insert?.may})`).length >
      0;
    if (!written || !isAllowed())
      throw new RequestError(403, '42501', `This row may not be written to ${name}`);
    const corrections = Object.entries(table.insert?.corrected ?? {}).map(
      ([column, to]) => `${column} = ${to}`,
    );
    if (corrections.length) run(`UPDATE ${name} SET ${corrections} WHERE rowid = ${bind(written.number)}`);
    return written.number as number;
  }

  return {
    read(request: TableRequest): string[] {
      const { table, bind, from, json, where, run } = open(request);
      const page = `LIMIT ${bind(rowsAsked(request.query))} OFFSET ${bind(request.query.get('offset') ?? 0)}`;
      const order = orderSql(table, request.query.get('order') ?? table.order);
      const rows = `${from} ${where(table.mayRead)} ${order} ${page}`;
      // A row takes far longer to put together than to find.
      const found = table.shows ? rows : `${from} WHERE rowid IN (SELECT rowid ${rows}) ${order}`;
      return run(`SELECT ${json()} ${found}`).map((row) => row.json as string);
    },

    readWritten(request: TableRequest, numbers: number[]): string[] {
      const { table, bind, from, json, run } = open(request);
      const written = `rowid IN (SELECT value FROM json_each(${bind(JSON.stringify(numbers))}))`;
      return run(`SELECT ${json()} ${from} WHERE (${table.mayRead}) AND ${written}`).map(
        (row) => row.json as string,
      );
    },

    count(request: TableRequest): number {
      const { table, from, where, run } = open(request);
      return run(`SELECT count(*) AS total ${from} ${where(table.mayRead)}`)[0].total as number;
    },

    /** With `isMerged`, a row whose key is taken changes the row that has it. */
    insert(request: TableRequest, rows: Body[], { isMerged }: { isMerged: boolean }): number[] {
      const numbers = rows.map((row) => insertRow(request, row, isMerged));
      tables[request.table].whenInserted?.(db, numbers);
      return numbers;
    },

    update(request: TableRequest, changes: Body): number[] {
      const { name, table, bind, where, run } = open(request);
      const fixed = Object.keys(changes).find((column) => !table.update?.columns.includes(column));
      if (fixed) throw new RequestError(403, '42501', `${fixed} of ${name} cannot be changed`);
      const sets = Object.entries(changes).map(
        ([column, value]) => `"${column}" = ${bind(storedValue(table, column, value))}`,
      );
      return run(`UPDATE ${name} SET ${sets} ${where(table.update?.may)} RETURNING rowid AS number`).map(
        ({ number }) => number as number,
      );
    },

    remove(request: TableRequest) {
      const { name, table, where, run } = open(request);
      run(`DELETE FROM ${name} ${where(table.mayDelete)}`);
    },
  };
}

/** No screen asks for half as much. */
const MOST_SOUGHT = 20;
const MOST_SEARCHES = 3;
const MOST_FIELDS = 100;
const MOST_ROWS_INSIDE = 10;
const MOST_ROWS_IN_ALL = 3000;

const TEXT_SEARCH = / (?:LIKE|GLOB) /g;

/** What is wanted of each row, once it is known how many others have to be looked up for it. */
function selectAsked(query: URLSearchParams): string {
  const select = query.get('select') ?? '*';
  const [fields, rowsInside] = [select.split(',').length, select.split('(').length - 1];
  const rows = rowsAsked(query) * (1 + rowsInside);
  if (fields > MOST_FIELDS || rowsInside > MOST_ROWS_INSIDE || rows > MOST_ROWS_IN_ALL) throw tooMuch();
  return select;
}

/** More come page by page. */
const MOST_ROWS = 1000;

function rowsAsked(query: URLSearchParams): number {
  const limit = query.get('limit') ?? String(MOST_ROWS);
  if (!/^\d+$/.test(limit)) throw new RequestError(400, '22P02', 'A limit or offset is no number');
  return Math.min(Number(limit), MOST_ROWS);
}

const arrivalsOf = ({ columns }: Table) => Object.entries(columns).filter(([, { isArrival }]) => isArrival);

/** By so much the clock of a phone may be wrong: what comes at once keeps its place among the others. */
const AT_ONCE_MS = 60_000;

function timeOf({ waitsAtMost = 0 }: Column, madeAt: unknown): number {
  const now = nextMoment();
  const waited = typeof madeAt === 'number' ? now - Math.floor(madeAt) : 0;
  return waited > AT_ONCE_MS && waited <= waitsAtMost ? now - waited : now;
}

let latest = 0;
/** No two rows have the same time, so that time alone puts them in order. */
const nextMoment = () => (latest = Math.max(Date.now(), latest + 1));

function orderSql(table: Table, order?: string): string {
  if (!order) return '';
  const terms = order.split(',').map((term) => {
    const [, name, direction = 'asc', nulls] =
      /^(\w+)(?:\.(asc|desc))?(?:\.nulls(first|last))?$/.exec(term) ?? [];
    if (!name) throw new RequestError(400, '42601', `There is no order ${term}`);
    return `${columnSql(table, name)} ${direction} ${nulls ? `NULLS ${nulls}` : ''}`;
  });
  return `ORDER BY ${terms}`;
}

function mergeSql(table: Table, key: string, given: string[]): string {
  const keys = quoted(key.split(',').filter((column) => columnOf(table, column)));
  const changed = quoted(given.filter((column) => table.update?.columns.includes(column)));
  // What the writer does not know leaves what is there.
  const sets = [...keys, ...changed].map((column) => `${column} = coalesce(excluded.${column}, ${column})`);
  return `ON CONFLICT (${keys}) DO UPDATE SET ${sets} WHERE ${table.update?.may ?? 'FALSE'}`;
}
