import type { UiDictionary } from './uiDictionary';

export const SV_DICT: UiDictionary = {};
