import type { UiDictionary } from './uiDictionary';

export const PL_DICT: UiDictionary = {};
