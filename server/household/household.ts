import type { DatabaseSync } from 'node:sqlite';
import type { Accounts } from '../core/accounts';
import type { Sessions } from '../core/identity';
import type { RecordStore } from '../core/records';
import type { Uploads } from '../core/uploads';

export type Household = {
  userId: string;
  records: RecordStore;
  uploads: Uploads;
  accounts: Accounts;
  sessions: Sessions;
  db: DatabaseSync;
};

/** Puts the records of one area in place. */
export type Sample = (household: Household) => void | Promise<void>;

/** A moment some days before now, at a time of day such as "07:40". */
export function daysAgo(days: number, time: string): number {
  const [hours, minutes] = time.split(':').map(Number);
  const day = new Date();
  day.setDate(day.getDate() - days);
  return Math.min(day.setHours(hours, minutes, 0, 0), Date.now());
}
