import type { InquiryReport } from './inquiryReport';

/** The main pattern, with the one that goes along with it. */
export const syndromeLine = (
  { syndromeMain, syndromeMinor }: InquiryReport,
  t: (text: string) => string,
): string => (syndromeMinor ? `${t(syndromeMain)} · ${t('兼')}${t(syndromeMinor)}` : t(syndromeMain));
