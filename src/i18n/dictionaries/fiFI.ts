import type { UiDictionary } from './uiDictionary';

export const FI_DICT: UiDictionary = {};
