import { UNJUDGED } from '@/store/customers/reckoning/birthChart';

import { finalizeCustomer, NO_FACTS, type VirozaCustomer } from './customer';

export const hasGrantEnded = ({ authExpireAt }: VirozaCustomer, now = Date.now()): boolean =>
  !!authExpireAt && authExpireAt <= now;

/** The store may read the customer's health now. */
export const isGranted = (customer: VirozaCustomer, now?: number): boolean =>
  customer.bound && !hasGrantEnded(customer, now);

/** Older records say only by this note that birth and home came with a grant, also of one that has ended long ago. */
const CAME_WITH_GRANT = /^资料来自澄岚 APP 授权/;

/** All that the mirror has read of a customer goes with the grant, up to their birth and home. A new one brings it back. */
export function withoutEndedGrant(customer: VirozaCustomer, now: number): VirozaCustomer {
  const hasRead = customer.archiveHistory ?? CAME_WITH_GRANT.test(customer.identityNote ?? '');
  if (!hasRead || !hasGrantEnded(customer, now)) return customer;
  const {
    innate,
    archiveHistory,
    vitalRealtime,
    latestReport,
    identityNote,
    entered = NO_FACTS,
    ...others
  } = customer;
  const kept = { ...others, ...entered };
  const isBirthKnown = kept.birth !== '' && kept.birthTimeKnown !== false;
  return finalizeCustomer({ ...kept, constitution: isBirthKnown ? UNJUDGED : '' });
}
