import { ageAt } from '@/almanac/age';
import { unfitFor, type Unfit } from '@/hearing/unfit/unfitFor';
import type { VirozaCustomer } from '@/store/customers/archive/customer';
import type { StoreInquiryReport } from '@/store/customers/archive/visit';

/** What a customer cannot eat or should not do, as far as the store has heard. */
export const unfitOf = (
  customer: VirozaCustomer,
  inquiry: StoreInquiryReport | null | undefined,
  now: Date,
): Unfit =>
  unfitFor({
    words: [customer.note ?? '', ...customer.tags, inquiry?.chief ?? '', inquiry?.health ?? ''],
    age: ageAt(customer.birth, now),
  });
