import type { UiDictionary } from './uiDictionary';

export const AR_DICT: UiDictionary = {};
