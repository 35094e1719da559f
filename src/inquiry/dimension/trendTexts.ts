import { bracketed } from '@/i18n/joined';
import type { Translate } from '@/i18n/tpl';

import type { WwqTrendAnalysis } from './wwqCard';

/** To one decimal, halves upwards; a dash for what is not known. */
export const figureText = (value: number | null | undefined): string =>
  typeof value === 'number' ? String(Math.round(value * 10) / 10 || 0) : '—';

const signed = (value: number): string => (value > 0 ? '+' : '') + figureText(value);

/** By how much a period differs from the one before. */
export function changeText({ diff, pct }: WwqTrendAnalysis['delta'], t: Translate): string {
  if (diff === null) return '—';
  return typeof pct === 'number' ? bracketed(t, signed(diff), `${signed(pct)}%`) : signed(diff);
}
