import type { MiddlewareHandler } from 'hono';
import type { Accounts } from '../core/accounts';
import type { Sessions } from '../core/identity';
import type { Backend } from '../core/area';
import { dueCancellations, forgetCancellation } from '../safety/cancellation';
import { eraseAccount } from './eraseData';
import { dropOldExports } from './exports';
import { cancelUnpaid } from '../shop/orders';
import { dropEndedPhotos } from '../stores/visitPhotos';
import { inTransaction } from '../tables/inTransaction';

const EVERY_MS = 60_000;

/** What was promised for a certain time is done before anybody can ask for it after that time. */
export function carryOutDue(
  services: Pick<Backend, 'db' | 'records' | 'uploads'> & { accounts: Accounts; sessions: Sessions },
): MiddlewareHandler {
  let lookedAt = 0;
  return async (_, next) => {
    if (Math.abs(Date.now() - lookedAt) > EVERY_MS) {
      lookedAt = Date.now();
      for (const { id: userId } of dueCancellations(services.records)) {
        await eraseAccount(services, userId);
        forgetCancellation(services.records, userId);
      }
      inTransaction(services.db, () => cancelUnpaid(services.records));
      await dropOldExports(services);
      await dropEndedPhotos(services);
    }
    await next();
  };
}
