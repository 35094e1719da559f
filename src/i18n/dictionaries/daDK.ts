import type { UiDictionary } from './uiDictionary';

export const DA_DICT: UiDictionary = {};
