import { callServer } from '@/core/requests/callServer';
import { ownResource } from '@/core/requests/resource';
import type { CustomTaskInput } from '@/cultivation/customTasks';

/** Something that goes well with the day. */
export type LuckyAttribute = {
  key: 'color' | 'accessory' | 'number' | 'food' | 'plant' | 'time' | 'star' | 'direction';
  value: string;
  caption: string;
};

export type LuckLevel = '大吉' | '吉' | '平' | '慎' | '避';

/** What the day holds for the user, as the server reckons it from the calendar and their birth. */
export type LuckToday = {
  date: string;
  /** The day by its stems and branches. */
  ganzhiDate: string;
  isJieqiToday: boolean;
  jieqi: { name: string; feature: string; next: { name: string; days: number } };
  wuyun: { yearGanzhi: string; suiYun: string; siTian: string; zaiQuan: string; healthImpact?: string };
  bazi: { constitution?: string };
  /** How the day's element meets the birth chart. */
  match: { type: string; desc: string; influence: string };
  /** Nothing is known by which the day could be held against the user. */
  needsBirth?: boolean;
  luck: {
    level: LuckLevel;
    /** A "#" with six digits. */
    levelColor: string;
    /** From 0 to 5. */
    stars: number;
    score: number;
    mainComment: string;
    classicRef: string;
    dominantWuxing: string;
    lucky: { time: string; direction: string; color: string };
    yi: readonly string[];
    ji: readonly string[];
    healthTip: string;
    /** The colours of the page by night. */
    bgColors?: readonly string[];
    wuxingEnergy?: readonly { element: string; value: number; color: string; boost: boolean }[];
  };
  luckyAttributes: readonly LuckyAttribute[];
};

/** Today's; by its name of the day, yesterday's luck is never shown for it. */
export const luckOn = (today: string) =>
  ownResource(['luck', 'today', today], () => callServer<LuckToday>('/luck/today'));

/** What the day asks of this user in the state that they are in. */
export type LuckPersonalTip = { tip: string; stateFocus: string; tasks?: readonly CustomTaskInput[] };

export const luckTipOn = (today: string) =>
  ownResource(['luck', 'personal-tip', today], () =>
    callServer<LuckPersonalTip>('/luck/personal-tip', { body: {} }),
  );
