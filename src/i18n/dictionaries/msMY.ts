import type { UiDictionary } from './uiDictionary';

export const MS_DICT: UiDictionary = {};
