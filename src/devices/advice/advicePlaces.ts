import type { IconName } from '@/core/screen/Icon';
import { zh } from '@/i18n/zh';

import type { WellnessAdviceCategory } from './adviceRecords';

type AdvicePlaceLook = {
  icons: Readonly<Record<WellnessAdviceCategory['category'], IconName>>;
  /** What the calendar of practice is called there. */
  add: string;
  added: string;
  /** A folded category names its practices. */
  isSummed: boolean;
  /** The labels of a practice stand beside their texts, else above them. */
  isInRows: boolean;
};

/** Where advice stands: on a page of the archive, or in the report of an inquiry. */
export const ADVICE_PLACES = zh({
  archive: {
    icons: {
      diet: 'restaurant-outline',
      lifestyle: 'bed-outline',
      emotion: 'happy-outline',
      breath: 'cloud-outline',
      meridian: 'radio-button-on-outline',
      exercise: 'walk-outline',
    },
    add: '加入养生日历',
    added: '已加入日历',
    isSummed: false,
    isInRows: false,
  },
  inquiry: {
    icons: {
      diet: 'cafe-outline',
      lifestyle: 'bed-outline',
      emotion: 'heart-outline',
      breath: 'leaf-outline',
      meridian: 'flash-outline',
      exercise: 'fitness-outline',
    },
    add: '加入养生计划',
    added: '已加入计划',
    isSummed: true,
    isInRows: true,
  },
} as const) satisfies Record<string, AdvicePlaceLook>;

export type AdvicePlace = keyof typeof ADVICE_PLACES;
