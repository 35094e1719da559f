import type { UiDictionary } from './uiDictionary';

export const PT_DICT: UiDictionary = {};
