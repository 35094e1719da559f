import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { signsIn } from '@/hearing/danger/opinion';
import { guessBy } from '@/hearing/learning/guess';
import { learn } from '@/hearing/learning/learn';
import { learnSlowly } from '@/hearing/learning/learnSlowly';
import { remembered } from '@/hearing/remembered';
import { learnedFrom } from '../learning/learnedFrom';
import { headingsIn } from '../assistant/topics/askedAbout';
import { MEDICINES } from '../medicines/medicinesNamed';
import { SIGNS } from './allSigns';
import { SOON, type Soon } from './sign';
import { spokenWays } from './spokenWays';

/** What only sounds like a sign, and what people ask every day. */
const CALM = 'calm';

const TOLD = join(import.meta.dirname, 'told');
const CHINESE = join(import.meta.dirname, '../../src/hearing/chinese');
const CRIES = join(CHINESE, 'cries.txt');

/** Each line with the sign of which it tells, or with how soon it is where that is all that is known of it. */
export function told(): (readonly [sign: string, text: string])[] {
  const signs = readdirSync(TOLD).flatMap((file) => headingsIn(join(TOLD, file)));
  return [
    ...signs.flatMap(({ name, questions, sorted }) => {
      const calm = new Set(sorted.map(([, text]) => text));
      return questions.map((text) => [calm.has(text) ? CALM : name, text] as const);
    }),
    ...readFileSync(join(CHINESE, 'calm.txt'), 'utf8')
      .split('\n')
      .filter(Boolean)
      .map((text) => [CALM, text] as const),
    ...askedOfMedicines().map((text) => [CALM, text] as const),
  ];
}

/** The name of a medicine stands in many cries for help; whoever forgot it, or asks about it, tells of nothing else. */
const askedOfMedicines = (): string[] =>
  ['胰岛素', '降压药', '降糖药', '激素', '避孕药', ...MEDICINES.map(({ names }) => names[0])].flatMap(
    (name) => [
      name,
      `${name}忘吃了`,
      `${name}漏了一次怎么办`,
      `${name}漏吃了`,
      `${name}漏吃了一次`,
      `能吃${name}吗`,
    ],
  );

const texts = () => told().flat();
const by = [
  'src/hearing/danger/*.ts',
  'src/hearing/chinese/*.{ts,txt}',
  'server/urgency/{heard,spokenWays,sign}.ts',
  'server/urgency/signs/*.ts',
];

/** These need somebody within the hour; the others among the cries for help need an ambulance. */
const NOW = 'infant child eye bite blood birth swallowed acute burn head'.split(' ');

/** What was measured is judged by its own table (`vitalBands.ts`), and tells here of nothing else. */
const MEASURED =
  /(?:血压|[高低]压|血糖|空腹|饭后|餐后|心率|心跳|脉搏|体温|血氧|尿酸|血小板|化验)[^，。；]{0,6}\d[^，。；]*[，。；]?|(?<![\d.])\d{2,3}\/\d{2,3}(?![\d/])|^(?:那|昨|今|天|早上|晚上|饭后|刚才|又是?)*\d+(?:\.\d+)?(?:了|呢)?$/g;

const heardIn = (text: string): readonly string[] => signsIn(text.replace(MEASURED, '')).all;

/** Letters tell as much as words here: many signs differ by a single one. */
const loudnessOf = (part: string): number => (part === '' ? 2 : /^[@~]/.test(part) ? 1 : 2);

export const soonOf = (sign: string): string =>
  SIGNS[sign]?.soon ?? SOON.find((soon) => soon === sign) ?? CALM;

/** How soon what somebody tells has to be seen to. */
const learnedSoon = learnedFrom({
  name: 'how-soon',
  texts,
  by,
  learn: () =>
    learnSlowly(
      [
        ...told().flatMap(([sign, line]) =>
          spokenWays(line).map((text) => [soonOf(sign), heardIn(text)] as const),
        ),
        ...headingsIn(CRIES).flatMap(({ name, questions }) =>
          questions.map((cry) => [NOW.includes(name) ? 'now' : '120', heardIn(cry)] as const),
        ),
      ],
      loudnessOf,
    ),
  labelOf: (name) => SOON.find((soon) => soon === name),
});

/** And of what they tell, if it is any of it. */
const learnedSigns = learnedFrom({
  name: 'signs',
  texts,
  by,
  learn: () =>
    learn(
      told().flatMap(([sign, line]) =>
        sign in SIGNS ? spokenWays(line).map((text) => [sign, heardIn(text)] as const) : [],
      ),
    ),
  labelOf: (name) => name,
});

/** From such a part of all shares on, with those of what is sooner, a sentence tells of something that cannot wait longer. */
const MEANT: Readonly<Record<Soon, number>> = { '120': 0.5, now: 0.55, today: 0.42, days: 0.6, week: 0.6 };
/** From here on nine in ten are of what they tell. */
const KNOWN = 0.45;

type Heard = {
  /** Undefined where it can wait. */
  soon?: Soon;
  /** Of which signs that sounds, the likeliest first. */
  names: readonly string[];
  /** How likely somebody has to be seen within the hour, of 1. */
  pressing: number;
};

/** How soon what a sentence tells has to be seen to. */
export const heardUrgency = remembered(
  (text): Heard => {
    const parts = heardIn(text);
    if (parts.length < 2) return { pressing: 0, names: [] };
    const shares = new Map(guessBy(learnedSoon(), parts).map(({ label, share }) => [label, share]));
    const pressing = shares.get('120')! + shares.get('now')!;
    let share = 0;
    const soon = SOON.find((one) => (share += shares.get(one)!) >= MEANT[one]);
    const names = soon
      ? guessBy(learnedSigns(), parts).filter(({ label }) => SIGNS[label]?.soon === soon)
      : [];
    return {
      soon,
      pressing,
      names: names.flatMap(({ label, share: part }) => (part >= KNOWN ? [label] : [])),
    };
  },
  { mostSigns: 20_000 },
);
