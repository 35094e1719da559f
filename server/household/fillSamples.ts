import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import type { DatabaseSync } from 'node:sqlite';
import type { Accounts } from '../accounts/accounts';
import { SERVICE, type RecordStore } from '../core/records';
import { SAMPLE_USER } from '../sampleUser';

export type Household = { userId: string; records: RecordStore; accounts: Accounts; db: DatabaseSync };

/** Puts the records of one area in place. */
export type Sample = (household: Household) => void | Promise<void>;

/** Every file of sample/ is a `Sample`. Each fills a data folder once, so that what users delete stays away. */
export async function fillSamples(services: Omit<Household, 'userId'>) {
  const filled = services.records.of(SERVICE).one<Record<string, true>>('filled-samples');
  const names = readdirSync(join(import.meta.dirname, '../sample')).map((file) => file.replace(/\.ts$/, ''));
  for (const name of names.filter((sample) => !filled.read()?.[sample])) {
    const { default: fill } = (await import(`../sample/${name}`)) as { default: Sample };
    await fill({ ...services, userId: SAMPLE_USER.id });
    filled.merge({ [name]: true });
  }
}

/** A moment some days before now, at a time of day such as "07:40". */
export function daysAgo(days: number, time: string): number {
  const [hours, minutes] = time.split(':').map(Number);
  const day = new Date();
  day.setDate(day.getDate() - days);
  return Math.min(day.setHours(hours, minutes, 0, 0), Date.now());
}
