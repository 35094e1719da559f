import type { UiDictionary } from './uiDictionary';

export const RU_DICT: UiDictionary = {};
