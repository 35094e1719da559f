import type { UiDictionary } from '../uiDictionary';

export const SOCIAL_EN: UiDictionary = {};
