import type { UiDictionary } from './uiDictionary';

export const HI_DICT: UiDictionary = {};
