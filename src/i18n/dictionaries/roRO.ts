import type { UiDictionary } from './uiDictionary';

export const RO_DICT: UiDictionary = {};
