import { isChildForm, type UserPrefs } from '@/core/preferences/userPrefs';
import type { FubaoTask, FubaoTaskBoard } from '@/points/pointsApi';
import type { OwnRecords } from '../core/records';
import { modelSet } from '../core/modelSet';
import { checkInPoints } from './checkIn';
import {
  COMBOS,
  isEarned,
  PERIODS,
  PRACTICE_DAYS,
  practiceRun,
  type ClaimKey,
  type ComboKey,
  type PeriodKey,
} from './claims';
import { EARNINGS, type EarningKey } from './earnings';
import { levelAt } from './levels';
import { DEVICE_KEYS, DEVICE_TASKS } from './measuring';
import { balanceOf, DAILY_TASK_POINTS, startOf, taskPointsOn, timesLeft } from './pointsBook';

type Words = Pick<FubaoTask, 'title' | 'desc' | 'actionText' | 'route'>;

const DAILY: Partial<Record<EarningKey, Words>> = {
  sign_in: { title: '每日签到', desc: '连着签到，福气一天比一天多', actionText: '签到' },
  share: { title: '分享积福', desc: '把澄岚分享给在意的人', actionText: '去分享' },
  invite: { title: '邀请亲友', desc: '亲友注册时填写您的邀请码', actionText: '去邀请' },
  practice: { title: '完成修炼', desc: '在「灵境」完成任意一项今日功课', actionText: '去修炼' },
  moment: { title: '留印记', desc: '在气场写下此刻的感受', actionText: '去发布' },
};

const QUICK: Partial<Record<EarningKey, Words>> = {
  inquiry: {
    title: 'AI 探询',
    desc: '答几个问题，看看近来的状态',
    actionText: '去体验',
    route: '/ai-inquiry',
  },
  constitution_quick: {
    title: '五行气质',
    desc: '看看自己属于哪一种气质',
    actionText: '去查看',
    route: '/five-elements-temperament',
  },
  radu: { title: '与 radu 相见', desc: '到镜前坐一坐，说说话', actionText: '去相见', route: '/viroza' },
  luck: { title: '今日运气', desc: '今天宜做什么，先看一眼', actionText: '去查看', route: '/luck' },
  scan_first: {
    title: '守护万物',
    desc: '用相机认一认身边的事物',
    actionText: '去扫描',
    route: '/fubao-scan',
  },
  innate_constitution: {
    title: '天生气质对比',
    desc: '天生的样子，和现在的样子',
    actionText: '去对比',
    route: '/innate',
  },
};

/** The child form has no strangers to write to: whatever asks for that is left out there. */
const AMONG_STRANGERS = ['moment', 'combo_deep_practice', 'combo_unity', 'period_week_moments'];

/** All tasks as they stand for a user. */
export function taskBoard(own: OwnRecords, now = new Date()): FubaoTaskBoard {
  const isChild = isChildForm(own.one<UserPrefs>('preferences').read() ?? {});
  const isOpen = ({ key }: { key: string }) => !isChild || !AMONG_STRANGERS.includes(key);
  const countOf = (key: EarningKey) => {
    const max = EARNINGS[key].times;
    const done = max - timesLeft(own, key, now);
    return { key, done, max, completed: done >= max, claimable: false, rewardText: rewardOf(key) };
  };
  const listed = (rows: Partial<Record<EarningKey, Words>>): FubaoTask[] =>
    Object.entries(rows).map(([key, words]) => ({
      ...countOf(key as EarningKey),
      ...words,
      ...(words.route && { auto: true }),
    }));
  const claimOf = (key: ClaimKey) => {
    const count = countOf(key);
    return { ...count, claimable: !count.completed && isEarned(own, key, now), actionText: '去完成' };
  };

  const daily = listed(DAILY).map((task) =>
    task.key === 'sign_in' ? { ...task, rewardText: `+${checkInPoints(own, now)} 福气` } : task,
  );
  const weekly = claimOf('weekly_practice');
  const devices = DEVICE_KEYS.map((key): FubaoTask => {
    const { title, desc, category, route } = DEVICE_TASKS[key];
    return { ...countOf(key), title, desc, category, route, auto: true, actionText: '去监测' };
  });
  const combos = (Object.keys(COMBOS) as ComboKey[]).map((key): FubaoTask => {
    const { title, desc, icon, conditions } = COMBOS[key];
    return { ...claimOf(key), title, desc, icon, conditions: conditions(own, now) };
  });
  const period = (Object.keys(PERIODS) as PeriodKey[]).map((key): FubaoTask => {
    const { title, desc, period, need, done } = PERIODS[key];
    return {
      ...claimOf(key),
      title,
      desc,
      period,
      need,
      max: 1,
      done: Math.min(need, done(own, startOf(period, now))),
    };
  });

  const { total, today } = balanceOf(own, now);
  const { name, bonus } = levelAt(total);
  return {
    daily: daily.filter(isOpen),
    weekly: [
      {
        ...weekly,
        title: '连续修炼',
        desc: '连着修炼七天，一天也不落下',
        actionText: '去修炼',
        done: weekly.completed ? PRACTICE_DAYS : practiceRun(own, now).days,
        max: PRACTICE_DAYS,
      },
    ],
    // Of a child's photos no model hears.
    quick: listed(QUICK).filter(({ key }) => key !== 'scan_first' || (modelSet()?.sees && !isChild)),
    devices,
    // The last one shows itself to whoever has found one of the others this month.
    combos: combos
      .filter(isOpen)
      .filter(({ key, conditions = [] }) => key !== 'combo_unity' || conditions.some(({ met }) => met)),
    period: period.filter(isOpen),
    deviceDoneCount: devices.filter(({ completed }) => completed).length,
    deviceTotal: devices.length,
    levelBonus: bonus,
    levelName: name,
    todayEarned: today,
    dailyMax: today + stillToEarn(own, now, daily.filter(isOpen)),
  };
}

/** What the rest of the day can bring: nobody is through while something still pays. */
function stillToEarn(own: OwnRecords, now: Date, daily: readonly FubaoTask[]): number {
  const listed = daily.map((task) => {
    const key = task.key as EarningKey;
    const points = key === 'sign_in' ? checkInPoints(own, now) : EARNINGS[key].points;
    return points * timesLeft(own, key, now);
  });
  return listed.reduce((sum, points) => sum + points, DAILY_TASK_POINTS - taskPointsOn(own, now));
}

const rewardOf = (key: EarningKey): string => {
  const { points, times, per } = EARNINGS[key];
  return times > 1 && per === 'day' ? `+${points} 福气/次` : `+${points} 福气`;
};
