import type { UiDictionary } from './uiDictionary';

export const CS_DICT: UiDictionary = {};
