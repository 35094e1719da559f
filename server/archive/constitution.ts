import { CONSTITUTIONS_25 } from '@/almanac/constitutions25';
import type { OwnRecords } from '../core/records';
import { latestInquiry } from './inquiries';

/** The user's type among the twenty-five, as the latest inquiry found it. */
export function currentType(own: OwnRecords) {
  const key = latestInquiry(own)?.typeKey;
  return CONSTITUTIONS_25.find((type) => type.key === key);
}

export const elementOf = (own: OwnRecords): string | undefined => currentType(own)?.element;
