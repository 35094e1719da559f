/*
 * Walks isBackupDue through invented days, one call after another, since each reminder it notes
 * decides the next answer.
 */
import { draftCustomer } from '@/store/customers/archive/customer';
import { updateCustomerList } from '@/store/customers/archive/customerList';
import type { VisitReport } from '@/store/customers/archive/visit';

import { isBackupDue } from './backup';

jest.mock('@/core/storage/secretKv', () => jest.requireActual('@/core/storage/secretKv.web'));

const DAY_MS = 86_400_000;

test('staff are reminded once a month, as soon as a visit is that old and in no backup', async () => {
  const isDueAfter = (days: number) => isBackupDue(days * DAY_MS);
  expect(await isDueAfter(40)).toBe(false);
  await updateCustomerList(() => [{ ...draftCustomer(), reports: [{ at: DAY_MS } as VisitReport] }]);
  // The visit is from day 1: day 30 is 29 days on, day 31 is 30, day 32 is one day after the noted
  // reminder, day 61 is 30 after it.
  expect([await isDueAfter(30), await isDueAfter(31), await isDueAfter(32), await isDueAfter(61)]).toEqual([
    false,
    true,
    false,
    true,
  ]);
});
