import { clockOf } from '@/almanac/calendarDays';
import type { SleepQuality } from '@/metric/metricCard';
import type { SleepStageSpan } from '@/ring/sync/sleepSession';
import { hoursAsleep, type SleepNight } from '../archive/sleepNights';
import type { Say } from '../core/speaker';

const WAKING_MS = 300_000;

const LEVELS = [
  { from: 85, level: '优秀' },
  { from: 70, level: '良好' },
  { from: 55, level: '一般' },
  { from: 0, level: '待改善' },
];

export const sleepLevel = (score: number) => LEVELS.find(({ from }) => score >= from)!.level;

type Status = SleepQuality['evaluations'][number]['status'];
type Evaluation = { label: string; status: Status; care: string };

const steps = (
  value: number,
  [good, fair]: readonly [number, number],
  labels: readonly [string, string, string],
  care: string,
): Evaluation => {
  const place = value >= good ? 0 : value >= fair ? 1 : 2;
  return { label: labels[place], status: (['good', 'warn', 'bad'] as const)[place], care };
};

/** What a night's stages come to. */
export function sleepQualityOf(night: SleepNight, say: Say): SleepQuality {
  const { startAt, endAt, sleepScore: score } = night;
  const inBedSec = (endAt - startAt) / 1000;
  const asleepSec = hoursAsleep(night) * 3600;
  const stages = night.stages as SleepStageSpan[];
  const wakeCount = stages.filter(
    ({ stage, ...span }) => stage === 'awake' && span.endAt - span.startAt >= WAKING_MS,
  ).length;
  const hours = (seconds: number) => Math.round(seconds / 36) / 100;
  const efficiency = Math.min(100, Math.round((asleepSec / inBedSec) * 100));
  const deepShare = ((night.deepTime as number) ?? 0) / Math.max(asleepSec, 1);

  const evaluations = [
    steps(
      asleepSec / 3600,
      [7, 6],
      ['时长充足', '时长略短', '时长不足'],
      '今晚提前半小时上床，睡前一小时放下手机。',
    ),
    steps(
      deepShare * 100,
      [20, 12],
      ['深睡充足', '深睡略少', '深睡偏少'],
      '睡前泡脚一刻钟，卧室暗一些、凉一些，深睡会多起来。',
    ),
    steps(-wakeCount, [-1, -3], ['睡得安稳', '偶有夜醒', '夜醒较多'], '晚饭后少喝水，午后不再喝茶和咖啡。'),
    steps(
      efficiency,
      [90, 80],
      ['入睡顺利', '卧床略久', '卧床过久'],
      '困了再上床，醒了就起身，让床只用来睡觉。',
    ),
  ];
  const [length, , , inBed] = evaluations;
  // Who lies awake is not sent to bed earlier, however short the night was.
  const heeded = evaluations.filter((one) => one !== length || inBed.status === 'good');
  const weakest =
    heeded.find(({ status }) => status === 'bad') ?? heeded.find(({ status }) => status === 'warn');
  return {
    score,
    level: sleepLevel(score),
    bedTime: clockOf(new Date(startAt)),
    wakeTime: clockOf(new Date(endAt)),
    wakeCorrected: !!night.isWakeCorrected,
    // A ring that is taken off while its wearer lies still goes on sleeping.
    wakeTimeUnreliable: !night.isWakeCorrected && inBedSec > 12 * 3600,
    efficiency,
    totalHours: hours(asleepSec),
    inBedHours: hours(inBedSec),
    evaluations: evaluations.map(({ label, status }) => ({ label, status })),
    summary: weakest ? say(weakest.care) : say('这一晚睡得不错，照着这个时间上床就好。'),
    scoreOrigin: night.isWakeCorrected ? 'corrected' : 'ring',
    wakeCount,
  };
}
