import { randomBytes } from 'node:crypto';
import { hashPassword } from '../core/passwords';
import { SAMPLE_USER } from '../sampleUser';
import type { Household } from './household';

/** A folder that was tried out at home may go on at an address for everybody: the password that everybody can read ends. */
export async function closeSampleDoor({
  accounts,
  sessions,
}: Pick<Household, 'accounts' | 'sessions'>): Promise<void> {
  const { id, email, password } = SAMPLE_USER;
  if (!accounts.byId(id) || !(await accounts.byPassword(email, password))) return;
  accounts.setPassword(id, await hashPassword(randomBytes(32).toString('base64')));
  sessions.endAll({ userId: id });
}
