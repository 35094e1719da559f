import type { FubaoHiddenLevel, FubaoLevel, FubaoOverview } from '@/points/pointsApi';
import type { OwnRecords } from '../core/records';
import { levelAt, LEVELS } from './levels';
import { balanceOf, streakOf, timesLeft } from './pointsBook';

type HiddenWords = Pick<FubaoHiddenLevel, 'benefit' | 'quote' | 'quoteSource' | 'benefits'>;

/** The two highest levels; each is seen by those who have reached the one below. */
const HIDDEN: Record<'juexing' | 'wudao', HiddenWords & { name: string }> = {
  juexing: {
    name: '觉醒',
    benefit: '任务福气 +40% · 觉醒者称号',
    quote: '知人者智，自知者明。',
    quoteSource: '《道德经》第三十三章',
    benefits: ['快捷功能、设备与组合任务的福气多得四成', '福气榜上以「觉醒」之名相称'],
  },
  wudao: {
    name: '悟道',
    benefit: '任务福气 +50% · 悟道者称号',
    quote: '致虚极，守静笃。万物并作，吾以观复。',
    quoteSource: '《道德经》第十六章',
    benefits: ['快捷功能、设备与组合任务的福气多得五成', '福气榜上以「悟道」之名相称'],
  },
};

export function overviewOf(own: OwnRecords, now = new Date()): FubaoOverview {
  const { total, left, today } = balanceOf(own, now);
  return {
    totalZeri: total,
    consumableZeri: left,
    todayZeri: today,
    level: standingAt(total),
    checkin: { todayDone: timesLeft(own, 'sign_in', now) === 0, streak: streakOf(own, 'sign_in', now) },
    hiddenLevels: { juexing: hiddenLevel('juexing', total), wudao: hiddenLevel('wudao', total) },
  };
}

/** The level of so many points, and the way to the next one. */
export function standingAt(total: number): FubaoLevel {
  const { name, icon, color, from } = levelAt(total);
  const next = LEVELS.find((level) => level.from > total);
  return {
    name,
    icon,
    color,
    nextName: next?.name,
    toNext: next ? next.from - total : 0,
    progress: next ? Math.floor(((total - from) / (next.from - from)) * 100) : 100,
  };
}

function hiddenLevel(key: keyof typeof HIDDEN, total: number): FubaoHiddenLevel {
  const place = LEVELS.findIndex(({ name }) => name === HIDDEN[key].name);
  const { icon, color, from } = LEVELS[place];
  return {
    ...HIDDEN[key],
    icon,
    color,
    required: from,
    visible: total >= LEVELS[place - 1].from,
    unlocked: total >= from,
    progress: Math.min(100, Math.floor((total / from) * 100)),
    unlockCondition: `累计福气达到 ${from}`,
  };
}
