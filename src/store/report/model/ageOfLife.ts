import type { ReportMeta } from './reportDoc';

/** Weight bands, linked diseases, scraping and herbal pastes are those of adults. An unknown age counts as one. */
export const isChild = ({ age }: Pick<ReportMeta, 'age'>): boolean => age > 0 && age < 18;

/** Whether advice about the cycle concerns somebody, as far as gender and age tell. */
export const hasPeriods = ({ gender, age }: Pick<ReportMeta, 'gender' | 'age'>): boolean =>
  gender !== '男' && (age === 0 || (age >= 12 && age <= 55));
