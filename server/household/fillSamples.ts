import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import type { DatabaseSync } from 'node:sqlite';
import type { Accounts } from '../accounts/accounts';
import type { Sessions } from '../accounts/identity';
import { SERVICE, type RecordStore } from '../core/records';
import type { Uploads } from '../core/uploads';
import { SAMPLE_USER } from '../sampleUser';
import { inTransaction } from '../tables/inTransaction';
import { settleHousehold } from './settleHousehold';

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

/**
 * Every file of sample/ is a `Sample`, and finds the people already there. Each fills a data folder once, so that
 * what users delete stays away.
 */
export async function fillSamples(services: Omit<Household, 'userId'>) {
  const filled = services.records.of(SERVICE).one<Record<string, true>>('filled-samples');
  const household = { ...services, userId: SAMPLE_USER.id };
  const fillOnce = async (name: string, fill: Sample) => {
    if (filled.read()?.[name]) return;
    await fill(household);
    filled.merge({ [name]: true });
  };
  await fillOnce('household', (settled) => inTransaction(services.db, () => settleHousehold(settled)));
  const names = readdirSync(join(import.meta.dirname, '../sample')).map((file) => file.replace(/\.ts$/, ''));
  for (const name of names) {
    const { default: fill } = (await import(`../sample/${name}`)) as { default: Sample };
    await fillOnce(name, fill);
  }
}

/** A moment some days before now, at a time of day such as "07:40". */
export function daysAgo(days: number, time: string): number {
  const [hours, minutes] = time.split(':').map(Number);
  const day = new Date();
  day.setDate(day.getDate() - days);
  return Math.min(day.setHours(hours, minutes, 0, 0), Date.now());
}
