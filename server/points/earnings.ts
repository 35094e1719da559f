import { FIRST_SCAN_POINTS, SCANNED_KINDS } from '@/points/scan/scannedKinds';

/** How often something earns points, how many, and how the ledger files it. */
export type Earning = {
  points: number;
  times: number;
  per: 'day' | 'week' | 'month' | 'life';
  /** A key that the ledger has a name and an icon for, or else the Chinese word that it shows. */
  source: string;
  description: string;
  /** Grows with the user's level, and shares with the others the most that tasks bring in a day. */
  isTask?: true;
};

/** All that earns points, wherever in the app it happens. */
export const EARNINGS = {
  sign_in: { points: 5, times: 1, per: 'day', source: 'sign_in', description: '每日签到' },
  share: { points: 10, times: 3, per: 'day', source: 'share', description: '分享积福' },
  invite: {
    points: 50,
    times: 5,
    per: 'day',
    source: 'invite',
    description: '亲友注册并填写了您的邀请码',
  },
  invite_welcome: {
    points: 20,
    times: 1,
    per: 'life',
    source: 'invite_welcome',
    description: '邀请新人礼',
  },
  practice: { points: 20, times: 1, per: 'day', source: 'practice', description: '完成今日修炼' },
  // Seven more days in a row are needed for the next time.
  weekly_practice: {
    points: 30,
    times: 1,
    per: 'day',
    source: 'weekly_practice',
    description: '连续修炼七天',
  },
  moment: { points: 5, times: 2, per: 'day', source: 'moment', description: '在气场留下印记' },
  inquiry: quick(15, '完成一次 AI 探询'),
  constitution_quick: quick(8, '查看五行气质'),
  radu: { ...quick(5, '与 radu 相见'), times: 2 },
  luck: quick(5, '查看今日运气'),
  innate_constitution: quick(10, '对比天生气质与当前气质'),
  luck_streak: {
    points: 10,
    times: 1,
    per: 'week',
    source: '今日运气',
    description: '连续七天查看今日运气',
  },

  scan_first: scanned(FIRST_SCAN_POINTS, '今日首次扫描', 1),
  scan_plant: scanned(SCANNED_KINDS.plant.points, '花草树木'),
  scan_animal: scanned(SCANNED_KINDS.animal.points, '动物鸟儿'),
  scan_object: scanned(SCANNED_KINDS.object.points, '物体物品'),
  scan_food: scanned(SCANNED_KINDS.food.points, '美食佳肴'),

  device_heart_rate: measured(2, '测量心率'),
  device_oxygen: measured(2, '测量血氧'),
  device_temperature: measured(2, '测量体温'),
  device_breath: measured(2, '记录呼吸频率'),
  device_pressure: measured(3, '记录血压'),
  device_hrv: measured(2, '测量心率变异性'),
  device_stress: measured(2, '测量压力指数'),
  device_sleep: measured(3, '记录一夜睡眠'),
  device_sugar: measured(3, '记录空腹血糖'),
  device_lipid: measured(3, '记录血脂'),
  device_hemoglobin: measured(3, '记录血红蛋白'),
  device_weight: measured(2, '称量体重'),
  device_steps: measured(2, '同步今日步数'),
  device_exercise: measured(3, '完成一次运动'),
  device_pulse: measured(3, '完成一次脉诊'),
  device_voice: measured(2, '完成一次闻声'),
  device_tongue: measured(2, '拍一次舌象'),
  device_cycle: measured(2, '记录经期'),

  combo_four_examinations: combination(20, '四诊合参'),
  combo_three_realms: combination(15, '三才全息'),
  combo_wearables: combination(15, '穿戴达人'),
  combo_deep_practice: combination(20, '深度修行'),
  // It comes once a month: a day that was full already must not eat it up.
  combo_unity: { points: 50, times: 1, per: 'month', source: '组合奖励', description: '天人合一' },

  period_week_moments: period('week', 15, '本周留下三次印记'),
  period_week_devices: period('week', 20, '本周五天监测身体'),
  period_month_sign_in: period('month', 40, '本月签到二十天'),
  period_month_practice: period('month', 60, '本月修炼二十天'),
} satisfies Record<string, Earning>;

export type EarningKey = keyof typeof EARNINGS;

function quick(points: number, description: string): Earning {
  return { points, times: 1, per: 'day', source: '快捷功能', description, isTask: true };
}

/** Each thing once a day. */
function scanned(points: number, description: string, times = 5): Earning {
  return { points, times, per: 'day', source: 'scan', description, isTask: true };
}

function measured(points: number, description: string): Earning {
  return { points, times: 1, per: 'day', source: '设备监测', description, isTask: true };
}

function combination(points: number, description: string): Earning {
  return { points, times: 1, per: 'day', source: '组合奖励', description, isTask: true };
}

function period(per: 'week' | 'month', points: number, description: string): Earning {
  return { points, times: 1, per, source: '周期任务', description };
}
