import { amountsIn } from '@/core/vitals/bloodUnits';
import { degreesIn } from '@/core/vitals/temperature';
import type { MeasureName } from '@/hearing/danger/readings';

/** By what is counted, a milligram is another part of a mmol. */
const COUNTED: Partial<Record<MeasureName, string>> = {
  ...{ 血糖: 'bloodSugar', 空腹血糖: 'bloodSugar', 餐后血糖: 'bloodSugar' },
  ...{ 总胆固醇: 'tc', 低密度脂蛋白: 'ldl', 高密度脂蛋白: 'hdl', 甘油三酯: 'tg' },
};

/** A measured value, or what is usual beside it, in the unit in which somebody has told theirs in `text`. */
export function asTold(name: MeasureName, amount: string, text: string, measured = amount): string {
  const what = COUNTED[name];
  const figures = (text.match(/\d+(?:\.\d+)?/g) ?? []).map(Number);
  // "血糖8.5，45岁" and "39度要打120吗" tell it as it is kept, however great the other figure.
  if (figures.includes(Number.parseFloat(measured))) return amount;
  if (!what) {
    // A greater figure beside it may be a pressure.
    const isSame = (figure: number) => Math.abs((figure - 32) / 1.8 - Number.parseFloat(measured)) < 0.1;
    return degreesIn(/\d ?°? ?f\b|fahrenheit/i.test(text) || figures.some(isSame) ? 'F' : 'C', amount);
  }
  const most = Math.max(...figures);
  // Nobody has so little of them by the litre.
  const isInMilligrams = /mg|\d ?g ?\/ ?l/i.test(text) || most >= 34;
  return isInMilligrams ? amountsIn('mg/dL', amount, what) : amount;
}
