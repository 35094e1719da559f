import type { UiDictionary } from './uiDictionary';

export const FR_DICT: UiDictionary = {};
