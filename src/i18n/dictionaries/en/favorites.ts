import type { UiDictionary } from '../uiDictionary';

export const FAVORITES_EN: UiDictionary = {};
