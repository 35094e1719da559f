import { MINDFUL_FAMILIES, type MindfulFamily } from './corpus';
import { mindfulFromI18n, type MindfulLine } from './linesByLanguage';

type Known<T> = T | null | undefined;

/** The moment that a line is for. */
export type MindfulContext = {
  /** The present hour unless given. */
  hour?: Known<number>;
  lifeIndex?: Known<number>;
  /** The recent emotion in Chinese words. */
  emotion?: Known<string>;
  solarTerm?: Known<string>;
  constitution?: Known<string>;
  lang?: Known<string>;
};

const MINDFUL_MAX_CHARS = 15;
const MINDFUL_MAX_CHARS_OTHER = 24;

const MINDFUL_FALLBACK_LINES: readonly MindfulLine[] = [
  ['心静则安', '缓缓呼吸与当下同在'],
  ['安住此刻', '让身心慢慢松下来'],
  ['守一息', '把念头轻轻放回此刻'],
];

/** Traditional characters are made from the Chinese lines when they are shown. */
export const isFromCorpus = (lang: Known<string>) => !lang || lang === 'zh-CN' || lang === 'zh-TW';

export const mindfulMaxChars = (lang?: Known<string>): number =>
  isFromCorpus(lang) ? MINDFUL_MAX_CHARS : MINDFUL_MAX_CHARS_OTHER;

/** Keeps letters, digits and plain spaces of the scripts that the app speaks. */
export const stripSymbols = (text: Known<string>): string =>
  (text ?? '').replace(
    /[^ \u3400-\u4DBF\u4E00-\u9FFF\uF900-\uFAFFA-Za-z0-9\u00C0-\u024F\u1E00-\u1EFF\u0370-\u03FF\u0400-\u04FF\u0600-\u06FF\u0900-\u097F\u0E00-\u0E7F\u3040-\u30FF\u31F0-\u31FF\uAC00-\uD7AF\u1100-\u11FF]/gu,
    '',
  );

export const isMindfulLineValid = (pair: MindfulLine, lang?: Known<string>): boolean =>
  pair.every((text) => text && stripSymbols(text) === text && [...text].length <= mindfulMaxChars(lang));

/** Makes a pair fit to be shown: only letters, within the limit, neither text missing. */
export function sanitizeMindfulLine(pair: readonly Known<string>[], lang?: Known<string>): MindfulLine {
  const clean = (text: Known<string>) => [...stripSymbols(text)].slice(0, mindfulMaxChars(lang)).join('');
  const [head, line] = [clean(pair[0]), clean(pair[1])];
  if (head && line) return [head, line];
  const seed = hash(`${head}|${line}`);
  const spare = isFromCorpus(lang)
    ? MINDFUL_FALLBACK_LINES[seed % MINDFUL_FALLBACK_LINES.length]
    : mindfulFromI18n(lang!, seed);
  return [head || spare[0], line || spare[1]];
}

/** 32-bit FNV-1a. */
export function hash(text: string): number {
  let value = 2166136261;
  for (let i = 0; i < text.length; i++) value = Math.imul(value ^ text.charCodeAt(i), 16777619);
  return Math.abs(value);
}

type Leaning = Partial<Record<MindfulFamily['key'], number>>;

function leaningOfHour(hour: number): Leaning {
  if (hour >= 21 || hour < 5) return { quiet: 3, settle: 3, nourish: 2, move: -1 };
  if (hour < 11) return { move: 3, clear: 2, nourish: 1 };
  if (hour < 17) return { move: 2, slow: 2, clear: 1 };
  return { settle: 2, nourish: 2, quiet: 1 };
}

function leaningOfLifeIndex(value: number): Leaning {
  if (value < 60) return { slow: 3, settle: 2, joy: 2, move: -1 };
  return value >= 85 ? { move: 2, clear: 2, joy: 1 } : {};
}

const EMOTIONS: readonly [RegExp, Leaning][] = [
  [/焦虑|紧张|烦躁|急/, { slow: 3, quiet: 2, settle: 2 }],
  [/疲惫|累|困|倦/, { nourish: 3, settle: 2, move: -1 }],
  [/低落|沮丧|难过|郁/, { joy: 3, settle: 2 }],
  [/平静|安宁|好/, { clear: 2, joy: 1 }],
];

const SEASONS: readonly [RegExp, Leaning][] = [
  [/立冬|小雪|大雪|冬至|小寒|大寒/, { nourish: 3, quiet: 1 }],
  [/立夏|小满|芒种|夏至|小暑|大暑/, { quiet: 2, slow: 1 }],
  [/立春|雨水|惊蛰|春分|清明|谷雨/, { move: 2, clear: 1 }],
];

const leaningsOf = (text: Known<string>, rules: readonly [RegExp, Leaning][]) =>
  rules.filter(([words]) => words.test(text ?? '')).map(([, leaning]) => leaning);

/** How much each family suits the moment, in hundredths. None is ever quite out of the question. */
export function familyWeights(context: MindfulContext): number[] {
  const leanings = [
    leaningOfHour(context.hour ?? new Date().getHours()),
    leaningOfLifeIndex(context.lifeIndex ?? NaN),
    ...leaningsOf(context.emotion, EMOTIONS),
    ...leaningsOf(context.solarTerm, SEASONS),
  ];
  return MINDFUL_FAMILIES.map(({ key }) =>
    Math.max(
      20,
      leanings.reduce((weight, leaning) => weight + 100 * (leaning[key] ?? 0), 100),
    ),
  );
}

export function chooseFamily(context: MindfulContext, seed: number): MindfulFamily {
  const weights = familyWeights(context);
  let rest = seed % weights.reduce((sum, weight) => sum + weight, 0);
  return MINDFUL_FAMILIES[weights.findIndex((weight) => (rest -= weight) <= 0)];
}

/** A prime, so that the places of a line do not move in step with each other. */
const STRIDE = 7919;

const pick = <T>(list: readonly T[], seed: number, salt: number): T =>
  list[(seed + salt * STRIDE) % list.length];

function buildPoolLine(context: MindfulContext, seed: number): MindfulLine {
  const { heads, templates, slots } = chooseFamily(context, seed);
  let place = 3;
  const line = pick(templates, seed, 2).pattern.replace(/\{([^{}]+)\}/g, (_, slot: string) =>
    pick(slots[slot], seed, place++),
  );
  return [pick(heads, seed, 1), line];
}

/** A Chinese pair from the corpus, always the same for the same moment and seed. */
export function mindfulFromPool(context: MindfulContext, seed: number): MindfulLine {
  for (let attempt = 0; attempt < 16; attempt++) {
    const line = buildPoolLine(context, seed + attempt * STRIDE);
    if (isMindfulLineValid(line, 'zh-CN')) return line;
  }
  return sanitizeMindfulLine(buildPoolLine(context, seed), 'zh-CN');
}

/** The first pair, at once. */
export function initialMindful(context: MindfulContext, seed: number): MindfulLine {
  const { lang } = context;
  return isFromCorpus(lang)
    ? sanitizeMindfulLine(mindfulFromPool(context, seed), lang)
    : sanitizeMindfulLine(mindfulFromI18n(lang!, seed), lang);
}
