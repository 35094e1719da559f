import type { WwqTrendAnalysis } from './wwqCard';

/** To one decimal, halves upwards; a dash for what is not known. */
export const figureText = (value: number | null | undefined): string =>
  typeof value === 'number' ? String(Math.round(value * 10) / 10 || 0) : '—';

const signed = (value: number): string => (value > 0 ? '+' : '') + figureText(value);

/** By how much a period differs from the one before. */
export function changeText({ diff, pct }: WwqTrendAnalysis['delta']): string {
  if (diff === null) return '—';
  return signed(diff) + (typeof pct === 'number' ? `（${signed(pct)}%）` : '');
}
