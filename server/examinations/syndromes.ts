import { entryIn } from '@/almanac/entryIn';
import type { OwnEnglish } from '../languages/ownTexts';
import { pair, type Pair } from './pairs';

type Nature = { coldHeat: Pair; xuShi: Pair; yinYang: Pair; today: Pair; longTerm: Pair };

const EVEN = pair('寒热不显', 'Neither cold nor hot');

/** Where a syndrome stands, and what does good there. */
const NATURES = {
  balanced: {
    coldHeat: pair('寒热平和', 'Neither cold nor hot'),
    xuShi: pair('虚实相当', 'Neither weak nor congested'),
    yinYang: pair('阴阳相当', 'Yin and Yang in balance'),
    today: pair('照平常的步子过，晚饭七分饱', 'Go on as usual, and leave the table before you are full'),
    longTerm: pair('三餐和睡觉的钟点尽量不变', 'Keep meals and bedtime at the same hours'),
  },
  hot: {
    coldHeat: pair('偏热', 'Rather hot'),
    xuShi: pair('偏实', 'Rather congested'),
    yinYang: pair('阳偏盛', 'More Yang'),
    today: pair('多喝温水，辛辣油炸先停一停', 'Drink warm water; leave out spicy and fried food'),
    longTerm: pair(
      '十一点前睡，少熬夜少饮酒',
      'Sleep before eleven, with few late nights and little alcohol',
    ),
  },
  cold: {
    coldHeat: pair('偏寒', 'Rather cold'),
    xuShi: pair('偏虚', 'Rather weak'),
    yinYang: pair('阴偏盛', 'More Yin'),
    today: pair('温水泡脚十五分钟，不吃生冷', 'Soak your feet in warm water; nothing raw or iced'),
    longTerm: pair('多晒太阳，每天快走二十分钟', 'Seek the sun and walk briskly for twenty minutes a day'),
  },
  weak: {
    coldHeat: EVEN,
    xuShi: pair('偏虚', 'Rather weak'),
    yinYang: pair('气不足，阴阳大体相当', 'Low on Qi, Yin and Yang about even'),
    today: pair('今天早睡一小时，话少说一点', 'Go to bed an hour earlier and speak a little less'),
    longTerm: pair('早餐吃热的，练八段锦慢慢养气', 'A warm breakfast and gentle exercise build up Qi'),
  },
  stagnant: {
    coldHeat: EVEN,
    xuShi: pair('偏实', 'Rather congested'),
    yinYang: pair('气机不畅，阴阳大体相当', 'Qi does not flow freely, Yin and Yang about even'),
    today: pair('出门走一刻钟，把呼气放长', 'Walk for a quarter of an hour and breathe out slowly'),
    longTerm: pair(
      '心里的事找人说一说，每周运动三次',
      'Talk about what weighs on you; exercise three times a week',
    ),
  },
} satisfies Record<string, Nature>;

const SYNDROMES: Readonly<Record<string, readonly [en: string, nature: keyof typeof NATURES]>> = {
  '平和·胃气充盈': ['Balanced, with good stomach Qi', 'balanced'],
  '心·有热': ['Heat in the heart', 'hot'],
  '肾/心·阳虚寒象': ['Cold from weak Yang of kidney and heart', 'cold'],
  '肝胆·气郁': ['Pent-up liver Qi', 'stagnant'],
  气血平和: ['Qi and blood in balance', 'balanced'],
  肝气不舒: ['Liver Qi held back', 'stagnant'],
  心火略旺: ['A little too much heart fire', 'hot'],
  脾气略虚: ['Spleen Qi a little weak', 'weak'],
  肺气略虚: ['Lung Qi a little weak', 'weak'],
  肾气略虚: ['Kidney Qi a little weak', 'weak'],
  痰湿阻肺: ['Phlegm in the lung', 'stagnant'],
  风热犯肺: ['Wind and heat in the lung', 'hot'],
  燥邪伤肺: ['Dryness in the lung', 'hot'],
  风寒束肺: ['Wind and cold in the lung', 'cold'],
  肺热伤津: ['Lung heat uses up fluids', 'hot'],
  肝胆湿热: ['Damp heat in liver and gallbladder', 'hot'],
  心火上炎: ['Heart fire rising', 'hot'],
  脾胃湿热: ['Damp heat in spleen and stomach', 'hot'],
  痰热蕴肺: ['Phlegm and heat in the lung', 'hot'],
  食积化腐: ['Food that stays too long', 'stagnant'],
  寒饮伏肺: ['Cold fluids in the lung', 'cold'],
};

export const SYNDROMES_IN_ENGLISH: OwnEnglish = Object.fromEntries([
  ...Object.entries(SYNDROMES).map(([name, [english]]) => [name, english]),
  ...Object.values<Nature>(NATURES).flatMap((nature) => Object.values(nature).map(({ zh, en }) => [zh, en])),
]);

/** A syndrome in both languages, with what its name says of it. */
export function syndromeNamed(name: string): Nature & { statement: Pair } {
  const [en, nature] = entryIn(SYNDROMES, name.split('，')[0]) ?? [name, 'balanced'];
  return { statement: pair(name, en), ...NATURES[nature] };
}
