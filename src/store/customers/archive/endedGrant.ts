import { UNJUDGED } from '@/store/customers/reckoning/birthChart';

import { finalizeCustomer, type VirozaCustomer } from './customer';

export const hasGrantEnded = ({ authExpireAt }: VirozaCustomer, now = Date.now()): boolean =>
  !!authExpireAt && authExpireAt <= now;

/** The store may read the customer's health now. */
export const isGranted = (customer: VirozaCustomer, now?: number): boolean =>
  customer.bound && !hasGrantEnded(customer, now);

/** What the mirror has read of a customer's health goes with the grant. A new one brings it back. */
export function withoutEndedGrant(customer: VirozaCustomer, now: number): VirozaCustomer {
  if (!customer.archiveHistory || !hasGrantEnded(customer, now)) return customer;
  const { innate, archiveHistory, vitalRealtime, latestReport, ...kept } = customer;
  const isBirthKnown = kept.birth !== '' && kept.birthTimeKnown !== false;
  return finalizeCustomer({ ...kept, constitution: isBirthKnown ? UNJUDGED : '' });
}
