import type { UiDictionary } from './uiDictionary';

export const TR_DICT: UiDictionary = {};
