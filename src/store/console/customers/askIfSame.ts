/*
 * Describes two records in one alert and hands the staff's answer to a callback. Putting it off
 * calls neither, so both records stay as they are.
 */
import { showAlert } from '@/core/dialogs/showAlert';
import type { VirozaCustomer } from '@/store/customers/archive/customer';
import { birthdayOf } from '@/store/customers/archive/sameCustomer';

/** Two records may be of one person: staff see what each says. */
export const askIfSame = (
  pair: readonly VirozaCustomer[],
  { onSame, onOther }: { onSame: () => void; onOther: () => void },
) =>
  showAlert('是同一个人吗？', [...pair.map(describe), '合并后只留一份档案，两边的报告都在。'].join('\n\n'), [
    { text: '以后再说', style: 'cancel' },
    { text: '不是', onPress: onOther },
    { text: '是，合并', onPress: onSame },
  ]);

/**
 * A missing birthday or phone drops out with its separator, while no visits still reads 0 份报告,
 * since that text is never empty.
 */
function describe(customer: VirozaCustomer): string {
  const { name, gender, phone, reports } = customer;
  const birthday = birthdayOf(customer);
  return [
    `「${name}」`,
    gender,
    birthday && `${birthday} 出生`,
    phone && `手机 ${phone}`,
    `${reports.length} 份报告`,
  ]
    .filter(Boolean)
    .join(' · ');
}
