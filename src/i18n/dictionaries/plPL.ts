import texts from './pl-PL.json';
import type { UiDictionary } from './uiDictionary';

export const PL_DICT: UiDictionary = texts;
