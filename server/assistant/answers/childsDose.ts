import { tooYoungFor } from '../../advice/notForThem';
import type { Medicine } from '../../medicines/medicine';
import { medicinesNamed } from '../../medicines/medicinesNamed';
import { monthsOf } from '../../person/ageTold';
import { unfitOf } from '../../person/person';
import type { Answerer, Question } from './answer';

/** In kilograms. */
export const GROWN = 35;

export function weightOf(text: string): number {
  const [, number = Infinity, unit] = /(\d{1,2}(?:\.\d)?)\s*(公斤|千克|kg|斤)/i.exec(text) ?? [];
  return Number(number) / (unit === '斤' ? 2 : 1);
}

/** Whoever has told once how heavy a child is need not say it again. */
const weightTold = ({ text, earlier }: Question): number | undefined =>
  [text, ...earlier.map((one) => one.text)].map(weightOf).find((weight) => weight < GROWN);

const inMillilitres = (milligrams: number, ofEach: number): string =>
  (milligrams / ofEach).toFixed(1).replace(/\.0$/, '');

/** "11公斤一次55到110毫克", and how much that is of each bottle. */
export function doseFor(question: Question, { measure }: Medicine): string {
  const weight = weightTold(question);
  if (!weight || !measure) return '';
  const { ofKilogram, syrup, drops } = measure;
  const [least, most] = ofKilogram.map((milligrams) => Math.round(milligrams * weight));
  const of = (ofEach: number) => `${inMillilitres(least, ofEach)}到${inMillilitres(most, ofEach)}毫升`;
  return `${weight}公斤一次${least}到${most}毫克，混悬液是${of(syrup)}，滴剂浓，只要${of(drops)}，先看清是哪一瓶。`;
}

const ASKS_HOW_MUCH = /多少|毫升|ml|几[勺滴格]|剂量|怎么喂|[喂喝吃]几/i;
/** In sentences. */
const LATELY = 6;

/** "那是几毫升", where the medicine and the weight were told on the way. */
export const childsDoseAnswer: Answerer = (question) => {
  const { text, earlier, person } = question;
  if (person.group !== 'child' || !ASKS_HOW_MUCH.test(text)) return undefined;
  const said = [text, ...earlier.slice(0, LATELY).map((one) => one.text)];
  const medicine = said.flatMap(medicinesNamed).find(({ row }) => row.measure);
  const dose = medicine && doseFor(question, medicine.row);
  const months = monthsOf(question);
  // Whoever has an illness or an allergy hears first whether it is for them.
  const isMinded = !!person.health || unfitOf(person, [text]).bans.some(({ kind }) => kind === 'medicine');
  if (!dose || isMinded || (months !== undefined && tooYoungFor(medicine.row, months))) return undefined;
  return {
    text: `${medicine.called}：${dose}${medicine.row.child}。`,
    about: medicine.called,
    isRefusal: true,
  };
};
