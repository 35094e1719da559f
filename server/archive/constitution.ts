import { calcBazi } from '@/almanac/baziChart';
import { parseBirthText } from '@/almanac/birthText';
import { CONSTITUTIONS_25 } from '@/almanac/constitutions25';
import { digitalAvatarKey } from '@/persona/avatarNames';
import type { Call } from '../core/area';
import type { OwnRecords } from '../core/records';
import { latestFinding } from './inquiries';
import type { Profile } from './profile';

/** The user's type among the twenty-five, as it was found last. */
export function currentType(own: OwnRecords) {
  const key = latestFinding(own)?.typeKey;
  return CONSTITUTIONS_25.find((type) => type.key === key);
}

/** The type that a request names by its code or key, which is no secret, or else the caller's own. */
export function typeAsked({ query: { code, key }, own }: Pick<Call, 'query' | 'own'>) {
  const named = digitalAvatarKey(code || key || '');
  return named
    ? CONSTITUTIONS_25.find(({ fullName }) => digitalAvatarKey(fullName.slice(0, 2)) === named)
    : currentType(own);
}

export const elementOf = (own: OwnRecords) => currentType(own)?.element;

/**
 * The constitution that somebody was born with, as the community, the shop, the family and the archive name it alike.
 * Without an hour of birth it is that of the latest inquiry.
 */
export function constitutionLabel(
  own: OwnRecords,
  birthTime = own.one<Profile>('profile').read()?.birth_time,
): string | undefined {
  const birth = parseBirthText(birthTime ?? '');
  const element = birth?.hasTime ? calcBazi(new Date(birth.iso)).dominant : elementOf(own);
  return element && `${element}形之人`;
}
