import { ELEMENTS, type FiveElement } from './fiveElements';
import { fourPillarsOf, type BaziPillars } from './pillars';
import { birthTermOf } from './solarTerms';

/** A birth chart of eight characters. */
export interface BaziChart {
  pillars: BaziPillars;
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

export function calcBazi(date: Date): BaziChart {
  const pillars = fourPillarsOf(date);
  const elements = countElements(pillars);
  const byCount = [...ELEMENTS].sort((a, b) => elements[b] - elements[a]);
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
    term: birthTermOf(date),
    shichenBranch: pillars.hour.branch,
  };
}

/** The month's branch rules the season and counts twice. */
function countElements({ year, month, day, hour }: BaziPillars) {
  const counts: BaziChart['elements'] = { 木: 0, 火: 0, 土: 0, 金: 0, 水: 0 };
  for (const { stemElement, branchElement } of [year, month, day, hour]) {
    counts[stemElement] += 1;
    counts[branchElement] += 1;
  }
  counts[month.branchElement] += 1;
  return counts;
}

export function baziSummary({ pillars, ...chart }: BaziChart): string {
  const { year, month, day } = pillars;
  const dates = `${year.label}年 ${month.label}月 ${day.label}日`;
  return `日主${chart.dayMaster}（${chart.dayMasterElement}）· ${dates} · ${chart.constitution}`;
}
