/*
 * Runs closeWithdrawnGrants against a mocked service that gives each ticket its own end, then
 * looks at whose archiveHistory is still there.
 */
import { statusVirozaAuth } from '@/store/account/virozaTickets';

import { draftCustomer } from './customer';
import { customersNow, updateCustomerList } from './customerList';
import { closeWithdrawnGrants } from './withdrawnGrants';

jest.mock('@/store/account/virozaTickets');

test('what a customer takes back on the phone closes on the mirror, and nothing else does', async () => {
  const until = Date.now() + 3_600_000;
  // An end a second ago closes, one an hour ahead stays open, and 0 counts as no answer.
  const ends: Record<string, number> = { 沈知微: Date.now() - 1000, 顾晚舟: until, 林见山: 0 };
  jest.mocked(statusVirozaAuth).mockImplementation(async (ticket) => {
    if (!(ticket in ends)) throw new Error('offline');
    return { status: 'used', scope: [], expiresAt: ends[ticket] };
  });
  const granted = (name: string) => ({
    ...{ ...draftCustomer(), id: name, name, authTicket: name },
    ...{ bound: true, authExpireAt: until, archiveHistory: [] },
  });
  // The last name has no entry in ends, so the mock throws as if offline and that grant stays.
  await updateCustomerList(() => [...Object.keys(ends), '周予安'].map(granted));
  await closeWithdrawnGrants();
  const open = customersNow().filter(({ archiveHistory }) => archiveHistory);
  expect(open.map(({ name }) => name)).toEqual(['顾晚舟', '林见山', '周予安']);
});
