import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { SERVICE } from '../core/records';
import { SAMPLE_USER } from '../sampleUser';
import { inTransaction } from '../tables/inTransaction';
import type { Household, Sample } from './household';
import { settleHousehold } from './settleHousehold';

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
