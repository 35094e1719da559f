import type { UiDictionary } from './uiDictionary';

export const KO_DICT: UiDictionary = {};
