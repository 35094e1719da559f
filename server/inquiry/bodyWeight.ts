import { unfitFor } from '@/hearing/unfit/unfitFor';
import { bmiOf } from '@/store/customers/archive/customer';
import type { InquiryRecord } from './inquiryRecord';

const [UNDERWEIGHT, OVERWEIGHT, CORPULENT] = [18.5, 24, 28];
const GROWN_UP = 18;
/** In old age a little more does good. */
const [OLD, OVERWEIGHT_WHEN_OLD] = [65, 27];

/** The ratio of weight to height where it can be judged: not of a child, nor of somebody who is expecting. */
export function bmiJudged({
  age = GROWN_UP,
  note,
  health = '',
  answers,
  height,
  weight,
}: InquiryRecord): number | undefined {
  const words = [note, health, ...answers.map(({ a }) => a)];
  if (age < GROWN_UP || unfitFor({ words }).grounds.includes('怀孕')) return undefined;
  return bmiOf({ height, weight }) ?? undefined;
}

/** A sign like those of a photo. */
export function buildSign(record: InquiryRecord) {
  const bmi = bmiJudged(record);
  return bmi && bmi >= CORPULENT ? [{ k: `体重指数 ${bmi}`, f: '形体肥胖' }] : [];
}

export const WEIGHT_CARE = {
  high: '晚饭七分饱，甜饮料和油炸先停',
  low: '每餐都有鱼肉蛋或豆制品，不节食',
};

/** What somebody's weight asks for. */
export function weightAdvice(record: InquiryRecord): { advice: string; care: string } | undefined {
  const bmi = bmiJudged(record);
  const most = (record.age ?? GROWN_UP) < OLD ? OVERWEIGHT : OVERWEIGHT_WHEN_OLD;
  if (!bmi || (bmi >= UNDERWEIGHT && bmi < most)) return undefined;
  return bmi < UNDERWEIGHT
    ? { advice: `体重指数 ${bmi}，偏低：先吃够三餐，不要再减重。`, care: WEIGHT_CARE.low }
    : { advice: `体重指数 ${bmi}，偏高：每个月减 1 到 2 公斤，不求快。`, care: WEIGHT_CARE.high };
}
