import { join } from 'node:path';
import { signsIn } from '@/hearing/danger/opinion';
import { guessBy } from '@/hearing/learning/guess';
import { learnSlowly } from '@/hearing/learning/learnSlowly';
import { tokensOf } from '@/hearing/learning/tokensOf';
import { remembered } from '@/hearing/remembered';
import { learnedFrom } from '../learning/learnedFrom';
import { headingsIn } from '../learning/headingsIn';
import { mishapsIn } from '../advice/mishaps';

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

/** Below this share more than half only sound like it. */
const SURE = 0.4;

/** "出血了" alone may be any bleeding. */
const NEEDS: Readonly<Record<string, RegExp>> = {
  便血: /便|拉|擦|纸|屁股|肛|痔|马桶|厕所/,
  // "尿酸560" sounds like what is injected into faces.
  纹身美容: /^(?!.*(?<!玻)尿酸)/,
  // Whom their cat has scratched asks nothing about keeping one.
  养宠物: /^(?!.*(?:[挠抓咬](?!子)|舔了)).*/,
  // A grandson's cold is catching, whatever one has oneself.
  会传染吗: /^(?!.*(?:感冒|流感|甲流|水痘|手足口|红眼病|咳|腮腺)).*/,
  // A knee that minds the cold is no chill.
  怕冷怕热: /^(?!.*(?:膝盖?|腿|肩|牙|胃|腰|脚|手|关节)[^，。]{0,2}怕冷)/,
};

/** Of how many who ask so, as a part, a mishap has to be told for the matter to have an answer to it. */
const USUAL = 0.05;
const usualIn = new Map<string, ReadonlySet<RegExp>>();
const usualOf = (questions: readonly string[]): ReadonlySet<RegExp> =>
  new Set(
    [...Map.groupBy(questions.flatMap(mishapsIn), (one) => one)]
      .filter(([, told]) => told.length >= USUAL * questions.length)
      .map(([one]) => one),
  );
/** "豆浆没煮开" asks nothing of soy milk. */
function isOfMishap(text: string, name: string): boolean {
  const mishaps = mishapsIn(text);
  if (!mishaps.length) return false;
  const usual = usualIn.get(name) ?? usualOf(ASKED.find((one) => one.name === name)!.questions);
  usualIn.set(name, usual);
  return mishaps.some((one) => !usual.has(one));
}

const OF_MEDICINE = /^(?:胃药|安眠药|过敏药|激素药膏|布洛芬止疼|抗抑郁药)$/;
/** "不想吃安眠药了，直接停行不" */
const STOPS =
  /不想(?:再|继续)?吃[^，。]{0,6}药|(?:直接|自己|今天|现在|偷偷)停|停[了掉]?(?:行|可以|好)[吗不么]/;

/** "想喝点红酒，一杯没事吧" sounds like any other glass, and "有酒局，先吃片胃药" asks how to drink. */
const DRINKS =
  /^(?:喝咖啡|喝茶|奶茶饮料|喝牛奶|喝豆浆|喝水多少|胃药|安眠药|感冒药|止咳药|过敏药|布洛芬止疼|对乙酰氨基酚|褪黑素|几点吃|和什么一起吃)$/;
const byMeaning = (text: string, name: string): string =>
  OF_MEDICINE.test(name) && STOPS.test(text)
    ? '想停药'
    : DRINKS.test(name) && /喝[^，。]{0,8}酒|酒局|[啤白红黄]酒|喝[多大]了/.test(text)
      ? '喝酒'
      : name;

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

export type Ask = {
  name?: string;
  share: number;
  /** What it may be, the likeliest first. */
  may: readonly string[];
};

const MOST = 3;
const HARDLY = 0.02;

/** Which everyday matter somebody asks or tells, by its name in `asked.txt`. */
export const askOf = remembered(
  (text): Ask => {
    const guesses = guessBy(learned(), heardIn(text.replace(OF_SEVERAL, '我')));
    const [{ label, share }] = guesses;
    const isHeard =
      label !== OTHER && share >= SURE && (NEEDS[label]?.test(text) ?? true) && !isOfMishap(text, label);
    return {
      share,
      name: isHeard ? byValue(text, byMeaning(text, label)) : undefined,
      may: guesses
        .slice(0, MOST)
        .flatMap((one) => (one.label !== OTHER && one.share > HARDLY ? one.label : [])),
    };
  },
  { mostSigns: 20_000 },
);
