import { unfitFor, type Unfit } from '@/hearing/unfit/unfitFor';
import { ageOf, type VirozaCustomer } from '@/store/customers/archive/customer';
import type { StoreInquiryReport } from '@/store/customers/archive/visit';

/** In whole years. */
export const knownAge = ({ birth }: Pick<VirozaCustomer, 'birth'>, now: Date): number | undefined =>
  birth && !Number.isNaN(Date.parse(birth)) ? ageOf(birth, now) : undefined;

/** What a customer cannot eat or should not do, as far as the store has heard. */
export const unfitOf = (
  customer: VirozaCustomer,
  inquiry: StoreInquiryReport | null | undefined,
  now: Date,
): Unfit =>
  unfitFor({
    words: [customer.note ?? '', ...customer.tags, inquiry?.chief ?? '', inquiry?.health ?? ''],
    age: knownAge(customer, now) || undefined,
  });
