import { ageAt, monthsAt } from '@/almanac/age';
import { unfitFor, type Unfit } from '@/hearing/unfit/unfitFor';
import { MATTERS, type Matter } from '@/hearing/unfit/untold';
import { bmiOf, type VirozaCustomer } from '@/store/customers/archive/customer';
import { knownOf } from '@/store/customers/archive/toldHealth';
import type { StoreInquiryReport } from '@/store/customers/archive/visit';
import { isChild, mayExpect } from './ageOfLife';

/** The store asks what a doctor treats, not with what: many medicines for these do not go with pomelo. */
const CLASHES_WITH_POMELO = /血压高|有心脏病/;

/** What a customer cannot eat or should not do, as far as the store has heard. */
export function unfitOf(
  customer: VirozaCustomer,
  inquiry: StoreInquiryReport | null | undefined,
  now: Date,
): Unfit {
  const told = [customer.note ?? '', ...knownOf(customer, now), inquiry?.chief ?? '', inquiry?.health ?? ''];
  const taken = told.some((said) => CLASHES_WITH_POMELO.test(said)) ? ['降脂药'] : [];
  return unfitFor({
    words: [...told, ...taken],
    age: ageAt(customer.birth, now),
    months: monthsAt(customer.birth, now),
    bmi: weighed(customer, now) ?? undefined,
    untold: untoldBy(customer, inquiry, now),
  });
}

/** Of a child the ratio of weight to height tells something else. */
export const weighed = (customer: VirozaCustomer, now: Date): number | null =>
  isChild({ age: ageAt(customer.birth, now) }) ? null : bmiOf(customer);

/** Without an inquiry nobody was asked anything. */
function untoldBy(
  { gender, birth }: VirozaCustomer,
  inquiry: StoreInquiryReport | null | undefined,
  now: Date,
): Matter[] {
  const isAsked = mayExpect({ gender, age: ageAt(birth, now) });
  return (inquiry?.untold ?? MATTERS).filter((matter) => isAsked || matter !== '怀孕或哺乳');
}
