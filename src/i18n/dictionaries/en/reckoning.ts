import type { UiDictionary } from '../uiDictionary';

export const RECKONING_EN: UiDictionary = {};
