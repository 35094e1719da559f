import { MEASURES } from '@/hearing/danger/readings';
import { passage, sentenceOf } from '@/i18n/joined';
import { tpl, type Translate } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import type { MetricCard } from '../metricCard';
import {
  extremesOf,
  HOURS_FOR_RHYTHM,
  keepValid,
  validIn,
  roundedTo,
  type MeasuredDay,
  type MetricDayStats,
} from './daySeries';
import { convTemp, type TempUnit } from '@/core/vitals/temperature';

type MetricFigures = { min: number; max: number; avg: number };

type Advice = {
  when: (figures: MetricFigures) => boolean;
  text: string;
  /** It praises the rhythm of the day. */
  isOfRhythm?: true;
};

type SingleValue = {
  /** Of smallest and greatest value; without it they stay as they came. */
  decimals?: number;
  avgDecimals: 0 | 1;
  /** The first that holds counts. */
  advice: readonly Advice[];
  rangeLabel: (avg: number) => string;
  summary: string;
};

const always = () => true;

/** Said where the mean of a day looks well, and one of its readings did not. */
export const HIDDEN_DANGER = zh(
  '当天有过过高或过低的读数，平均值看不出来；请再测一次，仍是这样或感到不适，请尽快就医。',
);

const HEART_SUMMARY = {
  heartRate: zh(
    '全天平均心率 {avg} 次/分，处于{rangeLabel}；最高 {max} 次/分（{peak}:00 前后），最低 {min} 次/分（{low}:00 前后）。',
  ),
  pulse: zh(
    '全天平均脉搏 {avg} 次/分，处于{rangeLabel}；最高 {max} 次/分（{peak}:00 前后），最低 {min} 次/分（{low}:00 前后）。',
  ),
};

/** Undefined for a heart that is slow also for somebody asleep. */
function paceOf(avg: number): string | undefined {
  if (avg > 100) return zh('偏快水平');
  if (avg >= 60) return zh('正常范围（60-100 次/分）');
  return avg >= MEASURES.心率.low[1] ? zh('正常范围（睡着时可低到 50 次/分）') : undefined;
}

