/** By the ratio of weight to height in kg/m², where a band ends. */
const [THIN, HEAVY, CORPULENT] = [18.5, 24, 28];
/** In old age a little more does good. */
const [OLD, HEAVY_WHEN_OLD] = [65, 27];

/** So thin that a doctor has to find out why. */
export const isPerilous = (bmi: number): boolean => bmi < 17;

export type WeightBand = '偏瘦' | '正常' | '超重' | '肥胖';

/** How heavy a grown-up is for their height and age. */
export function weightBand(bmi: number, age = 0): WeightBand {
  if (bmi < THIN) return '偏瘦';
  if (bmi < (age < OLD ? HEAVY : HEAVY_WHEN_OLD)) return '正常';
  return bmi < CORPULENT ? '超重' : '肥胖';
}

export const isHeavy = (bmi: number, age?: number): boolean =>
  ['超重', '肥胖'].includes(weightBand(bmi, age));
