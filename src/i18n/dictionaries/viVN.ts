import type { UiDictionary } from './uiDictionary';

export const VI_DICT: UiDictionary = {};
