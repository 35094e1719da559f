import type { FubaoBadge } from '@/points/pointsApi';
import type { OwnRecords } from '../core/records';
import { refuse } from '../core/refuse';
import { donationsOf } from './donations';
import { DEVICE_KEYS } from './measuring';
import { balanceOf, daysOf, timesSince } from './pointsBook';

type Badge = Pick<FubaoBadge, 'icon' | 'name' | 'desc' | 'target'> & {
  progress: (own: OwnRecords) => number;
};

const BADGES: Record<string, Badge> = {
  first_light: {
    icon: 'sun',
    name: '初见',
    desc: '完成第一次签到',
    target: 1,
    progress: (own) => daysOf(own, ['sign_in'], { most: 1 }).size,
  },
  thirty_mornings: {
    icon: 'calendar-check',
    name: '三十日晨光',
    desc: '累计签到三十天',
    target: 30,
    progress: (own) => daysOf(own, ['sign_in'], { most: 30 }).size,
  },
  steady_practice: {
    icon: 'spa',
    name: '廿一日功',
    desc: '累计修炼二十一天',
    target: 21,
    progress: (own) => daysOf(own, ['practice'], { most: 21 }).size,
  },
  ten_marks: {
    icon: 'feather',
    name: '落笔生花',
    desc: '在气场留下十次印记',
    target: 10,
    progress: (own) => timesSince(own, 'moment', 0),
  },
  know_body: {
    icon: 'heart-pulse',
    name: '知身',
    desc: '有十四天监测过身体',
    target: 14,
    progress: (own) => daysOf(own, DEVICE_KEYS, { most: 14 }).size,
  },
  three_friends: {
    icon: 'user-group',
    name: '三人行',
    desc: '邀请三位亲友加入',
    target: 3,
    progress: (own) => own.many('invited').count(),
  },
  giver: {
    icon: 'hand-holding-heart',
    name: '乐善',
    desc: '完成九次布施',
    target: 9,
    progress: (own) => donationsOf(own).count(),
  },
  benevolent: {
    icon: 'tree',
    name: '仁者',
    desc: '累计福气达到两千',
    target: 2000,
    progress: (own) => balanceOf(own).total,
  },
};

const claimedBadges = (own: OwnRecords) => own.many('badges');

export function badgesOf(own: OwnRecords): FubaoBadge[] {
  return Object.entries(BADGES).map(([key, { progress, ...badge }]) => {
    const reached = Math.min(badge.target, progress(own));
    return {
      ...badge,
      key,
      progress: reached,
      unlocked: reached >= badge.target,
      claimed: !!claimedBadges(own).find(key),
    };
  });
}

/** A badge that is lit stays so, however often that is told. */
export function claimBadge(own: OwnRecords, key: string) {
  const badge = badgesOf(own).find((one) => one.key === key) ?? refuse(404, '没有这枚徽章');
  if (!badge.unlocked) refuse(409, `还差一点：${badge.progress}/${badge.target}`);
  if (!badge.claimed) claimedBadges(own).put({}, { id: key });
}
