import { addDays, fmtDate, parseDate } from '@/almanac/calendarDays';
import type { FubaoTask } from '@/points/pointsApi';
import type { OwnRecords } from '../core/records';
import type { EarningKey } from './earnings';
import { DEVICE_KEYS } from './measuring';
import { daysOf, pointsOf, startOf, streakOf, timesDone, timesSince } from './pointsBook';

export type ComboKey = Extract<EarningKey, `combo_${string}`>;
export type PeriodKey = Extract<EarningKey, `period_${string}`>;
export type ClaimKey = ComboKey | PeriodKey | 'weekly_practice';

type Condition = NonNullable<FubaoTask['conditions']>[number];
type Combo = Pick<FubaoTask, 'title' | 'desc' | 'icon'> & {
  conditions: (own: OwnRecords, now: Date) => Condition[];
};

const isDone = (own: OwnRecords, now: Date) => (label: string, earning: EarningKey) => ({
  label,
  met: timesSince(own, earning, startOf('day', now)) > 0,
});

const measuredOn = (own: OwnRecords, now: Date): number =>
  DEVICE_KEYS.filter((key) => timesDone(own, key, now) > 0).length;

const DAILY_COMBOS = [
  ['四诊合参', 'combo_four_examinations'],
  ['三才全息', 'combo_three_realms'],
  ['穿戴达人', 'combo_wearables'],
  ['深度修行', 'combo_deep_practice'],
] as const;

/** Several deeds of one day, or of one month, that bring something more together. */
export const COMBOS: Record<ComboKey, Combo> = {
  combo_four_examinations: {
    title: '四诊合参',
    desc: '望闻问切，一日之内各做一次',
    icon: 'stethoscope',
    conditions(own, now) {
      const done = isDone(own, now);
      return [
        done('望诊', 'device_tongue'),
        done('闻诊', 'device_voice'),
        done('问诊', 'inquiry'),
        done('切诊', 'device_pulse'),
      ];
    },
  },
  combo_three_realms: {
    title: '三才全息',
    desc: '看天时，量身体，识气质',
    icon: 'circle-nodes',
    conditions: (own, now) => [
      isDone(own, now)('今日运气', 'luck'),
      { label: '设备监测', met: measuredOn(own, now) > 0 },
      isDone(own, now)('五行气质', 'constitution_quick'),
    ],
  },
  combo_wearables: {
    title: '穿戴达人',
    desc: '一日之内完成六项设备监测',
    icon: 'heart-pulse',
    conditions: (own, now) =>
      [3, 6].map((count) => ({ label: `监测 ${count} 项`, met: measuredOn(own, now) >= count })),
  },
  combo_deep_practice: {
    title: '深度修行',
    desc: '修炼不断，并把感受写下来',
    icon: 'mountain-sun',
    conditions: (own, now) => [
      isDone(own, now)('今日修炼', 'practice'),
      { label: '连续修炼三天', met: streakOf(own, 'practice', now) >= 3 },
      isDone(own, now)('留印记', 'moment'),
    ],
  },
  combo_unity: {
    title: '天人合一',
    desc: '本月把四种组合都领过一遍',
    icon: 'yin-yang',
    conditions: (own, now) =>
      DAILY_COMBOS.map(([label, key]) => ({
        label,
        met: timesSince(own, key, startOf('month', now)) > 0,
      })),
  },
};

type Period = Pick<FubaoTask, 'title' | 'desc'> & {
  period: 'week' | 'month';
  need: number;
  done: (own: OwnRecords, since: number) => number;
};

export const PERIODS: Record<PeriodKey, Period> = {
  period_week_moments: {
    title: '一周三记',
    desc: '本周在气场留下三次印记',
    period: 'week',
    need: 3,
    done: (own, since) => timesSince(own, 'moment', since),
  },
  period_week_devices: {
    title: '五日知身',
    desc: '本周有五天监测过身体',
    period: 'week',
    need: 5,
    done: (own, since) => daysOf(own, DEVICE_KEYS, { since }).size,
  },
  period_month_sign_in: {
    title: '签到有恒',
    desc: '本月签到满二十天',
    period: 'month',
    need: 20,
    done: (own, since) => daysOf(own, ['sign_in'], { since }).size,
  },
  period_month_practice: {
    title: '修炼有常',
    desc: '本月修炼满二十天',
    period: 'month',
    need: 20,
    done: (own, since) => daysOf(own, ['practice'], { since }).size,
  },
};

export const PRACTICE_DAYS = 7;

/** The days of practice in a row that no claim has counted yet, and the last of them. */
export function practiceRun(own: OwnRecords, now: Date) {
  const today = fmtDate(now);
  const last = timesDone(own, 'practice', now) ? today : addDays(today, -1);
  const [claimed] = pointsOf(own)
    .list({ with: { earning: 'weekly_practice' }, limit: 1 })
    .map(({ id }) => parseDate(addDays(id.split(':')[1] ?? '', 1)).getTime());
  return { days: Math.min(PRACTICE_DAYS, streakOf(own, 'practice', now, claimed || 0)), last };
}

/** Whether all that a reward waits for was done; a combination and a period count by themselves. */
export function isEarned(own: OwnRecords, key: ClaimKey, now: Date): boolean {
  if (key === 'weekly_practice') return practiceRun(own, now).days >= PRACTICE_DAYS;
  if (key in COMBOS) return COMBOS[key as ComboKey].conditions(own, now).every(({ met }) => met);
  const { period, need, done } = PERIODS[key as PeriodKey];
  return done(own, startOf(period, now)) >= need;
}

export const isClaimKey = (key: string): key is ClaimKey =>
  key === 'weekly_practice' || Object.hasOwn(COMBOS, key) || Object.hasOwn(PERIODS, key);
