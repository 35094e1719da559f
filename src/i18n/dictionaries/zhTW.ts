import texts from './zh-TW.json';
import type { UiDictionary } from './uiDictionary';

export const ZH_TW_DICT: UiDictionary = texts;
