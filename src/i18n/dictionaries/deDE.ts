import type { UiDictionary } from './uiDictionary';

export const DE_DICT: UiDictionary = {};
