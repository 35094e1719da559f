import type { UiDictionary } from './uiDictionary';

export const IT_DICT: UiDictionary = {};
