import { currentSession } from '@/store/account/storeLogin';
import { statusVirozaAuth } from '@/store/account/virozaTickets';

import type { VirozaCustomer } from './customer';
import { customersNow, updateCustomerList } from './customerList';
import { isGranted } from './endedGrant';

/** Customers take a grant back on their phone: what it has opened closes here too. */
export async function closeWithdrawnGrants(): Promise<void> {
  const granted = customersNow().filter((customer) => customer.authTicket && isGranted(customer));
  for (const { authTicket } of granted) {
    const end = await endOf(authTicket!);
    if (!end || end > Date.now()) continue;
    const close = (customer: VirozaCustomer) =>
      customer.authTicket === authTicket ? { ...customer, authExpireAt: end } : customer;
    await updateCustomerList((latest) => latest.map(close));
  }
}

/** Nothing while the service does not say: then the grant ends when it was to end. */
const endOf = (ticket: string): Promise<number | undefined> =>
  currentSession()
    .then((session) => statusVirozaAuth(ticket, session))
    .then(
      ({ expiresAt }) => expiresAt,
      () => undefined,
    );
