import type { NineType } from '@/almanac/nineTypes';
import type { OwnRecords } from '../core/records';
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

/** The constitution that the latest inquiry found. */
export const judgedConstitution = (own: OwnRecords): NineType | undefined => latestInquiry(own)?.constitution;
