import { isFit, unfitFor } from '@/hearing/unfit/unfitFor';
import { bmiOf } from '@/store/customers/archive/customer';
import { isPerilous, weightBand } from '@/store/report/model/weightBand';
import type { InquiryRecord } from './inquiryRecord';

const GROWN_UP = 18;

const unfitOf = ({ age, note, health = '', answers, untold }: InquiryRecord) =>
  unfitFor({ words: [note, health, ...answers.map(({ a }) => a)], age, untold });

export const isExpecting = (record: InquiryRecord) => unfitOf(record).grounds.includes('怀孕');

/** The ratio of weight to height where it can be judged: not of a child, nor of somebody who is or may be expecting. */
function bmiJudged(record: InquiryRecord): number | undefined {
  const { grounds, untold } = unfitOf(record);
  const mayExpect = grounds.includes('怀孕') || untold.includes('怀孕或哺乳');
  if ((record.age ?? GROWN_UP) < GROWN_UP || mayExpect) return undefined;
  return bmiOf(record) ?? undefined;
}

/** A sign like those of a photo. */
export function buildSign(record: InquiryRecord) {
  const bmi = bmiJudged(record);
  return bmi && weightBand(bmi, record.age) === '肥胖' ? [{ k: `体重指数 ${bmi}`, f: '形体肥胖' }] : [];
}

const WEIGHT_CARE = {
  high: '晚饭七分饱，甜饮料和油炸先停',
  low: '每餐都有鱼肉蛋或豆制品，不节食',
};

/** What somebody's weight asks for. Nobody slims who is ill, thin or just operated. */
export function weightAdvice(record: InquiryRecord): { advice: string; care: string } | undefined {
  const bmi = bmiJudged(record);
  const band = bmi ? weightBand(bmi, record.age) : '正常';
  if (!bmi || band === '正常') return undefined;
  if (isPerilous(bmi)) return { advice: `体重指数 ${bmi}，太低：请先看医生。`, care: WEIGHT_CARE.low };
  if (band === '偏瘦')
    return { advice: `体重指数 ${bmi}，偏低：先吃够三餐，不要再减重。`, care: WEIGHT_CARE.low };
  return isFit('减重', unfitOf(record).strains)
    ? { advice: `体重指数 ${bmi}，偏高：每个月减 1 到 2 公斤，不求快。`, care: WEIGHT_CARE.high }
    : undefined;
}
