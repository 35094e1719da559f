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
  weekly_practice: {
    points: 30,
    times: 1,
    per: 'week',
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
} satisfies Record<string, Earning>;

export type EarningKey = keyof typeof EARNINGS;

function quick(points: number, description: string): Earning {
  return { points, times: 1, per: 'day', source: '快捷功能', description, isTask: true };
}
