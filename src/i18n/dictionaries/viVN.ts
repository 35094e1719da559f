import texts from './vi-VN.json';
import type { UiDictionary } from './uiDictionary';

export const VI_DICT: UiDictionary = texts;
