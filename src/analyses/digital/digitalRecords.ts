import type { IconName } from '@/core/screen/Icon';

export type TrendPoints = { labels: string[]; values: number[] };
export type PartsPoints = { labels: string[]; jing: number[]; qi: number[]; shen: number[] };

export type LifeIndexRange = 'day' | 'week' | 'month' | 'year';
export type PartsRange = 'shichen' | 'day' | 'week' | 'month';

/** What stands behind the user's digital human. */
export type DigitalHumanArchive = {
  lifeIndexTrend: Partial<Record<LifeIndexRange, TrendPoints>>;
  jqsCompare: Partial<Record<PartsRange, PartsPoints>>;
  /** The temperament by month, the earliest first. */
  graceTrend: { month: string; value: number; type: string }[];
  quickActions?: { key: string; route: string; icon: IconName; name: string }[];
};

type CheckIn = {
  time?: string;
  date?: string;
  content?: string;
  taskName?: string;
  points?: number;
  note?: string;
};

/** The user's temperament with the plan that goes with it. */
export type ArchiveGrace = {
  constitutionName: string;
  lastAssess?: string;
  /** The latest months, at most six. */
  trend: number[];
  yangshengPlan: {
    constitution: string;
    dimensions: { name: string; icon: IconName; value: string }[];
    current: string;
  };
  plan: {
    name: string;
    percent: number;
    done: number;
    total: number;
    /** How many are still wanting to this week's goal. */
    remain: number;
    /** Days in a row. */
    streak: number;
    weekTarget: number;
  };
  checkins: CheckIn[];
};
