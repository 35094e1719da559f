import type { UiDictionary } from './uiDictionary';

export const TH_DICT: UiDictionary = {};
