import { isZhLang } from '@/i18n/languageGroups';

const TEN_THOUSAND = 10_000;

/** A count in little room: "1.2万" for those who count so, else "12K". */
export function fmtCount(count: number, language: string): string {
  if (count < TEN_THOUSAND) return String(count);
  if (!isZhLang(language)) return `${Math.round(count / 1000)}K`;
  const units = count / TEN_THOUSAND;
  return `${units >= 10 ? Math.round(units) : Math.round(units * 10) / 10}万`;
}
