import { entryIn } from '@/almanac/entryIn';
import { pair, type Pair } from './pairs';

type Nature = { coldHeat: Pair; xuShi: Pair; yinYang: Pair; today: Pair; longTerm: Pair };

const EVEN = pair('寒热不显');

/** Where a syndrome stands, and what does good there. */
const NATURES = {
  balanced: {
    coldHeat: pair('寒热平和'),
    xuShi: pair('虚实相当'),
    yinYang: pair('阴阳相当'),
    today: pair('照平常的步子过，晚饭七分饱'),
    longTerm: pair('三餐和睡觉的钟点尽量不变'),
  },
  hot: {
    coldHeat: pair('偏热'),
    xuShi: pair('偏实'),
    yinYang: pair('阳偏盛'),
    today: pair('多喝温水，辛辣油炸先停一停'),
    longTerm: pair('十一点前睡，少熬夜少饮酒'),
  },
  cold: {
    coldHeat: pair('偏寒'),
    xuShi: pair('偏虚'),
    yinYang: pair('阴偏盛'),
    today: pair('温水泡脚十五分钟，不吃生冷'),
    longTerm: pair('多晒太阳，每天快走二十分钟'),
  },
  weak: {
    coldHeat: EVEN,
    xuShi: pair('偏虚'),
    yinYang: pair('气不足，阴阳大体相当'),
    today: pair('今天早睡一小时，话少说一点'),
    longTerm: pair('早餐吃热的，练八段锦慢慢养气'),
  },
  stagnant: {
    coldHeat: EVEN,
    xuShi: pair('偏实'),
    yinYang: pair('气机不畅，阴阳大体相当'),
    today: pair('出门走一刻钟，把呼气放长'),
    longTerm: pair('心里的事找人说一说，每周运动三次'),
  },
} satisfies Record<string, Nature>;

const SYNDROMES: Readonly<Record<string, keyof typeof NATURES>> = {
  '平和·胃气充盈': 'balanced',
  '心·有热': 'hot',
  '肾/心·阳虚寒象': 'cold',
  '肝胆·气郁': 'stagnant',
  气血平和: 'balanced',
  肝气不舒: 'stagnant',
  心火略旺: 'hot',
  脾气略虚: 'weak',
  肺气略虚: 'weak',
  肾气略虚: 'weak',
  痰湿阻肺: 'stagnant',
  风热犯肺: 'hot',
  燥邪伤肺: 'hot',
  风寒束肺: 'cold',
  肺热伤津: 'hot',
  肝胆湿热: 'hot',
  心火上炎: 'hot',
  脾胃湿热: 'hot',
  痰热蕴肺: 'hot',
  食积化腐: 'stagnant',
  寒饮伏肺: 'cold',
};

/** A syndrome, with what its name says of it. */
export function syndromeNamed(name: string): Nature & { statement: Pair } {
  const nature = entryIn(SYNDROMES, name.split('，')[0]) ?? 'balanced';
  return { statement: pair(name), ...NATURES[nature] };
}
