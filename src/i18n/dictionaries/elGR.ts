import type { UiDictionary } from './uiDictionary';

export const EL_DICT: UiDictionary = {};
