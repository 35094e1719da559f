import { plainNumber } from '@/core/form/plainNumber';
import { zh } from '@/i18n/zh';

const BOUNDS = {
  height: { low: 80, high: 250, refusal: zh('身高填写不正确（80-250cm）') },
  weight: { low: 20, high: 300, refusal: zh('体重填写不正确（20-300kg）') },
};

/** Why nobody has this height or weight, written with or without its unit; nothing where somebody can, or none is told. */
export function wrongMeasure(measure: keyof typeof BOUNDS, text: string): string | undefined {
  const { low, high, refusal } = BOUNDS[measure];
  const value = plainNumber(text)
    .replace(/(cm|厘米|kg|公斤|千克)\s*$/i, '')
    .trim();
  return !value || (Number(value) >= low && Number(value) <= high) ? undefined : refusal;
}
