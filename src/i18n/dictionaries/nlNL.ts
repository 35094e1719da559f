import type { UiDictionary } from './uiDictionary';

export const NL_DICT: UiDictionary = {};
