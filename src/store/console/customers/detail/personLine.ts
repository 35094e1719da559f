import { spokenAge } from '@/almanac/age';
import type { VirozaCustomer } from '@/store/customers/archive/customer';

/** Gender and age; null without a birth. */
export function personLine({ birth, gender }: VirozaCustomer): string | null {
  const age = spokenAge(birth, new Date());
  return age ? `${gender || '性别未提供'} · ${age.count}${age.unit}` : null;
}
