import { tpl, type Translate } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import type { MetricCard } from '../metricCard';
import { extremesOf } from './daySeries';
import { adviceOn, HIDDEN_DANGER } from './singleStats';

export type BpDayStats = {
  maxSys: number;
  maxDia: number;
  minSys: number;
  minDia: number;
  text: string;
  sys: (number | null)[];
  dia: (number | null)[];
};

type Grade = { sys: number; dia: number; level: string; text: string; isOfRhythm?: true };

/** Both values lie below a grade's limits. */
const GRADES: readonly Grade[] = [
  {
    sys: 130,
    dia: 85,
    level: zh('正常'),
    text: zh(
      '血压昼夜节律良好（凌晨谷、晨峰与午后峰属正常生理波动），脉压差适中，继续保持低盐饮食与规律运动。',
    ),
    isOfRhythm: true,
  },
  {
    sys: 140,
    dia: 90,
    level: zh('正常高值'),
    text: zh(
      '全天平均血压处于正常高值（130-139/85-89 mmHg）；建议限盐（<5g/天）、控制体重、规律监测，防患于未然。',
    ),
  },
  {
    sys: 160,
    dia: 100,
    level: zh('轻度偏高'),
    text: zh(
      '全天平均血压轻度偏高（140-159/90-99 mmHg）；建议连续监测一周并记录，改善作息与饮食，必要时就医评估是否干预。',
    ),
  },
  {
    sys: 180,
    dia: 110,
    level: zh('中度偏高'),
    text: zh(
      '全天平均血压中度偏高（160-179/100-109 mmHg）；建议尽快就医，在医生指导下进行生活方式干预或药物管理。',
    ),
  },
  {
    sys: Infinity,
    dia: Infinity,
    level: zh('重度偏高'),
    text: zh('全天平均血压重度偏高（≥180/110 mmHg）；请立即就医评估，避免剧烈活动与情绪大幅波动。'),
  },
];

const LOW: Grade = {
  sys: 90,
  dia: 60,
  level: zh('偏低'),
  text: zh('全天平均血压偏低（<90/60 mmHg）；注意补充水分与盐分、避免久站猛起，若伴头晕乏力建议就医评估。'),
};

/** How two values of one measurement are graded. Where one is low and the other high, the high one is the danger. */
export function pressureGradeOf(sys: number, dia: number): Grade {
  const grade = GRADES.find((one) => sys < one.sys && dia < one.dia)!;
  return grade === GRADES[0] && (sys < LOW.sys || dia < LOW.dia) ? LOW : grade;
}

/** Only hours that hold both values count: a pair with a gap is no measurement. */
export function bloodPressureStats(card: MetricCard, t: Translate): BpDayStats | undefined {
  const [first, second] = card.multiSeries?.day ?? [];
  const isPair = (hour: number) =>
    [first, second].every((series) => typeof series?.values[hour] === 'number' && series.values[hour] > 0);
  const paired = (values: readonly (number | null)[] = []) =>
    values.map((value, hour) => (isPair(hour) ? value : null));
  const [sys, dia] = [paired(first?.values), paired(second?.values)];
  const [systolic, diastolic] = [extremesOf(sys, card.dayFigures), extremesOf(dia)];
  if (!systolic || !diastolic) return undefined;

  const { minHour: low, maxHour: peak } = systolic;
  const { min, max, mean } = card.dayFigures ?? {};
  const [avgSys, avgDia] = [Math.round(systolic.mean), Math.round(mean?.value2 ?? diastolic.mean)];
  const figures = {
    maxSys: systolic.max,
    maxDia: max?.value2 ?? dia[peak]!,
    minSys: systolic.min,
    minDia: min?.value2 ?? dia[low]!,
  };
  const grade = pressureGradeOf(avgSys, avgDia);
  const summary = tpl(
    t,
    '全天平均血压 {avgSys}/{avgDia} mmHg，分级属「{level}」；最高 {maxSys}/{maxDia} mmHg（{peak}:00 前后），最低 {minSys}/{minDia} mmHg（{low}:00 前后）。',
    { ...figures, avgSys, avgDia, level: t(grade.level), peak, low },
  );
  const hours = sys.filter((value) => value !== null).length;
  const worst = GRADES.at(-1);
  const isHidden = grade !== worst && pressureGradeOf(figures.maxSys, figures.maxDia) === worst;
  const advice = adviceOn(hours, isHidden ? { text: HIDDEN_DANGER } : grade, t, card.toDo);
  return { ...figures, sys, dia, text: summary + advice };
}
