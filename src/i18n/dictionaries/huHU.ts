import type { UiDictionary } from './uiDictionary';

export const HU_DICT: UiDictionary = {};
