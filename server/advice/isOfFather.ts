import type { NamedMedicine } from '../medicines/medicinesNamed';
import type { Person } from '../person/person';

const WITH_HER = /[跟和与]我?(?:女朋友|女友|老婆|媳妇|妻子|太太)/;

/**
 * "我跟女朋友正打算要孩子，能吃药吗": he won't be with child, whoever's archive it is, and few medicines do harm by him. `told`
 * is what they have said.
 */
export const isOfFather = (
  { name, gender }: Person,
  { told, taken }: { told: readonly string[]; taken: readonly NamedMedicine[] },
): boolean =>
  !name &&
  (gender === '男' || told.some((one) => WITH_HER.test(one))) &&
  !taken.some(({ row }) => /男[的女]/.test(row.pregnant));
