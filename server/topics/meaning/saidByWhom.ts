import { unfitFor } from '@/hearing/unfit/unfitFor';
import { withoutQuestions } from '../../advice/withoutQuestions';
import { medicinesNamed } from '../../medicines/medicinesNamed';
import { isSame, type RowMeant } from './nearestRow';

/** Most topics are of one of them, and many rows of another answer them, too. */
const IS_AGE = /孩子|岁|年纪/;

/** What a sentence tells that somebody has: "会不会怀孕" tells of nothing. */
export const illIn = (text: string): readonly string[] =>
  unfitFor({ words: [withoutQuestions(text)] }).grounds.filter((ground) => !IS_AGE.test(ground));
export const takenIn = (text: string): readonly string[] => medicinesNamed(text).map(({ names }) => names[0]);

/** So many of those who say something name a medicine, where all do who mean just that. */
const LEAST = 3;
const MOSTLY = 0.8;

/** "泰诺林喂几毫升" sounds like "美林喂几毫升", and is another measure. */
const isOfAnother = ({ like = '' }: RowMeant, text: string): boolean => {
  const [named, meant] = [text, like].map((said) => medicinesNamed(said).map(({ row }) => row.kind));
  return named.length > 0 && meant.length > 0 && !named.some((kind) => meant.includes(kind));
};

/** "没破水" denies "水破了". */
const DENIED = /没有?(?!事|关系|用|办法)([\u4e00-\u9fff])([\u4e00-\u9fff])/;
export function isDenied({ like = '' }: RowMeant, text: string): boolean {
  const [, first, second] = DENIED.exec(text) ?? [];
  return !!first && !/没/.test(like) && like.includes(first) && like.includes(second);
}

/**
 * Whether a row may answer somebody of whom no more than `known` was told: "血糖高能喝蜂蜜水不" sounds like "蜂蜜水有用吧", and
 * wants to hear something else.
 */
export function isSaidOfThem(row: RowMeant, text: string, known: ReadonlySet<string>): boolean {
  const { like = '', said } = row;
  if (isOfAnother(row, text)) return false;
  if (isSame(row)) return true;
  if (illIn(like).some((one) => !known.has(one))) return false;
  const taken = said.flatMap(({ text }) => [...new Set(takenIn(text))]);
  const isOfAll = (name: string) =>
    taken.filter((one) => one === name).length >= Math.max(LEAST, MOSTLY * said.length);
  return taken.every((name) => known.has(name) || !isOfAll(name));
}
