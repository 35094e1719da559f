import { join } from 'node:path';
import { guessBy } from '@/hearing/learning/guess';
import { learnSlowly } from '@/hearing/learning/learnSlowly';
import { remembered } from '@/hearing/remembered';
import { headingsIn } from '../learning/headingsIn';
import { learnedFrom } from '../learning/learnedFrom';
import { mentionsIn } from './kin';

/**
 * Of whose body somebody speaks who names another: of their own (“老公公司组织泡温泉 我能去不”), of the other's (“老公感冒了 吃啥药”), or
 * of the other's because of what they have themselves (“孩子把我的药吃了两片”).
 */
export type Whose = 'mine' | 'theirs' | 'dueToMe';

const SAID = headingsIn(join(import.meta.dirname, 'whoseBody.txt'));

const NAMED = '＿';

const partsOf = (text: string, mark: string, most: number): string[] =>
  Array.from({ length: most }, (_, more) =>
    [...text].map((_sign, at) => mark + text.slice(at, at + more + 1)),
  ).flat();

/** What stands around whoever is named first, and what the clauses behind them say. */
function signsIn(said: string): string[] {
  const clauses = said.trim().replace(/[\s,，。？?！!]+/g, '，');
  const [first] = mentionsIn(clauses);
  const text = mentionsIn(clauses).reduceRight(
    (left, { index, end }) => left.slice(0, index) + NAMED + left.slice(end),
    clauses,
  );
  const before = first ? clauses.slice(0, first.index) : '';
  const behind = first ? text.slice(before.length + 1) : text;
  const [told, ...more] = behind.split('，');
  const around = [1, 2, 3].flatMap((most) => [`>${behind.slice(0, most)}`, `<${before.slice(-most)}`]);
  return [
    ...new Set([
      '',
      ...partsOf(text, '', 3),
      ...partsOf(told, 'c', 2),
      ...partsOf(more.join('，'), 'r', 2),
      ...(first ? around : []),
      before ? 'later' : 'first',
    ]),
  ];
}

const learned = learnedFrom({
  name: 'whose-body',
  texts: () => SAID.flatMap(({ name, questions }) => [name, ...questions]),
  by: ['server/person/{whoseBody,kin}.ts'],
  learn: () =>
    learnSlowly(
      SAID.flatMap(({ name, questions }) => questions.map((one) => [name, signsIn(one)] as const)),
      () => 1,
    ),
  labelOf: (name) => name as Whose,
});

/** How likely each is. */
export const whoseBody = remembered(
  (said): Record<Whose, number> => ({
    mine: 0,
    theirs: 0,
    dueToMe: 0,
    ...Object.fromEntries(guessBy(learned(), signsIn(said)).map(({ label, share }) => [label, share])),
  }),
  { mostSigns: 20_000 },
);
