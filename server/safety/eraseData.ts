import type { Accounts } from '../accounts/accounts';
import type { Sessions } from '../accounts/identity';
import type { Backend } from '../core/area';
import { SERVICE } from '../core/records';
import { uploadsOf } from '../core/uploads';
import { forgetMember } from '../tables/forgetMember';
import { inTransaction } from '../tables/inTransaction';
import { dropExport } from './exports';
import { safetyOf } from './safetyRecords';

type Services = Pick<Backend, 'db' | 'records' | 'uploads'>;

/** All that somebody has told, measured, sent and written here. Their account stays, and what is noted of its safety. */
export async function eraseData({ db, records, uploads }: Services, userId: string) {
  const own = records.of(userId);
  for (const { id } of uploadsOf(own).list()) await uploads.remove(id);
  await dropExport({ records, uploads }, userId);
  inTransaction(db, () => {
    forgetMember(db, userId);
    const numbers = records.of(SERVICE).many<{ userId: string }>('chenglan-ids');
    for (const number of numbers.list()) if (number.userId === userId) numbers.remove(number.id);
    own.removeAll();
  });
}

export async function eraseAccount(
  services: Services & { accounts: Accounts; sessions: Sessions },
  userId: string,
) {
  await eraseData(services, userId);
  safetyOf(services.records, userId).removeAll();
  services.sessions.endAll({ userId });
  services.accounts.remove(userId);
}
