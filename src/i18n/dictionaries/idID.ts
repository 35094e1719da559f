import type { UiDictionary } from './uiDictionary';

export const ID_DICT: UiDictionary = {};
