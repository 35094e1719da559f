import { shichenIndexOf } from '@/store/customers/sky/shichen';
import { currentTerm, dayNumberOf, termIndexOf } from '@/store/customers/sky/solarTerms';

/** In the order that every list and every tie follows. */
export const FIVE_ELEMENTS = ['木', '火', '土', '金', '水'] as const;
export type FiveElement = (typeof FIVE_ELEMENTS)[number];

export interface BaziPillar {
  stem: string;
  branch: string;
  /** Stem and branch, such as "甲子". */
  label: string;
  stemElement: FiveElement;
  branchElement: FiveElement;
}

/** A birth chart of eight characters. */
export interface BaziChart {
  pillars: Record<'year' | 'month' | 'day' | 'hour', BaziPillar>;
  dayMaster: string;
  dayMasterElement: FiveElement;
  elements: Record<FiveElement, number>;
  dominant: FiveElement;
  weakest: FiveElement;
  constitution: string;
  constitutionNote: string;
  advice: string;
  term: string;
  shichenBranch: string;
}

const STEMS = [...'甲乙丙丁戊己庚辛壬癸'];
const BRANCHES = [...'子丑寅卯辰巳午未申酉戌亥'];
const STEM_ELEMENTS = [...'木木火火土土金金水水'] as FiveElement[];
const BRANCH_ELEMENTS = [...'水土木木土火火土金金土水'] as FiveElement[];

export const ELEMENT_ORGAN: Record<FiveElement, string> = {
  木: '肝胆 · 筋目',
  火: '心与小肠 · 血脉',
  土: '脾胃 · 肌肉',
  金: '肺与大肠 · 皮毛',
  水: '肾与膀胱 · 骨髓',
};

const TENDENCIES: Record<FiveElement, { constitution: string; constitutionNote: string }> = {
  木: {
    constitution: '气郁质倾向',
    constitutionNote: '木气偏旺，肝主疏泄，情绪起伏与两胁胀满要多留意。',
  },
  火: {
    constitution: '湿热质倾向',
    constitutionNote: '火气偏旺，心火易上炎，口舌生疮、心烦失眠是常见信号。',
  },
  土: {
    constitution: '痰湿质倾向',
    constitutionNote: '土气偏旺，脾运易滞，身重、舌胖有齿痕、腹胀便黏。',
  },
  金: {
    constitution: '干燥质倾向',
    constitutionNote: '金气偏旺，肺主皮毛，易见咽干、皮肤干、干咳少痰。',
  },
  水: {
    constitution: '阳虚质倾向',
    constitutionNote: '水气偏旺，肾阳易弱，畏寒、手足凉、夜尿偏多是常见信号。',
  },
};

const ADVICE: Record<FiveElement, string> = {
  木: '宜疏肝理气：晨起拉伸胁肋、按太冲，少熬夜少动怒，饮食可加玫瑰花、佛手。',
  火: '宜清心降火：午间小憩、按少府与内关，少辛辣与酒，可用莲子心、竹叶代茶。',
  土: '宜健脾祛湿：少生冷甜腻，饭七分饱，多走多动，可用陈皮、薏米、茯苓。',
  金: '宜润肺养阴：多饮温水、早睡，可用百合、银耳、麦冬，注意背部与口鼻保暖。',
  水: '宜温肾助阳：腰腹保暖、泡脚，可用杜仲、桂圆、生姜，忌久坐与冰饮。',
};

/** 1 January 2000 was a 戊午 day. */
const KNOWN_DAY = { number: dayNumberOf(new Date(2000, 0, 1)), index: 54 };

const mod = (value: number, size: number) => ((value % size) + size) % size;

/** The chart of a local date and time. Years change with 立春; the day lasts until midnight, 子 hour or not. */
export function calcBazi(date: Date): BaziChart {
  const term = termIndexOf(date);
  const isBeforeSpring = term < 2;
  const yearIndex = mod(date.getFullYear() - (isBeforeSpring ? 1 : 0) - 4, 60);
  // Two terms make a month. The first is 寅, which begins with 立春.
  const month = mod(Math.floor(term / 2) - 1, 12);
  const dayIndex = mod(dayNumberOf(date) - KNOWN_DAY.number + KNOWN_DAY.index, 60);
  const hour = shichenIndexOf(date);
  const pillars = {
    year: pillar(yearIndex, yearIndex),
    month: pillar((yearIndex % 5) * 2 + 2 + month, month + 2),
    day: pillar(dayIndex, dayIndex),
    hour: pillar((dayIndex % 5) * 2 + hour, hour),
  };

  const elements = countElements(pillars);
  const byCount = [...FIVE_ELEMENTS].sort((a, b) => elements[b] - elements[a]);
  const [dominant, weakest] = [byCount[0], byCount[4]];
  return {
    pillars,
    dayMaster: pillars.day.stem,
    dayMasterElement: pillars.day.stemElement,
    elements,
    dominant,
    weakest,
    ...TENDENCIES[dominant],
    advice: ADVICE[weakest],
    term: currentTerm(date).name,
    shichenBranch: pillars.hour.branch,
  };
}

function pillar(stemIndex: number, branchIndex: number): BaziPillar {
  const [s, b] = [stemIndex % 10, branchIndex % 12];
  return {
    stem: STEMS[s],
    branch: BRANCHES[b],
    label: STEMS[s] + BRANCHES[b],
    stemElement: STEM_ELEMENTS[s],
    branchElement: BRANCH_ELEMENTS[b],
  };
}

/** The month's branch rules the season and counts twice. */
function countElements({ year, month, day, hour }: BaziChart['pillars']) {
  const counts: BaziChart['elements'] = { 木: 0, 火: 0, 土: 0, 金: 0, 水: 0 };
  for (const { stemElement, branchElement } of [year, month, day, hour]) {
    counts[stemElement] += 1;
    counts[branchElement] += 1;
  }
  counts[month.branchElement] += 1;
  return counts;
}

/** Reads a label of the sixty-pair cycle, such as "甲子". */
export function pillarFromGanZhi(text: string): BaziPillar | null {
  const [stem, branch, ...rest] = text.trim();
  const [s, b] = [STEMS.indexOf(stem), BRANCHES.indexOf(branch)];
  // Only stems and branches of the same parity meet in the cycle.
  return s < 0 || b < 0 || rest.length > 0 || s % 2 !== b % 2 ? null : pillar(s, b);
}

export function baziSummary({ pillars, ...chart }: BaziChart): string {
  const { year, month, day } = pillars;
  const dates = `${year.label}年 ${month.label}月 ${day.label}日`;
  return `日主${chart.dayMaster}（${chart.dayMasterElement}）· ${dates} · ${chart.constitution}`;
}
