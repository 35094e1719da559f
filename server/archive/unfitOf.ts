import { parseBirthText } from '@/almanac/birthText';
import { unfitFor, type Unfit } from '@/core/unfit/unfitFor';
import { ageOf } from '@/store/customers/archive/customer';
import type { OwnRecords } from '../core/records';
import { healthTold } from './healthTold';
import type { Profile } from './profile';

/** What somebody cannot eat or do by their archive, and by what they have just said. */
export function unfitOf(own: OwnRecords, said: readonly string[], now: Date): Unfit {
  const birth = parseBirthText(own.one<Profile>('profile').read()?.birth_time ?? '');
  return unfitFor({
    words: [...said, healthTold(own, now)],
    age: birth ? ageOf(birth.iso, now) : undefined,
  });
}
