import { fmtDate } from '@/almanac/calendarDays';

import { personFactsOf, type VirozaCustomer } from './customer';
import { withVisitsOf } from './customerArchive';

/**
 * Another record that may be of the same person as one that came with a grant: staff had it open then, or it has the name
 * or the day of birth. Only staff know.
 */
export function perhapsSame(
  granted: VirozaCustomer,
  customers: readonly VirozaCustomer[],
): VirozaCustomer | undefined {
  // Whoever the store's cloud knows by this record stays there under it.
  if (!granted.bound || granted.remoteId) return undefined;
  return customers.find(
    (other) =>
      other.id !== granted.id &&
      !other.bound &&
      !granted.otherThan?.includes(other.id) &&
      (other.id === granted.openedBefore ||
        other.name === granted.name ||
        (birthdayOf(other) !== '' && birthdayOf(other) === birthdayOf(granted))),
  );
}

export const birthdayOf = ({ birth }: VirozaCustomer): string => (birth ? fmtDate(new Date(birth)) : '');

/** One record of two: what the customer says of themself, with all that the store had of them. */
export function joinedCustomer(granted: VirozaCustomer, filed: VirozaCustomer): VirozaCustomer {
  const { id, remoteId, syncedAt, createdAt, source } = filed;
  const said = granted.birth
    ? { ...granted, entered: personFactsOf(filed) }
    : { ...granted, ...personFactsOf(filed), constitution: filed.constitution };
  const joined = {
    ...said,
    ...{ id, remoteId, syncedAt, createdAt, source },
    gender: granted.gender || filed.gender,
    phone: granted.phone || filed.phone,
    note: granted.note || filed.note,
    birthPlace: said.birthPlace || filed.birthPlace,
    currentPlace: said.currentPlace || filed.currentPlace,
    height: said.height ?? filed.height,
    weight: said.weight ?? filed.weight,
    tags: [...new Set([...filed.tags, ...granted.tags])],
    alsoFiledAs: [...(filed.alsoFiledAs ?? []), granted.id],
  };
  return withVisitsOf(joined, filed);
}
