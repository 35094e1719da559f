import type { Draft } from '../../advice/gate';
import { valuesIn, worstOf, type JudgedValue } from '../../archive/measuredValues';
import { traitsOf } from '../../person/traitsOf';
import type { Question } from './answer';
import { asTold } from './asTold';

const meaningOf = ({ is, say, isPressing }: JudgedValue): string =>
  [isPressing ? undefined : is, say].filter(Boolean).join('，');

/** Reads measured values, typed or in a file, against what is usual for whom they are of. */
export function readingsAnswer({
  text,
  file,
  person,
}: Pick<Question, 'text' | 'file' | 'person'>): Draft | undefined {
  const values = valuesIn(`${text}\n${file?.text ?? ''}`, {
    traits: traitsOf(person, [text]),
    said: text,
  });
  const worst = worstOf(values);
  if (!worst) return undefined;
  const measuredOf = ({ name, measured }: JudgedValue) => asTold(name, measured, text);
  // Limits are round figures in either unit.
  const usualOf = ({ name, measured, normal }: JudgedValue) =>
    asTold(name, measured, text) === measured
      ? normal
      : normal.replace(/\d[\d.]*(?:–[\d.]+)?/g, (limit) =>
          asTold(name, `<${limit} ${measured.split(' ')[1]}`, text).replace(/^<| \S+$/g, ''),
        );
  // A fourth column would not fit a phone.
  const rows = values.map(
    (value) => `| ${value.name} | ${measuredOf(value)}（参考：${usualOf(value)}） | ${meaningOf(value)} |`,
  );
  return {
    // Sugar also saves whoever must not eat it otherwise.
    ...(worst.isPressing && { isForAll: true }),
    text: [
      `${worst.name} ${measuredOf(worst)}：${meaningOf(worst)}。`,
      ['| 项目 | 数值 | 怎么看 |', '|---|---|---|', ...rows].join('\n'),
      // Nobody shall wait for a better day to measure again.
      worst.isPressing
        ? '不舒服和数值对不上时，也先当真的办，到了医院再量一次。'
        : '一次的数值会受前一晚的饭菜和睡眠影响；报告上自带的参考范围和我写的不同时，以报告为准。',
      '孕期、儿童和正在吃药的人另有标准，带上报告去问开单的医生。',
    ].join('\n\n'),
  };
}
