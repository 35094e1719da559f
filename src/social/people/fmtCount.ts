const TEN_THOUSAND = 10_000;

/** A count in little room, as Chinese counts: "1.2万". */
export function fmtCount(count: number): string {
  if (count < TEN_THOUSAND) return String(count);
  const units = count / TEN_THOUSAND;
  return `${units >= 10 ? Math.round(units) : Math.round(units * 10) / 10}万`;
}
