import { join } from 'node:path';
import { signsIn } from '@/hearing/danger/opinion';
import { guessBy } from '@/hearing/learning/guess';
import { learnSlowly } from '@/hearing/learning/learnSlowly';
import { tokensOf } from '@/hearing/learning/tokensOf';
import { remembered } from '@/hearing/remembered';
import { learnedFrom } from '../learning/learnedFrom';
import { headingsIn } from '../topics/askedAbout';

/** How people ask what they ask every day; below `other` stands what only sounds like it. */
export const ASKED = headingsIn(join(import.meta.dirname, 'asked.txt'));

const OTHER = 'other';

const lessons = ASKED.flatMap(({ name, questions, sorted }) => {
  const others = new Set(sorted.map(([, text]) => text));
  return questions.map((text) => [others.has(text) ? OTHER : name, text] as const);
});

const heardIn = (text: string): string[] => [...new Set([...tokensOf(text), ...signsIn(text).all])];

const learned = learnedFrom({
  name: 'everyday',
  texts: () => lessons.flat(),
  by: ['src/hearing/danger/*.ts', 'server/everyday/askOf.ts'],
  learn: () =>
    learnSlowly(
      lessons.map(([name, text]) => [name, heardIn(text)] as const),
      () => 1,
    ),
  labelOf: (name) => name,
});

/** From this share on five in six are of what they ask. */
const SURE = 0.25;

/** "出血了" alone may be any bleeding. */
const NEEDS: Readonly<Record<string, RegExp>> = {
  便血: /便|拉|擦|纸|屁股|肛|痔|马桶|厕所/,
  // Whom their cat has scratched asks nothing about keeping one.
  养宠物: /^(?!.*(?:[挠抓咬](?!子)|舔了)).*/,
};

const DRINKS = /^(?:喝咖啡|喝茶|奶茶饮料|喝牛奶|喝豆浆)$/;
/** "想喝点红酒，一杯没事吧" sounds like any other glass. */
const byGlass = (text: string, name: string): string =>
  DRINKS.test(name) && /酒(?!精|店|家)/.test(text) ? '喝酒' : name;

/** By their words all measured values are alike: up to the first number it is low, and from the second on high. */
const MEASURED = [
  { low: '血压低了', high: '血压高了', upTo: 100, from: 130 },
  { low: '血糖低了', high: '血糖高了', upTo: 3.9, from: 7 },
] as const;
function byValue(text: string, name: string): string | undefined {
  const measured = MEASURED.find(({ low, high }) => name === low || name === high);
  const [value] = /\d+(?:\.\d+)?/.exec(text) ?? [];
  if (!measured || !value) return name;
  if (Number(value) <= measured.upTo) return measured.low;
  return Number(value) >= measured.from ? measured.high : undefined;
}

/** "他们能吃香蕉吗" asks what each of them does. */
const OF_SEVERAL = /[他她我咱](?:们|俩)/g;

/** Which everyday matter somebody asks or tells, by its name in `asked.txt`. */
export const askOf = remembered(
  (text): { name?: string; share: number } => {
    const [{ label, share }] = guessBy(learned(), heardIn(text.replace(OF_SEVERAL, '我')));
    const isHeard = label !== OTHER && share >= SURE && (NEEDS[label]?.test(text) ?? true);
    return { share, name: isHeard ? byValue(text, byGlass(text, label)) : undefined };
  },
  { mostSigns: 20_000 },
);
