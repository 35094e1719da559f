import type { DatabaseSync } from 'node:sqlite';
import type { Accounts } from './accounts';
import type { OwnSessions } from './identity';
import type { People } from './people';
import type { FileType } from './fileTypes';
import type { Journal } from './journal';
import type { OwnRecords, RecordStore } from './records';
import type { Uploads } from './uploads';

/** What the endpoints of all areas share. */
export type Backend = {
  /** For the community's tables; all else is in `records`. */
  db: DatabaseSync;
  records: RecordStore;
  accounts: Accounts;
  /** What somebody may do to somebody. */
  people: People;
  uploads: Uploads;
  journal: Journal;
  /** Where this process answers, by which it reaches itself. */
  address: string;
};

export type Call = Backend & {
  /** The signed-in user. Reading this, or `mine`, ends a call without a valid session with status 401. */
  readonly userId: string;
  /** The signed-in user's records. */
  readonly mine: OwnRecords;
  /** The session by which the user calls. Like `sessions`, it ends a call without one. */
  readonly sessionId: string;
  /** Where the user is signed in, with a way to end it there. */
  readonly sessions: OwnSessions;
  /**
   * The records of whoever asks, signed in or not: a guest is known by the installation's id. All customers
   * of a store's mirror are one guest, so nothing about a person's health belongs here.
   */
  readonly visitor: OwnRecords;
  /** For what is measured: the signed-in user's records, or for a guest some that end with the call. */
  readonly own: OwnRecords;
  /** What the caller sent in a header, by its name in small letters. */
  header: (name: string) => string | undefined;
  params: Record<string, string>;
  query: Record<string, string | undefined>;
  /** The JSON object or the form's fields that were sent; empty without one. Their values are unchecked. */
  body: Record<string, unknown>;
  /** Ends when whoever asked has gone before the answer. */
  readonly signal: AbortSignal;
  /** Scheme and host under which the caller reached us. */
  origin: string;
};

/** What an endpoint takes beyond the rule: JSON without a file, of anybody, none of its texts longer than an essay. */
export type Intake = {
  /** A form whose part "file" has to come. */
  file?: {
    part?: string;
    /** Without it every kind of file. */
    only?: readonly FileType['category'][];
    /** In place of what a file of its kind may have. */
    mostMb?: number;
  };
  /** Who may send a file: those who are signed in, or anybody at all instead of those whom we could know again. */
  from?: 'members' | 'anybody';
  /** Texts of any length, as long as the whole has no more than so many MB. */
  textMb?: number;
};

/** With what it takes, where that departs from the rule: see `taking`. */
export type Endpoint = { (call: Call): unknown; intake?: Intake };

type Method = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';

/**
 * One area of the API: its endpoints by method and path, below the path of its file. What an endpoint
 * returns is the reply's `data`; a `Response` is sent as it is. To fail, call `refuse`.
 */
export type Area = Record<`${Method} /${string}`, Endpoint>;
