import type { UiDictionary } from '../uiDictionary';

export const POINTS_EN: UiDictionary = {};
