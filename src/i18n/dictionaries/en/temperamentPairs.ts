import type { UiDictionary } from '../uiDictionary';

/** Two types beside each other, their stories, and what is known of a type over time. */
export const TEMPERAMENT_PAIRS_EN: UiDictionary = {
  配对邀请不存在: 'This match invitation does not exist',
};
