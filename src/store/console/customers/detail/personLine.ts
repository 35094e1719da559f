import { ageOf, type VirozaCustomer } from '@/store/customers/archive/customer';

/** Gender and age; null without a birth. */
export function personLine({ birth, gender }: VirozaCustomer): string | null {
  return birth ? `${gender || '性别未提供'} · ${ageOf(birth)}岁` : null;
}
