import type { Draft } from '../../advice/gate';
import { valuesIn, worstOf, type JudgedValue } from '../../archive/measuredValues';
import { isChildKin } from '../../person/kin';
import type { Person } from '../../person/person';
import { traitsOf } from '../../person/traitsOf';
import { ASKER, clausesOf, isSame, type Clause } from '../../person/whoIsMeant';
import type { Question } from './answer';
import { asTold } from './asTold';

const meaningOf = ({ is, say, isPressing }: JudgedValue): string =>
  [isPressing ? undefined : is, say].filter(Boolean).join('，');

type Asked = Pick<Question, 'text' | 'file' | 'person' | 'asker'>;

export type Readings = {
  /** The one that speaks first. */
  worst: JudgedValue;
  /** How it is, alone and with what to do. */
  judged: string;
  says: string;
  table: string;
  isOne: boolean;
  /** How far a single value can be trusted. */
  note: string;
};

/** "我血压140/90，孩子发烧39度8" tells of two, and each has limits of their own. */
function byWhom({ text, file, person, asker = {} }: Asked): { said: string; read?: string; whose: Person }[] {
  const meant = person.meant ?? ASKER;
  const clauses = clausesOf(text);
  const isTheirs = (clause: Clause) => !!clause.isOpen || isSame(clause, meant);
  const joined = (those: readonly Clause[]) => those.map((clause) => clause.text).join('');
  const theirs = joined(clauses.filter(isTheirs));
  const others = clauses.filter((clause) => !isTheirs(clause));
  const isChilds = others.some((clause) => clause.others.some(isChildKin));
  return [
    { said: theirs, read: `${theirs}\n${file?.text ?? ''}`, whose: person },
    ...(others.length
      ? [{ said: joined(others), whose: isChilds ? { group: 'child' as const } : asker }]
      : []),
  ];
}

/** Reads measured values, typed or in a file, against what is usual for whom they are of. */
export function readingsIn(asked: Asked): Readings | undefined {
  const { text, file } = asked;
  if (!/\d|[一二三四五六七八九十]/.test(text + (file?.text ?? ''))) return undefined;
  const values = byWhom(asked).flatMap(({ said, read = said, whose }) =>
    valuesIn(read, { traits: traitsOf(whose, [said]), said }),
  );
  const worst = worstOf(values);
  if (!worst) return undefined;
  const measuredOf = ({ name, measured }: JudgedValue) => asTold(name, measured, text);
  // Limits are round figures in either unit.
  const usualOf = ({ name, measured, unit, normal }: JudgedValue) =>
    asTold(name, measured, text) === measured
      ? normal
      : normal.replace(/\d[\d.]*(?:–[\d.]+)?/g, (limit) =>
          asTold(name, `<${limit} ${unit}`, text, measured).replace(/^<| \S+$/g, ''),
        );
  // A fourth column would not fit a phone.
  const rows = values.map(
    (value) => `| ${value.name} | ${measuredOf(value)}（参考：${usualOf(value)}） | ${meaningOf(value)} |`,
  );
  const label = `${worst.name} ${measuredOf(worst)}`;
  return {
    worst,
    judged: `${label}：${worst.is}`,
    says: `${label}：${meaningOf(worst)}。`,
    table: ['| 项目 | 数值 | 怎么看 |', '|---|---|---|', ...rows].join('\n'),
    isOne: rows.length === 1,
    // Nobody shall wait for a better day to measure again.
    note: worst.isPressing
      ? '不舒服和数值对不上时，也先当真的办，到了医院再量一次。'
      : '一次的数值会受前一晚的饭菜和睡眠影响；报告上自带的参考范围和我写的不同时，以报告为准。',
  };
}

/** "高" of what is rather high, and nothing of what is usual. */
export const inAWord = ({ is }: JudgedValue): string => is.replace(/^正常$|^[偏过]/, '');

/** What a measured value is a matter of, as people call it: "尿酸高" of "尿酸520". */
export const valueToldIn = (asked: Asked): string | undefined => {
  const worst = readingsIn(asked)?.worst;
  return worst && worst.name + inAWord(worst);
};

const OTHER_LIMITS = '孕期、儿童和正在吃药的人另有标准，带上报告去问开单的医生。';

/** A thermometer is no report: what it shows goes by whom it was measured of already. */
export const limitsBeside = ({ worst }: Pick<Readings, 'worst'>): string[] =>
  worst.name === '体温' ? [] : [OTHER_LIMITS];

export const draftOf = (readings: Readings): Draft => {
  const { worst, says, table, note } = readings;
  return {
    // Sugar also saves whoever must not eat it otherwise.
    ...(worst.isPressing && { isForAll: true }),
    text: [says, table, note, ...limitsBeside(readings)].join('\n\n'),
  };
};

export function readingsAnswer(asked: Asked): Draft | undefined {
  const readings = readingsIn(asked);
  return readings && draftOf(readings);
}
