import type { UiDictionary } from './uiDictionary';

export const ES_DICT: UiDictionary = {};
