import type { ArchiveRange } from '@/core/chart/chartSeries';

import type { ModuleTrend } from '../modules/moduleRecords';

export type EmotionStatus = 'balanced' | 'excess' | 'deficient';

/** One of the five emotions, as it shares a day with the others. */
export type EmotionItem = {
  /** One character, such as 喜. */
  name: string;
  organ: string;
  organElement: string;
  /** "#" and six digits. */
  color: string;
  /** In percent of the day, as it is and as it would best be. */
  value: number;
  ideal: number;
  delta: number;
  status: EmotionStatus;
  classic: string;
  manifest: string;
  advice: string[];
  /** The emotion that overcomes this one. */
  winEmotion: { name: string; reason: string };
};

export type EmotionArchive = {
  desc?: string;
  overview: {
    score: number;
    level: string;
    index: number;
    state: string;
    /** In percent of the day before. */
    trend: number;
    balance: number;
    stability: number;
  };
  classic: string;
  trends?: Partial<Record<ArchiveRange, ModuleTrend>>;
  constitutionImpact?: string[];
  items: EmotionItem[];
  focus?: { name: string; status: EmotionStatus; summary: string; winTip?: string; winReason: string };
  overcomeCycle: { win: string; lose: string; element: string }[];
  sevenNote: string;
  dataSource: string;
};
