import { fmtDate } from '@/almanac/calendarDays';
import { plainNumber } from '@/core/form/plainNumber';

import { personFactsOf, type VirozaCustomer } from './customer';
import { withVisitsOf } from './customerArchive';

/** Another record, filed by staff, that may be of the same person. Only staff know. */
export function perhapsSame(
  customer: VirozaCustomer,
  customers: readonly VirozaCustomer[],
): VirozaCustomer | undefined {
  // Whoever the store's cloud knows by a record that came with a grant stays there under it.
  if (customer.bound && customer.remoteId) return undefined;
  const isAlike = customer.bound ? isLikeGranted : isLikeFiled;
  return customers.find(
    (other) =>
      other.id !== customer.id &&
      !other.bound &&
      !customer.otherThan?.includes(other.id) &&
      !other.otherThan?.includes(customer.id) &&
      isAlike(customer, other),
  );
}

/** Staff had it open when the grant came, or it has the name or the day of birth. */
const isLikeGranted = (granted: VirozaCustomer, other: VirozaCustomer): boolean =>
  other.id === granted.openedBefore || other.name === granted.name || hasSameBirthday(granted, other);

/** A parent's number stands with their child, too: with another name and another birthday it is somebody else's. */
function isLikeFiled(one: VirozaCustomer, other: VirozaCustomer): boolean {
  const hasSameName = one.name.trim() === other.name.trim();
  if (hasSameName && hasSameBirthday(one, other)) return true;
  const number = numberOf(one);
  const isOtherPerson =
    !hasSameName && !!birthdayOf(one) && !!birthdayOf(other) && !hasSameBirthday(one, other);
  return number !== '' && number === numberOf(other) && !isOtherPerson;
}

/** Without blanks and the country's code. */
const numberOf = ({ phone = '' }: VirozaCustomer): string => plainNumber(phone).replace(/\D/g, '').slice(-11);

const hasSameBirthday = (one: VirozaCustomer, other: VirozaCustomer): boolean =>
  birthdayOf(one) !== '' && birthdayOf(one) === birthdayOf(other);

/** Of two records that staff filed, the one under which the person stays: the cloud knows it, or it was there first. */
const firstFiled = (one: VirozaCustomer, other: VirozaCustomer): VirozaCustomer => {
  if (!one.remoteId !== !other.remoteId) return one.remoteId ? one : other;
  return one.createdAt <= other.createdAt ? one : other;
};

export const birthdayOf = ({ birth }: VirozaCustomer): string => (birth ? fmtDate(new Date(birth)) : '');

/** Two records of one person as one; `gone` is the one that ends. */
export function joinedPair(one: VirozaCustomer, other: VirozaCustomer) {
  const kept = one.bound ? other : firstFiled(one, other);
  const gone = kept === one ? other : one;
  return { joined: joinedCustomer(gone, kept), gone };
}

/** Nobody is asked about these two again. */
export const keptApart = (
  customers: readonly VirozaCustomer[],
  one: VirozaCustomer,
  other: VirozaCustomer,
): VirozaCustomer[] =>
  customers.map((customer) =>
    customer.id === one.id ? { ...customer, otherThan: [...(customer.otherThan ?? []), other.id] } : customer,
  );

/** What the customer says of themself, or staff entered last, with all that the store had of them. */
function joinedCustomer(latest: VirozaCustomer, filed: VirozaCustomer): VirozaCustomer {
  const { id, remoteId, syncedAt, createdAt, source } = filed;
  const said = latest.bound ? saidWithGrant(latest, filed) : enteredOf(latest, filed);
  const joined = {
    ...said,
    ...{ id, remoteId, syncedAt, createdAt, source },
    gender: latest.gender || filed.gender,
    phone: latest.phone || filed.phone,
    // Either may name what the person cannot have.
    note: both(filed.note, latest.note).join('；') || undefined,
    birthPlace: said.birthPlace || filed.birthPlace,
    currentPlace: said.currentPlace || filed.currentPlace,
    height: said.height ?? filed.height,
    weight: said.weight ?? filed.weight,
    tags: [...new Set([...filed.tags, ...latest.tags])],
    otherThan: [...(filed.otherThan ?? []), ...(latest.otherThan ?? [])],
    alsoFiledAs: [...(filed.alsoFiledAs ?? []), ...(latest.alsoFiledAs ?? []), latest.id],
  };
  return withVisitsOf(joined, filed);
}

const both = (...notes: (string | undefined)[]) =>
  [...new Set(notes.map((note) => note?.trim()))].filter(Boolean);

const saidWithGrant = (granted: VirozaCustomer, filed: VirozaCustomer): VirozaCustomer =>
  granted.birth
    ? { ...granted, entered: personFactsOf(filed) }
    : { ...granted, ...personFactsOf(filed), constitution: filed.constitution };

/** A birth that is known to the hour is not lost to one without. */
function enteredOf(latest: VirozaCustomer, filed: VirozaCustomer): VirozaCustomer {
  const isHourLost = latest.birthTimeKnown === false && filed.birthTimeKnown !== false;
  if (latest.birth && !(isHourLost && hasSameBirthday(latest, filed))) return latest;
  const { birth, birthTimeKnown, calendar, lunarBirth, constitution } = filed;
  return { ...latest, birth, birthTimeKnown, calendar, lunarBirth, constitution };
}