/** By metric, what a day of it comes to. Temperature has units of its own. */
const SINGLE_VALUES = {
  bloodOxygen: {
    avgDecimals: 0,
    advice: [
      {
        when: ({ min }) => min < 94,
        text: zh(
          '全天存在明显低血氧时段（<94%），建议关注呼吸状态并及时就医评估，排查呼吸道或睡眠呼吸问题。',
        ),
      },
      {
        when: ({ min }) => min === 94,
        text: zh(
          '夜间血氧略低于 95%，睡眠期轻度回落多属正常；若伴随打鼾、晨起口干或白天嗜睡，建议关注睡眠呼吸质量。',
        ),
      },
      {
        when: always,
        text: zh('全天血氧稳定在正常范围（95-100%），夜间睡眠期的轻度回落属正常生理现象，心肺携氧能力良好。'),
        isOfRhythm: true,
      },
    ],
    rangeLabel: (avg) => (avg >= 95 ? zh('正常范围（95-100%）') : zh('偏低水平')),
    summary: zh(
      '全天平均血氧 {avg}%，处于{rangeLabel}；最低 {min}%（{low}:00 前后），最高 {max}%（{peak}:00 前后）。',
    ),
  },
  heartRate: {
    avgDecimals: 0,
    advice: [
      {
        when: ({ avg }) => avg > 100,
        text: zh(
          '全天平均心率偏快（>100 次/分）；注意排查咖啡因摄入、睡眠不足或持续应激因素，静息状态长期偏快建议就医评估。',
        ),
      },
      {
        when: ({ max }) => max > 120,
        text: zh(
          '存在心率过快时段（>120 次/分），白天活动或情绪波动时升高多属正常；若静息状态频繁超过 100 次/分并伴心悸，建议就医检查。',
        ),
      },
      {
        when: ({ min }) => min < 50,
        text: zh(
          '深睡期心率偏低（<50 次/分），体能良好者深睡期心率较低属常见现象；若白天清醒时也低于 50 并伴头晕乏力，建议就医评估。',
        ),
      },
      {
        when: always,
        text: zh(
          '心率昼夜节律良好（深睡期最低、白天活动时升高），提示心脏自主神经调节功能正常，继续保持规律作息与适度运动。',
        ),
        isOfRhythm: true,
      },
    ],
    rangeLabel: (avg) => paceOf(avg) ?? zh('偏慢水平'),
    summary: HEART_SUMMARY.heartRate,
  },
  pulse: {
    avgDecimals: 0,
    advice: [
      {
        when: ({ avg }) => avg > 100,
        text: zh(
          '全天平均脉搏偏快（>100 次/分），中医谓之「数脉」；注意排查咖啡因、睡眠不足或情志紧张因素，静息长期偏快建议就医评估。',
        ),
      },
      {
        when: ({ max }) => max > 120,
        text: zh(
          '存在脉搏过快时段（>120 次/分），白天活动或情绪波动时升高多属正常；若静息状态频繁超过 100 次/分并伴心悸，建议就医检查。',
        ),
      },
      {
        when: ({ min }) => min < 50,
        text: zh(
          '深睡期脉搏偏缓（<50 次/分），中医谓之「迟脉」，体能良好者眠中脉缓属常见；若白天清醒时也低于 50 并伴头晕乏力，建议就医评估。',
        ),
      },
      {
        when: always,
        text: zh(
          '脉搏和缓有力、昼夜节律良好（眠中最缓、白天活动时升高），气血运行如常，继续保持规律作息与适度运动。',
        ),
        isOfRhythm: true,
      },
    ],
    rangeLabel: (avg) => paceOf(avg) ?? zh('偏缓水平'),
    summary: HEART_SUMMARY.pulse,
  },
  breath: {
    avgDecimals: 0,
    advice: [
      {
        when: ({ avg }) => avg > 20,
        text: zh(
          '全天平均呼吸偏快（>20 次/分）；注意排查发热、焦虑或心肺负荷因素，静息状态长期偏快建议就医评估。',
        ),
      },
      {
        when: ({ max }) => max > 24,
        text: zh(
          '存在呼吸急促时段（>24 次/分），白天活动或情绪紧张时升高多属正常；若静息状态频繁气促并伴胸闷，建议就医检查。',
        ),
      },
      {
        when: ({ min }) => min < 8,
        text: zh(
          '睡着时呼吸很慢（<8 次/分），也可能是没戴好。现在坐着数满一分钟：仍不到 8 次，或人叫不醒，马上打 120；打鼾憋醒、白天犯困，这周去查睡眠呼吸。',
        ),
      },
      {
        when: always,
        text: zh(
          '呼吸昼夜节律良好（睡眠期自然放缓、白天活动时加快），气机调畅，继续保持规律作息与腹式呼吸练习。',
        ),
        isOfRhythm: true,
      },
    ],
    rangeLabel: (avg) =>
      avg > 20 ? zh('偏快水平') : avg >= 12 ? zh('正常范围（12-20 次/分）') : zh('偏慢水平'),
    summary: zh(
      '全天平均呼吸 {avg} 次/分，处于{rangeLabel}；最高 {max} 次/分（{peak}:00 前后），最低 {min} 次/分（{low}:00 前后，睡眠期放缓属正常）。',
    ),
  },
  bloodSugar: {
    decimals: 1,
    avgDecimals: 1,
    advice: [
      {
        when: ({ avg }) => avg < 3.9,
        text: zh(
          '全天平均血糖偏低（<3.9 mmol/L）；注意规律进餐、随身携带糖果以防低血糖发作，若伴心慌出汗请及时补充糖分并就医评估。',
        ),
      },
      { when: ({ min, max }) => min < 3.9 && max < 11.1, text: HIDDEN_DANGER },
      {
        when: ({ avg, max }) => avg <= 6.1 && max < 7.8,
        text: zh(
          '血糖节律良好（空腹平稳、餐后峰值未超 7.8 mmol/L 且 2 小时内回落），胰岛功能如常，继续保持定时定量饮食。',
        ),
        isOfRhythm: true,
      },
      {
        when: ({ max }) => max >= 11.1,
        text: zh(
          '存在餐后血糖明显升高时段（≥11.1 mmol/L）；建议减少精制碳水与含糖饮料摄入，尽快就医做糖耐量评估。',
        ),
      },
      {
        when: always,
        text: zh(
          '全天平均血糖偏高或餐后峰值偏高；建议控制主食分量、餐后散步 15-30 分钟，持续偏高建议就医检查空腹血糖与糖化血红蛋白。',
        ),
      },
    ],
    rangeLabel: (avg) =>
      avg > 6.1 ? zh('偏高水平') : avg >= 3.9 ? zh('正常范围（空腹 3.9-6.1 mmol/L）') : zh('偏低水平'),
    summary: zh(
      '全天平均血糖 {avg} mmol/L，处于{rangeLabel}；最高 {max} mmol/L（{peak}:00 前后，餐后峰），最低 {min} mmol/L（{low}:00 前后）。',
    ),
  },
  bloodLipid: {
    decimals: 1,
    avgDecimals: 1,
    advice: [
      {
        when: ({ avg }) => avg < 5.2,
        text: zh(
          '总胆固醇处于理想范围（<5.2 mmol/L），日内小幅波动属正常代谢现象；继续保持清淡饮食与规律运动。',
        ),
      },
      {
        when: ({ avg }) => avg < 6.2,
        text: zh(
          '总胆固醇边缘升高（5.2-6.2 mmol/L）；建议减少动物内脏与油炸食品摄入，增加膳食纤维，3-6 个月复查血脂。',
        ),
      },
      {
        when: always,
        text: zh(
          '总胆固醇偏高（≥6.2 mmol/L）；建议就医完善血脂四项检查，评估动脉粥样硬化风险，必要时在医生指导下干预。',
        ),
      },
    ],
    rangeLabel: (avg) =>
      avg < 5.2 ? zh('理想范围（<5.2 mmol/L）') : avg < 6.2 ? zh('边缘升高水平') : zh('偏高水平'),
    summary: zh(
      '全天平均血脂（总胆固醇）{avg} mmol/L，处于{rangeLabel}；最高 {max} mmol/L（{peak}:00 前后），最低 {min} mmol/L（{low}:00 前后）。',
    ),
  },
} as const satisfies Record<string, SingleValue>;

