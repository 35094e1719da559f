import { callServer } from '@/core/requests/callServer';
import { ownResource } from '@/core/requests/resource';
import type { Treasure } from '@/home/life/treasures';

type TypeFields = { element?: string; fullName?: string; elegantName?: string };

export type LabelScore = { label: string; score: number };

/** One double-hour of the day with what the user's state is in it. */
export type LifeIndexShichen = Record<Treasure, number> & {
  /** Such as 子时. */
  name: string;
  /** Such as "23:00-01:00". */
  time: string;
  meridian: string;
  organ: string;
  element: string;
  score: number;
  /** What the hour is good for. */
  desc: string;
};

/** The user's state as the server has reckoned it; every number is from 0 to 100. */
export type LifeIndexReport = Record<Treasure, number> & {
  lifeIndex: number;
  level: string;
  dimensions: Record<Treasure, readonly LabelScore[]>;
  /** The double-hour of now among the twelve. */
  currentShichenIndex: number;
  shichen: readonly LifeIndexShichen[];
  /** Empty until an inquiry has found it. */
  constitution: TypeFields;
  /** As the birth chart shows it; empty without an hour of birth. */
  innate?: TypeFields;
  /** What heaven, earth and the person add to the index, in percent. */
  contribution: { tian: number; di: number; ren: number; top: 'tian' | 'di' | 'ren' };
  trends: Record<'week' | 'month' | 'year', readonly LabelScore[]>;
  /** Against the same hour of yesterday, signed, such as "-3"; empty where nothing was known of it. */
  trendVsYesterday: string;
  stateText: string;
  updatedAt: string;
  sourceDevices: readonly string[];
};

export const LIFE_INDEX = ownResource(['life-archive', 'life-index'], () =>
  callServer<LifeIndexReport>('/life-archive/life-index'),
);
