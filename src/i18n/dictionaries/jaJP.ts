import type { UiDictionary } from './uiDictionary';

export const JA_DICT: UiDictionary = {};
