import type { DatabaseSync, SQLInputValue } from 'node:sqlite';

export type Column = {
  type: 'text' | 'integer' | 'real' | 'boolean' | 'list';
  /** The table that has a row of this id. The row goes when that row goes, unless it `outlives` it. */
  references?: string;
  outlives?: true;
  default?: string;
  /** What a text, or a list as JSON, may have at most in characters; 300 unless told. */
  longest?: number;
  /** Addresses of files that are kept here: one elsewhere would learn who reads. */
  isOfFiles?: true;
  /** When a row came, by our own clock: what its writer says of it is passed over. */
  isArrival?: true;
  /** What waited for a network so many milliseconds at most has the time at which it was made instead. */
  waitsAtMost?: number;
  /** Worked out at each reading instead of stored. */
  derived?: string;
  /** Read instead of the stored value, unless NULL. */
  overruledBy?: string;
  /** For our own rules: no request can read it or ask by it. */
  isInner?: true;
};

/**
 * A table as the app reads and writes it. All expressions are SQL of our own, never of a request. In them
 * the row's columns go by their names, and `:me` is the signed-in user's id or NULL.
 */
export type Table = {
  columns: Record<string, Column>;
  /** The query that its rows come from, where it only shows those of others. */
  shows?: string;
  unique?: string[][];
  indexes?: string[][];
  /** The order of readings that ask for none. */
  order?: string;
  mayRead: string;
  /** What else the body brings is passed over: the app also sends columns that the service keeps. */
  insert?: {
    columns: string[];
    may: string;
    always?: Record<string, string>;
    /** What a column becomes once the row is there, whatever its writer wanted. */
    corrected?: Record<string, string>;
  };
  update?: { columns: string[]; may: string };
  mayDelete?: string;
  /** Statements that follow each insert, whoever makes it; `new` is the new row. */
  effects?: string[];
  /** Follows what a request has inserted; `numbers` are the rows'. */
  whenInserted?: (db: DatabaseSync, numbers: readonly number[]) => void;
  /** Rows that the table has from the start. */
  rows?: Record<string, SQLInputValue>[];
};

export type Tables = Record<string, Table>;
