import { toMmol } from '@/core/vitals/bloodUnits';
import { inCelsius } from '@/core/vitals/temperature';

import { CHINESE_FEELINGS } from '../chinese/feelings';
import { ENGLISH_FEELINGS } from '../english/feelings';
import { JAPANESE_FEELINGS } from '../japanese/feelings';

import type { FeelingWords } from './feelingWords';

/** A measured value that people tell, in the unit of the table. Blood pressure has two. */
export type Values = readonly [number, number?];

/** The first holds for everybody, the second for somebody who feels unwell. */
type Bound = readonly [anyway: number, unwell: number];

type Measure = {
  /** Where a value stands, in the words and units that people use. */
  find: (text: string) => Values | undefined;
  /** Below and from these on it cannot wait. */
  low?: Bound;
  high?: Bound;
  secondHigh?: Bound;
  /** What is usual in somebody who has just run. */
  highAfterEffort?: number;
  /** What is lower is no such value. */
  least?: number;
};

const NUMBER = '(\\d+(?:\\.\\d+)?)';

const behind = (
  names: string,
  convert: (value: number, text: string) => number = (value) => value,
  /** What counts something else when it follows. */
  others = '(?!)',
) => {
  const place = new RegExp(
    `(?:${names})(?:1分[钟鐘間]?|[^\\d\\n，。；;]|[，,](?=\\s*\\d)){0,12}${NUMBER}(?![\\d.]|\\s*(?:${others}))`,
    'i',
  );
  return (text: string): Values | undefined => {
    const found = place.exec(text);
    return found
      ? [convert(Number(found[1]), text.slice(found.index, found.index + found[0].length + 8))]
      : undefined;
  };
};

const PRESSURE = /(?<![\d/.])([4-9]\d|[12]\d\d)\s*(?:[/／]|over)\s*(\d{2,3})(?![\d/／])/;
/** The upper one alone. */
const PRESSURE_NAMED = /(?:血[压圧]|blood pressure)[^\d，。,低]{0,6}([12]\d\d)(?![\d/／])/;
const PRESSURE_APART =
  /(?:(?<![脉肺内眼])高压|收缩压|収縮期血圧|血圧[のはが、]{0,2}上)\D{0,6}(\d{2,3})(?:\D{0,8}(?:低压|舒张压|拡張期|下)\D{0,6}(\d{2,3}))?/;

/** Meters of other countries count in mg/dL. */
const inMmol = (value: number, text: string) =>
  value > 40 || /mg/i.test(text) ? toMmol('bloodSugar', value, 'mg/dL') : value;

/** Laboratories of other countries count fat in mg/dL, the French in g/L; `most` is more than anybody has in mmol/L. */
const fatInMmol = (what: string, most: number) => (value: number, text: string) => {
  const inGrams = /\d ?g ?\/ ?l/i.test(text);
  return inGrams || value > most || /mg/i.test(text)
    ? toMmol(what, inGrams ? value * 100 : value, 'mg/dL')
    : value;
};

const temperatureBehindName = behind(
  '体温计?|(?:发|高)[烧热]|烧到了?|熱[がは]|temp(?:erature)?(?![a-z])|fever (?:of|is|was|at|hit)',
  inCelsius,
  '[片粒颗天块元岁个次斤人月号点毫支包袋]|小时|分钟|m[gl]',
);
/** "孩子39度8" */
function temperatureOfChild(text: string): Values | undefined {
  const found =
    /(?:孩子|宝宝|宝贝|婴儿|娃儿?|女儿|儿子)[^，。水气温\d]{0,6}(3[5-9]|4[0-2])(\.\d)?\s*[度℃]/.exec(text);
  return found ? [Number(found[1] + (found[2] ?? ''))] : undefined;
}

/** "孩子37.2度正常吗" names no measure. */
function temperatureAsked(text: string): Values | undefined {
  const found = /(?<!\d|水|气温|室温)(3[5-9]|4[0-2])(\.\d)?\s*[度℃].*(正常|算|要紧|高吗)/.exec(text);
  return found ? [Number(found[1] + (found[2] ?? ''))] : undefined;
}

/** Meters show letters instead of what they cannot count. */
const sugarBehind = (names: string) => {
  // "血糖一天测2次" and "血糖8个月前" tell no value.
  const find = behind(names, inMmol, '[次回天日周週年c]|[个個か]月|月前|小时|時間|分钟');
  const letters = new RegExp(`(?:${names}).{0,20}?(?<![a-z])(?:(hi)|lo)(?![a-z])`, 'i');
  return (text: string): Values | undefined => {
    const shown = letters.exec(text);
    return shown ? [shown[1] ? 33.3 : 1.1] : find(text);
  };
};

const SUGAR = { low: [3, 3.9], high: [20, 16.7] } as const;