export type SingleMetric = keyof typeof SINGLE_VALUES;

export const isSingleMetric = (key: string): key is SingleMetric => Object.hasOwn(SINGLE_VALUES, key);

/** What stands in place of praise for a rhythm that nobody has seen. */
const TOO_FEW = zh('当日只有 {n} 个时段的读数，还看不出昼夜节律。');

/** What the service says to whom the values belong goes before what is said to everybody. The urgent heads the page. */
export function adviceOn(
  hours: number,
  { text, isOfRhythm }: Omit<Advice, 'when'>,
  t: Translate,
  toDo?: MetricCard['toDo'],
): string {
  if (toDo?.isUrgent) return '';
  if (toDo && text !== HIDDEN_DANGER) return passage(t, ['', sentenceOf(t, t(toDo.text))]);
  return isOfRhythm && hours < HOURS_FOR_RHYTHM ? tpl(t, TOO_FEW, { n: hours }) : t(text);
}

function figuresOf({ series, figures }: MeasuredDay, avgDecimals: 0 | 1, decimals?: number) {
  const values = keepValid(series, (value) => value > 0);
  const extremes = extremesOf(values, figures);
  if (!extremes) return undefined;
  const { mean, minHour: low, maxHour: peak } = extremes;
  const [min, max] = [extremes.min, extremes.max].map((value) =>
    decimals === undefined ? value : roundedTo(decimals, value),
  );
  return { values, hours: validIn(values).length, min, max, avg: roundedTo(avgDecimals, mean), low, peak };
}

export function singleStats(
  key: SingleMetric,
  day: MeasuredDay,
  t: Translate,
  toDo?: MetricCard['toDo'],
): MetricDayStats | undefined {
  const { decimals, avgDecimals, advice, rangeLabel, summary }: SingleValue = SINGLE_VALUES[key];
  const figures = figuresOf(day, avgDecimals, decimals);
  if (!figures) return undefined;
  const { values, hours, low, peak, ...told } = figures;
  const chosen = advice.find(({ when }) => when(told))!;
  const text =
    tpl(t, summary, { ...told, low, peak, rangeLabel: t(rangeLabel(told.avg)) }) +
    adviceOn(hours, chosen, t, toDo);
  return { ...told, values, text };
}

const TEMPERATURE_ADVICE: readonly Advice[] = [
  {
    when: ({ avg }) => avg >= 38,
    text: zh('全天平均体温已达发热水平，请多饮水、休息并及时就医排查原因。'),
  },
  {
    when: ({ avg }) => avg >= 37.3,
    text: zh('全天平均体温偏高，可能存在低热；注意补充水分、避免劳累，持续偏高建议就医检查。'),
  },
  {
    when: ({ max }) => max >= 37.3,
    text: zh('全天平均体温正常，但峰值偏高；留意午后是否有运动、环境过热或应激因素，必要时复测确认。'),
  },
  {
    when: always,
    text: zh('体温昼夜节律稳定（清晨最低、午后至傍晚最高），是自主神经调节良好的表现，继续保持规律作息。'),
    isOfRhythm: true,
  },
];

/** The figures stay in degrees Celsius; the text has the reader's unit. */
export function temperatureStats(day: MeasuredDay, unit: TempUnit, t: Translate): MetricDayStats | undefined {
  const figures = figuresOf(day, 1);
  if (!figures) return undefined;
  const { values, hours, low, peak, ...told } = figures;
  const degrees = (celsius: number) => convTemp(celsius, unit).toFixed(1);
  const range = unit === 'F' ? '96.8-98.9°F' : '36.0-37.2°C';
  const isLow = told.avg < 36;
  const rangeLabel =
    isLow || told.avg >= 37.3 ? t(isLow ? '偏低水平' : '偏高水平') : tpl(t, '正常范围（{range}）', { range });
  const summary = tpl(
    t,
    '全天平均体温 {avg}°{unit}，处于{rangeLabel}；最低出现在 {low}:00 前后（{min}°{unit}），最高出现在 {peak}:00 前后（{max}°{unit}）。',
    { avg: degrees(told.avg), min: degrees(told.min), max: degrees(told.max), unit, rangeLabel, low, peak },
  );
  const chosen = TEMPERATURE_ADVICE.find(({ when }) => when(told))!;
  return { ...told, values, text: summary + adviceOn(hours, chosen, t) };
}
