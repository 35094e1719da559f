import texts from './pt-PT.json';
import type { UiDictionary } from './uiDictionary';

export const PT_DICT: UiDictionary = texts;
