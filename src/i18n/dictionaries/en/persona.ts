import type { UiDictionary } from '../uiDictionary';

export const PERSONA_EN: UiDictionary = {
  '数字人，点击可以更换形象或查看生命档案':
    'Digital avatar: tap to change the figure or open the Life Archive',
};
