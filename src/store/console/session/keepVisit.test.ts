import { draftCustomer } from '@/store/customers/archive/customer';
import { customersNow, updateCustomerList } from '@/store/customers/archive/customerList';
import { completeInquiry } from '@/store/report/model/completeInquiry';

import { keepVisit, reportFromInquiry } from './customerVisit';

const visitAt = (at: number) => reportFromInquiry(completeInquiry({}), { at, ring: null });

test('a customer keeps the latest twenty visits, each once, and nobody who was removed comes back', async () => {
  const error = jest.spyOn(console, 'error');
  await updateCustomerList(() => [{ ...draftCustomer(), id: 'c1' }]);
  for (let at = 1; at <= 21; at++) await keepVisit('c1', visitAt(at));
  await keepVisit('c1', { ...visitAt(21), pattern: '改过' });
  await keepVisit('gone', visitAt(22));
  const [{ reports, lastVisitAt }, ...others] = customersNow();
  expect([reports.length, reports[0].pattern, reports.at(-1)!.id, lastVisitAt]).toEqual([
    20,
    '改过',
    '2',
    21,
  ]);
  expect(others).toEqual([]);
  // Nothing that was kept is read as damaged.
  expect(error).not.toHaveBeenCalled();
});
