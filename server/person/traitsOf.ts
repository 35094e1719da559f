import { buildOf } from '../archive/bodyRecords';
import type { OwnRecords } from '../core/records';
import { personOf, unfitOf } from './person';

const SMALL = 6;

/** By whose limits somebody's readings are judged: what they have, expect and take, their age and sex. */
export function traitsOf(own: OwnRecords, person = personOf(own)): readonly string[] {
  const { gender } = buildOf(own);
  return [
    ...unfitOf(person).grounds,
    ...(person.age !== undefined && person.age < SMALL ? ['不到六岁'] : []),
    ...(gender ? [gender] : []),
  ];
}
