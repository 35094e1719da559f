import { globSync } from 'node:fs';
import { join } from 'node:path';
import { mishapsIn } from '../advice/mishaps';
import { headingsIn } from '../learning/headingsIn';
import type { Medicine } from '../medicines/medicine';
import { medicinesNamed } from '../medicines/medicinesNamed';
import type { Lessons } from '../topics/meaning/learnMeanings';

/** What people ask alike, and what they hear to it. */
export type Matter = { whose: string; answer: string; said: readonly string[] };

/** Below each answer stands how people say it, a sentence a line. */
export const mattersIn = (folder: string): readonly Matter[] =>
  globSync('*.txt', { cwd: folder })
    .sort()
    .flatMap((file) => headingsIn(join(folder, file)))
    .flatMap(({ name, sorted }) =>
      [...Map.groupBy(sorted, ([answer]) => answer)].map(([answer, lines]) => ({
        whose: name,
        answer,
        said: lines.map(([, line]) => line),
      })),
    );

/** A sentence is like the answer that is written for it, and like what others say to hear the same. */
export const lessonsOf = ({ answer, said }: Matter): Lessons['answers'][number] =>
  said.flatMap((one, at) =>
    [answer, said[(at + 1) % said.length]]
      .filter((text) => text !== one)
      .map((text) => ({ said: one, text })),
  );

/** What a matter is about for certain, by which it may be none of somebody's. */
export type About = {
  /** What all who say so take. */
  takes?: Medicine;
  /** Of which medicines it speaks, and whether of drink. */
  speaksOf: ReadonlySet<Medicine>;
  isOfDrink: boolean;
  vaccines: readonly string[];
  mishaps: readonly RegExp[];
  /** Whoever says so has measured something. */
  isOfValue: boolean;
  /** What they have measured, and how old they are. */
  values: readonly number[];
  ages: readonly number[];
  /** Whether that is high or low, as far as they say so. */
  levels: readonly string[];
};

/** "血压87", "高压不到90", "血压低" */
const VALUE = /\d|[高低]/;
const COUNTED = /[天次片粒颗个岁年月周点瓶杯斤两]/;
const DIGITS = '一二三四五六七八九';
/** "心跳一百二" */
const inFigures = (text: string): string =>
  text.replace(/一百([一二三四五六七八九])(?!十)/g, (_, tens: string) => `1${DIGITS.indexOf(tens) + 1}0`);
/** "8.5高不高", and not "8次" */
const valuesIn = (text: string): number[] =>
  [...inFigures(text).matchAll(/(?<value>[\d.]+)\s?(?<of>[^\d.]?)/g)].flatMap(
    ({ groups: { value, of } = {} }) => (COUNTED.test(of) ? [] : Number(value) || []),
  );
/** Of whoever tells what was measured speaks nothing that knows no number. */
const READING = /血压|[高低]压|血糖|心[率跳]|脉搏|体温|血氧|尿酸|\d\/\d/;
/** As a part of it: what holds of 5.6 does not hold of 8.5. */
const AS_HIGH = 0.08;
const isAsHigh = (value: number, others: readonly number[]): boolean =>
  others.some((other) => Math.abs(value - other) <= AS_HIGH * other);

/** "36岁", "四十岁", "七十五岁" */
const agesIn = (text: string): number[] =>
  [...text.matchAll(/(?:(\d{2,3})|([一二三四五六七八九])十([一二三四五六七八九])?)岁/g)].map(
    ([, age, tens, ones = '']) =>
      Number(age ?? 10 * (DIGITS.indexOf(tens) + 1) + (ones ? DIGITS.indexOf(ones) + 1 : 0)),
  );

/** "血压高，老说头晕" has nothing of what holds of a low one. */
const levelsIn = (text: string): string[] =>
  [
    ...text.matchAll(
      /(?:血压|[上下]压|血糖|心[率跳]|体温|血脂|尿酸)[^，。高低]{0,4}([高低])|([高低])血[压糖脂]/g,
    ),
  ].map(([, level, before]) => level ?? before);
/** What a quarter of them say. */
const MANY = 4;
const usualLevels = (said: readonly string[]): string[] => {
  const levels = said.flatMap(levelsIn);
  return ['高', '低'].filter(
    (level) => levels.filter((one) => one === level).length * MANY >= Math.max(1, levels.length),
  );
};

const DRINK = /酒(?!精|店|家)/;
/** Whoever names one asks of no other. */
const VACCINE =
  /狂犬|破伤风|流感|肺炎|新冠|带状疱疹|HPV|宫颈癌|乙肝|甲肝|麻腮风|麻疹|水痘|黄热|脑炎|轮状|手足口|霍乱|伤寒|卡介/gi;
const vaccinesIn = (text: string): readonly string[] =>
  /疫苗|针/.test(text) ? (text.match(VACCINE) ?? []) : [];

/** A matter is one of a medicine, or of what was measured, where so many of its wordings name it. */
const NAMED = 3;
function takenWith(said: readonly string[]): Medicine | undefined {
  const rows = said.flatMap((one) => [...new Set(medicinesNamed(one).map(({ row }) => row))]);
  return rows.find((row) => rows.filter((one) => one === row).length >= NAMED);
}

export function aboutWhat({ answer, said }: Matter): About {
  const all = [answer, ...said].join('，');
  const speaksOf = new Set(medicinesNamed(all).map(({ row }) => row));
  return {
    takes: speaksOf.size ? takenWith(said) : undefined,
    speaksOf,
    isOfDrink: DRINK.test(all),
    vaccines: vaccinesIn(all),
    mishaps: mishapsIn(all),
    isOfValue: said.filter((one) => VALUE.test(one)).length >= NAMED,
    values: said.flatMap(valuesIn),
    ages: said.flatMap(agesIn),
    levels: usualLevels(said),
  };
}

/**
 * Whether a matter may be what somebody speaks of who takes these medicines. What belongs to a medicine is only for those
 * who take it, and whoever names one, or drink, hears nothing that is silent on it.
 */
export function mayBeMeant(text: string, takes: readonly Medicine[] = []): (about: About) => boolean {
  const named = medicinesNamed(text).map(({ row }) => row);
  const measured = valuesIn(text);
  const ages = agesIn(text);
  const levels = levelsIn(text);
  const vaccines = vaccinesIn(text);
  const mishaps = mishapsIn(text);
  const isOfValue = VALUE.test(text);
  const isReading = READING.test(text);
  const isOfDrink = DRINK.test(text);
  return (about) =>
    vaccines.every((one) => about.vaccines.includes(one)) &&
    mishaps.every((one) => about.mishaps.includes(one)) &&
    (!about.isOfValue || isOfValue) &&
    (about.values.length
      ? measured.every((value) => isAsHigh(value, about.values))
      : !measured.length || !isReading) &&
    (!about.levels.length || levels.every((level) => about.levels.includes(level))) &&
    (!about.ages.length || ages.every((age) => isAsHigh(age, about.ages))) &&
    (!about.takes || takes.includes(about.takes) || named.includes(about.takes)) &&
    (about.isOfDrink || !isOfDrink) &&
    named.every((one) => takes.includes(one) || about.speaksOf.has(one));
}
