import { askRules } from '@/almanac/askRules';
import { parseDate } from '@/almanac/calendarDays';
import { ELEMENTS, type FiveElement } from '@/almanac/fiveElements';
import { buildLiuchiModel, buildWuyunModel, QI_NAMES, type Qi } from '@/almanac/movementsAndQi';
import { BRANCHES, dayGanzhi, fourPillarsOf, yearGanzhi } from '@/almanac/pillars';
import { analyzeFaceColor, analyzeTongueColor, rgbToHsl } from './colourReadings';
import { PULSE_28, pulseModel } from './pulseModel';
import { vitalIndex } from './vitalIndex';
import { TUNINGS, WUYIN, wuyinHeal } from './wuyinHeal';

export const ENGINE_VERSION = '1.1.0-chenglan-rn';

const ANIMALS = [...'鼠牛虎兔龙蛇马羊猴鸡狗猪'];

/** A quick birth chart. */
export interface EngineBazi {
  year: string;
  month: string;
  day: string;
  /** Null when the time of birth is not known. */
  hour: string | null;
  dayMaster: FiveElement;
  /** How many characters of the chart belong to each element. */
  count: Record<FiveElement, number>;
  summary: string;
  zodiac: string;
}

/** The chart of a birth such as "1990-06-15" at "09:30"; null when there is no such day or time. */
export function bazi(date: string, time?: string | null): EngineBazi | null {
  const day = parseDate(date);
  const [, hour] = /^([01]\d|2[0-3]):[0-5]\d$/.exec(time || '12:00') ?? [];
  if (Number.isNaN(day.getTime()) || !hour) return null;

  const pillars = fourPillarsOf(day, Number(hour));
  const known = [pillars.year, pillars.month, pillars.day, ...(time ? [pillars.hour] : [])];
  const count: EngineBazi['count'] = { 木: 0, 火: 0, 土: 0, 金: 0, 水: 0 };
  for (const { stemElement, branchElement } of known) {
    count[stemElement] += 1;
    count[branchElement] += 1;
  }
  const ranked = [...ELEMENTS].sort((one, other) => count[other] - count[one]);
  const shares = ranked.map((element) => element + count[element]).join(' ');
  const dayMaster = pillars.day.stemElement;
  return {
    year: pillars.year.label,
    month: pillars.month.label,
    day: pillars.day.label,
    hour: time ? pillars.hour.label : null,
    dayMaster,
    count,
    summary: `日主${dayMaster} · 五行 ${shares} · 偏旺:${ranked[0]} 偏弱:${ranked[4]}`,
    zodiac: ANIMALS[BRANCHES.indexOf(pillars.year.branch)],
  };
}

export interface LiuchiNow {
  yearGanzhi: string;
  suiYunText: string;
  siTian: Qi;
  zaiQuan: Qi;
  /** The position of the step in force, its guest and its host. */
  currentStep: string;
  keQi: Qi;
  zhuQi: Qi;
  text: string;
  advice: string;
}

/** The step of the six qi that a day lies in, in one line, and what to mind in it. */
export function liuchiNow(date: Date = new Date()): LiuchiNow {
  const year = yearGanzhi(date.getFullYear());
  const { suiYunText } = buildWuyunModel(year, date);
  const { siTian, zaiQuan, steps, currentQi } = buildLiuchiModel(year, date);
  const { position, keQi, zhuQi } = steps[currentQi];
  return {
    yearGanzhi: year,
    suiYunText,
    siTian,
    zaiQuan,
    currentStep: position,
    keQi,
    zhuQi,
    text: `${year}年 · ${suiYunText} · ${position}（客气${keQi} / 主气${zhuQi}）`,
    advice: keQi === zhuQi ? '天运相得，宜顺时养藏' : `主客相临，注意${careFor(keQi)}`,
  };
}

function careFor(guest: Qi): string {
  if (guest.includes('火')) return '清心防燥';
  if (guest.includes('寒')) return '温阳避寒';
  return guest.includes('湿') ? '健脾祛湿' : '疏肝理气';
}

/** All that is reckoned on the device, under one name and one version. */
export const ChenglanEngine = {
  version: ENGINE_VERSION,
  yearGanzhi,
  dayGanzhi,
  bazi,
  buildWuyunModel,
  buildLiuchiModel,
  liuchiNow,
  vitalIndex,
  wuyinHeal,
  pulseModel,
  askRules,
  analyzeFaceColor,
  analyzeTongueColor,
  rgbToHsl,
  WUYIN,
  PULSE_28,
  TUNINGS,
  QI_NAMES,
} as const;

export default ChenglanEngine;

export {
  analyzeFaceColor,
  analyzeTongueColor,
  askRules,
  buildLiuchiModel,
  buildWuyunModel,
  dayGanzhi,
  PULSE_28,
  pulseModel,
  rgbToHsl,
  TUNINGS,
  vitalIndex,
  WUYIN,
  wuyinHeal,
  yearGanzhi,
};
