import type { DatabaseSync } from 'node:sqlite';
import { quoted } from './columns';
import type { Column, Table, Tables } from './tableDefinition';

const STORED_AS = {
  text: 'TEXT',
  integer: 'INTEGER',
  real: 'REAL',
  boolean: 'INTEGER',
  list: 'TEXT',
} satisfies Record<Column['type'], string>;

/** Adds what is missing, so that the data of an earlier version stays. */
export function createTables(db: DatabaseSync, tables: Tables) {
  for (const [name, table] of Object.entries(tables).filter(([, { shows }]) => !shows)) {
    createColumns(db, name, table);
    const index = (kind: string, key: string[]) =>
      db.exec(`CREATE ${kind} IF NOT EXISTS ${[name, ...key].join('_')} ON ${name} (${quoted(key)})`);
    for (const key of table.unique ?? []) index('UNIQUE INDEX', key);
    for (const key of [...(table.indexes ?? []), ...referencesOf(table)]) index('INDEX', key);

    db.exec(`DROP TRIGGER IF EXISTS ${name}_effects`);
    if (table.effects) {
      db.exec(
        `CREATE TRIGGER ${name}_effects AFTER INSERT ON ${name} BEGIN ${table.effects.join('; ')}; END`,
      );
    }
    for (const row of table.rows ?? []) {
      const places = Object.keys(row).map(() => '?');
      const insert = `INSERT OR IGNORE INTO ${name} (${quoted(Object.keys(row))}) VALUES (${places})`;
      db.prepare(insert).run(...Object.values(row));
    }
  }
}

/** Whoever removes a row would else go through all that could refer to it. */
const referencesOf = ({ columns, unique = [], indexes = [] }: Table) =>
  Object.keys(columns)
    .filter((name) => columns[name].references && ![...unique, ...indexes].some(([first]) => first === name))
    .map((name) => [name]);

function createColumns(db: DatabaseSync, name: string, { columns }: Table) {
  const stored = Object.entries(columns).filter(([, { derived }]) => !derived);
  db.exec(`CREATE TABLE IF NOT EXISTS ${name} (${stored.map(definition)}) STRICT`);
  const existing = db.prepare('SELECT name FROM pragma_table_info(?)').all(name);
  const isMissing = ([column]: [string, Column]) => !existing.some((one) => one.name === column);
  for (const column of stored.filter(isMissing))
    db.exec(`ALTER TABLE ${name} ADD COLUMN ${definition(column)}`);
}

function definition([name, { type, references, outlives, default: value }]: [string, Column]): string {
  const start = value ? `DEFAULT (${value})` : '';
  const reference = references
    ? `REFERENCES ${references} (id) ON DELETE ${outlives ? 'SET NULL' : 'CASCADE'}`
    : '';
  return `"${name}" ${STORED_AS[type]} ${start} ${reference}`;
}
