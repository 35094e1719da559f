import type { Accounts } from '../accounts/accounts';
import type { Journal } from './journal';
import type { OwnRecords, RecordStore } from './records';
import type { Uploads } from './uploads';

/** What the endpoints of all areas share. */
export type Backend = {
  records: RecordStore;
  accounts: Accounts;
  uploads: Uploads;
  journal: Journal;
};

export type Call = Backend & {
  /** The signed-in user. Reading this, or `mine`, ends a call without a valid session with status 401. */
  readonly userId: string;
  /** The signed-in user's records. */
  readonly mine: OwnRecords;
  /** The records of whoever asks, signed in or not: a guest is known by the installation's id. */
  readonly visitor: OwnRecords;
  /** What the caller sent in a header, by its name in small letters. */
  header: (name: string) => string | undefined;
  params: Record<string, string>;
  query: Record<string, string | undefined>;
  /** The JSON object or the form that was sent; empty without one. Its values are unchecked. */
  body: Record<string, unknown>;
  /** Scheme and host under which the caller reached us. */
  origin: string;
};

type Method = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';

/**
 * One area of the API: its endpoints by method and path, below the path of its file. What an endpoint
 * returns is the reply's `data`; a `Response` is sent as it is. To fail, call `refuse`.
 */
export type Area = Record<`${Method} /${string}`, (call: Call) => unknown>;