/** What must not be missed in a value, whatever else is said of it. */
export const MEASURES = {
  血压: {
    find(text) {
      const found = PRESSURE.exec(text) ?? PRESSURE_APART.exec(text) ?? PRESSURE_NAMED.exec(text);
      return found ? [Number(found[1]), found[2] ? Number(found[2]) : undefined] : undefined;
    },
    low: [80, 90],
    high: [220, 180],
    secondHigh: [130, 120],
  },
  心率: {
    find: behind('心率(?!变异)|心跳|脉搏(?!波)|心拍(?!変動)|脈[拍がは]|heart rate|pulse'),
    low: [40, 50],
    high: [150, 130],
    highAfterEffort: 200,
    least: 15,
  },
  血氧: {
    find: behind(
      '血氧(?:饱和度)?|氧饱和度|血中酸素|酸素(?:[飽饱]和度|濃度)?|オキシメーター|SpO2|oxygen(?: [a-z]+){0,3}',
    ),
    low: [90, 93],
    least: 30,
  },
  // How fast is too fast goes by age: 40 are usual for a baby.
  呼吸: {
    find: behind('呼吸(?:频率|次数)?[^，。]{0,3}[1一每]分[钟鐘]|呼吸频率', undefined, '分|秒|组|年|天'),
  },
  空腹血糖: {
    find: sugarBehind(
      '空腹[的時时]?血糖|空腹(?:是|测|量|才|有|还|都)*(?=\\d{1,2}\\.\\d)|葡萄糖|GLU(?![a-z])|fasting (?:blood )?(?:sugar|glucose)(?: level)?',
    ),
    ...SUGAR,
  },
  餐后血糖: {
    find: sugarBehind(
      '[餐饭]后(?:[两二2]个?小时)?(?:的)?(?:血糖|(?:是|测|量)*(?=\\d{1,2}\\.\\d(?!公里|千米|km)))',
    ),
    ...SUGAR,
  },
  血糖: {
    find: sugarBehind(
      '(?<!空腹[的時时]?|[餐饭]后(?:[两二2]个?小时)?的?)血糖|(?<!fasting )blood sugar|(?:my|his|her) sugar|(?<!fasting (?:blood )?)glucose',
    ),
    ...SUGAR,
  },
  体温: {
    find: (text) => temperatureBehindName(text) ?? temperatureOfChild(text) ?? temperatureAsked(text),
    low: [35, 35],
    high: [40.5, 40],
    least: 25,
  },
  糖化血红蛋白: { find: behind('糖化血红蛋白|糖化|HbA1c') },
  尿酸: { find: behind('尿酸|(?<![a-z])UA') },
  总胆固醇: {
    find: behind('总胆固醇|(?<![a-z])TC|(?<!DL.?)コレステロール値?', fatInMmol('tc', 20)),
  },
  低密度脂蛋白: {
    find: behind('低密度脂蛋白(?:胆固醇)?|LDL-?C?(?:コレステロール値?)?', fatInMmol('ldl', 16)),
  },
  高密度脂蛋白: {
    find: behind('高密度脂蛋白(?:胆固醇)?|HDL-?C?(?:コレステロール値?)?', fatInMmol('hdl', 5)),
  },
  // With a pain in the belly it is the pancreas.
  甘油三酯: { find: behind('甘油三酯|(?<![a-z])TG|中性脂肪', fatInMmol('tg', 40)), high: [Infinity, 11.3] },
  血红蛋白: {
    // Some reports count by the decilitre.
    find: behind('(?<!糖化)血红蛋白|血色素|HGB|(?<![a-z])Hb(?!A)', (value) =>
      value < 25 ? value * 10 : value,
    ),
    low: [60, 80],
  },
  血钾: { find: behind('血?钾|钾离子|potassium|(?<![a-z])K\\+'), low: [2.8, 3], high: [6, 5.8], least: 1 },
  血小板: { find: behind('血小板|PLT'), low: [20, 50] },
} satisfies Record<string, Measure>;

export type MeasureName = keyof typeof MEASURES;

/** In these languages measured values are read as they were written; others come in these words: see `measuredIn`. */
const FEELINGS: Readonly<Record<'zh-CN' | 'en-US' | 'ja-JP', FeelingWords>> = {
  'zh-CN': CHINESE_FEELINGS,
  'en-US': ENGLISH_FEELINGS,
  'ja-JP': JAPANESE_FEELINGS,
};
const saying = (name: keyof FeelingWords, flags?: string) =>
  new RegExp(
    Object.values(FEELINGS)
      .flatMap((words) => words[name] ?? [])
      .join('|'),
    flags,
  );

const IS_UNWELL = saying('unwell');
const IS_EXERTED = saying('exerted');
const IS_DENIED = saying('denied', 'g');
const isUnwell = (said: string) => IS_UNWELL.test(said.replace(IS_DENIED, ''));

/** Whether a value is usual in somebody who has just run and feels well. */
export function isFromEffort(name: MeasureName, [value]: Values, said: string): boolean {
  const { highAfterEffort = 0 }: Measure = MEASURES[name];
  return value < highAfterEffort && IS_EXERTED.test(said) && !isUnwell(said);
}

/** On which side a value has left what can wait. `said` tells how the person feels. */
export function graveSideOf(
  name: MeasureName,
  [value, second = 0]: Values,
  said: string,
): 'low' | 'high' | undefined {
  const { low, high, secondHigh, least = 0 }: Measure = MEASURES[name];
  const place = isUnwell(said) ? 1 : 0;
  if (value < least) return undefined;
  if (low && value < low[place]) return 'low';
  if (isFromEffort(name, [value], said)) return undefined;
  return (high && value >= high[place]) || (secondHigh && second >= secondHigh[place]) ? 'high' : undefined;
}

/** Whether a value is told that sends to hospital by itself. */
export const tellsGraveReading = (text: string): boolean =>
  (Object.keys(MEASURES) as MeasureName[]).some((name) => {
    const values = MEASURES[name].find(text);
    return !!values && !!graveSideOf(name, values, text);
  });
