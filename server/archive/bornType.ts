import { calcBazi } from '@/almanac/baziChart';
import { parseBirthText } from '@/almanac/birthText';
import { constitution25, INNATE_KEY_BY_ELEMENT } from '@/almanac/constitutions25';
import { ELEMENTS } from '@/almanac/fiveElements';
import type { OwnRecords } from '../core/records';
import { currentType } from './constitution';
import type { Profile } from './profile';

/** The type that the birth chart of an archive's text shows; it takes the hour. */
export function innateTypeOf(birthTime: string | undefined) {
  const birth = parseBirthText(birthTime ?? '');
  return birth?.hasTime ? bornTypeOf(new Date(birth.iso), { hasHour: true }).type : undefined;
}

/** Whoever has had no inquiry yet is taken for what they were born as, as far as their birth is known. */
export function typeOrBorn(own: OwnRecords, birthTime = own.one<Profile>('profile').read()?.birth_time) {
  const birth = parseBirthText(birthTime ?? '');
  return (
    currentType(own) ?? (birth ? bornTypeOf(new Date(birth.iso), { hasHour: birth.hasTime }).type : undefined)
  );
}

/** The type that somebody was born as, with the characters of the birth chart. An unknown hour counts for nothing. */
export function bornTypeOf(moment: Date, { hasHour }: { hasHour: boolean }) {
  const { pillars, elements, dominant } = calcBazi(moment);
  const { year, month, day, hour } = pillars;
  const counts = { ...elements };
  counts[hour.stemElement] -= 1;
  counts[hour.branchElement] -= 1;
  const element = hasHour ? dominant : [...ELEMENTS].sort((a, b) => counts[b] - counts[a])[0];
  return {
    type: constitution25(INNATE_KEY_BY_ELEMENT[element])!,
    bazi: [year, month, day, ...(hasHour ? [hour] : [])].map(({ label }) => label).join(' '),
  };
}
