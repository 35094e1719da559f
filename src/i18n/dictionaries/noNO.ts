import type { UiDictionary } from './uiDictionary';

export const NO_DICT: UiDictionary = {};
