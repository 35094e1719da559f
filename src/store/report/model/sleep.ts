import type { RingReading } from '@/store/customers/archive/visit';
import { SLEEP_LEVELS } from '../content/palette';
import type { SleepAssessment } from './reportDoc';
import { clamp } from './scale';

/** By the highest score of the level. */
const LEVELS = [
  {
    upTo: 7,
    level: '正常',
    note: '目前没有明显失眠问题，即使偶尔睡不好，也多属于轻微波动，一般不会影响白天精神和正常生活。',
  },
  {
    upTo: 14,
    level: '轻度失眠',
    note: '按戒指读数，睡眠略有不足。建议先调整作息与睡前习惯，两周后复评。',
  },
  {
    upTo: 21,
    level: '中度失眠',
    note: '按戒指读数，睡眠明显不足。两周都这样，或白天犯困、走神，请到睡眠门诊看。',
  },
  {
    upTo: 28,
    level: '重度失眠',
    note: '按戒指读数，睡眠远远不够。请尽快到睡眠门诊看，本方案作为日常辅助。',
  },
];

const NOT_ASSESSED = {
  level: '未采集',
  note: '本次未取到夜间睡眠时长（戒指当前只回传心率、血氧、体温与 HRV），失眠等级暂不评定。如需评估，请先在澄岚 APP 中同步戒指睡眠记录后再出报告。',
};

/** Hours of a text such as "7h30m" or "7.5". */
export function parseSleepHours(text?: string | null): number | null {
  if (!text?.trim()) return null;
  const hours = /((?<!\d)\d+(?:\.\d+)?)\s*h/i.exec(text)?.[1];
  const minutes = /((?<!\d)\d+)\s*m/i.exec(text)?.[1];
  if (hours ?? minutes) return Number(hours ?? 0) + Number(minutes ?? 0) / 60;
  const plain = Number(text);
  return Number.isFinite(plain) ? plain : null;
}

function sleepScore(ring: RingReading): number | null {
  const hours = parseSleepHours(ring.sleep);
  if (hours === null) return null;
  const { hr, hrv, temp } = ring;
  const short = clamp(Math.round((7.5 - hours) * 4), 0, 14);
  const restless = hrv == null || hrv >= 50 ? 0 : hrv >= 40 ? 1 : hrv >= 30 ? 3 : 5;
  const fast = hr != null && hr > 85 ? 2 : 0;
  const warm = temp != null && temp >= 37.2 ? 1 : 0;
  return clamp(short + restless + fast + warm, 0, 28);
}

export function assessSleep(ring: RingReading | null): SleepAssessment {
  const score = ring && sleepScore(ring);
  const { level, note } = score === null ? NOT_ASSESSED : LEVELS.find(({ upTo }) => score <= upTo)!;
  return { score, max: 28, level, levels: SLEEP_LEVELS, note };
}
