import type { MiddlewareHandler } from 'hono';
import type { Accounts } from '../core/accounts';
import type { Sessions } from '../core/identity';
import type { Backend } from '../core/area';
import { asService } from '../core/caller';
import { wait } from '../core/pace';
import { dueCancellations, forgetCancellation } from '../safety/cancellation';
import { eraseAccount } from './eraseData';
import { dropOldExports } from './exports';
import { cancelUnpaid } from '../shop/orders';
import { dropEndedPhotos } from '../stores/visitPhotos';
import { inTransaction } from '../tables/inTransaction';

const EVERY_MS = 60_000;
/** Ten years of somebody take longer than whoever happens to ask then should wait. */
const LONGEST_WAIT_MS = 500;

type Services = Pick<Backend, 'db' | 'records' | 'uploads'> & { accounts: Accounts; sessions: Sessions };

async function closeAccounts(services: Services) {
  for (const { id: userId } of dueCancellations(services.records)) {
    await eraseAccount(services, userId);
    forgetCancellation(services.records, userId);
  }
}

/** What was promised for a certain time is done before anybody can ask for it after that time. */
export function carryOutDue(services: Services): MiddlewareHandler {
  let lookedAt = 0;
  let closing: Promise<void> | undefined;
  return async (_, next) => {
    if (Math.abs(Date.now() - lookedAt) > EVERY_MS) {
      lookedAt = Date.now();
      inTransaction(services.db, () => cancelUnpaid(services.records));
      await dropOldExports(services);
      await dropEndedPhotos(services);
      closing ??= asService(() => closeAccounts(services)).finally(() => (closing = undefined));
      await Promise.race([closing, wait(LONGEST_WAIT_MS)]);
    }
    await next();
  };
}
