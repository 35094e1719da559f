import { constitutionOf, type VirozaCustomer } from '@/store/customers/archive/customer';

/**
 * Whom the list shows before somebody who may be a stranger: those served since then, and whose name they know. Part of a
 * name would open the next one with the same.
 */
export function findNamed(customers: VirozaCustomer[], search: string, since: number): VirozaCustomer[] {
  const text = search.trim().toLowerCase();
  const isNamed = ({ name }: VirozaCustomer) =>
    [name.trim(), ...name.split(/\s+/)].some((known) => known !== '' && known.toLowerCase() === text);
  const isServed = ({ createdAt, lastVisitAt = 0, authAt = 0 }: VirozaCustomer) =>
    Math.max(createdAt, lastVisitAt, authAt) >= since;
  return customers.filter((customer) => isNamed(customer) || (!text && isServed(customer)));
}

/** Whose name, constitution or tags hold the text, latest visit first. */
export function findCustomers(customers: VirozaCustomer[], search: string): VirozaCustomer[] {
  const text = search.trim();
  const holdsText = (customer: VirozaCustomer) =>
    [customer.name, constitutionOf(customer), ...customer.tags].some((word) => word.includes(text));
  return customers.filter(holdsText).sort((a, b) => (b.lastVisitAt ?? 0) - (a.lastVisitAt ?? 0));
}
