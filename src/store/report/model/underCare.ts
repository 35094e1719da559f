import { unfitFor } from '@/hearing/unfit/unfitFor';
import type { VirozaCustomer } from '@/store/customers/archive/customer';
import { knownOf } from '@/store/customers/archive/toldHealth';
import type { StoreInquiryReport } from '@/store/customers/archive/visit';

/** What decides what somebody eats and does, but is no doctor's matter: how they eat, their age, a mere complaint. */
const NO_ILLNESS = new RegExp(
  [
    '^忌|过敏$|素$|饮食$|洁食$|不耐$|质$',
    '是孩子|不到半岁|不到一岁|上了年纪|太瘦|肥胖',
    '便秘|腹泻|睡不好或心慌|头晕|长痘|经期|更年期|备孕',
  ].join('|'),
);

/** The illnesses, medicines and expectations that a customer has told the store of: in these their doctor leads. */
export function underCare(customer: VirozaCustomer, inquiry: StoreInquiryReport | null, now: Date): string[] {
  const words = [customer.note ?? '', ...knownOf(customer, now), inquiry?.health ?? ''];
  const { grounds, unknown } = unfitFor({ words });
  return [...grounds.filter((ground) => !NO_ILLNESS.test(ground)), ...unknown];
}
