import type { ReportMeta } from './reportDoc';

/** Weight bands, linked diseases, scraping and herbal pastes are those of adults. An unknown age counts as one. */
export const isChild = ({ age }: Pick<ReportMeta, 'age'>): boolean => age > 0 && age < 18;
