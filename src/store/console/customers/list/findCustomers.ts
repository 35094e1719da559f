import { constitutionOf, type VirozaCustomer } from '@/store/customers/archive/customer';

/** Whose name, constitution or tags hold the text, latest visit first. */
export function findCustomers(customers: VirozaCustomer[], search: string): VirozaCustomer[] {
  const text = search.trim();
  const holdsText = (customer: VirozaCustomer) =>
    [customer.name, constitutionOf(customer), ...customer.tags].some((word) => word.includes(text));
  return customers.filter(holdsText).sort((a, b) => (b.lastVisitAt ?? 0) - (a.lastVisitAt ?? 0));
}
