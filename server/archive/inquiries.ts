import type { NineType } from '@/almanac/nineTypes';
import type { OwnRecords } from '../core/records';
import { healthChecksOf } from './healthChecks';
import type { reportOf } from './inquiryReport';

/** One finished inquiry of the phone app. */
export type Inquiry = {
  constitution: NineType;
  /** Its type among the twenty-five. */
  typeKey: string;
  report: ReturnType<typeof reportOf>;
  /** What was answered that rules something out: "对海鲜过敏；有糖尿病". */
  told?: string;
};

export const inquiriesOf = (own: OwnRecords) => own.many<Inquiry>('inquiries');

export const latestInquiry = (own: OwnRecords) => inquiriesOf(own).list({ limit: 1 }).at(0);

/** What was found last: by an inquiry, or at a store's mirror whose report its owner has kept as their own. */
export function latestFinding(own: OwnRecords): Pick<Inquiry, 'constitution' | 'typeKey'> | undefined {
  const inquiry = latestInquiry(own);
  const report = healthChecksOf(own)
    .list()
    .find(({ constitution, isOfOther }) => constitution && isOfOther === false);
  if (!report?.constitution || (inquiry && inquiry.created_at > report.created_at)) return inquiry;
  return { constitution: report.constitution, typeKey: report.typeKey ?? '' };
}

export const judgedConstitution = (own: OwnRecords): NineType | undefined => latestFinding(own)?.constitution;
