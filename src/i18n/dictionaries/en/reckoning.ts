import type { UiDictionary } from '../uiDictionary';

export const RECKONING: UiDictionary = {};
