import { tpl, type Translate } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import {
  bandOf,
  computeBandBuckets,
  FATIGUE_BANDS,
  LEVEL_BANDS,
  STRESS_BANDS,
  type BandShare,
  type MetricBand,
} from './bands';
import { extremesOf, keepValid, validIn, type MeasuredDay, type MetricDayStats } from './daySeries';

type Banded = {
  bands: readonly MetricBand[];
  summary: string;
  /** By the band in which most of the day lay. */
  advice: Readonly<Record<string, string>>;
};

/** What is told on a scale from 0 to 100. */
export const BANDED_METRICS = {
  stress: {
    bands: STRESS_BANDS,
    summary: zh(
      '全天平均压力 {avg} 分，处于「{level}」区间；峰值出现在 {peak}:00 前后（{max} 分），低谷出现在 {low}:00 前后（{min} 分）。全天以「{dominant}」档位为主（占 {pct}%）。',
    ),
    advice: zh({
      relax: '全天压力处于放松区间，身心储备良好，可保持当下的生活节奏与作息规律。',
      normal: '全天压力总体处于正常区间，张弛有度；注意午后高峰时段适当起身活动、做几次深呼吸。',
      medium:
        '全天中等压力占比较高，交感神经持续偏兴奋；建议安排 10 分钟正念呼吸或舒缓拉伸，避免咖啡因午后摄入。',
      high: '偏高压力时段较多，身体长期处于应激状态会影响睡眠与免疫；建议减少连续工作时长，睡前做放松训练，必要时给自己安排半天休整。',
    }),
  },
  anxiety: {
    bands: LEVEL_BANDS,
    summary: zh(
      '全天平均焦虑 {avg} 分，处于「{level}」区间；峰值出现在 {peak}:00 前后（{max} 分），低谷出现在 {low}:00 前后（{min} 分）。全天以「{dominant}」档位为主（占 {pct}%）。',
    ),
    advice: zh({
      calm: '全天焦虑水平总体处于正常区间，心境平稳；保持规律作息与适度运动，有助于维持这份松弛感。',
      mild: '全天轻度焦虑占比较高，可能有些许紧张与挂虑；建议工作间隙做几次腹式呼吸，睡前远离屏幕、听舒缓音乐放松心神。',
      moderate:
        '全天中度焦虑时段较多，持续的心神紧绷会消耗精力、影响睡眠；建议拆分任务降低压力感，午后安排片刻冥想或散步，必要时与亲友倾诉。',
      severe:
        '全天重度焦虑时段偏多，身心长期处于高唤醒状态；建议明显放缓节奏、减少刺激性信息摄入，坚持深呼吸与正念练习，若持续多日未缓解，建议寻求专业心理支持。',
    }),
  },
  depression: {
    bands: LEVEL_BANDS,
    summary: zh(
      '全天平均抑郁 {avg} 分，处于「{level}」区间；峰值出现在 {peak}:00 前后（{max} 分），低谷出现在 {low}:00 前后（{min} 分）。全天以「{dominant}」档位为主（占 {pct}%）。',
    ),
    advice: zh({
      calm: '全天抑郁水平总体处于正常区间，心境明朗；保持规律作息、适度社交与运动，让好心情延续。',
      mild: '全天轻度抑郁占比较高，可能有短暂的情绪低沉；建议晨间晒 10 分钟太阳、做喜欢的小事，睡前写三件今日值得感恩的事。',
      moderate:
        '全天中度抑郁时段较多，持续的情绪低沉会消耗心力；建议主动约亲友小聚、进行轻量运动唤醒身体，午后避免独处过久。',
      severe:
        '全天重度抑郁时段偏多，若情绪低沉、兴趣减退持续两周以上，请务必寻求亲友陪伴或专业心理支持，你并不孤单。',
    }),
  },
  fatigue: {
    bands: FATIGUE_BANDS,
    summary: zh(
      '全天平均疲劳度 {avg} 分，处于「{level}」区间；峰值出现在 {peak}:00 前后（{max} 分，日间累积），低谷出现在 {low}:00 前后（{min} 分，睡眠恢复期）。全天以「{dominant}」档位为主（占 {pct}%）。',
    ),
    advice: zh({
      calm: '全天疲劳度总体处于轻松区间，精力储备充足；保持规律作息与适度运动，张弛有度是长久之道。',
      mild: '全天疲劳度以正常档为主，午后与晚间的适度困倦属生理节律；建议午间小憩 15-20 分钟，工作间隙起身活动，为下午充电。',
      moderate:
        '全天中度疲劳时段较多，身体持续处于高消耗状态；建议拆分任务、减少熬夜，晚间提前 1 小时远离屏幕，给身心充分修复时间。',
      severe:
        '全天重度疲劳时段偏多，精力已明显透支；请务必放慢节奏、保证 7-8 小时睡眠，若持续多日未缓解，建议就医排查贫血、甲状腺等潜在因素。',
    }),
  },
} as const satisfies Record<string, Banded>;

export type BandedMetric = keyof typeof BANDED_METRICS;

/** Of equal shares the lower band counts. */
const dominantOf = (buckets: readonly BandShare[]) =>
  buckets.reduce((most, share) => (share.pct > most.pct ? share : most));

export function bandedStats(
  key: BandedMetric,
  { series, figures }: MeasuredDay,
  t: Translate,
): MetricDayStats | undefined {
  const { bands, summary, advice }: Banded = BANDED_METRICS[key];
  const values = keepValid(series, (value) => value >= 0);
  const extremes = extremesOf(values, figures);
  if (!extremes) return undefined;
  const { min, max, mean, minHour, maxHour } = extremes;
  const avg = Math.round(mean);
  const buckets = computeBandBuckets(validIn(values), bands);
  const dominant = dominantOf(buckets);
  const told = tpl(t, summary, {
    avg,
    level: t(bandOf(avg, bands)!.name),
    peak: maxHour,
    max,
    low: minHour,
    min,
    dominant: t(dominant.name),
    pct: dominant.pct,
  });
  return { min, max, avg, buckets, values, text: told + t(advice[dominant.key]) };
}
